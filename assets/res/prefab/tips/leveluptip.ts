/*
 * Builds the level-up screen: rays, the hero and the new level over a dark panel with raised
 * limits, newly opened systems and rewards. The groups in the panel start at opacity 0, ready to
 * be revealed in turn. A column layout stacks them, so their own y values don't matter.
 */
import { column, row, scroll } from '#engine/build';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import { label, node, part, sprite } from '#engine/prefab';
import { leveluptip } from '#main/levelup/leveluptip';
import { hero } from '#main/rolemodel/rolemodel';
import { colour, heading } from '#ui/blocks';
import { clickContinue } from '#ui/popups/clickcontinue';

/**
 * One line reads title, old value, arrow, new value. The nodes in the three lines share names, so
 * look them up inside their own line.
 */
const limit = () =>
  node(
    '',
    { size: [560, 44] },
    label('text_title', '', { at: [-260, 0], anchor: [0, 0.5], fontSize: 26, color: colour.cream }),
    label('text_last', '', { at: [70, 0], fontSize: 28, color: colour.cream }),
    sprite('', 'ui/arrow/right', { at: [140, 0], size: [30, 30] }),
    label('text_cur', '', { at: [210, 0], fontSize: 32, bold: true, color: colour.gain }),
  );

/** Hidden until its turn comes. */
const section = (name: string, title: string, content: Node) =>
  node(
    name,
    { size: [640, 190], opacity: 0 },
    label('', title, { at: [0, 72], family: 'title', fontSize: 28, color: colour.straw }),
    sprite('', 'ui/line/gold', { at: [0, 50], size: [480, 8] }),
    content,
  );

/**
 * Scrolls sideways only; the row starts with no width and its height of 100 fits the 104 window.
 */
const rewards = () =>
  scroll(
    'sv_item',
    { at: [0, -24], size: [630, 104], horizontal: true, vertical: false },
    row('content', { size: [0, 100], spacingX: 10 }),
  );

/**
 * The panel starts with height 0 and is sized by its layout. Being anchored at the top, it grows
 * downward from y 112. Two sections of 190 alone would give 46 + 190 + 6 + 190 + 18 = 450. The top
 * padding keeps the first group clear of the level heading, which overlaps the panel's edge.
 */
export default () =>
  node(
    'leveluptip',
    { with: part(leveluptip) },
    node(
      'node_show',
      {},
      sprite('img_light', 'effect/rays', { at: [0, 330], size: [760, 760], color: colour.gold, opacity: 130 }),
      sprite(
        'img_bg',
        'ui/panel/dark',
        {
          at: [0, 112],
          size: [688, 0],
          anchor: [0.5, 1],
          with: part(Layout, { type: 'column', resize: 'container', top: 46, bottom: 18, spacingY: 6 }),
        },
        column('node_level', { size: [560, 0], opacity: 0 }, limit(), limit(), limit()),
        section('node_obtainway', '解锁新系统', row('node_base', { at: [0, -26], size: [0, 128], spacingX: 12 })),
        section('node_item', '获得奖励', rewards()),
        clickContinue({ opacity: 0 }, 'node_continue'),
      ),
      hero('node_hero', { at: [0, 176] }),
      heading('text_lv', '', { at: [0, 120], fontSize: 60, color: colour.straw }),
    ),
  );
