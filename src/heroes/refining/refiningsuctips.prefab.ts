import { part } from '#engine/prefab';
import { refiningsuctips } from '#heroes/refining/refiningsuctips';
import { risenTip } from '#heroes/training/risen';

export default () => risenTip('refiningsuctips', part(refiningsuctips), '淬体成功', 5);
