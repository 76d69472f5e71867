import { activity37 } from '#activity/optional/activity37';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import { goldButton, heading, jadeButton, paperText, paperTitle } from '#ui/blocks';
import { progressBoxes } from '#ui/boxes/progressboxes';
import { itemIcon } from '#ui/icons/itemicon';
import { clockPill } from '#ui/rewards/clock';

const FADED = 0x8a6a44;
const note = (name: string, text: string, y: number) =>
  paperText(name, text, { at: [0, y], size: [290, 30], fontSize: 22, color: FADED });

/** One of the two ways to get them. */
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
    node(
      'node_stage',
      { size: [648, 740], with: part(Widget, { top: 20 }) },
      sprite(
        '',
        'ui/row/light',
        { at: [0, 250], size: [648, 220] },
        paperTitle('', '四宝自选', { at: [0, 74] }),
        node(
          'node_slots',
          { at: [0, -22] },
          ...[-1.5, -0.5, 0.5, 1.5].map((place, i) => itemIcon(`icon_${i + 1}`, { at: [136 * place, 0] })),
        ),
      ),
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
      sprite('', 'ui/band', { at: [0, -245], size: [648, 210] }),
      heading('text_score', '', { at: [0, -168], fontSize: 28 }),
      progressBoxes('boxes_score', 4, 552, { at: [-20, -244] }),
    ),
  );
