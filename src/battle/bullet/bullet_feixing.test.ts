import { beforeAll, expect, test } from 'vitest';
import { circle } from '#battle/emitters/bulletnode';
import {
  FIND_TARGET_TYPE,
  FLY_CREATE_MODEL,
  FLY_HUISHOU_MODEL,
  FLY_MODEL,
  type feixingprop,
  homing,
  recall,
} from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire, section } from '#battle/emitters/fireprefab';
import { arm, field, foeAt, heroOf, seconds } from '#battle/world/testing';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

const { 朝锁定目标发射, 角色朝向分布发射, 二段子弹朝向分布发射, 地图固定角度分布发射 } = FLY_CREATE_MODEL;
const { 回弹, 穿透, 弹射 } = FLY_MODEL;

type Record = Partial<feixingprop>;
const shot = (record: Record) =>
  fire(fire_feixing, {
    id: 1,
    node_bullet: circle('', 5),
    triggerTime: 100_000,
    createModel: 地图固定角度分布发射,
    anchorY: 0,
    span: 600,
    ...record,
  });

/** The bullets over an empty field after a while. */
function flight(record: Record, time: number, attributes = {}, facing = 0) {
  const battle = field(attributes);
  const hero = heroOf(battle);
  hero.angle = facing;
  arm(hero, shot(record));
  seconds(battle, time);
  return battle.bulletsystem.bulletList;
}
const tens = (value: number) => 10 * Math.round(value / 10) + 0;

test.each<[string, Record, number, object, number[][]]>([
  ['by the owner’s bullet speed', { span: 800 }, 0.5, { 1039: 2500 }, [[500, 0, 0]]],
  ['never slower than its least speed', { spanAdd: -1200, minSpan: 300 }, 1, {}, [[340, 0, 0]]],
  ['and stays after its way', { maxDis: 200 }, 1, {}, [[200, 0, 0]]],
  ['for as long as skills last', { lifeTime: 1000 }, 1.1, { 1037: 2000 }, [[660, 0, 0]]],
  ['and no longer', { lifeTime: 1000 }, 1.1, {}, []],
  [
    'several, one after another, the extra one at 0 degrees',
    { count: 2, interval: 500, angles: [90, 270] },
    1.2,
    { 1040: 1 },
    [
      [0, 720, 90],
      [0, -420, 270],
      [120, 0, 0],
    ],
  ],
  ['in a curve', { angleSpeedCfg: [{ angleSpeed: 90, angleSpeedAdd: 0 }] }, 1, {}, [[380, 390, 90]]],
  ['off the edge of the view', { isViewKick: true, angles: [30] }, 0.9, {}, [[260, 270, 150]]],
  ['and ends there', { isCanOutBound: false }, 0.7, {}, []],
  [
    'and back to its owner after so many px',
    { huishou: recall({ model: FLY_HUISHOU_MODEL.距离回收, dis: 300, span: 300 }) },
    1,
    {},
    [[150, 20, 170]],
  ],
  [
    'or so many ms',
    { huishou: recall({ model: FLY_HUISHOU_MODEL.时间回收, time: 500, span: 300 }) },
    1,
    {},
    [[150, 20, 170]],
  ],
  ['and is caught', { lifeTime: 300, huishou: recall() }, 0.7, {}, []],
])('it flies %s', (_what, record, time, attributes, places) => {
  const bullets = flight(record, time, attributes);
  expect(bullets.map(({ x, y, angle }) => [tens(x), tens(y), tens(angle)])).toEqual(places);
});

test.each<[string, Record, number[]]>([
  ['spread about where the owner faces', { createModel: 角色朝向分布发射, angles: [-15, 0, 15] }, [335, 350, 5]],
  ['by the map', { angles: [-15, 0, 15] }, [345, 0, 15]],
])('launched %s', (_what, record, angles) => {
  expect(flight({ count: 3, ...record }, 0.1, {}, 350).map(({ angle }) => angle)).toEqual(angles);
});

test('a second stage spreads about the way of the bullet that called it, without the owner’s extra bullets', () => {
  const battle = field({ 1040: 1 });
  const split = shot({ count: 2, angles: [-20, 20], createModel: 二段子弹朝向分布发射, fireCount: 1 });
  arm(heroOf(battle), shot({ angles: [90], lifeTime: 200, sectionFire: section(split) }));
  seconds(battle, 0.4);
  expect(battle.bulletsystem.bulletList.map(({ angle }) => angle)).toEqual([70, 110, 340, 20]);
});

