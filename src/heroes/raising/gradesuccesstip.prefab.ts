import { part } from '#engine/prefab';
import { gradesuccesstip } from '#heroes/raising/gradesuccesstip';
import { risenTip } from '#heroes/training/risen';

export default () => risenTip('gradesuccesstip', part(gradesuccesstip), '进阶成功', 3);
