import { beforeAll, expect, test } from 'vitest';
import type { baseentity } from '#battle/entity/baseentity';
import { cacudamage } from '#battle/world/cacudamage';
import { defineBuffs, field, foeAt, heroOf, seconds, skillRow } from '#battle/world/testing';
import { clientdb } from '#data/tables/clientdb';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

type Effects = (number | string)[][];

/** Gives a fighter buff 1, and checks that all its effects have begun. */
function bear(bearer: baseentity, effects: Effects, source = bearer): void {
  bearer.buffPart.trigBuff(1, 1, source);
  expect(bearer.buffPart.buffs[0].effects).toHaveLength(effects.length);
}
const lifeOf = ({ attrPart }: baseentity) => attrPart.curHp;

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
  expect([battle.state.exp, battle.state.battleLevel]).toEqual([1, 1]);
});

// A hero with 500 of 1000 life strikes for 100; the foe has two harmful buffs.
test.each<[string, Effects, struck: number, healed: number]>([
  ['heals by a share of the strike', [[3, 0, 1, 7, 5000]], 100, 57],
  ['and not with another skill', [[3, 99, 1, 7, 5000]], 100, 0],
  ['heals beyond the most life, by a share of it', [[3, 0, 3, 0, 10000, 1, 1000]], 100, 100],
  ['hurts once more', [[6, 0, 6, 5000, 3]], 153, 0],
  ['hurts more, up to a share of the attack', [[6, 0, 6, 5000, 0, 0, 3, 2000]], 120, 0],
  ['gains by every ailment', [[21, 2, 1000]], 120, 0],
  ['splashes, also on whom it strikes', [[23, 0, 0, 100, 0, 3000]], 130, 0],
])('who strikes %s', (_what, effects, struck, healed) => {
  defineBuffs({ 1: { levels: [effects] }, 2: { effectType: 2, ReplaceRule: 4, MaxAddTimes: 9, levels: [[]] } });
  const battle = field();
  const [hero, foe] = [heroOf(battle), foeAt(battle, 300, 0)];
  hero.attrPart.curHp = 500;
  bear(hero, effects);
  for (let i = 0; i < 2; i++) foe.buffPart.trigBuff(2, 1, hero);
  cacudamage(hero, foe, skillRow());
  expect([1000 - lifeOf(foe), lifeOf(hero) - 500]).toEqual([struck, healed]);
});

// The hero strikes for 100, three times.
test.each<[string, Effects, strikes: number[], hurt: number]>([
  ['weakens the next blows', [[14, 2, 5000]], [50, 50, 100], 0],
  ['changes the next ones', [[25, 0, -3000, 1]], [70, 100, 100], 0],
  [
    'breaks its shields one after another',
    [
      [9, 130],
      [9, 50],
    ],
    [0, 20, 100],
    0,
  ],
  ['has a shield that is a share of its life, and heals by it', [[9, 20, 1, 1000, 5000]], [-50, 70, 100], 0],
  [
    'hurts back by a share of the strike and of its attack',
    [[4, 0, 1, 5, 1000, 3, 0, 5000, 0, 10000]],
    [100, 100, 100],
    225,
  ],
  ['does not hurt back without luck', [[4, 0, 1, 5, 1000, 3, 0, 5000, 0, 0]], [100, 100, 100], 0],
  ['is hurt once more', [[6, 0, 4, 2000]], [120, 120, 120], 0],
  ['never falls below a share of its life, and is healed up to there', [[7, 10000, 2, 9500, 2, 9500]], [-50, 0, 0], 0],
])('who is struck %s', (_what, effects, strikes, hurt) => {
  defineBuffs({ 1: { levels: [effects] } });
  const battle = field();
  const [hero, foe] = [heroOf(battle), foeAt(battle, 300, 0, { 2: 120 })];
  bear(foe, effects);
  foe.attrPart.curHp = 900;
  const lost = strikes.map(() => {
    const before = lifeOf(foe);
    cacudamage(hero, foe, skillRow());
    return before - lifeOf(foe);
  });
  expect([lost, 1000 - lifeOf(hero)]).toEqual([strikes, hurt]);
});

