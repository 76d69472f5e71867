import { CONTRIBUTION } from '#data/goods';
import { BOSS, foeAt } from './balance/formations';
import { table } from './balance/table';

/** Levels of the guild's bosses; a player meets the highest one that he has reached. */
export const bossLevels = [20, 30, 40, 50, 60, 75, 90, 110];

export default table({ int: 'ID monsterID1..6 drop1..4' }, () =>
  bossLevels.map((level, i) => ({ ID: i + 1, monsterID5: foeAt(level, BOSS + i + 1), drop1: CONTRIBUTION })),
);
