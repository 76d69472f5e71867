import { scroll } from '#engine/build';
import { node, part } from '#engine/prefab';
import { everydayview } from '#main/trials/everydayview';
import { trialWindow, WIDE } from '#main/trials/trialwindow';
import { stretched } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { DOORS, topBar } from '#ui/views/topbar';

export default () =>
  node(
    'everydayview',
    { with: part(everydayview) },
    scroll('lv_modes', {
      ...{ as: pxlistview, cell: () => trialWindow(WIDE), spacing: 8, before: 8, after: 16, size: [720, 1050] },
      with: stretched(100, DOORS),
    }),
    topBar('top_bar'),
  );
