import { beforeAll, beforeEach, expect, test } from 'vitest';
import { DIAMOND, GOLD, TRAINING_PILL } from '#data/goods';
import { supportOf } from '#heroes/hero/support';
import '#server/modules/dispatch';
import type { Role } from '#server/base/role';
import { loadTables, rows } from '#server/base/tables';
import { sendOut, teamFor } from '#server/heroes/errands';
import { heroes } from '#server/heroes/heroes';
import Pet from '#server/modules/Pet';
import { newRole } from '#server/testclient';

const { summon, upgrade, advanceGrade, awake, reborn, break: breakRealm } = Pet.requests;
const { lockDestiny, randomDestiny, saveDestiny } = Pet.requests;
const [JADES, CARD, STONE] = [47001, 49944, 40021];
const [PROTAGONIST, HERO] = [1, 2];
const [SPEAR, SWORD] = [10031, 10032];
const nothing = { pet: [], item: [] };

let role: Role;
beforeAll(loadTables);
beforeEach(() => {
  role = newRole();
  role.give([
    [JADES, 20],
    [TRAINING_PILL, 10_000],
    [GOLD, 10_000_000],
  ]);
  summon(role, JADES);
});

const times = (count: number, act: () => void) => Array.from({ length: count }, act);
/** Pills and gold that a request costs. */
function cost(act: () => void): [pills: number, gold: number] {
  const before = [TRAINING_PILL, GOLD].map((id) => role.count(id));
  act();
  return [before[0] - role.count(TRAINING_PILL), before[1] - role.count(GOLD)];
}
const grown = () => {
  const { level, grade, awake: awakened } = heroes.get(role, HERO);
  return [level, grade, awakened.level];
};

test('a hero who has joined grows step by step, each at its price', () => {
  expect([role.count(JADES), grown()]).toEqual([0, [1, 0, 0]]);
  const steps: [act: () => void, price: [number, number], then: number[]][] = [
    [() => upgrade(role, HERO, 1), [1, 200], [2, 0, 0]],
    [() => upgrade(role, HERO, 5), [7, 1400], [7, 0, 0]],
    [() => advanceGrade(role, HERO), [1, 200], [7, 1, 0]],
    [() => times(8, () => advanceGrade(role, HERO)), [8, 1600], [7, 9, 0]],
    [() => awake(role, HERO, nothing), [0, 5000], [7, 9, 1]],
    [() => upgrade(role, HERO, 100), [457, 91_400], [60, 9, 1]],
    [() => times(18, () => advanceGrade(role, HERO)), [27, 5400], [60, 27, 1]],
    [() => awake(role, HERO, nothing), [0, 10_000], [60, 27, 2]],
  ];
  for (const [act, price, then] of steps) expect([cost(act), grown()]).toEqual([price, then]);
});

test('from the first level to the last awakening: pills, gold, eight copies, and a card and two who stand in for it', () => {
  role.give([
    [SPEAR, 8],
    [SWORD, 3],
    [CARD, 1],
  ]);
  const copies = Object.keys(heroes.of(role)).map(Number).slice(HERO);
  const own = copies.splice(0, 8);
  const [, ...others] = copies;
  const spent = cost(() => {
    for (let step = 1; step <= 11; step++) {
      upgrade(role, HERO, 5 * step - grown()[0]);
      times(9, () => advanceGrade(role, HERO));
      const pet = [...(step > 3 ? own.splice(0, 1) : []), ...(step === 6 || step === 9 ? others.splice(0, 1) : [])];
      awake(role, HERO, { pet, item: step === 3 ? [{ id: CARD, num: 1 }] : [] });
    }
    upgrade(role, HERO, 5);
  });
  const pills = 465 + 324;
  expect([grown(), spent]).toEqual([
    [60, 99, 11],
    [pills, 200 * pills + 5000 * 66],
  ]);
  expect([role.count(CARD), Object.values(heroes.of(role)).map(({ id }) => id)]).toEqual([0, [10001, SPEAR, SWORD]]);
  for (const act of [upgrade, advanceGrade, awake]) expect(() => act(role, HERO, 1 as never)).toThrow();
});

test('who has grown comes back as pills and gold when he is given away', () => {
  role.give([[SPEAR, 1]]);
  heroes.change(role, HERO, { level: 20, grade: 36, awake: { level: 3 } });
  heroes.change(role, 3, { level: 3, grade: 1 });
  expect(awake(role, HERO, { pet: [3], item: [] })).toEqual({
    dropData: [
      { objectID: TRAINING_PILL, objectCount: 3 },
      { objectID: GOLD, objectCount: 600 },
    ],
  });
});

