import { beforeAll, expect, test } from 'vitest';
import { SECTION_FIRE_OPPO, SECTION_FIRE_POS } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { fire_weirao } from '#battle/emitters/fire_weirao';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire, section } from '#battle/emitters/fireprefab';
import { arm, field, foeAt, heroOf, seconds, skillRow } from '#battle/world/testing';
import { loadGame } from '#ui/testing';

const { 子弹生成时触发, 子弹命中后触发, 发射器触发时触发 } = SECTION_FIRE_OPPO;

beforeAll(loadGame);

const still = { node_bullet: circle('', 100), isFollow: false, triggerTime: 100_000 };
const flash = { ...still, lifeTime: 50 };

/** When a foe is struck, in tenths of a second. */
function strikes(battle: ReturnType<typeof field>, foe: ReturnType<typeof foeAt>, time: number): number[] {
  const found: number[] = [];
  for (let step = 0, hp = foe.attrPart.curHp; step < time * 60; step++) {
    battle.step();
    if (foe.attrPart.curHp < hp) found.push(Math.round(step / 6));
    hp = foe.attrPart.curHp;
  }
  return found;
}

test.each([
  ['after its first delay, then in its interval', {}, { firstTiggerTime: 500, triggerTime: 1000 }, {}, [5, 15, 25]],
  [
    'sooner with less cooldown',
    { 1034: 10000 },
    { firstTiggerTime: 400, triggerTime: 1000 },
    {},
    [2, 7, 12, 17, 22, 27],
  ],
  ['a weapon also by attack speed', { 1044: 10000 }, { triggerTime: 2000 }, { weaponType: 1 }, [0, 10, 20]],
  ['as often as it may', {}, { triggerTime: 500, fireCount: 2 }, {}, [0, 5]],
  ['only at who is near', {}, { triggerTime: 500, isCheckTriggerDis: true, triggerDis: 50 }, {}, []],
  ['several bullets, each in its time', {}, { count: 3, intervals: [0, 700, 1400] }, {}, [0, 7, 14]],
])('an emitter fires %s', (_what, attributes, record, skill, times) => {
  const battle = field(attributes);
  const foe = foeAt(battle, 80, 55, { 1: 100_000 });
  arm(heroOf(battle), fire(fire_yuandi, { ...flash, ...record }), skill);
  expect(strikes(battle, foe, 2.95)).toEqual(times);
});

test('who stays in touch is struck again, who comes back too', () => {
  const battle = field();
  const foe = foeAt(battle, 50, 45, { 1: 100_000 });
  arm(heroOf(battle), fire(fire_yuandi, { ...still, hurtDelay: 500, lifeTime: 1250 }));
  expect(strikes(battle, foe, 2)).toEqual([0, 5, 10]);
  const other = field();
  const walker = foeAt(other, 50, 45, { 1: 100_000 });
  arm(heroOf(other), fire(fire_yuandi, still));
  seconds(other, 0.1);
  walker.x = 900;
  seconds(other, 0.1);
  walker.x = 50;
  seconds(other, 0.1);
  expect(walker.attrPart.curHp).toBe(100_000 - 200);
});

test('a warned blow strikes when its warning is full', () => {
  const battle = field();
  const foe = foeAt(battle, 50, 45, { 1: 100_000 });
  arm(heroOf(battle), fire(fire_yuandi, { ...flash, isOpenWarn: true, warnTime: 1000 }));
  expect(strikes(battle, foe, 2)).toEqual([10]);
  expect(battle.bulletsystem.warnList).toEqual([]);
});

test('circling bullets reach their distance at once and follow the hero', () => {
  const battle = field();
  const hero = heroOf(battle);
  const orbit = { node_bullet: circle('', 10), count: 2, angles: [0, 180], distance: 150, triggerTime: 100_000 };
  arm(hero, fire(fire_weirao, { ...orbit, distanceAdd: 30, distanceMax: 200 }));
  seconds(battle, 0.4);
  const [a, b] = battle.bulletsystem.bulletList;
  const distance = () => Math.hypot(a.x - hero.centerX, a.y - hero.centerY);
  expect(distance()).toBeCloseTo(152, 0);
  expect([a.x + b.x, a.y + b.y].map((sum) => sum / 2)).toEqual([
    expect.closeTo(hero.centerX),
    expect.closeTo(hero.centerY),
  ]);
  hero.x += 500;
  seconds(battle, 3);
  expect(distance()).toBeCloseTo(200);
});

