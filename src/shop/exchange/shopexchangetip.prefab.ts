import { scroll } from '#engine/build';
import { part, sprite } from '#engine/prefab';
import { shopExchangeCell } from '#shop/exchange/shopexchangecell';
import { shopexchangetip } from '#shop/exchange/shopexchangetip';
import { nightText, paperText } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'shopexchangetip',
    part(shopexchangetip),
    { size: 'large', height: 330, title: '兑换' },
    sprite(
      'node_title',
      'ui/pill/dark',
      { at: [0, 92], size: [330, 52] },
      sprite('img_currency', '', { at: [-130, 0], size: [42, 42] }),
      nightText('text_currency', '', { at: [-100, 0], anchor: [0, 0.5], size: [120, 34] }),
      nightText('text_count', '', { at: [146, 0], anchor: [1, 0.5], size: [120, 34], align: 'right', bold: true }),
    ),
    scroll('sv_cell', { as: pxlistview, at: [0, -14], size: [616, 132], cell: shopExchangeCell, spacing: 8 }),
    paperText('text_tip', '每天凌晨5点自动刷新兑换次数!', { at: [0, -122], fontSize: 22 }),
  );
