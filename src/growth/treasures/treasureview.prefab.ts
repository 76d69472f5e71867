import { row, scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { nested, node, part, sprite } from '#engine/prefab';
import { treasurePlace } from '#growth/treasures/treasureplace';
import { treasuresuitcell } from '#growth/treasures/treasuresuitcell';
import { treasureview } from '#growth/treasures/treasureview';
import { colour, paperText, smallJadeButton, stretched } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { marks } from '#ui/nodes/marks';
import tablist from '#ui/views/c_uitablist.prefab';
import { topBar } from '#ui/views/topbar';

const left = { anchor: [0, 0.5], align: 'left' } as const;

const suit = () =>
  node(
    'treasuresuitcell',
    { size: [640, 316], with: part(treasuresuitcell) },
    sprite('', 'ui/row/light', { size: [640, 308] }),
    paperText('text_name', '', { ...left, at: [-294, 118], size: [300, 40], fontSize: 30, bold: true }),
    smallJadeButton('btn_suit', 204355, { at: [226, 112] }),
    row(
      'node_icons',
      { at: [0, -4], spacingX: 24 },
      treasurePlace(''),
      treasurePlace(''),
      treasurePlace(''),
      treasurePlace(''),
    ),
    sprite('', 'ui/line/thin', { at: [0, -94], size: [600, 2] }),
    marks('node_stars', 5, 26, { at: [-294, -122], anchor: [0, 0.5] }),
    paperText('text_attr', '', { at: [0, -122], size: [300, 34], fontSize: 24, bold: true }),
    paperText('text_yes', 411717, { at: [294, -122], anchor: [1, 0.5], fontSize: 24, color: colour.green }),
    paperText('text_no', 411719, { at: [294, -122], anchor: [1, 0.5], fontSize: 24, color: 0x766244 }),
  );

export default () =>
  node(
    'treasureview',
    { with: part(treasureview) },
    sprite('', 'ui/panel/large', { size: [728, 960], with: stretched(186, 110) }),
    nested('tabs_kinds', tablist, { at: [-194, 490], with: part(Widget, { to: 'screen', top: 118 }) }),
    scroll('lv_suits', {
      size: [660, 880],
      as: pxlistview,
      cell: suit,
      before: 10,
      after: 20,
      with: stretched(216, 138),
    }),
    scroll('lv_singles', {
      size: [660, 880],
      as: pxlistview,
      cell: () => treasurePlace(''),
      columns: 5,
      before: 10,
      after: 20,
      with: stretched(216, 138),
    }),
    topBar('top_bar'),
  );
