import { scroll } from '#engine/build';
import type { Node } from '#engine/node';
import { node, type Prefab, richtext, sprite } from '#engine/prefab';
import { hero } from '#main/rolemodel/rolemodel';
import { colour, heading, paperText, smallJadeButton } from '#ui/blocks';
import { GATE, moonGate } from '#ui/growth/moongate';
import { growing } from '#ui/growth/pedestal';
import { itemIcon } from '#ui/icons/itemicon';
import { pxlistview } from '#ui/lists/pxlistview';

/** Above the paper: the hero who practises, and a title. */
export const artStage = (title: string | number, ...content: Node[]): Node =>
  node(
    'node_stage',
    {},
    moonGate('realm'),
    growing('pedestal_hero', { at: GATE, light: 0xfff0c0 }, hero('node_hero', { at: [0, -126], scale: 0.8 })),
    ...content,
    sprite('', 'ui/title/ribbon', { at: [0, 112], size: [322, 80] }, heading('', title, { at: [0, 1], fontSize: 34 })),
  );

/** A panel below the title, for texts about all arts of the page. */
export const plate = (...content: Node[]): Node =>
  sprite('', 'ui/tip/dark', { at: [0, 50], size: [470, 110] }, ...content);

export const artList = (cell: Prefab): Node =>
  scroll('lv_arts', { at: [0, -372], size: [640, 528], as: pxlistview, cell, after: 40 });

/** Parts that all cells of arts with levels have; `at`: height of the right half's middle. */
export const risingParts = (at = 0): Node[] => [
  smallJadeButton('btn_up', 101138, { at: [222, at - 26] }),
  node(
    'node_refreshCost',
    { at: [222, at + 32] },
    itemIcon('icon_refreshCost', { at: [-54, 0], scale: 0.42 }),
    richtext('text_refreshCost', '', {
      at: [-28, 0],
      anchor: [0, 0.5],
      size: [110, 30],
      fontSize: 22,
      bold: true,
      color: colour.brown,
    }),
  ),
  paperText('text_need_lv', '', {
    at: [222, at + 34],
    size: [150, 52],
    fontSize: 20,
    lineHeight: 25,
    overflow: 'wrap',
    color: colour.cinnabar,
  }),
  sprite(
    'img_max',
    'ui/pill/paper',
    { at: [222, at], size: [150, 46] },
    paperText('', '最高等级', { fontSize: 24, bold: true, color: colour.green }),
  ),
];

/** Tells how to learn an art that isn't learned yet. */
export const lesson = (at: number): Node =>
  sprite(
    'img_need',
    'ui/pill/paper',
    { at: [212, at], size: [164, 46] },
    paperText('text_need', '', { size: [146, 30], fontSize: 22 }),
  );

export const artIcon = (at: readonly [number, number], quality: number, icon: Node): Node =>
  sprite('img_disc', `ui/disc/${quality}`, { at, size: [92, 92] }, icon);
