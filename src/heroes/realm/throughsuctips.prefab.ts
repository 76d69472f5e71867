import { part } from '#engine/prefab';
import { throughsuctips } from '#heroes/realm/throughsuctips';
import { struck } from '#heroes/realm/thunder';
import { risenTip } from '#heroes/training/risen';

export default () => struck(risenTip('throughsuctips', part(throughsuctips), '渡劫成功', 3));
