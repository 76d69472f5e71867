import { beforeAll, expect, test } from 'vitest';
import { mainLine } from '#battle/mainline/mainline';
import type { role } from '#battle/role/role';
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
  ['lies there', 'lie', 2],
  ['comes to the hero', 'fly', 0],
  ['is nothing', 'none', 0],
] as const)('what a foe leaves %s, as the mode has it', (_what, drops, left) => {
  const battle = field({}, { mode: { ...mainLine, rules: { drops } } });
  const foe = foeAt(battle, 2000, 0, {}, { rewardPer: [10000, 10000, 0], rewardId: [1001, 1001, 1002] });
  foe.addHp(-1000, heroOf(battle));
  const { itemList } = battle.itemsystem;
  expect(itemList.map(({ x }) => x - 2000)).toEqual(drops === 'none' ? [] : [-30, 30]);
  seconds(battle, 4);
  expect(itemList).toHaveLength(left);
});

test('what flies to a fallen hero waits until he stands', () => {
  const battle = field();
  const hero = heroOf(battle);
  const returned: (() => void)[] = [];
  battle.player = { ...battle.player, revive: (done) => returned.push(() => done(true)) };
  battle.itemsystem.createItem(1002, 90, 0);
  seconds(battle, 0.1);
  hero.addHp(-1000, null);
  seconds(battle, 2);
  expect([battle.state.exp, battle.itemsystem.itemList.length]).toEqual([0, 1]);
  returned[0]();
  seconds(battle, 2);
  expect([battle.state.exp, battle.itemsystem.itemList.length]).toEqual([5, 0]);
});
