import { beforeAll, expect, test } from 'vitest';
import { box, circle } from '#battle/emitters/bulletnode';
import type { chongzhuangprop } from '#battle/emitters/chongzhuangprop';
import { DINGDIAN_CREATE_TYPE, type dingdianprop } from '#battle/emitters/dingdianprop';
import { fire_chongzhuang } from '#battle/emitters/fire_chongzhuang';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire_hudun } from '#battle/emitters/fire_hudun';
import { fire_link } from '#battle/emitters/fire_link';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire, section } from '#battle/emitters/fireprefab';
import type { hudunprop } from '#battle/emitters/hudunprop';
import type { linkprop } from '#battle/emitters/linkprop';
import { arm, defineBuffs, field, foeAt, heroOf, seconds } from '#battle/world/testing';
import { angleOf } from '#engine/angles';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

const lost = (foes: readonly ReturnType<typeof foeAt>[]) => foes.map((foe) => (1000 - foe.attrPart.curHp) / 100);

// --- links

const chain = (record: Partial<linkprop> = {}) =>
  fire(fire_link, { node_bullet: box('', 100, 10, 0.2), checkDis: 120, triggerTime: 100_000, ...record });

test.each<[string, Partial<linkprop>, number[], number, number[]]>([
  ['two at once', {}, [100, 200, 300, 400, 500], 0.1, [1, 1, 0, 0, 0]],
  ['one after another, as many hops as it has', { linkMax: 2 }, [100, 200, 300, 400, 500], 3, [1, 1, 1, 1, 0]],
  ['not over a gap', {}, [100, 200, 350, 400], 3, [1, 1, 0, 0]],
  ['a lone one from the owner', {}, [300], 3, [1]],
  ['several times', { count: 2, interval: 300, linkMax: 0 }, [100, 200, 300], 3, [2, 2, 0]],
])('lightning strikes %s', (_what, record, places, time, struck) => {
  const battle = field();
  const foes = places.map((x) => foeAt(battle, x, 0));
  arm(heroOf(battle), chain(record));
  seconds(battle, time);
  expect(lost(foes)).toEqual(struck);
  if (time > 2) expect(battle.bulletsystem.bulletList).toEqual([]);
});

test('lightning that another bullet calls leaves out who stands there', () => {
  const battle = field();
  const foes = [100, 200, 300].map((x) => foeAt(battle, x, 0));
  const spark = { node_bullet: circle('', 10), createOffsetPos: { x: 100, y: 0 }, anchorY: 0, isFollow: false };
  const call = section(chain({ fireCount: 1, linkMax: 1 }));
  arm(heroOf(battle), fire(fire_yuandi, { ...spark, triggerTime: 100_000, lifeTime: 50, sectionFire: call }));
  seconds(battle, 2);
  expect(lost(foes)).toEqual([1, 1, 1]);
});

// --- fixed points

const point = (record: Partial<dingdianprop>) =>
  fire(fire_dingdian, {
    ...{ node_bullet: circle('', 30), createType: DINGDIAN_CREATE_TYPE.固定坐标, anchorY: 0, triggerTime: 100_000 },
    ...record,
  });

test.each<[string, Partial<dingdianprop>, number, number[]]>([
  ['at its places, one after another', { createPosList: [{ x: 200, y: 0 }], count: 2, interval: 500 }, 0.4, [0, 1, 0]],
  ['an extra one at the owner', { createPosList: [{ x: 200, y: 0 }], count: 2, interval: 500 }, 1, [1, 1, 0]],
  ['again and again, as often as it may', { hurtDelay: 200, maxHurtCount: 3 }, 3, [3, 0, 0]],
])('a fixed point strikes %s', (_what, record, time, struck) => {
  const battle = field();
  const foes = [0, 200, 400].map((x) => foeAt(battle, x, 0));
  arm(heroOf(battle), point(record));
  seconds(battle, time);
  expect(lost(foes)).toEqual(struck);
});

test('a random target is each of those in reach', () => {
  const battle = field();
  const foes = [0, 200, 400].map((x) => foeAt(battle, x, 0, { 1: 9000 }));
  arm(
    heroOf(battle),
    point({ createType: DINGDIAN_CREATE_TYPE.随机目标, isCheckTriggerDis: true, triggerDis: 250, count: 20 }),
  );
  seconds(battle, 0.1);
  expect(foes.map((foe) => foe.attrPart.curHp < 9000)).toEqual([true, true, false]);
});

test('without a foe in reach it strikes anywhere in view', () => {
  const battle = field();
  arm(heroOf(battle), point({ createType: DINGDIAN_CREATE_TYPE.随机目标, count: 50 }));
  seconds(battle, 0.1);
  const places = battle.bulletsystem.bulletList;
  expect(places.every(({ x, y }) => Math.abs(x) <= 360 && Math.abs(y) <= 640)).toBe(true);
  expect(new Set(places.map(({ x }) => x)).size).toBeGreaterThan(30);
});

