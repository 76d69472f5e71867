import { beforeAll, expect, test } from 'vitest';
import { attributesAt, heroAt, levelOf } from '#assets/res/config/balance/expected';
import { sumByID } from '#heroes/power/attributes';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { fight } from '#modes/formation/fight/fight';
import { chanceAgainst } from '#modes/formation/fight/odds';
import { gearOf, ownFighter, rival, robotDetail, threeTeams } from '#modes/formation/fight/teams';
import { find, loadTables, rows } from '#server/base/tables';

beforeAll(loadTables);

const { BattleArena, BattleOnline } = G_BATTLE_TYPE_TAB;
const FIGHTS = 200;
const SCHOOLS = [1, 2, 3, 4, 5];

// Companions strengthen a hero of level 110 by 18 %. Opponents are about a tenth weaker or stronger than an equal one.
test.each([
  [40, 0, 0.95],
  [40, 0, 1.15],
  [110, 1800, 1.12],
  [110, 1800, 1.36],
])(
  'a hero of level %i with support %i fights somebody of %d times his strength as the odds say',
  (level, support, times) => {
    const raised = Object.entries(attributesAt(level)).map(([id, value]) => [id, (value * support) / 10_000]);
    const attributes = sumByID(attributesAt(level), Object.fromEntries(raised));
    const others = rows('robot').slice(0, 5);
    const robots = others.map((row) => robotDetail({ ...row, level: levelOf(times * heroAt(level).power) }));
    const wins = Array.from({ length: FIGHTS }, (_, i) => {
      const other = rival(robots[i % 5]);
      const hero = ownFighter(10_001, level, attributes, gearOf(robots[Math.floor(i / 5) % 5]));
      const teams = [threeTeams(hero, {}), threeTeams(other, {})] as const;
      return [
        fight(find, BattleArena, 2311 * i, [[hero]], [[other]]).won,
        fight(find, BattleOnline, 2311 * i, ...teams).won,
      ];
    });
    const share = (type: number) => wins.filter((won) => won[type]).length / FIGHTS;
    expect(Math.abs(share(0) - chanceAgainst(times, support))).toBeLessThan(0.15);
    expect(Math.abs(share(1) - chanceAgainst(times, support, [SCHOOLS, SCHOOLS]))).toBeLessThan(0.15);
  },
);
