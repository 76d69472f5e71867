import { scroll } from '#engine/build';
import { node, part } from '#engine/prefab';
import { equiplist } from '#equipment/gear/card/equiplist';
import { hero } from '#main/rolemodel/rolemodel';
import { GATE, moonGate } from '#ui/growth/moongate';
import { pxlistview } from '#ui/lists/pxlistview';
import { topBar } from '#ui/views/topbar';

export default () =>
  node(
    'equiplist',
    { with: part(equiplist) },
    moonGate('role'),
    hero('node_hero', { at: [GATE[0], GATE[1] - 150], scale: 0.82 }),
    scroll('lv_list', { as: pxlistview, at: [0, -230], size: [700, 480], spacing: 12 }),
    topBar('top_bar'),
  );
