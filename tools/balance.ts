// Simulates players who pay nothing, with the real tables and rules. Prints how strong the hero is by day and by stage,
// what makes him strong, and where goods come from: npm run balance -- [days] [players] [card]
// With `card` the players hold the privilege card.

import { openClient } from '#channel/testclient';
import {
  BEAST_CAGE,
  CHEST_KEY,
  CLOTH,
  CULTIVATION,
  DIAMOND,
  EXPERIENCE,
  GEAR_KEY,
  GOLD,
  GRADE_STONE,
  INSTRUMENT_LOT,
  MIND_PAGE,
  SOUL_STONE,
  STAR_STONE,
} from '#data/goods';
import { loadTables } from '#server/base/tables';
import { loadGame } from '#ui/testing';

/**
 * The fight point that each day is meant to reach, and how far off it may be, in percent; a week evens out the luck with
 * instruments.
 */
const plan: Numbers = {
  1: 41_100,
  2: 102_000,
  3: 161_000,
  7: 526_000,
  14: 1_060_000,
  30: 2_570_000,
  60: 5_990_000,
  90: 9_850_000,
  180: 24_100_000,
};
const TOLERANCE = 5;
const WEEK = 7;
/** Players who ignore tasks: the least percent of the plan that they have in the first week, and their number here. */
const [IGNORED, DRIFTERS] = [45, 6];
/** The last day of the beginner's tasks. Until then players who follow them are at most this far behind, in percent. */
const [LED, BEHIND] = [30, 20];

const [last = 180, players = 20] = process.argv.slice(3, 5).map(Number);
const hasCard = process.argv[5] === 'card';
const days = [1, 2, 3, 7, 14, 30, 60, 90, 180].filter((day) => day <= last);
const stages = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 12, 14, 16, 18, 20, ...Array.from({ length: 16 }, (_, i) => 25 + 5 * i)];

await loadGame();
await loadTables();
const { FreePlayer } = await import('./balance/freeplayer');
const { Follower } = await import('./balance/follower');

type Numbers = Record<string, number>;

/** A table that shows the mean of all numbers added to a row. */
class Sheet<Row extends string | number = number> {
  readonly #rows = new Map<Row, Numbers[]>();

  add(row: Row, numbers: Numbers): void {
    this.#rows.set(row, [...(this.#rows.get(row) ?? []), numbers]);
  }

  of(row: Row): Numbers {
    return mean(this.#rows.get(row)!);
  }

  print(title: string, wanted: readonly Row[] = [...this.#rows.keys()]): void {
    console.log(`\n${title}`);
    const found = wanted.filter((row) => this.#rows.has(row));
    console.table(Object.fromEntries(found.map((row) => [row, this.of(row)])));
  }
}

function mean(list: Numbers[]): Numbers {
  const names = Object.keys(list[0]);
  return Object.fromEntries(
    names.map((name) => [name, short(list.reduce((sum, one) => sum + one[name], 0) / list.length)]),
  );
}

/** Rounds to three significant digits. */
const short = (value: number) => Number(value.toPrecision(3));

/** Weeks whose income is shown, by their first day, and the goods that are shown. */
const weeks = [1, 8, 30, 90].filter((day) => day + 6 <= last);
const goods = {
  experience: EXPERIENCE,
  gold: GOLD,
  diamonds: DIAMOND,
  cultivation: CULTIVATION,
  draws: INSTRUMENT_LOT,
  cages: BEAST_CAGE,
  'chest keys': CHEST_KEY,
  'equipment keys': GEAR_KEY,
  'star stones': STAR_STONE,
  'purify stones': GRADE_STONE,
  'soul stones': SOUL_STONE,
  'method pages': MIND_PAGE,
  cloth: CLOTH,
};
const incomes = weeks.map(() => new Sheet<string>());

const [heroes, shares, firsts, followers, drifters] = Array.from({ length: 5 }, () => new Sheet());
/** The mean income per day of a week. */
const aDay = (week: Numbers): Numbers =>
  Object.fromEntries(Object.entries(goods).map(([name, id]) => [name, (week[id] ?? 0) / 7]));

const idle: string[] = [];
const outside: string[] = [];

for (let seed = 1; seed <= players; seed++) {
  const player = new FreePlayer(seed, hasCard);
  const opened: Numbers = {};
  player.onStage = (stage) => firsts.add(stage, { day: player.day, ...player.numbers() });
  for (let day = 1; day <= last; day++) {
    if (weeks.includes(day)) player.income = {};
    player.playDay();
    const week = incomes[weeks.indexOf(day - 6)];
    if (week) for (const [source, numbers] of Object.entries(player.income)) week.add(source, aDay(numbers));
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
  const follower = new Follower(seed);
  const tasks = follower.tasks.length;
  while (follower.day < Math.min(last, LED)) {
    follower.playDay();
    const [power, wanted] = [follower.fightPoint(), plan[follower.day]];
    if (!wanted) continue;
    const { level, stage } = follower;
    const done = { 'tasks done': tasks - follower.tasks.length };
    followers.add(follower.day, {
      level,
      stage,
      'fight point': power,
      '% of the plan': (100 * power) / wanted,
      ...done,
    });
  }
}

// Hides what the real client logs.
const { log } = console;
console.log = () => {};
const client = await openClient();
import.meta.glob(['/src/**/register.ts', '/src/**/messages.ts'], { eager: true });
const { Drifter } = await import('./balance/drifter');
for (let seed = 1; seed <= Math.min(players, DRIFTERS); seed++) {
  const drifter = new Drifter(client, seed);
  for (let day = 1; day <= Math.min(last, WEEK); day++) {
    const numbers = await drifter.playDay(day);
    if (plan[day]) drifters.add(day, { ...numbers, '% of the plan': (100 * numbers['fight point']) / plan[day] });
  }
}
console.log = log;

heroes.print('The hero by day', days);
shares.print('Share of each system in the fight point, in percent', days);
firsts.print('The hero who wins a stage for the first time', stages);
followers.print('Who grows only where the tasks of beginners lead');
drifters.print('Who ignores all tasks and events, and follows the counsel after a defeat once a visit');
for (const [i, week] of weeks.entries()) incomes[i].print(`What a day brings in the week from day ${week}`);
const offPlan = days
  .filter((day) => plan[day] && day >= WEEK)
  .map((day) => ({ day, percent: short(100 * (heroes.of(day)['fight point'] / plan[day] - 1)) }))
  .filter(({ percent }) => Math.abs(percent) > TOLERANCE);
console.log(`\nDays on which the fight point is more than ${TOLERANCE} % off the plan:`, offPlan.length, offPlan);
const behind = days.filter((day) => day <= LED && followers.of(day)['% of the plan'] < 100 - BEHIND);
console.log(`Days on which who follows the tasks is more than ${BEHIND} % behind:`, behind.length, behind);
const lost = days.filter((day) => day <= WEEK && drifters.of(day)['% of the plan'] < IGNORED);
console.log(`Days on which who ignores them has less than ${IGNORED} % of it:`, lost.length, lost);
console.log('Days with a visit at which nothing could be raised:', idle.length, idle.slice(0, 5));
console.log(
  'Days on which a system, open for two weeks, stood below 5 or above 25 %:',
  outside.length,
  outside.slice(0, 8),
);
await client.end();
process.exit(0);