test('a rebirth gives back all that a hero has cost, for diamonds; who is out has to come home first', () => {
  role.give([
    [SPEAR, 8],
    [CARD, 3],
    [DIAMOND, 100],
  ]);
  const counts = () => [JADES, CARD, TRAINING_PILL, GOLD, DIAMOND].map((id) => role.count(id));
  const before = counts();
  for (let step = 1; step <= 11; step++) {
    upgrade(role, HERO, 5 * step - grown()[0]);
    times(9, () => advanceGrade(role, HERO));
    const [copy] = Object.keys(heroes.of(role)).map(Number).slice(HERO);
    awake(role, HERO, { pet: step > 3 ? [copy] : [], item: step % 3 ? [] : [{ id: CARD, num: 1 }] });
  }
  const { itemArr } = reborn(role, 0, HERO);
  expect(itemArr).toMatchObject({ [JADES]: 180, [CARD]: 3 });
  const errand = rows('activetaskcondition').find(({ ID }) => teamFor(role, ID)?.includes(HERO))!.ID;
  sendOut(role, errand, teamFor(role, errand), 60, '');
  expect(() => reborn(role, 1, HERO)).toThrow();
  role.world.shift += 61;
  reborn(role, 1, HERO);
  const [jades, card, pills, gold, diamonds] = before;
  expect([Object.keys(heroes.of(role)), counts()]).toEqual([['1'], [jades + 180, card, pills, gold, diamonds - 50]]);
});

test('bonds open with awakenings, are rolled for stones, and help while all partners have joined', () => {
  const bonds = () => heroes.get(role, HERO).destiny_list;
  const support = () => supportOf(Object.values(heroes.of(role)), rows('petpanorama'));
  expect(() => lockDestiny(role, HERO)).toThrow();
  heroes.change(role, HERO, { awake: { level: 3 } });
  expect([lockDestiny(role, HERO), lockDestiny(role, HERO)]).toEqual([{ index: 1 }, { index: 2 }]);
  expect(() => lockDestiny(role, HERO)).toThrow();
  const [DANCER, SWORDSMAN] = [10036, 10037];
  expect(bonds().map(({ pet1 }) => pet1)).toEqual([[DANCER], [SWORDSMAN]]);

  expect(support()).toBe(130);
  role.give([[DANCER, 1]]);
  expect(support()).toBe(130 + 15 + 150);

  expect(() => randomDestiny(role, HERO, [1])).toThrow();
  role.give([[STONE, 2]]);
  randomDestiny(role, HERO, [1, 2, 2]);
  expect([role.count(STONE), bonds().map(({ pet1 }) => pet1)]).toEqual([0, [[DANCER], [SWORDSMAN]]]);
  const [[rolled]] = bonds().map(({ pet2 }) => pet2);
  expect(rolled).not.toBe(SPEAR);
  saveDestiny(role, HERO, [1]);
  expect([bonds()[0], bonds()[1].pet1]).toEqual([{ pet1: [rolled], pet2: [] }, [SWORDSMAN]]);
  for (const numbers of [[1], [3], [0], []]) expect(() => saveDestiny(role, HERO, numbers)).toThrow();
  expect(reborn(role, 0, HERO).itemArr).toMatchObject({ [STONE]: 2 });
});

test.each<[what: string, act: () => unknown]>([
  ['a grade before its level', () => advanceGrade(role, HERO)],
  ['an awakening before its grade', () => awake(role, HERO, nothing)],
  ['a grade beyond what awakenings allow', () => set({ level: 60, grade: 27 }) ?? advanceGrade(role, HERO)],
  ['an awakening without a copy', () => ready() ?? awake(role, HERO, nothing)],
  ['the hero as his own material', () => ready() ?? awake(role, HERO, { pet: [HERO], item: [] })],
  ['the protagonist as material', () => ready() ?? awake(role, HERO, { pet: [PROTAGONIST], item: [] })],
  ['the only one of his kind', () => ready(SWORD) ?? awake(role, HERO, { pet: [3], item: [] })],
  ['more copies than are asked for', () => ready(SPEAR, 2) ?? awake(role, HERO, { pet: [3, 4], item: [] })],
  ['the same copy twice', () => ready(SPEAR, 2) ?? awake(role, HERO, { pet: [3, 3], item: [] })],
  ['fewer than no cards', () => ready(SPEAR) ?? awake(role, HERO, { pet: [3], item: [{ id: CARD, num: -1 }] })],
  ['a grade for the protagonist', () => advanceGrade(role, PROTAGONIST)],
  ['the rebirth of the protagonist', () => reborn(role, 1, PROTAGONIST)],
  ['the same under another name', () => reborn(role, 1, [PROTAGONIST] as never)],
  ['him as material under another name', () => ready() ?? awake(role, HERO, { pet: ['1' as never], item: [] })],
  ['a realm for who has joined', () => breakRealm(role, HERO)],
])('refused: %s', (_, act) => {
  expect(act).toThrow();
  expect([role.count(TRAINING_PILL), role.count(GOLD)]).toEqual([10_000, 10_010_000]);
});

function set(changes: object): void {
  heroes.change(role, HERO, changes);
}
/** Prepares the hero for an awakening that needs a copy, and gives the role such copies. */
function ready(copy = 0, count = 1): void {
  if (copy) role.give([[copy, count]]);
  set({ level: 60, grade: 36, awake: { level: 3 } });
}
