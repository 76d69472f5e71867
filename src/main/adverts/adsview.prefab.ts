import { column, row, scroll } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { adsCell } from '#main/adverts/adscell';
import { adsview } from '#main/adverts/adsview';
import { bar, colour, heading, nightText, paperText, smallGoldButton, stretched } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { TOP_BAR, topBar } from '#ui/views/topbar';

const watched = () =>
  sprite(
    '',
    'ui/panel/dark',
    { size: [692, 236] },
    heading('', 432002, { at: [0, 88], fontSize: 28, color: colour.straw }),
    bar('bar_watched', 'gold', { at: [-20, -76], width: 560 }),
  );

const privilege = () =>
  sprite(
    'btn_showVip',
    'ui/row/chosen',
    { size: [692, 116], with: part(Button, { zoom: 1.02 }) },
    sprite('', 'figure/clapperboard@jade', { at: [-280, 0], size: [88, 88] }),
    paperText('', '免广告特权', { at: [-216, 20], anchor: [0, 0.5], fontSize: 30, bold: true }),
    paperText('', '无需观看广告，每日另有赠礼', { at: [-216, -20], anchor: [0, 0.5], fontSize: 22 }),
    row(
      '',
      { at: [326, 0], anchor: [1, 0.5], size: [0, 90], spacingX: 12 },
      node(
        'node_daily',
        { size: [80, 80] },
        itemIcon('icon_daily', { scale: 0.8 }),
        sprite('node_taken', 'ui/mark/done', { size: [74, 74] }),
      ),
      smallGoldButton('btn_get', 108006, { width: 130 }),
      sprite('img_more', 'ui/arrow/right', { size: [34, 34] }),
    ),
  );

export default () =>
  node(
    'adsview',
    { with: part(adsview) },
    scroll(
      'lv_page',
      { size: [720, 1168], with: stretched(TOP_BAR, 0) },
      column(
        'content',
        { size: [720, 0], spacingY: 12, top: 12, bottom: 30 },
        row('node_list', { size: [0, 260], spacingX: 7 }, ...[9, 10, 11].map(adsCell)),
        watched(),
        privilege(),
        nightText('txt_tips', 430003, { size: [692, 44], fontSize: 28, bold: true }),
        column('node_ways', { size: [560, 0], spacingY: 10 }),
      ),
    ),
    topBar('top_bar'),
  );
