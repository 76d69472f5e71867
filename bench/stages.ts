// Programs play the stages, each with the hero that a player has by then:
// npm run stages [from] [to] [players] [still, or careless: picks skills at random]
import { arsenalAt } from '#battle/pilot/arsenalat';
import { heroAtStage } from '#battle/pilot/heroatstage';
import { pilot } from '#battle/pilot/pilot';
import { playStage } from '#battle/pilot/playstage';
import { repeated } from '#battle/world/testing';
import { clientdb } from '#data/tables/clientdb';
import { loadGame } from '#ui/testing';
import { careless } from './picks';

const BOSS = 180;
const [first = '1', last = first, players = '3', how] = process.argv.slice(3);
const Thumb = how === 'careless' ? careless(pilot) : pilot;

const middle = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];
/** The longest wait for a pick until the boss comes. */
const wait = (picks: number[]) =>
  Math.max(0, ...picks.map((second, i) => (second > BOSS ? 0 : second - (picks[i - 1] ?? 0))));

/** A column: its head, the lowest and highest good value, and the unit. Values outside are marked. */
const columns: [head: string, least: number, most: number, unit: string][] = [
  ['picks', 12, 18, ''],
  ['first', 0, 12, ' s'],
  ['longest wait', 0, 20, ' s'],
  ['foes at once', 0, 200, ''],
  ['lowest life', 1, 100, ' %'],
  ['boss lives', 15, 50, ' s'],
];
const cell = (text: string, [head]: (typeof columns)[number]) => text.padStart(head.length + 2);

await loadGame();
console.log(['stage  won', ...columns.map((column) => cell(column[0], column))].join(' '));
console.log(
  ['aim       ', ...columns.map((column) => cell(`${column[1]}-${column[2]}${column[3]}`, column))].join(' '),
);
for (const { ID, chapter, map, type } of clientdb.instance.rows('map')) {
  if (type !== 1 || ID < Number(first) || ID > Number(last)) continue;
  const battles = [];
  for (let i = 0; i < Number(players); i++) {
    const random = repeated(97 * ID + 31 * i + 7);
    battles.push(await playStage(ID, heroAtStage(ID), arsenalAt(ID), random, how === 'still', undefined, Thumb));
  }
  const won = battles.filter(({ isWon }) => isWon).length;
  const values = [
    battles.map(({ picks }) => picks.length),
    battles.map(({ picks }) => picks[0] ?? BOSS),
    battles.map(({ picks }) => wait(picks)),
    battles.map(({ crowd }) => crowd),
    battles.map(({ lowestLife }) => Math.round(100 * lowestLife)),
    battles.map(({ bossSeconds }) => Math.round(bossSeconds)),
  ].map(middle);
  const cells = columns.map((column, i) => {
    const [, least, most, unit] = column;
    return cell(`${values[i] < least || values[i] > most ? '! ' : ''}${values[i]}${unit}`, column);
  });
  console.log([`${chapter}-${map}`.padEnd(6), `${won}/${players}`, ...cells].join(' '));
}
