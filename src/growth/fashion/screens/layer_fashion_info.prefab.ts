import { column, scroll } from '#engine/build';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { fashioninfocell } from '#growth/fashion/screens/fashioninfocell';
import { fashionpage } from '#growth/fashion/screens/fashionpage';
import { colour, paperText, smallGoldButton, smallJadeButton, tag } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { pxlistview } from '#ui/lists/pxlistview';
import { marks } from '#ui/nodes/marks';

const left = { anchor: [0, 0.5], align: 'left' } as const;

const cell = () =>
  node(
    'fashioninfocell',
    { size: [620, 164], with: [part(Button, { zoom: 1 }), part(fashioninfocell)] },
    sprite('img_row', 'ui/row/light', { size: [620, 156] }),
    itemIcon('icon_fashion', { at: [-248, 12] }),
    tag('img_install', 2, 411723, { at: [-248, -48], size: [84, 30] }),
    paperText('text_name', '', { ...left, at: [-184, 50], size: [190, 36], fontSize: 28, bold: true }),
    marks('node_star', 5, 28, { at: [-184, 16], anchor: [0, 0.5] }),
    paperText('text_eft', '', {
      ...left,
      at: [-184, -34],
      size: [320, 56],
      fontSize: 22,
      lineHeight: 28,
      overflow: 'wrap',
    }),
    column(
      'node_btn',
      { at: [230, 0], size: [140, 0], spacingY: 4 },
      smallJadeButton('btn_on', 411726),
      smallJadeButton('btn_off', 411725),
      smallGoldButton('btn_star', 411727),
      smallGoldButton('btn_active', 411724),
      paperText('text_way', 411729, { size: [150, 30], fontSize: 20, color: colour.cinnabar }),
    ),
  );

/** Used in the views of fashions, mounts and wings. */
export const fashionPage = (name: string): Node =>
  node(
    name,
    { with: part(fashionpage) },
    node(
      'node_stage',
      {},
      smallJadeButton('btn_showsuit', 411712, { at: [-274, 18], width: 148 }),
      smallJadeButton('btn_suit', 411713, { at: [274, 18], width: 148 }),
    ),
    scroll('lv_icon', { at: [0, -372], size: [640, 528], as: pxlistview, cell, after: 40 }),
  );

export default () => fashionPage('layer_fashion_info');
