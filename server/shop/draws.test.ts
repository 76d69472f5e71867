import { afterAll, expect, test } from 'vitest';
import {
  CAMP_ORDER,
  CHEST_KEY,
  DIAMOND,
  EXPERIENCE,
  GEAR_KEY,
  JUNIOR_ORDER,
  SENIOR_ORDER,
  TREASURE_ORDER,
} from '#data/goods';
import { DAY } from '#data/tools/calendar';
import type { DrawRecord, RoleRecord } from '#net/link/protocol';
import { rows } from '#server/base/tables';
import { startServers } from '#server/main';
import { type Message, PlainClient } from '#server/testclient';
import type { Drop } from '#ui/goods/goods';

const servers = await startServers();
afterAll(() => servers.close());

const LEVEL = 40;

/** A role with these things. */
async function enter(name: string, goods: Record<number, number>, level = LEVEL): Promise<PlainClient> {
  const client = await PlainClient.enter(servers, name);
  const levels = rows('exp').filter(({ LV }) => LV > 1 && LV <= level);
  servers.control.give(
    name,
    EXPERIENCE,
    levels.reduce((sum, { Exp }) => sum + Exp, 0),
  );
  for (const [id, count] of Object.entries(goods)) servers.control.give(name, Number(id), count);
  await client.settle();
  return client;
}

const dropsOf = (messages: Message[]) => (messages.at(-1)!.data as { dropData: Drop[] }).dropData;
const recordOf = (client: PlainClient): DrawRecord => ({
  ...client.told<DrawRecord>('Recruit.onSetDrawDB'),
  ...client.told<DrawRecord>('Recruit.onUpdateDrawDB'),
});
const diamonds = (client: PlainClient) =>
  Object.assign(
    {},
    ...(client.messages.filter(({ name }) => /RoleDB/.test(name)).map(({ data }) => data) as RoleRecord[]),
  ).diamond;
const qualityOf = ({ objectID }: Drop) => rows('item').find(({ ID }) => ID === objectID)!.quality;

test('free draws come round, and each guarantee holds', async () => {
  const client = await enter('lin', { [JUNIOR_ORDER]: 30, [SENIOR_ORDER]: 50 });
  const free = await client.ask('Recruit', 'drawJunior', 0);
  expect(free.map(({ name }) => name).filter((name) => !name.startsWith('Activity'))).toEqual([
    'Item.onUpdateItemDB',
    'Recruit.onUpdateDrawDB',
    'Recruit.onDrawJunior',
  ]);
  expect(recordOf(client)).toMatchObject({ juniorFreeCount: 1, juniorFreeTime: 600, score: 1 });
  // Every tenth draw is the best. One was made before, so it is the ninth of these ten, and of the next ten, too.
  const junior = [await client.ask('Recruit', 'drawJunior', 1), await client.ask('Recruit', 'drawJunior', 1)].map(
    dropsOf,
  );
  expect(junior.map((drops) => [drops.length, drops.findIndex(({ objectCount }) => objectCount === 10)])).toEqual([
    [10, 8],
    [10, 8],
  ]);
  const medium = [];
  for (let i = 0; i < 5; i++) medium.push(...dropsOf(await client.ask('Recruit', 'drawMedium', 1)));
  expect(medium.flatMap((drop, i) => (drop.objectCount === 20 ? [i, qualityOf(drop)] : []))).toEqual([24, 6, 49, 6]);

  servers.control.moveClock(600);
  await client.ask('Recruit', 'drawJunior', 0);
  expect(recordOf(client)).toMatchObject({ juniorFreeCount: 2, score: 522 });
  servers.control.moveClock(DAY);
  await client.ask('Recruit', 'drawMedium', 0);
  expect(recordOf(client)).toMatchObject({ juniorFreeCount: 0, mediumFreeTime: 43_200 });
});

test('tickets are spent first, then diamonds; short by one nothing is drawn, and twice at once pays twice', async () => {
  const client = await enter('wei', { [SENIOR_ORDER]: 2 });
  servers.control.give('wei', DIAMOND, 2219 - diamonds(client));
  // The levels brought four tickets more; the first draw is free.
  await client.ask('Recruit', 'drawMedium', 0);
  const [, answers] = await Promise.all([1, 0].map((kind) => client.ask('Recruit', 'drawMedium', kind)));
  const drawn = answers.filter(({ name }) => name === 'Recruit.onDrawMedium').map((answer) => dropsOf([answer]).length);
  expect([drawn, diamonds(client)]).toEqual([[10, 1], 219]);
  for (let left = 5; left > 0; left--) await client.ask('Recruit', 'drawMedium', 0);
  expect(await client.ask('Recruit', 'drawMedium', 0)).toMatchObject([{ data: 'draw_medium_diamond' }]);
  expect(await client.ask('Recruit', 'drawMedium', 1)).toMatchObject([{ data: 'draw_medium_diamond' }]);
  await client.ask('Recruit', 'drawJunior', 0);
  expect(await client.ask('Recruit', 'drawJunior', 0)).toMatchObject([{ data: 'draw_junior_item' }]);
});

