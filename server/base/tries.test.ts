import { beforeAll, expect, test } from 'vitest';
import { DIAMOND } from '#data/goods';
import { Belongings } from '#server/base/belongings';
import { Progress } from '#server/base/progress';
import { Role } from '#server/base/role';
import { loadTables } from '#server/base/tables';
import { dearer, Tries } from '#server/base/tries';
import type { World } from '#server/base/world';

const rules = { free: () => 2, limit: () => 3, price: dearer(1001) };
const nothing = () => {};
const day = new Progress(() => ({ used: 0, bought: 0, best: 'x' }), nothing);
const plain = new Progress(() => ({ used: 0 }), nothing);
const maps = new Belongings(() => ({ 7: { sweeps: 0, bought: 0 } }), nothing);

beforeAll(loadTables);

test.each([
  ['counted as used', new Tries(day, { ...rules, used: 'used', bought: 'bought' })],
  ['counted as left', new Tries(maps.at(7), { ...rules, left: 'sweeps', bought: 'bought' })],
  ['with the use alone', new Tries(plain, { ...rules, used: 'used' })],
])('tries %s: the free ones, then dearer ones up to the limit, anew each day', (_, tries) => {
  const role = new Role({ now: () => 0 } as World, 1);
  const use = () => {
    const before = role.count(DIAMOND);
    tries.takeOrBuy(role);
    return before - role.count(DIAMOND);
  };
  for (const _day of [1, 2]) {
    role.set({ diamond: 200 });
    tries.renew(role);
    expect(tries.left(role)).toBe(2);
    expect(() => tries.take(role, 3)).toThrow('break_number_not');
    expect([use(), use(), use(), use(), use()]).toEqual([0, 0, 50, 50, 100]);
    expect(use).toThrow('break_buy_number_not');
    expect(() => tries.take(role)).toThrow('break_number_not');
  }
});

test('several are sold together or not at all, and last until they are taken', () => {
  const tries = new Tries(day, { ...rules, used: 'used', bought: 'bought' });
  const role = new Role({ now: () => 0 } as World, 1);
  for (const [diamond, count, code] of [
    [199, 3, 'item_not_enough'],
    [900, 4, 'break_buy_number_not'],
    [900, -1, 'common_game_praram'],
  ] as const) {
    role.set({ diamond });
    expect(() => tries.buy(role, count)).toThrow(code);
    expect([tries.left(role), role.count(DIAMOND)]).toEqual([2, diamond]);
  }
  tries.buy(role, 3);
  tries.take(role, 4);
  expect([tries.left(role), role.count(DIAMOND)]).toEqual([1, 700]);
});
