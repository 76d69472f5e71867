import { part, sprite } from '#engine/prefab';
import { altarview } from '#equipment/altar/altarview';
import { smallJadeButton } from '#ui/blocks';
import { GATE, moonGate } from '#ui/growth/moongate';
import { growing } from '#ui/growth/pedestal';
import { tabView } from '#ui/views/tabview';

export default () =>
  tabView(
    'altarview',
    part(altarview),
    moonGate('battle'),
    growing('pedestal_fire', { at: GATE }, sprite('', 'portrait/cauldron@amber', { size: [270, 270] })),
    smallJadeButton('btn_exchange', 411503, { at: [246, 20] }),
  );