test('a splash strikes who is near, each only once', () => {
  defineBuffs({ 1: { levels: [[[23, 0, 0, 100, 0, 5000, 1]]] } });
  const battle = field();
  const hero = heroOf(battle);
  const [struck, near, far] = [0, 90, 110].map((y) => foeAt(battle, 300, y, { 1: 40 }, { type: 1 }));
  struck.attrPart.curHp = 1000;
  bear(hero, [[]]);
  for (let i = 0; i < 2; i++) cacudamage(hero, struck, skillRow());
  expect([struck, near, far].map(lifeOf)).toEqual([750, 0, 40]);
  expect(battle.state.kills.get(7)).toBe(1);
});

test('a lock leaves a spark of life, also behind a shield; what follows heals', () => {
  defineBuffs({
    1: {
      levels: [
        [
          [9, 100],
          [7, 10000, 1, 1, 1, 0, 1, 1],
        ],
      ],
      endBuff: ['2+1'],
      endPct: [10000],
      endTime: [1],
    },
    2: { time: 0, levels: [[[5, 1, 3000, 0, 999999]]] },
  });
  const battle = field({ 2: 1500 });
  const [hero, foe] = [heroOf(battle), foeAt(battle, 300, 0)];
  bear(foe, [[], []]);
  cacudamage(hero, foe, skillRow({ factor: 6000 }));
  expect(lifeOf(foe)).toBe(200);
  cacudamage(hero, foe, skillRow());
  expect(lifeOf(foe)).toBe(1);
  seconds(battle, 0.1);
  expect(lifeOf(foe)).toBe(301);
  cacudamage(hero, foe, skillRow());
  expect(foe.isDead()).toBe(true);
});

test.each<[string, Effects, lost: number]>([
  ['a share of the attack, also at once', [[6, 0, 3, 1000, 5, 0, 0, 0, 1, 500]], 45],
  ['a share of what is left', [[6, 0, 2, 1000, 0, 0, 0, 0, 0, 600]], 100],
  ['at most a share of the attack', [[6, 0, 1, 5000, 0, 0, 3, 2000, 0, 600]], 20],
  [
    'who is immune to shares takes the flat part',
    [
      [10, 101, 10000],
      [6, 0, 1, 5000, 7, 0, 0, 0, 0, 600],
    ],
    7,
  ],
  [
    'healing comes at once, and every so many steps',
    [
      [5, 2, 1000, 0, 30],
      [6, 0, 1, 0, 500, 0, 0, 0, 1, 9999],
    ],
    480,
  ],
])('by and by: %s', (_what, effects, lost) => {
  defineBuffs({ 1: { levels: [effects] } });
  const battle = field();
  const foe = foeAt(battle, 300, 0);
  bear(foe, effects, heroOf(battle));
  seconds(battle, 1.1);
  expect(1000 - lifeOf(foe)).toBe(lost);
});

/** What happens to the hero and a foe of 1000 life. */
const happenings = {
  waits: (hero: baseentity) => seconds(hero.battle, 1.1),
  strikes: (hero: baseentity, foe: baseentity) => cacudamage(hero, foe, skillRow()),
  'is struck': (hero: baseentity, foe: baseentity) => cacudamage(foe, hero, skillRow()),
  'loses 600': (hero: baseentity) => hero.addHp(-600, hero),
  kills(hero: baseentity) {
    for (const type of [1, 2, 3]) foeAt(hero.battle, 900, 0, {}, { type }).addHp(-1000, hero);
  },
  walks({ battle }: baseentity) {
    battle.joystick.isOpen = true;
    seconds(battle, 1);
    battle.joystick.isOpen = false;
    seconds(battle, 0.1);
  },
  'meets many': ({ battle }: baseentity) => {
    for (let i = 0; i < 10; i++) foeAt(battle, 900, 0);
  },
  ends: (hero: baseentity) => hero.buffPart.removeBuff(1),
  'gets another buff': (hero: baseentity) => hero.buffPart.trigBuff(2, 1, hero),
};

