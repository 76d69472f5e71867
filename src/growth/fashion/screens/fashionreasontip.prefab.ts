import { row, scroll } from '#engine/build';
import { label, node, part, sprite } from '#engine/prefab';
import { fashionreasoncell } from '#growth/fashion/screens/fashionreasoncell';
import { fashionreasontip } from '#growth/fashion/screens/fashionreasontip';
import { colour, paperText, smallGoldButton } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { pxlistview } from '#ui/lists/pxlistview';
import { marks } from '#ui/nodes/marks';
import { popup } from '#ui/popups/popup';

const left = { anchor: [0, 0.5], align: 'left' } as const;

const member = () =>
  node(
    '',
    { size: [136, 150] },
    itemIcon('icon_fashion', { at: [0, 22] }),
    marks('node_star', 5, 18, { at: [0, -14] }),
    sprite(
      'text_noactive',
      'ui/pill/dark',
      { at: [0, 22], size: [84, 30] },
      label('', 411719, { fontSize: 20, bold: true, color: colour.cream }),
    ),
    paperText('text_name', '', { at: [0, -46], size: [130, 28], fontSize: 20, bold: true }),
  );

const cell = () =>
  node(
    'fashionreasoncell',
    { size: [620, 270], with: part(fashionreasoncell) },
    sprite('', 'ui/row/light', { size: [620, 262] }),
    paperText('text_name', '', { ...left, at: [-284, 98], size: [240, 38], fontSize: 28, bold: true }),
    paperText('text_eft', '', {
      ...left,
      at: [-284, 46],
      size: [400, 60],
      fontSize: 22,
      lineHeight: 28,
      overflow: 'wrap',
    }),
    row('node_icon', { at: [0, -58], spacingX: 8 }, member(), member(), member(), member()),
    smallGoldButton('btn_active', 411718, { at: [222, 74] }),
    sprite(
      'img_active',
      'ui/pill/paper',
      { at: [222, 74], size: [140, 46] },
      paperText('', 411717, { fontSize: 24, bold: true, color: colour.green }),
    ),
  );

const fact = (name: string, title: number, x: number) =>
  row(
    '',
    { at: [x, 0], spacingX: 8 },
    paperText('', title, { fontSize: 24 }),
    paperText(name, '', { fontSize: 28, bold: true, color: colour.green }),
  );

export default () =>
  popup(
    'fashionreasontip',
    part(fashionreasontip),
    { size: 'large', height: 960, title: 411720 },
    node('', { at: [0, 400] }, fact('text_power', 411721, -160), fact('text_count', 411722, 160)),
    scroll('lv_cell', { at: [0, -44], size: [632, 820], as: pxlistview, cell }),
  );