test('it draws those who touch it to its middle, unless they are stunned', () => {
  defineBuffs({ 9: { levels: [[[2, 1]]] } });
  const battle = field();
  const hero = heroOf(battle);
  const [free, stunned] = [foeAt(battle, 200, 0), foeAt(battle, -200, 0)];
  stunned.buffPart.trigBuff(9, 1, hero);
  arm(hero, point({ node_bullet: circle('', 300), adsorbVal: 100 }));
  seconds(battle, 1);
  expect([free.x, stunned.x]).toEqual([expect.closeTo(100, -1), -200]);
  seconds(battle, 2);
  expect(Math.hypot(free.x, free.y)).toBeLessThan(5);
});

// --- shields

const shield = (record: Partial<hudunprop>) =>
  fire(fire_hudun, { node_bullet: circle('', 20), lifeTime: 0, chargeTime: 5000, ...record });

test.each<[string, Partial<hudunprop>, number[]]>([
  ['up to five', { chargeOnceCount: 2, hudunOnceMax: 5, chargeMini: 5 }, [2, 4, 5, 5]],
  ['the time runs while one is missing', { lifeTime: 6000 }, [1, 1, 0, 1]],
  ['three in all', { hudunMax: 3, chargeOnceCount: 2, chargeMini: 3, lifeTime: 9000 }, [2, 3, 1, 0]],
])('shields are charged: %s', (_what, record, counts) => {
  const battle = field();
  const hero = heroOf(battle);
  arm(hero, shield(record));
  const found = counts.map(() => {
    seconds(battle, 0.1);
    const { length } = battle.bulletsystem.bulletList;
    seconds(battle, 4.95);
    return length;
  });
  expect(found).toEqual(counts);
  expect(hero.skillPart.fireList.length).toBe(record.hudunMax ? 0 : 1);
});

test('the oldest shield takes a share of the blow, gives its buffs and leaves; the others close up', () => {
  defineBuffs({ 8: { levels: [[[1, 201, 5000, 5000, 1]]] } });
  const battle = field();
  const hero = heroOf(battle);
  const blocks = { isBlock: true, blockPer: 7000, blockBuff: ['8+1'], chargeOnceCount: 3 };
  arm(hero, shield({ ...blocks, chargeTime: 100_000 }));
  seconds(battle, 1);
  const [oldest, ...others] = battle.bulletsystem.bulletList;
  hero.addHp(-101, hero);
  expect([hero.attrPart.curHp, hero.attrPart.atk, oldest.valid]).toEqual([970, 150, false]);
  const gap = () => {
    const [a, b] = others.map(({ x, y }) => angleOf(x - hero.centerX, y - hero.centerY));
    return (b - a + 360) % 360;
  };
  expect(gap()).toBeCloseTo(120);
  seconds(battle, 1);
  expect([gap(), hero.blockers.length]).toEqual([expect.closeTo(180), 2]);
});

// --- charges

test.each<[string, Partial<chongzhuangprop>, string, number[]]>([
  ['runs its way to where the hero stood', {}, '', [100, 300, 400]],
  ['stands while it is announced', { isOpenWarn: true, warnTime: 1000 }, '', [0, 100, 400]],
  ['ends with a knock-back', {}, 'repel', [100, 100, 100]],
  ['runs out while the owner is stunned', {}, 'stun', [100, 100, 100]],
  ['leaves the owner free when its skill goes', {}, 'clear', [100, 100, 100]],
])('a charge %s', (_what, record, event, ways) => {
  defineBuffs({ 9: { levels: [[[2, 1]]] } });
  const battle = field();
  const hero = heroOf(battle);
  const foe = foeAt(battle, 900, hero.centerY);
  const dash = { triggerDis: 1000, triggerTime: 100_000, ramDis: 400, ramSpeed: 200, ...record };
  arm(foe, fire(fire_chongzhuang, dash), { skillID: 5 });
  const found = [0.5, 1, 1.6].map((time, i) => {
    seconds(battle, time);
    hero.y = 500;
    const way = 900 - foe.x;
    if (i === 0 && event === 'repel') foe.repel(hero, 1e-9, 0.5);
    if (i === 0 && event === 'stun') foe.buffPart.trigBuff(9, 1, hero);
    if (i === 0 && event === 'clear') foe.skillPart.removeSkill(5);
    return 10 * Math.round(way / 10);
  });
  expect(found).toEqual(ways);
  expect([foe.isPauseAI, battle.bulletsystem.warnList]).toEqual([false, []]);
});