test('a camp sends its own heroes', async () => {
  const client = await enter('zhao', { [CAMP_ORDER]: 60 });
  for (const camp of [1, 2, 3]) {
    const drops = dropsOf(await client.ask('Recruit', 'drawSenior', 1, camp));
    drops.push(...dropsOf(await client.ask('Recruit', 'drawSenior', 1, camp)));
    const heroes = drops.map(({ objectID }) => rows('pet').find(({ soulItem }) => soulItem === objectID)!);
    expect([new Set(heroes.map((hero) => hero.camp)), drops.at(-1)!.objectCount]).toEqual([new Set([camp]), 20]);
  }
  expect(await client.ask('Recruit', 'drawSenior', 1, 4)).toMatchObject([{ data: 'common_game_praram' }]);
});

test('boxes for scores and draws are taken once', async () => {
  const client = await enter('qian', { [CAMP_ORDER]: 10, [TREASURE_ORDER]: 10, [DIAMOND]: 1000 });
  const takes = async (request: string, ...values: number[]) => {
    const answers = [await client.ask('Recruit', request, ...values), await client.ask('Recruit', request, ...values)];
    return answers.map((messages) => messages.at(-1)!.data);
  };
  await client.ask('Recruit', 'drawSenior', 1, 1);
  expect(await takes('reward')).toEqual([
    { dropData: [{ objectID: 42005, objectCount: 1 }] },
    'insufficient_conditions',
  ]);
  expect(dropsOf(await client.ask('Recruit', 'drawTreasure', 1))).toHaveLength(10);
  expect(await takes('drawTreasureReward')).toEqual([
    { dropData: [{ objectID: 42106, objectCount: 1 }] },
    'insufficient_conditions',
  ]);
  const gems = dropsOf(await client.ask('Recruit', 'drawItems', 1, 700_001));
  const level = 1 + [30, 50].filter((step) => step <= LEVEL).length;
  expect(new Set(gems.map(({ objectID }) => objectID % 1000))).toEqual(new Set([level]));
  expect(await takes('drawItemsReward', 700_001)).toEqual([expect.anything(), 'insufficient_conditions']);
});

test('market chests: free once a day, then tickets, then diamonds; the tenth of ten pieces is a rare one', async () => {
  const client = await enter('sun', { [CHEST_KEY]: 1, [DIAMOND]: 1300 });
  const open = async (kind: number) => {
    const answer = await client.ask('Recruit', 'BazaarDraw', kind, 0);
    return answer.at(-1)!.data as { drawType: number; dropData: Drop[] };
  };
  const before = diamonds(client);
  expect(await open(2)).toMatchObject({ drawType: 2, dropData: [{ equipID: expect.any(Number) }] });
  await open(1);
  await open(1);
  expect(diamonds(client)).toBe(before);
  await open(1);
  expect(diamonds(client)).toBe(before - 150);
  const { dropData } = await open(3);
  const rare = dropData.map(({ objectID }) => objectID % 5 >= 3);
  expect([rare.length, rare[0], rare[9], diamonds(client)]).toEqual([10, true, true, expect.any(Number)]);
  servers.control.moveClock(86_401);
  const paid = diamonds(client);
  await open(1);
  expect(diamonds(client)).toBe(paid);
  expect(await client.ask('Recruit', 'BazaarDraw', 4, 0)).toMatchObject([{ data: 'common_game_praram' }]);
});

test('gear chests fill the slots that nothing is there for, worn or not', async () => {
  const client = await enter('yue', { [GEAR_KEY]: 3 });
  const types = [];
  for (let i = 0; i < 4; i++) {
    const [{ objectID }] = dropsOf(await client.ask('Recruit', 'BazaarDraw', 2, 0));
    types.push(rows('equip').find(({ ID }) => ID === objectID)!.equipType);
  }
  expect(types.sort()).toEqual([5, 6, 7, 8]);
});

test('a hero who was found parts with more of his soul jades, at his price', async () => {
  const client = await enter('li', { [JUNIOR_ORDER]: 5 }, 42);
  const visit = async () => (await client.ask('GodWill', 'challenge', 10031)).at(-1)!.data;
  expect(await visit()).toBe('insufficient_conditions');
  servers.control.give('li', 47001, 1);
  expect([await visit(), await visit()]).toEqual([
    { dropData: [{ objectID: 47001, objectCount: 2 }] },
    'item_not_enough',
  ]);
});
