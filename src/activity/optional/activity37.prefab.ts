import { activity37 } from '#activity/optional/activity37';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import { colour, goldButton, heading, jadeButton, paperText } from '#ui/blocks';
import { progressBoxes } from '#ui/boxes/progressboxes';
import { itemIcon } from '#ui/icons/itemicon';
import { clockPill } from '#ui/rewards/clock';

const FADED = 0x8a6a44;
const note = (name: string, text: string, y: number) =>
  paperText(name, text, { at: [0, y], size: [290, 30], fontSize: 22, color: FADED });

/** One of the two ways to get the things. */
const way = (x: number, title: string, ...content: Node[]) =>
  sprite(
    '',
    'ui/row/light',
    { at: [x, 0], size: [319, 260] },
    paperText('', title, { at: [0, 96], size: [290, 40], fontSize: 28, bold: true }),
    ...content,
  );

export default () =>
  node(
    'activity37',
    { size: [720, 806], with: [part(activity37), part(Widget, { top: 0, bottom: 0 })] },
    clockPill('clock_time', { at: [-144, 0], width: 360, with: part(Widget, { to: 'screen', top: 269 }) }),
    sprite(
      '',
      'ui/band',
      { size: [648, 250], with: part(Widget, { top: 20, bottom: 536 }) },
      sprite('', 'effect/glow', { size: [640, 244], color: colour.gold, opacity: 170 }),
      sprite('', 'effect/rays', { size: [640, 244], color: colour.straw }),
      heading('', '四宝自选', { at: [0, 88], fontSize: 34 }),
      node(
        'node_slots',
        { at: [0, -18] },
        ...[-1.5, -0.5, 0.5, 1.5].map((place, i) => itemIcon(`icon_${i + 1}`, { at: [146 * place, 0], scale: 1.2 })),
      ),
    ),
    node(
      'node_ways',
      { size: [648, 260], with: part(Widget, { bottom: 262 }) },
      way(
        -164.5,
        '随机得一',
        note('', '所选其一的四分之一', 56),
        note('text_free', '', 22),
        goldButton('btn_get', 400410, { at: [0, -62], width: 220 }),
      ),
      way(
        164.5,
        '四宝全得',
        note('text_paid', '', 56),
        note('text_original', '', 22),
        jadeButton('btn_buy', '', { at: [0, -62], width: 220 }),
      ),
    ),
    sprite(
      'node_score',
      'ui/band',
      { size: [648, 210], with: part(Widget, { bottom: 38 }) },
      heading('text_score', '', { at: [0, 77], fontSize: 28 }),
      progressBoxes('boxes_score', 4, 552, { at: [-20, 1] }),
    ),
  );
