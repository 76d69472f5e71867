import { row, scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { label, nested, node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { shopCell } from '#shop/shops/shopcell';
import { shopTab } from '#shop/shops/shoptab';
import { BAR, GOODS_TOP, shopview } from '#shop/shops/shopview';
import { colour, iconButton, jadeButton, paperText, stretched } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';
import { pxlistview } from '#ui/lists/pxlistview';
import tablist from '#ui/views/c_uitablist.prefab';

/** Above the main scene's lower bar. */
const FOOT = 136;

const currency = (name: string) =>
  sprite(
    name,
    'ui/pill/dark',
    { size: [170, 48], with: part(Button) },
    sprite('img', '', { at: [-60, 0], size: [40, 40] }),
    label('text', '', { at: [4, 0], size: [80, 32], fontSize: 24, bold: true, color: colour.cream }),
    sprite('plus', 'ui/mark/plus', { at: [64, 0], size: [28, 28] }),
  );

export default () =>
  node(
    'shopview',
    { with: part(shopview) },
    sprite('', 'ui/scene/login', { size: [1190, 1984], color: 0x5c6474 }),
    scroll('lv_shops', {
      as: pxlistview,
      cell: shopTab,
      size: [704, 124],
      vertical: false,
      horizontal: true,
      with: part(Widget, { to: 'screen', top: 76 }),
    }),
    sprite('', 'ui/panel/large', {
      size: [728, 800],
      with: stretched(GOODS_TOP - 108, FOOT),
    }),
    node(
      'node_head',
      { size: [720, 80], with: part(Widget, { to: 'screen', top: GOODS_TOP - 88 }) },
      iconButton('btn_return', 'ui/button/back', { at: [-292, 0] }),
      paperText('text_shop', '', { at: [-240, 0], anchor: [0, 0.5], size: [190, 44], family: 'title', fontSize: 36 }),
      row(
        '',
        { at: [142, 0], size: [360, 48], resize: 'none', alignX: 'end', spacingX: 10 },
        currency('node_currency_1'),
        currency('node_currency_2'),
      ),
    ),
    node(
      'node_bar',
      { size: [720, BAR], with: part(Widget, { to: 'screen', top: GOODS_TOP }) },
      nested('tabs_goods', tablist),
      jadeButton('btn_all', '一键购买', { active: false, width: 240 }),
      node(
        'node_refresh',
        {},
        paperText('text_refresh', '', { at: [-318, 0], anchor: [0, 0.5], size: [340, 32] }),
        pricedButton('btn_refresh', '刷新', 'jade', 'price_refresh', { at: [224, 0], width: 210, height: 84 }),
      ),
    ),
    scroll('lv_goods', {
      as: pxlistview,
      cell: shopCell,
      columns: 2,
      spacing: 8,
      size: [672, 700],
      with: stretched(GOODS_TOP, FOOT + 24),
    }),
  );
