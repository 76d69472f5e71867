import { node, part } from '#engine/prefab';
import { leaderFace } from '#modes/formation/result/leaderface';
import { onlinebattlecontenttip, VALUES } from '#modes/onlinebattle/result/onlinebattlecontenttip';
import { verdict } from '#modes/onlinebattle/result/verdict';
import { bar, paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

/** Bars grow from the middle outwards. */
const side = (at: 1 | 2, look: 'jade' | 'red') => {
  const way = at === 1 ? -1 : 1;
  const made = bar(`bar_${at}`, look, { at: [way * 164, 0], width: 206, height: 30 });
  made.scaleX = way;
  return [made, paperText(`text_${at}`, '', { at: [way * 164, 30], size: [200, 28], fontSize: 23, bold: true })];
};

export default () =>
  popup(
    'onlinebattlecontenttip',
    part(onlinebattlecontenttip),
    { height: 540 },
    leaderFace('leader_ours', { at: [-190, 150], scale: 1.2 }),
    leaderFace('leader_theirs', { at: [190, 150], scale: 1.2 }),
    verdict('text_result1', { at: [-80, 150] }),
    verdict('text_result2', { at: [80, 150] }),
    node(
      'node_values',
      {},
      ...Object.values(VALUES).map((words, i) =>
        node(
          '',
          { at: [0, 18 - 96 * i] },
          ...side(1, 'jade'),
          ...side(2, 'red'),
          paperText('', words, { fontSize: 22 }),
        ),
      ),
    ),
  );
