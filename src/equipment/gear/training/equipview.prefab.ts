import { grid } from '#engine/build';
import { part, sprite } from '#engine/prefab';
import { gearSlot } from '#equipment/gear/gearslot';
import { equipview } from '#equipment/gear/training/equipview';
import { infoButton } from '#equipment/gear/training/piecestage';
import { GATE, moonGate } from '#ui/growth/moongate';
import { growing } from '#ui/growth/pedestal';
import { tabView } from '#ui/views/tabview';

/** In the same order as around the hero. */
const slots = () =>
  grid(
    'node_slots',
    { at: [0, 281], size: [684, 0], count: 2, spacingX: 492, spacingY: 40 },
    ...Array.from({ length: 8 }, () => gearSlot({}, true)),
  );

export default () =>
  tabView(
    'equipview',
    part(equipview),
    moonGate('battle'),
    growing('pedestal_piece', { at: [GATE[0], GATE[1] + 50] }, sprite('img_piece', '', { size: [286, 286] })),
    slots(),
    infoButton(),
  );
