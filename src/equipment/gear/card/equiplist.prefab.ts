import { scroll } from '#engine/build';
import { node, part } from '#engine/prefab';
import { equiplist } from '#equipment/gear/card/equiplist';
import { pxlistview } from '#ui/lists/pxlistview';
import { topBar } from '#ui/views/topbar';

export default () =>
  node(
    'equiplist',
    { with: part(equiplist) },
    scroll('lv_list', { as: pxlistview, at: [0, 20], size: [700, 960], spacing: 12 }),
    topBar('top_bar'),
  );
