import { part, sprite } from '#engine/prefab';
import { pictures } from '#equipment/special/pictures';
import { specialequipview } from '#equipment/special/specialequipview';
import { powerPlate } from '#heroes/power/powerplate';
import { colour, heading, nightText } from '#ui/blocks';
import { GATE, moonGate } from '#ui/growth/moongate';
import { growing } from '#ui/growth/pedestal';
import { marks } from '#ui/nodes/marks';
import { tabView } from '#ui/views/tabview';

export default () =>
  tabView(
    'specialequipview',
    part(specialequipview),
    moonGate('role'),
    growing(
      'pedestal_equip',
      { at: GATE, light: 0x7fe6cc },
      sprite('', pictures.sword, { size: [164, 361], angle: -14 }),
    ),
    heading('text_topname', '', { at: [-306, 480], anchor: [0.5, 1], size: [52, 0], overflow: 'wrap', fontSize: 48 }),
    nightText('text_level', '', { at: [306, 420], fontSize: 30, bold: true, color: colour.straw }),
    marks('node_stars', 5, 34, { at: [0, 92] }),
    powerPlate('power_equip', { at: [0, 22] }),
  );
