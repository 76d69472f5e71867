import obtainway from './obtainway.json';

const MAX_LEVEL = 100;

const [, names, ...wayRows] = obtainway as unknown as [string[], string[], ...unknown[][]];
const ways = wayRows.map((row) => ({
  id: row[names.indexOf('ID')] as number,
  openLevel: row[names.indexOf('openLevel')] as number,
}));

/** Experience that leads out of a level: the first levels take a stage each, the last ones days. */
function need(level: number): number {
  return 10 * Math.round(5 + 0.32 * level ** 3);
}

/** The ways that open at this level, and the next one to look forward to. */
function obtainWays(level: number): number[] {
  const opened = ways.filter((way) => way.openLevel === level && level > 1);
  const later = ways.filter((way) => way.openLevel > level).sort((a, b) => a.openLevel - b.openLevel);
  return [...opened, ...later.slice(0, 1)].map((way) => way.id);
}

function row(level: number): unknown[] {
  const exp = level > 1 ? need(level - 1) : 0;
  const rage = 100 + 2 * (level - 1);
  const rewards =
    level > 1 ? [43001, 500 * level, 43002, level % 10 ? 10 : 100, 41005, level % 5 ? 1 : 5] : [0, 0, 0, 0, 0, 0];
  const ticket = level > 1 && level % 10 === 0 ? [45002, 1] : [0, 0];
  return [level, exp, rage, obtainWays(level), ...rewards, ...ticket, 200, 300];
}

export default [
  ['int', 'number', 'number', 'intarray', 'int', 'int', 'int', 'int', 'int', 'int', 'int', 'int', 'int', 'int'],
  [
    'LV',
    'Exp',
    'limitAnger',
    'obtainWayID',
    'awardItem1',
    'awardItemNum1',
    'awardItem2',
    'awardItemNum2',
    'awardItem3',
    'awardItemNum3',
    'awardItem4',
    'awardItemNum4',
    'equipCountLimit',
    'holyCountLimit',
  ],
  ...Array.from({ length: MAX_LEVEL }, (_, i) => row(i + 1)),
];
