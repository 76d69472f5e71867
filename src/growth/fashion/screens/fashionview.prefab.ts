import { node, part } from '#engine/prefab';
import { fashionSlot } from '#growth/fashion/screens/fashionslot';
import { fashionview } from '#growth/fashion/screens/fashionview';
import { heroPower } from '#heroes/power/heropower';
import { hero } from '#main/rolemodel/rolemodel';
import { GATE, moonGate } from '#ui/growth/moongate';
import { growing } from '#ui/growth/pedestal';
import { tabView } from '#ui/views/tabview';

const slots = () =>
  node(
    'node_slots',
    {},
    ...Array.from({ length: 6 }, (_, i) => fashionSlot(i, [i % 2 ? 294 : -294, 430 - 140 * Math.floor(i / 2)])),
  );

export default () =>
  tabView(
    'fashionview',
    part(fashionview),
    moonGate('role'),
    growing('pedestal_hero', { at: GATE, light: 0xfff0c0 }, hero('node_hero', { at: [0, -140], scale: 0.94 })),
    slots(),
    heroPower({ at: [0, 40] }),
  );
