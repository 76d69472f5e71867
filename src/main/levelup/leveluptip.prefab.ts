import { column, grid, row, scroll } from '#engine/build';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import { leveluptip } from '#main/levelup/leveluptip';
import { hero } from '#main/rolemodel/rolemodel';
import { colour, heading, paperText, paperTitle } from '#ui/blocks';
import { clickContinue } from '#ui/popups/clickcontinue';

const limit = () =>
  node(
    '',
    { size: [560, 44] },
    paperText('text_title', '', { at: [-260, 0], anchor: [0, 0.5], fontSize: 26 }),
    paperText('text_last', '', { at: [70, 0], fontSize: 28 }),
    sprite('', 'ui/arrow/right', { at: [140, 0], size: [30, 30] }),
    paperText('text_cur', '', { at: [210, 0], fontSize: 32, bold: true, color: colour.green }),
  );

/** Hidden until its turn comes. */
const section = (name: string, title: string, content: Node) =>
  column(name, { size: [640, 0], spacingY: 10, top: 8, bottom: 8, opacity: 0 }, paperTitle('', title), content);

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
        'ui/panel/medium',
        {
          at: [0, 112],
          size: [688, 0],
          anchor: [0.5, 1],
          with: part(Layout, { type: 'column', resize: 'container', top: 62, bottom: 24, spacingY: 6 }),
        },
        column('node_level', { size: [560, 0], opacity: 0 }, limit(), limit(), limit()),
        section(
          'node_obtainway',
          '解锁新系统',
          scroll(
            'sv_ways',
            { size: [640, 0] },
            grid('node_base', { size: [640, 0], count: 5, spacingX: 8, spacingY: 4, alignX: 'center' }),
          ),
        ),
        section('node_item', '获得奖励', rewards()),
        clickContinue({ opacity: 0 }, 'node_continue'),
      ),
      node('node_petals', { at: [0, 330] }),
      hero('node_hero', { at: [0, 176] }),
      sprite(
        'node_title',
        'ui/title/ribbon',
        { at: [0, 116], size: [460, 100] },
        heading('text_lv', '', { at: [0, 2], fontSize: 48, color: colour.straw }),
      ),
    ),
  );
