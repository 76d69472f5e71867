import { column } from '#engine/build';
import type { Node } from '#engine/node';
import { node, part } from '#engine/prefab';
import { bountyleveltip } from '#modes/bounty/bountyleveltip';
import { bar, colour, paperText, paperTitle, sheet } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

const side = (name: 'left' | 'right', x: number): Node =>
  sheet(
    `node_${name}`,
    [268, 430],
    { at: [x, 60] },
    paperText(`text_lv_${name}`, '', { at: [0, 176], size: [240, 36], fontSize: 27, bold: true }),
    paperText(`text_num_${name}`, '', { at: [0, 132], fontSize: 23 }),
    paperText('', 204360, { at: [0, 92], fontSize: 23 }),
    column(`node_kinds_${name}`, { at: [0, 66], anchor: [0.5, 1], spacingY: 6 }),
  );

export default () =>
  popup(
    'bountyleveltip',
    part(bountyleveltip),
    { height: 660, title: '悬赏等级' },
    side('left', -140),
    side('right', 140),
    paperText('text_max', 204361, { at: [0, -230], fontSize: 28, bold: true, color: colour.green }),
    node(
      'node_target',
      { at: [0, -230] },
      paperTitle('', 204362, { at: [0, 46] }),
      paperText('text_bottom_desc', '', { at: [0, 6], size: [520, 32], fontSize: 23 }),
      bar(
        'bar_target',
        'gold',
        { at: [0, -36], width: 400, height: 34 },
        paperText('text_bottom_num', '', { at: [0, 1], fontSize: 22, bold: true, color: colour.cream }),
      ),
    ),
  );
