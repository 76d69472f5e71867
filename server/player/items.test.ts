import { afterAll, expect, test } from 'vitest';
import { kindOf } from '#data/commondefine';
import { GOLD, INSTRUMENT_LOT, LARGE_STAMINA_PILL, SMALL_STAMINA_PILL } from '#data/goods';
import { givers } from '#server/base/role';
import { startServers } from '#server/main';
import { newRole, PlainClient } from '#server/testclient';

const servers = await startServers();
afterAll(() => servers.close());

test('pills fill their counter up to its limit, and chosen boxes give what lies in them', async () => {
  const client = await PlainClient.enter(servers, 'user');
  const use = async (request: string, id: number, what: unknown) => {
    const answers = await client.ask('Item', request, id, what);
    return answers.map(({ data }) => data);
  };
  servers.control.give('user', LARGE_STAMINA_PILL, 9);
  servers.control.give('user', 42141, 3);
  await client.settle();

  // He has 90 of 500 points, and a pill gives 60.
  expect(await use('useHPItem', LARGE_STAMINA_PILL, 7)).toEqual(['item_hp_max']);
  expect(await use('useHPItem', LARGE_STAMINA_PILL, 6)).toEqual([
    { hp: 450 },
    { [LARGE_STAMINA_PILL]: 3 },
    { count: 6 },
  ]);
  expect(await use('useMPItem', LARGE_STAMINA_PILL, 1)).toEqual(['item_mp_type']);
  expect(await use('useCPItem', 42031, -1)).toEqual(['common_game_praram']);

  for (const counts of [[0, 0], [-1, 2], [1, 0, 0, 0, 1], 'all', [0.5]]) {
    expect(await use('useChooseBox', 42141, counts)).toEqual(['common_game_praram']);
  }
  expect(await use('useChooseBox', 42141, [0, 0, 3, 1])).toEqual(['item_box_not_enough']);
  const goods = [
    { objectID: INSTRUMENT_LOT, objectCount: 6 },
    { objectID: SMALL_STAMINA_PILL, objectCount: 2 },
  ];
  expect((await use('useChooseBox', 42141, [0, 0, 2, 1])).at(-1)).toEqual({ dropData: goods });
});

test('nobody is given what no table has, of any kind, or less than nothing', () => {
  const role = newRole();
  const unknown = [kindOf(INSTRUMENT_LOT), ...givers.keys()].map((kind) => 10_000 * kind + 9999);
  for (const id of unknown) expect(() => role.give([[id, 1]]), `${id}`).toThrow();
  for (const count of [-1, 0.5, Number.NaN]) expect(() => role.give([[GOLD, count]]), `${count}`).toThrow();
});