test.each([
  ['when the first bullet ends', {}, 200],
  ['when it hits, with half the damage', { sectionFireOppo: 子弹命中后触发, dmgFactor: 5000 }, 150],
  ['three times while it lives', { sectionFireOppo: 子弹生成时触发, tiggerCount: 3, tiggerDelay: 10 }, 400],
  ['never, by its chance', { tiggerRate: 0 }, 100],
  ['by the firing itself', { sectionFireOppo: 发射器触发时触发 }, 200],
  ['at the struck one', { sectionFireOppo: 子弹命中后触发, sectionFirePos: SECTION_FIRE_POS.命中目标原点 }, 200],
])('a second stage comes %s', (_what, values, damage) => {
  const battle = field();
  const foe = foeAt(battle, 50, 45);
  const second = fire(fire_yuandi, { ...flash, id: 2, fireCount: 1 });
  arm(heroOf(battle), fire(fire_yuandi, { ...flash, lifeTime: 100, sectionFire: section(second, values) }));
  seconds(battle, 1);
  expect(1000 - foe.attrPart.curHp).toBe(damage);
});

test('what a last firing has called outlives its skill', () => {
  const second = fire(fire_yuandi, { ...flash, fireCount: 1 });
  const first = { ...flash, fireCount: 1, sectionFire: section(second, { sectionFireOppo: 子弹生成时触发 }) };
  const battle = field({}, { fires: new Map([['shot', fire(fire_yuandi, { ...first, id: 1 })]]) });
  const { skillPart } = heroOf(battle);
  const foe = foeAt(battle, 50, 45);
  skillPart.addSkill(skillRow({ fireRes: 'shot', fireId: 1 }));
  seconds(battle, 0.5);
  expect([1000 - foe.attrPart.curHp, skillPart.levelOf(1), skillPart.fireList]).toEqual([200, 0, []]);
});

test('bullets that another level takes away still call what comes after them', () => {
  const burst = fire(fire_yuandi, { ...flash, fireCount: 1 });
  const bomb = { ...still, isCheckDamage: false, sectionFire: section(burst) };
  const prefab = fire(fire_yuandi, { ...bomb, id: 1 }, { ...bomb, id: 2, firstTiggerTime: 100_000 });
  const battle = field({}, { fires: new Map([['bomb', prefab]]) });
  const foe = foeAt(battle, 50, 45);
  for (const level of [1, 2]) {
    heroOf(battle).skillPart.addSkill(skillRow({ level, fireRes: 'bomb', fireId: level }));
    seconds(battle, 0.5);
  }
  expect([1000 - foe.attrPart.curHp, battle.bulletsystem.bulletList]).toEqual([100, []]);
});

test('another level of a skill begins anew and takes the bullets of the old one', () => {
  const shot = fire(fire_yuandi, { ...still, id: 1 }, { ...still, id: 2 });
  const battle = field({}, { fires: new Map([['shot', shot]]) });
  const { skillPart } = heroOf(battle);
  const level = (n: number) => skillRow({ level: n, fireRes: 'shot', fireId: n });
  skillPart.addSkill(level(1));
  seconds(battle, 0.1);
  const [old] = battle.bulletsystem.bulletList;
  skillPart.addSkill(level(1));
  expect([skillPart.fireList.length, old.valid]).toEqual([1, true]);
  skillPart.addSkill(level(2));
  seconds(battle, 0.1);
  expect(skillPart.fireList.map((one) => one.prop.id)).toEqual([2]);
  expect([old.valid, battle.bulletsystem.bulletList.length]).toEqual([false, 1]);
  skillPart.clear();
  expect(battle.bulletsystem.bulletList.every((one) => !one.valid)).toBe(true);
});
