import { row } from '#engine/build';
import { part } from '#engine/prefab';
import { adButton } from '#main/adverts/adbutton';
import { buyalive } from '#main/stamina/buyalive';
import { colour, jadeButton, paperText, sheet } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { pricedButton } from '#ui/icons/pricetag';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'buyalive',
    part(buyalive),
    { size: 'small', height: 430, title: '体力购买' },
    sheet(
      '',
      [440, 160],
      { at: [0, 72] },
      itemIcon('icon_item', { at: [-82, 0] }),
      paperText('label_count', '', {
        at: [0, 0],
        anchor: [0, 0.5],
        size: [170, 70],
        family: 'title',
        fontSize: 56,
        color: colour.teal,
      }),
    ),
    paperText('label_surplus', '', { at: [0, -38], fontSize: 24 }),
    row(
      '',
      { at: [0, -128], size: [0, 108], spacingX: 8 },
      adButton('btn_showAds', 2),
      jadeButton('btn_use', '使用体力丹'),
      pricedButton('btn_buy', 421000, 'gold', 'price_buy', { width: 240 }),
    ),
  );
