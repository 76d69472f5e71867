import { expect, test } from 'vitest';
import { type Conditions, judge, type Person, weakestTeam } from '#modes/errands/conditions';

/** `camps` of the places, `needs` as "quality count"; people are their quality, with a camp behind a point. */
const conditions = (camps: number[], needs: [quality: number, count: number][]) => {
  const row: Record<string, number> = {};
  for (const k of [1, 2, 3, 4]) {
    row[`needRace${k}`] = camps[k - 1] ?? 0;
    [row[`needQuality${k}`], row[`qualityNum${k}`]] = needs[k - 1] ?? [0, 0];
  }
  return row as unknown as Conditions;
};
const people = (list: number[]): Person[] =>
  list.map((one, id) => ({ id, quality: Math.floor(one), camp: Math.round((10 * one) % 10) || 1, awake: 0 }));

const ANY = 4;
const two = conditions([ANY, ANY], [[3, 2]]);
const mixed = conditions(
  [ANY, ANY],
  [
    [3, 1],
    [4, 1],
  ],
);
const guards = conditions([ANY, ANY, ANY], [[6, 3]]);
const camps = conditions([ANY, 2], [[3, 2]]);

test.each([
  ['two of quality 3', two, [3, 5], [2], true],
  ['one of them too plain', two, [2, 5], [1], false],
  ['too few', two, [6], [1], false],
  ['the better one first', mixed, [4, 3], [1, 1], true],
  ['two that fit the first need alone', mixed, [3, 3], [1, 0], false],
  ['three guards, one too plain', guards, [6, 6, 5], [2], false],
  ['a place for a camp goes to the one who belongs to it', camps, [3.2, 3.1], [2], true],
  ['nobody of that camp', camps, [3.1, 3.3], [2], false],
])('a team: %s', (_, row, team, met, isMet) => {
  const judged = judge(row, people(team));
  expect([judged.needs.map((need) => need.met), judged.isMet]).toEqual([met, isMet]);
});

test.each([
  ['the two plainest', two, [5, 3, 4, 3], [3, 3]],
  ['one plain, one that the second need asks for', mixed, [6, 5, 3, 3], [3, 5]],
  ['nobody can be spared for it', guards, [6, 6, 5, 5], undefined],
  ['somebody of the camp, though better', camps, [3.1, 3.1, 6.2], [3, 6]],
])('who goes: %s', (_, row, list, team) => {
  expect(weakestTeam(row, people(list))?.map(({ quality }) => quality)).toEqual(team);
});

test('many people who are all too plain are looked through at once', () => {
  const crowd = people(Array.from({ length: 200 }, (_, i) => 3 + (i % 3) + ((i % 7) % 3) / 10 + 0.1));
  const begin = performance.now();
  expect(weakestTeam(guards, crowd)).toBeUndefined();
  expect(performance.now() - begin).toBeLessThan(1000);
});
