import { column, grid, row, scroll } from '#engine/build';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import { label, node, part, sprite } from '#engine/prefab';
import { leveluptip } from '#main/levelup/leveluptip';
import { hero } from '#main/rolemodel/rolemodel';
import { colour, heading } from '#ui/blocks';
import { clickContinue } from '#ui/popups/clickcontinue';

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
  column(
    name,
    { size: [640, 0], spacingY: 10, top: 8, bottom: 8, opacity: 0 },
    label('', title, { size: [480, 32], fontSize: 26, bold: true, color: colour.straw }),
    sprite('', 'ui/line/gold', { size: [480, 8] }),
    content,
  );

const rewards = () =>
  scroll(
    'sv_item',
    { size: [630, 104], horizontal: true, vertical: false },
    row('content', { size: [0, 100], spacingX: 10 }),
  );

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
        section(
          'node_obtainway',
          '解锁新系统',
          grid('node_base', { size: [640, 0], count: 5, spacingX: 8, spacingY: 4, alignX: 'center' }),
        ),
        section('node_item', '获得奖励', rewards()),
        clickContinue({ opacity: 0 }, 'node_continue'),
      ),
      hero('node_hero', { at: [0, 176] }),
      heading('text_lv', '', { at: [0, 120], fontSize: 60, color: colour.straw }),
    ),
  );
