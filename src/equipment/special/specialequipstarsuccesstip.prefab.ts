import { part, sprite } from '#engine/prefab';
import { specialequipstarsuccesstip } from '#equipment/special/specialequipstarsuccesstip';
import { risenTip } from '#heroes/training/risen';
import { nightText } from '#ui/blocks';

export default () =>
  risenTip(
    'specialequipstarsuccesstip',
    part(specialequipstarsuccesstip),
    '升星成功',
    4,
    sprite(
      'node_skill',
      'ui/pill/dark',
      { at: [0, -292], size: [690, 48] },
      nightText('text_skill', '', { size: [650, 36], fontSize: 25 }),
    ),
  );
