import { monthlycard } from '#activity/funds/monthlycard';
import { pictures } from '#activity/funds/pictures';
import { row } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import { bar, colour, largeGoldButton, nightText, paperText, paperTitle, sheet, stamp } from '#ui/blocks';
import { clockPill } from '#ui/rewards/clock';
import { goodsShelf } from '#ui/rewards/goodsshelf';

/** An amount with its title above. */
const amount = (kind: string, title: number, y: number): Node =>
  sheet(
    '',
    [250, 96],
    { at: [182, y] },
    paperText('', title, { at: [0, 26], fontSize: 23, color: 0x8a7350 }),
    row(
      '',
      { at: [0, -14], spacingX: 8 },
      sprite(`img_${kind}`, '', { size: [46, 46] }),
      paperText(`text_${kind}`, '', { fontSize: 40, bold: true }),
    ),
  );

export const cardPage = (name: string, page: 1 | 2): Node =>
  node(
    name,
    { size: [720, 806], with: [part(monthlycard, { page }), part(Widget, { top: 0, bottom: 0 })] },
    clockPill('clock_time', { at: [-164, 0], width: 320, with: part(Widget, { to: 'screen', top: 269 }) }),
    node(
      'node_card',
      { size: [720, 560], with: part(Widget, { top: 24, bottom: 222 }) },
      sprite('', page === 1 ? pictures.month : pictures.super, { at: [-130, 160], scale: 0.84, angle: 3 }),
      amount('all', 204348, 218),
      amount('daily', 204349, 112),
      paperText('text_valid', '', { at: [-130, 22], fontSize: 25, bold: true }),
      paperTitle('', '今日奖励', { at: [0, -36] }),
      goodsShelf('goods_day', { at: [0, -114], size: 96, step: 108 }),
      paperText('text_left', '', { at: [0, -192], fontSize: 26, bold: true, color: colour.green }),
    ),
    node(
      'node_foot',
      { size: [720, 200], with: part(Widget, { bottom: 12 }) },
      node(
        'node_bar',
        { at: [0, 72] },
        bar('bar_total', 'gold', { width: 480, height: 30 }),
        nightText('text_total', '', { fontSize: 22, bold: true }),
      ),
      largeGoldButton('btn_active', '', { at: [0, -10], width: 380 }),
      largeGoldButton('btn_get', 108006, { at: [0, 18], width: 340 }),
      clockPill('clock_midnight', { at: [0, -66], width: 300 }),
      stamp('node_taken', 108004, { at: [0, 10], scale: 1.2 }),
    ),
  );

export default () => cardPage('monthlycard', 1);
