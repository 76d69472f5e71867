// A free player's days in the modes whose battles fight by themselves, with the real tables and the stand-in servers: how
// far he comes against the plan, how long it takes, and what it brings. npm run modes -- [days] [players]
import { loadTables } from '#server/base/tables';
import { loadGame } from '#ui/testing';

const [last = 90, players = 3] = process.argv.slice(3, 5).map(Number);
const days = [7, 14, 30, 60, 90, 120, 180].filter((day) => day <= last);
/** Minutes and prizes are means per day of the last week. */
const WEEK = 7;

await loadGame();
await loadTables();
const { Fighter, Toll } = await import('./modes/fighter');
const { modes } = await import('./modes/modes');
const { rows } = await import('#server/base/tables');

type Entry = { reached: number; toll: InstanceType<typeof Toll> };
const sheets = new Map(days.map((day) => [day, new Map<string, Entry[]>()]));
const powers = new Map(days.map((day) => [day, [] as number[]]));

for (let seed = 1; seed <= players; seed++) {
  const fighter = new Fighter(seed);
  let week = new Map<string, InstanceType<typeof Toll>>();
  while (fighter.day < last) {
    fighter.grow();
    if (days.includes(fighter.day + WEEK - 1)) week = new Map();
    for (const [name, mode] of Object.entries(modes)) {
      const toll = fighter.play(name, () => mode.play(fighter));
      week.set(name, (week.get(name) ?? new Toll()).plus(toll));
    }
    const sheet = sheets.get(fighter.day);
    if (!sheet) continue;
    powers.get(fighter.day)!.push(fighter.power);
    for (const [name, { reached }] of Object.entries(modes)) {
      sheet.set(name, [...(sheet.get(name) ?? []), { reached: reached(fighter.role), toll: week.get(name)! }]);
    }
  }
}

/** How far from the plan he may be: a tenth, or one. */
const isOff = (reached: number, plan: number) => Math.abs(reached - plan) > Math.max(1, plan / 10);
const off: string[] = [];

const mean = (list: readonly number[]) => list.reduce((sum, one) => sum + one, 0) / list.length;
const short = (value: number) => Number(value.toPrecision(3));
const names = new Map(rows('item').map(({ ID, name }) => [ID, name]));

for (const [day, sheet] of sheets) {
  console.log(`\nDay ${day}: fight point ${short(mean(powers.get(day)!))}`);
  const total = { watched: 0, skipped: 0 };
  const table = [...sheet].map(([name, entries]) => {
    const aDay = (value: (toll: Entry['toll']) => number) => mean(entries.map(({ toll }) => value(toll))) / WEEK;
    const [watched, skipped] = [aDay((toll) => toll.watched / 60), aDay((toll) => toll.skipped / 60)];
    total.watched += watched;
    total.skipped += skipped;
    const ids = [...new Set(entries.flatMap(({ toll }) => [...toll.goods.keys()]))].sort((a, b) => a - b);
    const goods = ids.map((id) => `${names.get(id) ?? id} ${short(aDay((toll) => toll.goods.get(id) ?? 0))}`);
    const reached = short(mean(entries.map((one) => one.reached)));
    const plan = modes[name].plan?.[day];
    if (plan && isOff(reached, plan)) off.push(`${name}, day ${day}: ${reached} for ${plan}`);
    return [
      name,
      {
        reached,
        plan: plan ?? '',
        fights: short(aDay((toll) => toll.fights)),
        minutes: short(watched),
        skipped: short(skipped),
        'a day brings': goods.join(', '),
      },
    ];
  });
  console.table(Object.fromEntries(table));
  console.log(`Minutes a day: ${short(total.watched)} watched, ${short(total.skipped)} skipped`);
}
console.log('\nMore than a tenth off the plan:', off.length, off);
