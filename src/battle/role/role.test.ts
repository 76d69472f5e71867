import { beforeAll, expect, test, vi } from 'vitest';
import { field, foeAt, heroOf, seconds } from '#battle/world/testing';
import { initAttr } from '#heroes/power/attributes';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

const withBeasts = () => {
  const beasts = [1, 2].map((pos) => ({ code: 'fox', skill: 0, pos }));
  const attr = initAttr({ 1: 1000, 1030: 200 });
  return field({}, { heroes: [{ roleId: 7, level: 1, attr, skills: [], buffs: [], beasts }] });
};

test('beasts stand beside their master, stroll while it rests, and run after it', () => {
  const battle = withBeasts();
  const hero = heroOf(battle);
  const [left, right] = battle.rolesystem.animalList;
  const far = (beast: typeof left) => Math.hypot(beast.x - hero.x, beast.y - hero.y);
  expect([left.x, right.x]).toEqual([-200, 200]);
  seconds(battle, 4.9);
  expect([left.x, right.x]).toEqual([-200, 200]);
  seconds(battle, 3);
  expect(far(left)).toBeCloseTo(150, -1);
  const { x } = left;
  hero.x = 900;
  seconds(battle, 0.9);
  expect(Math.abs(left.x - x)).toBeLessThan(160);
  seconds(battle, 6);
  expect(Math.max(far(left), far(right))).toBeLessThan(210);
});

test('a hit protects for a moment, a return for longer; the beasts rest meanwhile', () => {
  const battle = withBeasts();
  const hero = heroOf(battle);
  const returned: (() => void)[] = [];
  battle.player = { ...battle.player, revive: (done) => returned.push(() => done(true)) };
  const strike = (damage: number) => {
    const foe = foeAt(battle, 900, 900);
    const skill = { ID: 1 } as never;
    hero.onDamage({ atker: foe, defer: hero, skill, dmgType: 0, dmg: damage, specialTyp: 0, atkerId: 0 });
  };
  strike(100);
  strike(100);
  expect(hero.attrPart.curHp).toBe(900);
  seconds(battle, 0.25);
  strike(2000);
  const [beast] = battle.rolesystem.animalList;
  hero.x = 900;
  seconds(battle, 2);
  expect([hero.isDead(), beast.x, battle.clock.paused, returned.length]).toEqual([true, -200, true, 1]);
  returned[0]();
  strike(100);
  expect([hero.attrPart.curHp, battle.clock.paused]).toEqual([1000, false]);
  seconds(battle, 3.1);
  strike(100);
  expect(hero.attrPart.curHp).toBe(900);
});

test('a foe strikes whom it touches at once, then every half second', () => {
  const battle = field();
  const strikes = vi.spyOn(foeAt(battle, 0, 0).skillPart, 'checkColliderHurt');
  seconds(battle, 30);
  expect(strikes).toHaveBeenCalledTimes(60);
});
