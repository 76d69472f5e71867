import { part } from '#engine/prefab';
import { specialequipstarsuccesstip } from '#equipment/special/specialequipstarsuccesstip';
import { risenTip } from '#heroes/training/risen';

export default () => risenTip('specialequipstarsuccesstip', part(specialequipstarsuccesstip), '升星成功', 4);
