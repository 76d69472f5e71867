import { afterAll, expect, test } from 'vitest';
import { EXPERIENCE, GOLD } from '#data/goods';
import type { RoleRecord } from '#net/link/protocol';
import { rows, setting } from '#server/base/tables';
import { startServers } from '#server/main';
import { dataOf, PlainClient } from '#server/testclient';
import type { Drop } from '#ui/goods/goods';

const servers = await startServers();
afterAll(() => servers.close());

const sum = (drops: Drop[], id: number) =>
  drops.filter((drop) => drop.objectID === id).reduce((total, drop) => total + drop.objectCount, 0);

/** All experience that a role has ever gained. */
const lifetime = ({ level, exp }: Pick<RoleRecord, 'level' | 'exp'>) =>
  rows('exp')
    .filter((row) => row.LV > 1 && row.LV <= level)
    .reduce((total, row) => total + row.Exp, exp);

test('a won stage pays its table rewards, raises the level and unlocks the next stage', async () => {
  const client = await PlainClient.enter(servers, 'fighter');
  const before = client.told<RoleRecord>('Player.onSetRoleDB');
  const [first, second] = rows('map');
  const refused = await client.ask('MainLine', 'callStart', second.ID);
  expect(refused).toMatchObject([{ data: 'copyscene_challenge_active' }]);

  const start = await client.ask('MainLine', 'callStart', first.ID);
  expect(start.map(({ name }) => name)).toEqual(['Player.onUpdateRoleDB', 'MainLine.onStart']);
  expect(start[0].data).toMatchObject({ hp: before.hp - first.stamina });
  expect(start[1].data).toMatchObject({ mapId: first.ID, seed: expect.any(Number) });

  // A victory this early is refused.
  const victory = ['MainLine', 'callSettlement', first.ID, 9000, 1, 120] as const;
  expect(await client.ask(...victory)).toMatchObject([{ data: 'common_game_interval' }]);
  servers.control.playOn(first.time / 2);
  const end = await client.ask(...victory);
  expect(dataOf(end, 'MainLine.onUpdate')).toEqual({ last: first.ID, lastElite: 0 });
  const { dropData } = dataOf<{ dropData: Drop[] }>(end, 'MainLine.onSettlement');
  const firstClear = dropData.filter((drop) => drop.isFirst).map((drop) => [drop.objectID, drop.objectCount]);
  expect(firstClear).toEqual(first.firstRewardId.map((id, i) => [id, first.firstRewardNum[i]]));
  const after = { ...before, ...dataOf<RoleRecord>(end, 'Player.onUpdateRoleDB') };
  expect(after.level).toBeGreaterThan(1);
  expect(lifetime(after)).toBe(sum(dropData, EXPERIENCE));

  // Sending the result again brings the same answer and nothing more.
  expect(await client.ask(...victory)).toMatchObject([{ data: { dropData } }]);
  expect(dataOf(await client.ask('MainLine', 'callStart', second.ID), 'MainLine.onStart')).toBeTruthy();
});

test('a lost stage pays less and unlocks nothing', async () => {
  const client = await PlainClient.enter(servers, 'loser');
  const [stage] = rows('map');
  await client.ask('MainLine', 'callStart', stage.ID);
  servers.control.playOn(stage.time / 2);
  const end = await client.ask('MainLine', 'callSettlement', stage.ID, 10_000, 0, 10);
  expect(dataOf(end, 'MainLine.onUpdate')).toBeUndefined();
  const { dropData } = dataOf<{ dropData: Drop[] }>(end, 'MainLine.onSettlement');
  expect(sum(dropData, GOLD)).toBe(Math.floor(stage.rewardPreviewNum[stage.rewardPreview.indexOf(GOLD)] / 2));
});

test('idle time pays by the minute up to the cap, and starts again when collected', async () => {
  const client = await PlainClient.enter(servers, 'idler');
  expect(await client.ask('Onhook', 'hookAward')).toMatchObject([{ data: 'onhook_less_time' }]);
  const [stage] = rows('map');
  servers.control.moveClock(90 * 60);
  const preview = await client.ask('Onhook', 'hookAwardPreview');
  const award = await client.ask('Onhook', 'hookAward');
  const { dropData, startTime } = dataOf<{ dropData: Drop[]; startTime: number }>(award, 'Onhook.onHookAward');
  expect(sum(dropData, GOLD)).toBe(90 * stage.goldRewardPerMin);
  expect(dataOf(preview, 'Onhook.onHookAwardPreview')).toEqual({ dropData });
  expect(startTime).toBe(award.at(-1)?.time);

  servers.control.moveClock(100 * 3600);
  const capped = dataOf<{ dropData: Drop[] }>(await client.ask('Onhook', 'hookAward'), 'Onhook.onHookAward');
  expect(sum(capped.dropData, GOLD)).toBe(16 * 60 * stage.goldRewardPerMin);
});

