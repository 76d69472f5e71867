import { beforeAll, expect, test } from 'vitest';
import { box, circle, sector } from '#battle/emitters/bulletnode';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';
import bodies from '#battle/enemy/bodies';
import { MapData, wave } from '#battle/map/mapdata';
import { battleclock } from '#battle/world/battleclock';
import { battlerandom } from '#battle/world/battlerandom';
import { cacudamage } from '#battle/world/cacudamage';
import { GATHER_RANDOM_TYPE } from '#battle/world/gatherdefine';
import { arm, field, foeAt, heroOf, seconds, skillRow } from '#battle/world/testing';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

test('a trembling 60 Hz screen shows one step a frame; others as many as time asks', () => {
  const clock = new battleclock();
  const frames = [0.0165, 0.0168, 0.0166, 0.0168, 0.0165].map((seconds) => clock.due(seconds));
  expect(frames).toEqual([1, 1, 1, 1, 1]);
  let steps = 0;
  for (let i = 0; i < 90; i++) steps += clock.due(1 / 90);
  expect(steps).toBeCloseTo(60, -1);
  expect(clock.due(1 / 30)).toBe(2);
  expect(clock.due(5)).toBeLessThan(10);
});

test('the pause lasts until nobody holds it', () => {
  const { clock } = field();
  clock.hold('pick');
  clock.hold('menu');
  clock.release('pick');
  expect(clock.paused).toBe(true);
  clock.release('menu');
  expect(clock.paused).toBe(false);
});

test('chance rolls follow the seed, one draw each', () => {
  const random = new battlerandom(1);
  expect(random.getRandom(GATHER_RANDOM_TYPE.PROB, 1, 10000)).toBe(Math.ceil(1 + (58598 / 233280) * 9999));
  expect([0, 10000, 12000].map((chance) => random.isChanceHitRand(chance))).toEqual([false, true, true]);
  const other = new battlerandom(1);
  for (let i = 0; i < 4; i++) other.isChanceHitRand(0);
  expect(random.getRandom(GATHER_RANDOM_TYPE.PROB, 0, 1000)).toBe(other.getRandom(GATHER_RANDOM_TYPE.PROB, 0, 1000));
});

test.each([
  ['attack by the factor, less 2.5 times the defence', { 2: 1000 }, { 3: 100 }, 12000, 950],
  ['a critical strike', { 2: 1000, 1003: 10000 }, { 3: 100 }, 12000, 1330],
  ['critical damage never falls below the strike', { 1003: 10000 }, { 1006: 9000 }, 10000, 100],
  ['reductions take nine tenths at most', { 2: 1005 }, { 1023: 20000 }, 10000, 100],
  ['bonus against small monsters', { 1022: 1000, 1024: 2000, 1026: 5000 }, {}, 10000, 130],
  ['at least 1', {}, { 3: 1000 }, 10000, 1],
  ['dodged', {}, { 1001: 10000 }, 10000, 0],
  ['the element of the skill', { 1012: 50, 1013: 900 }, {}, 10000, 150],
])('%s', (_what, attack, defence, factor, damage) => {
  const battle = field(attack);
  const foe = foeAt(battle, 0, 0, { 1: 5000, ...defence });
  cacudamage(heroOf(battle), foe, skillRow({ factor, faqiType: 1 }));
  expect(5000 - foe.attrPart.curHp).toBe(damage);
});

test.each([
  ['a circle and a body', circle('', 50), 0, [69, 0], true],
  ['just beside it', circle('', 50), 0, [50, 50], false],
  ['a long box along its turned length', box('', 200, 10), 90, [0, 110], true],
  ['and not beside it', box('', 200, 10), 90, [40, 0], false],
  ['a sector before its tip', sector('', 200, 60), 90, [0, 210], true],
  ['not behind it', sector('', 200, 60), 90, [0, -60], false],
  ['the edge of a sector', sector('', 200, 90), 0, [100, 120], true],
  ['beyond it', sector('', 200, 90), 0, [100, 150], false],
])('contact: %s', (_what, node_bullet, angle, [x, y], isHit) => {
  const battle = field();
  const hero = heroOf(battle);
  const foe = foeAt(battle, hero.centerX + x, hero.centerY + y);
  arm(hero, fire(fire_yuandi, { node_bullet, angles: [angle] }));
  seconds(battle, 0.05);
  expect(foe.attrPart.curHp < 1000).toBe(isHit);
});

test('a strike knocks back from where the foe faces, one knock-back at a time', () => {
  const battle = field({ 1036: 5000 });
  const foe = foeAt(battle, 300, 300);
  foe.angle = 30;
  const { x, y } = foe;
  foe.repel(heroOf(battle), 100, 1);
  foe.repel(heroOf(battle), 900, 1);
  seconds(battle, 1.1);
  expect([foe.x - x, foe.y - y]).toEqual([expect.closeTo(-150 * Math.cos(Math.PI / 6)), expect.closeTo(-75)]);
});

test('foes that stand in one another part, those of other layers do not', () => {
  const battle = field();
  const [a, b, c] = [0, 0, 0].map(() => foeAt(battle, 400, 0));
  c.layer = 2;
  seconds(battle, 0.5);
  expect(Math.hypot(a.x - b.x, a.y - b.y)).toBeGreaterThan(70);
  expect(c.x).toBe(400);
});

test('a wave comes, the hero fells it, its orbs bring a level, and each level one pick', () => {
  const map = new MapData();
  map.monsterArray = [wave({ id: 101, time_s: 0, time_e: 30000, time_interval: 1000, count: 2 })];
  const battle = field({ 1: 50000, 2: 500, 1033: 10000 }, { map, enemies: bodies });
  let picks = 0;
  battle.player = {
    ...battle.player,
    pick(_, done) {
      picks++;
      done();
    },
  };
  arm(heroOf(battle), fire(fire_yuandi, { node_bullet: circle('', 160), triggerTime: 500, lifeTime: 100 }));
  seconds(battle, 55);
  expect(battle.state.kills.get(7)).toBe(60);
  expect([picks, battle.state.battleLevel]).toEqual([battle.state.resultLevel, picks]);
  expect(picks).toBeGreaterThan(1);
  expect([battle.clock.paused, battle.enemysystem.enemyList, battle.bulletsystem.bulletList.length < 2]).toEqual([
    false,
    [],
    true,
  ]);
});
