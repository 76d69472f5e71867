import { beforeAll, expect, test } from 'vitest';
import { defineBuffs, field, foeAt, heroOf, seconds } from '#battle/world/testing';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

test('an attribute rises by a number between two, and falls back', () => {
  defineBuffs({ 1: { time: 100, levels: [[[1, 1030, 20, 40, 1]], [[1, 1030, 20, 20]]] } });
  const hero = heroOf(field());
  hero.buffPart.trigBuff(1, 1, hero);
  expect(hero.moveSpeed).toBeGreaterThanOrEqual(220);
  expect(hero.moveSpeed).toBeLessThanOrEqual(240);
  seconds(hero.battle, 0.2);
  expect(hero.moveSpeed).toBe(200);
  hero.buffPart.trigBuff(1, 2, hero);
  seconds(hero.battle, 0.2);
  expect(hero.moveSpeed).toBe(220);
});

test.each([
  ['stunned it stays', [[2, 1]], [0, 0]],
  ['confused it goes the other way, and slowly', [[2, 2, 5000]], [-100, 0]],
  [
    'one that is immune to it goes on',
    [
      [10, 1, 10000],
      [2, 1],
    ],
    [200, 0],
  ],
])('control: %s', (_what, effects, [x, y]) => {
  defineBuffs({ 1: { levels: [effects] } });
  const battle = field();
  const hero = heroOf(battle);
  Object.assign(battle.joystick, { isOpen: true, angle: 0 });
  hero.buffPart.trigBuff(1, 1, hero);
  seconds(battle, 1);
  expect([hero.x, hero.y]).toEqual([expect.closeTo(x), expect.closeTo(y)]);
});

test("the source's control bonus makes a stun longer", () => {
  defineBuffs({ 1: { time: 1000, levels: [[[2, 1]]] } });
  const battle = field({ 1011: 5000 });
  const foe = foeAt(battle, 500, 0);
  foe.buffPart.trigBuff(1, 1, heroOf(battle));
  expect(foe.buffPart.buffs[0].time).toBe(1500);
});

test('experience grows with its bonus and brings levels', () => {
  defineBuffs({ 1: { time: 0, levels: [[[11, 10]]] } });
  const battle = field({ 1032: 1500 });
  const hero = heroOf(battle);
  hero.buffPart.trigBuff(1, 1, hero);
  expect([battle.state.exp, battle.state.battleLevel]).toEqual([3, 1]);
});
