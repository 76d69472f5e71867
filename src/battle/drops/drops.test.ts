import { beforeAll, expect, test } from 'vitest';
import type { role } from '#battle/role/role';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { field, foeAt, heroOf, seconds } from '#battle/world/testing';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

test.each<[string, id: number, after: number, (hero: role) => number, worth: number]>([
  ['food heals at once, and once', 1101, 2, ({ attrPart }) => attrPart.curHp, 400],
  ['coins count', 1106, 1, ({ battle }) => battle.state.gold, 10],
  ['a gourd calls what lies far away', 1201, 4, ({ battle }) => battle.state.exp, 5],
  ['a charm strengthens', 1302, 9, ({ attrPart }) => attrPart.atk, 110],
  ['and wears off', 1302, 11, ({ attrPart }) => attrPart.atk, 100],
])('%s', (_what, id, after, measure, worth) => {
  const battle = field();
  const hero = heroOf(battle);
  hero.attrPart.curHp = 100;
  battle.itemsystem.createItem(1002, 3000, 0);
  battle.itemsystem.createItem(id, 50, 0);
  seconds(battle, after);
  expect(measure(hero)).toBeCloseTo(worth);
});

test.each([
  ['the main line', GATHER_BATTLE_TYPE.主线关卡, 2],
  ['the gold beast: they come by themselves', GATHER_BATTLE_TYPE.吞金兽, 0],
  ['a test: there are none', GATHER_BATTLE_TYPE.测试, 0],
])('what a foe leaves in %s', (_what, battleType, left) => {
  const battle = field({}, { battleType });
  const foe = foeAt(battle, 2000, 0, {}, { rewardPer: [10000, 10000, 0], rewardId: [1001, 1001, 1002] });
  foe.addHp(-1000, heroOf(battle));
  const { itemList } = battle.itemsystem;
  expect(itemList.map(({ x }) => x - 2000)).toEqual(battleType === GATHER_BATTLE_TYPE.测试 ? [] : [-30, 30]);
  seconds(battle, 4);
  expect(itemList).toHaveLength(left);
});
