import { scroll } from '#engine/build';
import { nested, node, part, sprite } from '#engine/prefab';
import { godWillCell } from '#shop/godwill/godwillcell';
import { godwillview } from '#shop/godwill/godwillview';
import { heroGate } from '#ui/growth/herogate';
import { pxlistview } from '#ui/lists/pxlistview';
import tablist from '#ui/views/c_uitablist.prefab';
import { onPaper } from '#ui/views/tabview';
import { topBar } from '#ui/views/topbar';

export default () =>
  node(
    'godwillview',
    { with: part(godwillview) },
    heroGate('gate_hero', 'main'),
    onPaper(
      'node_paper',
      sprite('', 'ui/panel/large', { at: [0, -386], size: [728, 650] }),
      nested('tabs_pages', tablist, { at: [0, -42] }),
      scroll('lv_heroes', {
        as: pxlistview,
        at: [0, -356],
        size: [668, 540],
        cell: godWillCell,
        columns: 2,
        spacing: 8,
      }),
    ),
    topBar('top_bar'),
  );
