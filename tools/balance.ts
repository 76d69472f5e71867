// The balance sheet: players who pay nothing play the economy with the real tables and rules; printed is how strong the
// hero is day by day and stage by stage, and by what. npm run balance -- [days] [players]
import { loadTables } from '#server/tables';
import { loadGame } from '#ui/testing';

const [last = 180, players = 10] = process.argv.slice(3).map(Number);
const days = [1, 2, 3, 7, 14, 30, 60, 90, 180].filter((day) => day <= last);
const stages = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 12, 14, 16, 18, 20, ...Array.from({ length: 16 }, (_, i) => 25 + 5 * i)];

await loadGame();
await loadTables();
const { FreePlayer } = await import('./balance/freeplayer');

type Numbers = Record<string, number>;

/** Rows of means. */
class Sheet {
  readonly #rows = new Map<number, Numbers[]>();

  add(row: number, numbers: Numbers): void {
    this.#rows.set(row, [...(this.#rows.get(row) ?? []), numbers]);
  }

  print(title: string, wanted: number[]): void {
    console.log(`\n${title}`);
    const found = wanted.filter((row) => this.#rows.has(row));
    const means = found.map((row) => [row, mean(this.#rows.get(row)!)] as const);
    console.table(Object.fromEntries(means));
  }
}

function mean(list: Numbers[]): Numbers {
  const names = Object.keys(list[0]);
  return Object.fromEntries(
    names.map((name) => [name, short(list.reduce((sum, one) => sum + one[name], 0) / list.length)]),
  );
}

/** Three digits that count. */
const short = (value: number) => Number(value.toPrecision(3));

const [heroes, shares, firsts] = [new Sheet(), new Sheet(), new Sheet()];
const idle: string[] = [];
const outside: string[] = [];

for (let seed = 1; seed <= players; seed++) {
  const player = new FreePlayer(seed);
  const opened: Numbers = {};
  player.onStage = (stage) => firsts.add(stage, { day: player.day, ...player.numbers() });
  for (let day = 1; day <= last; day++) {
    player.playDay();
    if (player.idleVisits) idle.push(`player ${seed} day ${day}`);
    const parts = player.shares();
    for (const [system, share] of Object.entries(parts)) {
      if (share) opened[system] ??= day;
      const isSettled = day >= opened[system] + 14;
      if (isSettled && (share < 5 || share > 25))
        outside.push(`player ${seed} day ${day}: ${system} ${short(share)} %`);
    }
    if (days.includes(day)) {
      heroes.add(day, player.numbers());
      shares.add(day, parts);
    }
  }
}

heroes.print('The hero by day', days);
shares.print('Share of each system in the fight point, in percent', days);
firsts.print('The hero who wins a stage for the first time', stages);
console.log('\nDays with a visit at which nothing could be raised:', idle.length, idle.slice(0, 5));
console.log(
  'Days on which a system, open for two weeks, stood below 5 or above 25 %:',
  outside.length,
  outside.slice(0, 8),
);
