// How a program fares in the stages, with the hero that a player has by then: npm run stages [from] [to]
import { arsenalAt } from '#battle/pilot/arsenalat';
import { playStage } from '#battle/pilot/playstage';
import { repeated } from '#battle/world/testing';
import { clientdb } from '#data/tables/clientdb';
import { initAttr } from '#heroes/power/attributes';
import { loadGame } from '#ui/testing';
import { expectedHero } from '../assets/res/config/balance/expected';

const SPEED = 220;
const [from = 1, to = from] = process.argv.slice(3).map(Number);

await loadGame();
console.log('stage  result  picks  first  last   kills  crowd  lowest life  length');
for (const { ID, chapter, map, type } of clientdb.instance.rows('map')) {
  if (type !== 1 || ID < from || ID > to) continue;
  const { attack, life, defence, recovery } = expectedHero(ID);
  const attr = initAttr({ 1: life, 2: attack, 3: defence, 1008: recovery, 1030: SPEED });
  const played = await playStage(ID, { roleId: 1, level: ID, attr }, arsenalAt(ID), repeated(ID + 7));
  const { isWon, picks, kills, crowd, lowestLife, seconds } = played;
  const cells = [
    `${chapter}-${map}`.padEnd(6),
    (isWon ? 'won' : 'lost').padEnd(7),
    String(picks.length).padStart(5),
    `${picks[0] ?? '-'} s`.padStart(6),
    `${picks.at(-1) ?? '-'} s`.padStart(6),
    String(kills).padStart(6),
    String(crowd).padStart(6),
    `${Math.round(100 * lowestLife)} %`.padStart(12),
    `${Math.round(seconds)} s`.padStart(7),
  ];
  console.log(cells.join(' '));
}
