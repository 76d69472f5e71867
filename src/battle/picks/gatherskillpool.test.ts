import { beforeAll, expect, test } from 'vitest';
import type { BattleMode } from '#battle/entry/battlemode';
import { mainLine } from '#battle/mainline/mainline';
import type { Instruments } from '#battle/picks/arsenal';
import { gatherskillpool, type Offer } from '#battle/picks/gatherskillpool';
import { SKILL_TYPE } from '#battle/world/gatherdefine';
import { repeated } from '#battle/world/testing';
import { clientdb } from '#data/tables/clientdb';
import { loadGame } from '#ui/testing';

const { NONE, zhu_dong, bei_dong } = SKILL_TYPE;

beforeAll(async () => {
  await loadGame();
  const skills = clientdb.instance.rows('skillrougue').map(({ skillID }) => [10 * skillID + 1, { skillID }]);
  clientdb.instance.setServerCfg({ skill: Object.fromEntries(skills) });
});

interface Owned {
  /** Skill families of the instruments in the slots 1, 2, 3 ...; 0 for an empty one. */
  active?: number[];
  passive?: number[];
  /** Skills of instruments that are in no slot. */
  spare?: number[];
  open?: number;
  handbook?: number;
}

const instrument = (skill: number) => ({ curSkillId: 10 * skill + 1, buff: skill === 2011 ? '204+8;0+1;7' : '' });

function own({ active = [], passive = [], spare = [], open = 6, handbook = 0 }: Owned): Instruments {
  return {
    getFaQiByType: (kind) => Object.fromEntries([[], active, passive][kind].map((id, i) => [i + 1, id])),
    getFaQiSlotIsUnlock: (_, slot) => slot <= open,
    getUnuseDataByTp: (kind) => spare.filter((id) => Math.floor(id / 1000) === kind).map(instrument),
    getFaqiData: instrument,
    getGuideLv: () => handbook,
  };
}

const poolOf = (owned: Owned, rules: BattleMode['rules'] = {}, ownPlan?: string) =>
  new gatherskillpool({ ...mainLine, rules, ownPlan }, repeated(), own(owned));
const skill = (id: number, type = id < 2000 ? zhu_dong : bei_dong): Offer => ({ id, type, level: 1, isLast: false });
const learn = (pool: gatherskillpool, id: number, times = 1) => {
  for (let i = 0; i < times; i++) pool.addSkill(skill(id));
};
/** What many draws have offered. */
const offered = (pool: gatherskillpool) =>
  new Set(Array.from({ length: 200 }, () => pool.getThreeRandomValues().map(({ id }) => id)).flat());

test.each<[string, Owned, BattleMode['rules'], number[], ownPlan?: string]>([
  ['those in open slots', { active: [1011, 1031, 1041], open: 2 }, {}, [1011, 1031]],
  ['spare ones in empty slots', { active: [0, 1031], passive: [0], spare: [1081, 2011] }, {}, [1081, 1031, 2011]],
  ['nothing spare elsewhere', { active: [0, 1031], spare: [1081] }, {}, [1031], 'xunyouIndex'],
  ['nothing in a test', { active: [1011] }, { hasInstruments: false }, []],
])('a battle offers the skills of instruments: %s', (_, owned, rules, skills, ownPlan) => {
  const pool = poolOf(owned, rules, ownPlan);
  const known = offered(pool);
  for (const id of [1301, 1302, 1303]) known.delete(id);
  expect([...known].sort()).toEqual([...skills].sort());
});

test('instruments bring standing buffs, whatever their skill', () => {
  expect(poolOf({ passive: [2011, 2021] }).buffList).toEqual(['204+8']);
});