/** Foes in a row to the right, 100 px apart: how often each is struck. */
function row(record: Record, time: number, attributes = {}) {
  const battle = field(attributes);
  const hero = heroOf(battle);
  const foes = [150, 250, 350, 450, 550].map((x) => foeAt(battle, x, 0));
  arm(hero, shot(record));
  seconds(battle, time);
  return foes.map((foe) => (1000 - foe.attrPart.curHp) / 100);
}

test.each<[string, Record, object, number[]]>([
  ['ends at its first hit', {}, {}, [1, 0, 0, 0, 0]],
  ['pierces as many as it may, and some more by the owner', { flyModel: 穿透 }, { 1043: 2 }, [1, 1, 1, 0, 0]],
  ['bounces back', { flyModel: 回弹, kickCount: 5 }, {}, [1, 0, 0, 0, 0]],
  [
    'strikes again whom it meets on its way back',
    { flyModel: 穿透, hitCount: 3, huishou: recall() },
    {},
    [2, 2, 1, 0, 0],
  ],
  ['or not', { flyModel: 穿透, hitCount: 3, huishou: recall({ isOpenCollider: false }) }, {}, [1, 1, 1, 0, 0]],
  [
    'returns after its hits',
    { flyModel: 穿透, hitCount: 99, huishou: recall({ model: FLY_HUISHOU_MODEL.命中回收, hit: 2 }) },
    {},
    [2, 1, 0, 0, 0],
  ],
  ['leaps from one to the next', { flyModel: 弹射, hitCount: 3 }, { 1043: 1 }, [1, 1, 1, 1, 0]],
  ['leaps no farther than it can', { flyModel: 弹射, hitCount: 3, tansheCheckDis: 90 }, {}, [1, 0, 0, 0, 0]],
])('it %s', (_what, record, attributes, struck) => {
  expect(row(record, 3, attributes)).toEqual(struck);
});

test('a leaping bullet goes to the next nearest one and leaves out who stands between', () => {
  const battle = field();
  const [first, second, third, between] = [
    [200, 0],
    [200, 90],
    [60, 200],
    [300, 300],
  ].map(([x, y]) => foeAt(battle, x, y));
  arm(heroOf(battle), shot({ flyModel: 弹射, hitCount: 3 }));
  seconds(battle, 2);
  expect([first, second, third, between].map((foe) => 1000 - foe.attrPart.curHp)).toEqual([100, 100, 100, 0]);
});

test('a homing bullet turns faster and faster, and takes another target when its own falls', () => {
  const battle = field();
  const hero = heroOf(battle);
  const [near, far] = [foeAt(battle, 0, 300), foeAt(battle, 0, -400)];
  arm(hero, shot({ autofindtarget: homing(), span: 0 }));
  seconds(battle, 1 / 60);
  const [one] = battle.bulletsystem.bulletList;
  const turns = [0, 0, 0].map(() => {
    const before = one.angle;
    seconds(battle, 1 / 60);
    return one.angle - before;
  });
  expect(turns).toEqual([183, 186, 189].map((speed) => expect.closeTo(speed / 60)));
  seconds(battle, 1);
  expect(one.angle).toBeCloseTo(90, 0);
  near.die();
  seconds(battle, 1);
  expect([one.lockEntity === far, Math.round(one.angle)]).toEqual([true, 270]);
});

test('aimed, it goes to the nearest one in reach; homing, it may touch nobody else', () => {
  const battle = field();
  const hero = heroOf(battle);
  const [target, other] = [foeAt(battle, 0, -250), foeAt(battle, 0, -350)];
  const aimed = { createModel: 朝锁定目标发射, isCheckTriggerDis: true, triggerDis: 300 };
  arm(hero, shot(aimed));
  seconds(battle, 1);
  expect([target, other].map((foe) => foe.attrPart.curHp)).toEqual([900, 1000]);
  const seek = homing({ findTargetType: FIND_TARGET_TYPE.离当前子弹最近, isLockEntityCollider: true });
  arm(hero, shot({ autofindtarget: seek, createOffsetPos: { x: 0, y: -600 }, flyModel: 穿透, hitCount: 9 }));
  seconds(battle, 3);
  expect(target.attrPart.curHp).toBe(900);
  expect(other.attrPart.curHp).toBeLessThan(1000);
});
