import { part } from '#engine/prefab';
import { throughsuctips } from '#heroes/realm/throughsuctips';
import { risenTip } from '#heroes/training/risen';

export default () => risenTip('throughsuctips', part(throughsuctips), '渡劫成功', 3);
