import type { Node } from '#engine/node';
import { nested, node, part, sprite } from '#engine/prefab';
import { land } from '#main/landscape/landscape';
import { difficultyScreen } from '#modes/formation/difficultycell';
import { zhenfacopystageview } from '#modes/zhenfacopy/zhenfacopystageview';
import { colour, heading, nightText } from '#ui/blocks';
import skillicon from '#ui/icons/kinds/c_skillicon.prefab';
import { triesLeft } from '#ui/tries/triesleft';
import { topBar } from '#ui/views/topbar';

/** One of his skills, above the blow that calls it. */
const skill = (_: unknown, i: number): Node =>
  node(
    'skill',
    { at: [-284 + 104 * i, -484] },
    nested('icon', skillicon, { scale: 0.8 }),
    sprite('', 'ui/tag/6', { at: [0, -46], size: [84, 32] }),
    nightText('text_blow', '', { at: [0, -45], fontSize: 20, bold: true }),
  );

export default () =>
  node(
    'zhenfacopystageview',
    { with: part(zhenfacopystageview) },
    ...difficultyScreen(
      'lv_cell',
      land('land_place', { at: [0, -430] }, node(''), node('node_pet', { at: [196, 10], scale: 1.5 })),
      heading('text_name', '', { at: [-326, -166], anchor: [0, 0.5], fontSize: 56, color: colour.straw }),
      nightText('text_msg', '', { at: [-326, -222], anchor: [0, 0.5], fontSize: 25, bold: true }),
      triesLeft('tries_week', '本周次数：', { at: [-218, -282] }),
      nightText('', '他的出手会引来这些绝招：', { at: [-326, -404], anchor: [0, 0.5], fontSize: 23, bold: true }),
      node('node_skills', {}, ...Array.from({ length: 4 }, skill)),
    ),
    topBar('top_bar'),
  );
