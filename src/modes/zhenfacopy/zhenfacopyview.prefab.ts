import { scroll } from '#engine/build';
import { Backdrop } from '#engine/picture/backdrop';
import { node, part, sprite } from '#engine/prefab';
import { mapWindow } from '#modes/zhenfacopy/zhenfacopymap';
import { zhenfacopyview } from '#modes/zhenfacopy/zhenfacopyview';
import { stretched } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { DOORS, topBar } from '#ui/views/topbar';

export default () =>
  node(
    'zhenfacopyview',
    { with: part(zhenfacopyview) },
    sprite('', 'ui/scene/splash', { with: part(Backdrop) }),
    scroll('lv_maps', {
      ...{ as: pxlistview, cell: mapWindow, spacing: 4, before: 4, after: 16, size: [720, 1050] },
      with: stretched(100, DOORS),
    }),
    topBar('top_bar'),
  );