test('an offer never holds a skill twice, battle items fill it, and the gold beast has none', () => {
  const pool = poolOf({ active: [1011] });
  const offer = pool.getThreeRandomValues();
  expect(offer.map(({ type }) => type).sort()).toEqual([NONE, NONE, zhu_dong]);
  expect(poolOf({ active: [1011] }, { offersItems: false }).getThreeRandomValues()).toMatchObject([
    { id: 1011, level: 1 },
  ]);
  expect(poolOf({}, { offersItems: false }).getThreeRandomValues()).toEqual([]);
});

test('the last level of an active skill waits for the handbook and then comes at once; passive skills end at 3', () => {
  const active = [1011, 1021, 1031, 1041];
  const [closed, open] = [poolOf({ active, handbook: -1 }), poolOf({ active })];
  for (const pool of [closed, open]) learn(pool, 1011, 5);
  expect(offered(closed).has(1011)).toBe(false);
  expect(open.getThreeRandomValues()).toContainEqual(expect.objectContaining({ id: 1011, level: 6, isLast: true }));
  learn(open, 1011, 2);
  expect([open.getMySkillLv(1011), offered(open).has(1011)]).toEqual([6, false]);
  const passive = poolOf({ passive: [2011] });
  learn(passive, 2011, 2);
  expect(passive.getThreeRandomValues()).toContainEqual(expect.objectContaining({ id: 2011, level: 3, isLast: true }));
});

test('the higher a skill, the likelier its next level', () => {
  const pool = poolOf({ active: [1011, 1021] });
  learn(pool, 1011, 3);
  const first = Array.from({ length: 1000 }, () => pool.getRandomSkill(1)[0].id);
  // 4 parts against 1 of a new skill and 1 of a battle item.
  expect(first.filter((id) => id === 1011).length / 1000).toBeCloseTo(4 / 6, 1);
});

test('who has learnt six skills of a kind learns no seventh', () => {
  const active = [1011, 1021, 1031, 1041, 1051, 1061];
  const pool = poolOf({ active: [...active, 1071], passive: [2011, 2021], open: 7 });
  for (const id of active) learn(pool, id);
  expect(offered(pool)).toEqual(new Set([...active, 2011, 2021]));
});

test.each([
  ['a known active skill', [skill(2021), skill(1021), skill(2011), skill(1011)], 1011],
  ['then a known passive one', [skill(2021), skill(1021), skill(2011)], 2011],
  ['then a new active one', [skill(2021), skill(1021)], 1021],
  // Battle items and skills have numbers of their own.
  ['and no battle item of the same number', [skill(1301, NONE), skill(2011)], 2011],
])('who does not choose gets %s', (_, offers, chosen) => {
  const pool = poolOf({ active: [1011, 1021, 1301], passive: [2011, 2021] });
  for (const id of [1011, 1301, 2011]) learn(pool, id);
  expect(pool.autoAddSkill(offers).id).toBe(chosen);
});

test('the wheel shows sixteen cells and has granted what it stops at', () => {
  const pool = poolOf({ active: [1011, 1021, 1031, 1041] });
  const counts = new Set<number>();
  for (let turn = 0; turn < 300; turn++) {
    const before = new Map(pool.mySkill);
    const { cells, granted } = pool.get16RandomValues();
    expect(cells).toHaveLength(16);
    for (const { id, type, level } of granted.map((place) => cells[place])) {
      if (type === NONE) continue;
      expect(level).toBe((before.get(id) ?? 0) + 1);
      before.set(id, level);
    }
    expect(pool.mySkill).toEqual(before);
    counts.add(granted.length);
  }
  expect([...counts].sort()).toEqual([1, 3, 5]);
  expect(poolOf({}, { offersItems: false }).get16RandomValues()).toEqual({ cells: [], granted: [] });
});

test('the first skill is that of the first slot', () => {
  const pool = poolOf({ active: [1031, 1011], passive: [2011] });
  pool.addInitSkill();
  expect([...pool.mySkill]).toEqual([[1031, 1]]);
  const empty = poolOf({ passive: [2011] });
  empty.addInitSkill();
  expect(empty.mySkill.size).toBe(0);
});