// Each row says how often the hero gets buff 9.
test.each<[string, Effects, (keyof typeof happenings)[], given: number]>([
  ['struck', [[8, 0, 1, '0;10000', '9+1;9+1']], ['is struck', 'waits', 'is struck'], 2],
  ['struck, once', [[8, 0, 1, '10000', '9+1', 1]], ['is struck', 'waits', 'is struck'], 1],
  [
    'struck with less than half its life',
    [[15, 0, 6, 2, 0, 2, 5000, 2, 10000, '9+1']],
    ['is struck', 'loses 600', 'waits', 'is struck'],
    1,
  ],
  ['at its end', [[15, 0, 2, 2, 1, 4, 1, 2, 10000, '9+1', 1]], ['strikes', 'ends'], 1],
  ['from the start', [[15, 0, 1, 2, 4, 4, 200, 2, 10000, '9+1', 1]], [], 1],
  [
    'striking without another buff',
    [[16, 0, 7, 4, 2, '2', 3, 10000, '9+1']],
    ['strikes', 'gets another buff', 'strikes'],
    1,
  ],
  [
    'striking with another buff',
    [[16, 0, 8, 4, 1, '2', 3, 10000, '9+1']],
    ['strikes', 'gets another buff', 'strikes'],
    1,
  ],
  ['every second kill', [[17, 1, 2, 0, 2, '9+1']], ['kills', 'kills'], 3],
  ['every 150 px without a rest', [[17, 4, 150, 0, 2, '9+1']], ['walks', 'walks'], 2],
  ['struck twice by one skill', [[17, 3, 2, 11, 2, '9+1']], ['is struck', 'waits', 'is struck'], 1],
  ['so many foes, once', [[17, 5, 0, 8, 2, '9+1']], ['meets many'], 1],
  ['two kills of elites and bosses', [[19, '2;3', 2, '9+1']], ['kills', 'kills'], 2],
  ['while many foes are there', [[20, 10, '9+1']], ['meets many', 'waits', 'waits'], 1],
  ['not with fewer', [[20, 12, '9+1']], ['meets many', 'waits'], 0],
  ['striking, once', [[22, 1, 1, '9+1;9+1', 10000, 0]], ['strikes', 'strikes'], 1],
  [
    'a critical strike',
    [
      [27, 1, 1, 10000, '9+1'],
      [1, 1003, 10000, 10000],
    ],
    ['strikes', 'is struck'],
    1,
  ],
])('a trigger: %s', (_what, effects, happened, given) => {
  defineBuffs({ 1: { levels: [effects] }, 2: { levels: [[]] }, 9: { ReplaceRule: 4, MaxAddTimes: 9, levels: [[]] } });
  const battle = field();
  const [hero, foe] = [heroOf(battle), foeAt(battle, 900, 0, { 2: 50 })];
  hero.buffPart.trigBuff(1, 1, hero);
  for (const what of happened) happenings[what](hero, foe);
  expect(hero.buffPart.count(9)).toBe(given);
});

test.each<[string, Effects, (keyof typeof happenings)[], attack: number]>([
  ['for each tenth of its life lost', [[18, 1000, 201, 300]], ['loses 600'], 118],
  ['no more once it ends', [[18, 1000, 201, 300]], ['loses 600', 'ends'], 100],
  ['for every 10 px above a speed', [[24, 5, 155, 10, 201, 1000]], ['waits', 'waits'], 140],
  ['for each block that is left', [[14, 2, 0, 201, 1000]], ['is struck'], 110],
])('the attack rises %s', (_what, effects, happened, attack) => {
  defineBuffs({ 1: { levels: [effects] } });
  const battle = field();
  const hero = heroOf(battle);
  hero.buffPart.trigBuff(1, 1, hero);
  for (const what of happened) happenings[what](hero, foeAt(battle, 900, 0, { 2: 10 }));
  expect(hero.attrPart.atk).toBeCloseTo(attack);
});

test('instruments of a school strengthen, up to a bound', () => {
  defineBuffs({ 1: { levels: [[[26, 4, 201, 1000, 2500]], [[26, 1, 201, 1000, 2500]]] } });
  const hero = heroOf(field());
  // Three of fire, one of metal.
  hero.skillPart.skillIDList = [1221, 1231, 1241, 1011];
  const attacks = [1, 2].map((level) => {
    hero.buffPart.trigBuff(1, level, hero);
    return hero.attrPart.atk;
  });
  expect(attacks).toEqual([expect.closeTo(125), expect.closeTo(110)]);
});

test('a skill comes and goes with its buff', () => {
  defineBuffs({ 1: { time: 500, levels: [[[13, 11, 1]]] } });
  clientdb.instance.setServerCfg({ skill: { 11: skillRow({ type: 2 }) } });
  const hero = heroOf(field());
  hero.buffPart.trigBuff(1, 1, hero);
  expect(hero.skillPart.levelOf(1)).toBe(1);
  seconds(hero.battle, 0.6);
  expect(hero.skillPart.levelOf(1)).toBe(0);
});
