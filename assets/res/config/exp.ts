import { DIAMOND, GOLD, INSTRUMENT_LOT, SENIOR_ORDER } from '#data/goods';
import { experience, roleLevels } from './balance/curves';
import { numbered, range, rowsOf, table } from './balance/table';
import obtainway from './obtainway.json';

const ways = rowsOf('obtainway', obtainway);

/** The ways that open at this level, and the next one to look forward to. */
function obtainWays(level: number): number[] {
  const opened = ways.filter((way) => way.openLevel === level && level > 1);
  const later = ways.filter((way) => way.openLevel > level).sort((a, b) => a.openLevel - b.openLevel);
  return [...opened, ...later.slice(0, 1)].map((way) => way.ID);
}

/** Objects and their counts. */
function awards(level: number): [number, number][] {
  if (level === 1) return [];
  const tickets: [number, number][] = level % 10 ? [] : [[SENIOR_ORDER, 1]];
  return [
    [GOLD, 100 * Math.round(0.2 * level ** 2)],
    [DIAMOND, level % 10 ? 5 : 50],
    [INSTRUMENT_LOT, level % 5 ? 0 : 1],
    ...tickets,
  ];
}

export default table(
  {
    int: 'LV awardItem1..4 awardItemNum1..4 equipCountLimit holyCountLimit',
    number: 'Exp limitAnger',
    intarray: 'obtainWayID',
  },
  () =>
    range(roleLevels).map((level) => ({
      LV: level,
      Exp: level > 1 ? experience(level - 1) : 0,
      limitAnger: 100 + 2 * (level - 1),
      obtainWayID: obtainWays(level),
      ...numbered('awardItem', awards(level), ([id]) => id),
      ...numbered('awardItemNum', awards(level), ([, count]) => count),
      equipCountLimit: 200,
      holyCountLimit: 300,
    })),
);
