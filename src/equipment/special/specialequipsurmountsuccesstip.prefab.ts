import { part } from '#engine/prefab';
import { specialequipsurmountsuccesstip } from '#equipment/special/specialequipsurmountsuccesstip';
import { risenTip } from '#heroes/training/risen';

export default () => risenTip('specialequipsurmountsuccesstip', part(specialequipsurmountsuccesstip), '突破成功', 4);
