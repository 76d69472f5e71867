import { column, scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { marketview } from '#shop/market/marketview';
import { pictures } from '#shop/market/pictures';
import { stretched } from '#ui/blocks';

export default () =>
  node(
    'marketview',
    { with: part(marketview) },
    sprite('', 'ui/scene/login', { size: [1190, 1984], color: 0x5c6474 }),
    scroll(
      'sv_pages',
      { size: [720, 1064], with: stretched(84, 132) },
      column('content', { spacingY: 10, top: 64, bottom: 12 }),
    ),
    sprite('', pictures.awning, { size: [960, 60], with: part(Widget, { to: 'screen', top: 76 }) }),
  );