test('stamina comes back with time, up to its cap, and daily counters start again', async () => {
  const client = await PlainClient.enter(servers, 'sleeper');
  const quick = await client.ask('Onhook', 'speedAward');
  const most = setting('role_hp_max');
  expect(dataOf(quick, 'Player.onUpdateRoleDB')).toMatchObject({ hp: most - setting('travel_quickly_stamina') });
  expect(await client.ask('Onhook', 'speedAward')).toMatchObject([{ data: 'break_buy_number_not' }]);
  servers.control.moveClock(48 * 3600);
  await client.settle();
  expect(client.told('Player.onUpdateRoleDB')).toMatchObject({ hp: most });
  expect(client.told('Onhook.onSyncHookDB')).toMatchObject({ speedNum: 0 });
  expect(dataOf(await client.ask('Onhook', 'speedAward'), 'Onhook.onSpeedAward')).toMatchObject({ speedNum: 1 });
});

test('settings last until the next login, and a gift code pays once', async () => {
  const client = await PlainClient.enter(servers, 'chooser');
  await client.ask('MatchRecruit', 'callModifySetting', { nonFriend: 0 });
  await client.ask('Guide', 'save', -1);
  const gift = await client.ask('ActivityDaily', 'useGiftCode', ' tornwake');
  expect(gift.map(({ name }) => name)).toEqual(['Player.onUpdateRoleDB', 'ActivityDaily.onUseGiftCode']);
  expect(await client.ask('ActivityDaily', 'useGiftCode', 'TORNWAKE')).toMatchObject([
    { data: 'activity_giftcode_state' },
  ]);

  const { messages } = await PlainClient.enter(servers, 'chooser');
  expect(dataOf(messages, 'MatchRecruit.onLoad')).toEqual({ setting: { nonFriend: 0 } });
  expect(dataOf(messages, 'Guide.onSetGuide')).toEqual({ id: -1 });
});

test('a victory beside somebody weaker earns chivalry up to the day’s limit, also for those who fight for nothing else', async () => {
  const [client, squire] = [await PlainClient.enter(servers, 'knight'), await PlainClient.enter(servers, 'squire')];
  for (const name of ['knight', 'squire']) servers.control.outfit(name, 20, 10);
  const [knightID, squireID] = [client, squire].map(
    ({ messages }) => dataOf<RoleRecord>(messages, 'Player.onSetRoleDB').roleID,
  );
  await client.ask('Player', 'tellPower', 0, { 1: 1000, 2: 100 });
  const stage = rows('map').find(({ type }) => type === 2)!;
  let points = 0;
  for (let fight = 0; fight < 12; fight++) {
    await client.ask('MatchRecruit', 'callRecruit', stage.ID, 1, [squireID]);
    await squire.ask('MatchRecruit', 'callAnswerRecruit', 1, knightID);
    await client.ask('MainLine', 'callModifySetting', { ks: fight ? 1 : 0 });
    await client.ask('MainLine', 'callStart', stage.ID);
    servers.control.playOn(90);
    await squire.ask('MainLine', 'callSettlement', stage.ID, 10_000, 1, 10);
    const end = await client.ask('MainLine', 'callSettlement', stage.ID, 10_000, 1, 10);
    points = dataOf<{ ks: number }>(end, 'MainLine.onUpdate').ks;
  }
  expect(points).toBe(setting('knight_limit_day'));
  expect(dataOf(await client.ask('MainLine', 'callTakeKnightReward', 104), 'MainLine.onTakeKnightReward')).toBeTruthy();
});

test('a battle sells other skills, each time for more, and another life', async () => {
  const client = await PlainClient.enter(servers, 'gambler');
  await client.ask('MainLine', 'callStart', 1);
  let { diamond } = client.told<RoleRecord>('Player.onSetRoleDB');
  const paid: number[] = [];
  for (const request of ['callRandSkill', 'callRandSkill', 'callRevive']) {
    const answer = await client.ask('SceneGather', request);
    expect(answer.at(-1)!.data).toEqual({ isSuccess: 1 });
    const left = dataOf<RoleRecord>(answer, 'Player.onUpdateRoleDB').diamond;
    paid.push(diamond - left);
    diamond = left;
  }
  expect(paid).toEqual([10, 20, 60]);
  // The client asks again, as if the answer was lost: it doesn't pay a second time.
  const again = await client.ask('SceneGather', 'callRevive');
  expect(again).toMatchObject([{ name: 'SceneGather.onRevive', data: { isSuccess: 1 } }]);
});

test('cruise points travel with the time from which the next one counts', async () => {
  const client = await PlainClient.enter(servers, 'rider');
  servers.control.moveClock(5000);
  const answer = await client.ask('Player', 'buyCp', 1);
  const { cp, cpTime } = dataOf<RoleRecord>(answer, 'Player.onUpdateRoleDB');
  expect(cp).toBe(setting('cruise_Times_Num') + 1);
  expect(answer.at(-1)!.time - cpTime).toBeLessThan(60);
});
