import { beforeAll, expect, test } from 'vitest';
import { attributesAt } from '#assets/res/config/balance/expected';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { fight } from '#modes/formation/fight/fight';
import { edgeOf } from '#modes/formation/fight/leads';
import { ownFighter, rival, robotDetail, threeTeams } from '#modes/formation/fight/teams';
import { find, loadTables, rows } from '#server/base/tables';

beforeAll(loadTables);

const [METAL, WOOD, WATER, FIRE, EARTH] = [1, 2, 3, 4, 5];

test.each([
  ['both overcome', [METAL, WATER], [WOOD, FIRE], 0, 2000],
  ['only what stands opposite counts', [METAL, WATER], [FIRE, WOOD], 0, 0],
  ['the third bout', [1, 1, 1, 1, EARTH, WOOD], [2, 2, 2, 2, WATER, METAL], 2, 1000],
  ['who has five begins again with the first', [1, 1, 1, 1, 1, FIRE], [METAL, 2, 3, 4, 5], 2, 1000],
])('%s', (_, own, others, bout, edge) => expect(edgeOf(own, others, bout)).toBe(edge));

test('what a player puts where decides between equals', () => {
  const robot = robotDetail(rows('robot').find(({ ID }) => ID % 5 === 0)!);
  const by = [0, 233001, 234001, 234002, 233002, 233003];
  const victories = (schools: number[]) => {
    const gear = { instruments: schools.map((school) => by[school]), beasts: robot.animal!, star: 0 };
    const hero = ownFighter(10001, robot.baseInfo.lvl, attributesAt(robot.baseInfo.lvl), gear);
    const wins = Array.from({ length: 100 }, (_, i) => {
      const teams = [threeTeams(hero, {}), threeTeams(rival(robot), robot)] as const;
      return fight(find, G_BATTLE_TYPE_TAB.BattleOnline, 2311 * i, ...teams).won;
    });
    return wins.filter(Boolean).length;
  };
  // The robot leads with metal and wood, water and fire, earth and metal.
  const [well, badly] = [victories([FIRE, METAL, EARTH, WATER, WOOD]), victories([WOOD, EARTH, FIRE, METAL, WATER])];
  expect(well - badly).toBeGreaterThan(25);
});
