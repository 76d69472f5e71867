import { button, scroll } from '#engine/build';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import { godTaskCell } from '#growth/godtask/godtaskcell';
import { godtaskview } from '#growth/godtask/godtaskview';
import { colour, heading, iconButton, nightText } from '#ui/blocks';
import { growing } from '#ui/growth/pedestal';
import { pxlistview } from '#ui/lists/pxlistview';
import { topBar } from '#ui/views/topbar';

/** Distances between two levels, and between two tasks. */
const [STEP, TASK] = [112, 98];

const level = (_: unknown, i: number): Node =>
  button(
    `btn_lv_${i + 1}`,
    { at: [(i - 2.5) * STEP, 16], size: [96, 100] },
    sprite('node_lit', 'effect/glow', { size: [150, 150], color: colour.gold }),
    sprite('node_now', 'effect/ring', { size: [118, 118], color: colour.straw }),
    sprite('img', 'plate/star-altar@5', { size: [80, 80] }),
    heading('', String(i + 1), { at: [0, -38], fontSize: 28 }),
  );

/** Shows what a level gives. */
const bubble = (name: string, label: string): Node =>
  sprite(
    name,
    'ui/tip/dark',
    { size: [250, 54], active: false },
    nightText(label, '', { size: [230, 32], fontSize: 22, bold: true }),
  );

export default () =>
  node(
    'godtaskview',
    { with: part(godtaskview) },
    sprite('', 'effect/rays', { at: [0, 234], size: [900, 900], color: colour.gold, opacity: 70 }),
    growing('pedestal_god', { at: [0, 234], light: colour.gold }, node('node_god', { at: [0, -116], scale: 0.92 })),
    scroll('lv_icon', { as: pxlistview, at: [0, 454], size: [700, 124], vertical: false, horizontal: true }),
    iconButton(
      'btn_attr',
      'plate/upgrade@4',
      { at: [300, 330], size: [76, 76] },
      heading('', '属性', { at: [0, -48], fontSize: 21 }),
    ),
    node('node_levels', {}, ...Array.from({ length: 6 }, level)),
    bubble('img_attr2', 'text_attr2'),
    bubble('img_attr1', 'text_attr1'),
    nightText('text_tips_1', '', { at: [0, -66], size: [680, 34], fontSize: 24, bold: true }),
    nightText('text_max', '诸神归位，拜将坛已圆满', {
      at: [0, -66],
      fontSize: 26,
      bold: true,
      color: colour.straw,
      active: false,
    }),
    node('node_tasks', {}, ...[1, 2, 3, 4].map((i) => godTaskCell(`task_${i}`, { at: [0, -36 - TASK * i] }))),
    topBar('top_bar'),
  );
