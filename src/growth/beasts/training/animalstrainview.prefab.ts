import { node, part } from '#engine/prefab';
import { animalstrainview } from '#growth/beasts/training/animalstrainview';
import { powerPlate } from '#heroes/power/powerplate';
import { heading } from '#ui/blocks';
import { GATE, moonGate } from '#ui/growth/moongate';
import { growing } from '#ui/growth/pedestal';
import { tabView } from '#ui/views/tabview';

export default () =>
  tabView(
    'animalstrainview',
    part(animalstrainview),
    moonGate('role'),
    growing('pedestal_beast', { at: GATE, light: 0xfff0c0 }, node('node_beast', { at: [0, -116], scale: 0.92 })),
    heading('txt_name', '', { at: [-318, 440], size: [48, 0], overflow: 'wrap', fontSize: 42 }),
    powerPlate('power_beast', { at: [0, 38] }),
  );
