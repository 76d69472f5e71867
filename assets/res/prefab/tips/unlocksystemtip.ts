import { label, node, part, sprite } from '#engine/prefab';
import { unlocksystemtip } from '#main/levelup/unlocksystemtip';
import { colour, heading, nightText } from '#ui/blocks';
import { clickContinue } from '#ui/popups/clickcontinue';

export default () =>
  node(
    'unlocksystemtip',
    { with: part(unlocksystemtip) },
    node(
      'node_show',
      {},
      sprite('img_light', 'effect/rays', { at: [0, 110], size: [1100, 1100], color: colour.gold, opacity: 130 }),
      sprite('', 'ui/panel/dark', { at: [0, 20], size: [620, 560] }),
      sprite('', 'ui/title/ribbon', { at: [0, 300], size: [340, 84] }),
      label('', '解锁新系统', { at: [0, 302], family: 'title', fontSize: 36, color: colour.cream }),
      node(
        'node_icon',
        { at: [0, 110] },
        sprite('', 'ui/disc/5', { size: [200, 200] }),
        sprite('img_icon', '', { size: [140, 140] }),
      ),
      heading('text_name', '', { at: [0, -60], fontSize: 52 }),
      nightText('text_desc', '', {
        at: [0, -130],
        size: [540, 0],
        overflow: 'wrap',
        fontSize: 28,
        color: colour.straw,
      }),
      clickContinue({ at: [0, -224] }),
    ),
  );
