import { afterAll, expect, test } from 'vitest';
import { GOLD } from '#data/goods';
import type {
  GatherRecord,
  RecruitAnswer,
  RecruitInvitation,
  RecruitList,
  RoleRecord,
  SyncMessage,
} from '#net/link/protocol';
import { rows, setting } from '#server/base/tables';
import { startServers } from '#server/main';
import { askAccount, dataOf, PlainClient } from '#server/testclient';
import type { Drop } from '#ui/goods/goods';

const LEVEL = 20_001;
const FOR_THREE = 2;

const servers = await startServers();
afterAll(() => servers.close());

const heard = ({ messages }: PlainClient) =>
  messages.filter(({ name }) => name === 'SceneGather.onPlayerSync').map(({ data }) => data as SyncMessage);

async function player(name: string): Promise<{ client: PlainClient; id: number }> {
  const client = await PlainClient.enter(servers, name);
  servers.control.outfit(name, 20, 10);
  await client.settle();
  return { client, id: client.told<RoleRecord>('Player.onSetRoleDB').roleID };
}

/** Two players in a room for three; `before` it the second one does something else. */
async function meet(one: string, other: string, before?: (mate: PlainClient) => Promise<unknown>) {
  const [leader, mate] = [await player(one), await player(other)];
  await before?.(mate.client);
  await leader.client.ask('MatchRecruit', 'callRecruit', LEVEL, FOR_THREE, [mate.id]);
  await mate.client.settle();
  await mate.client.ask('MatchRecruit', 'callAnswerRecruit', 1, leader.id);
  await leader.client.settle();
  return { leader, mate };
}
/** Cuts his link, and waits until the servers have noticed. */
async function cut({ client }: { client: PlainClient }): Promise<void> {
  client.socket.terminate();
  await client.closed;
  await (await PlainClient.open(servers.gameUrl)).settle();
}
/** He comes back over a new link, or restarts the app. */
async function back(one: { client: PlainClient }, name: string, isNew = false): Promise<void> {
  if (isNew) one.client = await PlainClient.enter(servers, name);
  else {
    const { data } = await askAccount(servers, 'login', name, 'secret');
    one.client = await PlainClient.open(servers.gameUrl);
    await one.client.login(data, 12, 2);
  }
}
const roomOf = ({ messages }: PlainClient) =>
  Object.keys(dataOf<RecruitAnswer>(messages, 'MatchRecruit.onAnswerRecruit').roleInfo ?? {}).length;

test('who is called alone comes or not, who calls many gets enough; one begins for all', async () => {
  const { leader, mate } = await meet('captain', 'sailor');
  const { id } = await player('stranger');
  expect([roomOf(leader.client), roomOf(mate.client)]).toEqual([2, 2]);
  const list = await leader.client.ask('MatchRecruit', 'callGetOnlineList', LEVEL, FOR_THREE);
  const { matchList, order = [] } = dataOf<RecruitList>(list, 'MatchRecruit.onGetOnlineList');
  const ids = Object.keys(matchList!).map(Number);
  // Players stand above the servers' own people.
  expect([order[0], order.length, ids.includes(mate.id)]).toEqual([id, ids.length, false]);
  await leader.client.ask('MatchRecruit', 'callRecruit', LEVEL, FOR_THREE, ids);
  servers.control.moveClock(10);
  await leader.client.settle();
  expect(roomOf(leader.client)).toBe(3);

  const refused = await mate.client.ask('Threesome', 'callStart', 20_002);
  expect(dataOf(refused, 'ErrorCode.onErrorCode')).toBe('copyscene_challenge_active');
  const begun = await leader.client.ask('Threesome', 'callStart', LEVEL);
  await mate.client.settle();
  const [start, same] = [begun, mate.client.messages].map((some) => dataOf<GatherRecord>(some, 'Threesome.onStart'));
  expect(same).toEqual(start);
  expect([Object.keys(start.players!).length, start.recruiter]).toEqual([3, leader.id]);
  const { hp } = dataOf<RoleRecord>(begun, 'Player.onUpdateRoleDB');
  expect([hp, dataOf<RoleRecord>(mate.client.messages, 'Player.onSetRoleDB').hp]).toEqual([
    setting('role_hp_max') - 10,
    setting('role_hp_max'),
  ]);

  // The third member is one of the servers' own people, and follows the player who sends his position.
  const info = { type: 'roleInfo', curHp: 5, posX: 400, posY: 0, angle: 0 } as const;
  await leader.client.ask('SceneGather', 'callPlayerSync', { ...info, roleID: leader.id });
  await new Promise((done) => setTimeout(done, 350));
  await mate.client.settle();
  const third = Object.keys(start.players!)
    .map(Number)
    .find((id) => id !== leader.id && id !== mate.id);
  const told = heard(mate.client);
  expect(told[0]).toEqual({ ...info, roleID: leader.id });
  expect(told.filter((one) => 'roleID' in one && one.roleID === third).map(({ type }) => type)).toEqual(
    expect.arrayContaining(['skillPool', 'buff', 'skillUp', 'roleInfo']),
  );
  expect(heard(leader.client).some((one) => 'roleID' in one && one.roleID === leader.id)).toBe(false);
});

test('who starts anew while his old link seems to stand falls, too', async () => {
  const { leader, mate } = await meet('hare', 'hedgehog');
  await leader.client.ask('Threesome', 'callStart', LEVEL);
  await player('hare');
  await mate.client.settle();
  expect(heard(mate.client)).toEqual([{ type: 'roleDead', roleID: leader.id, curHp: 0 }]);
});

test('a client speaks for its own role; who loses his link falls, and each settles for himself', async () => {
  const { leader, mate } = await meet('drummer', 'piper');
  await leader.client.ask('Threesome', 'callStart', LEVEL);
  await mate.client.settle();
  await leader.client.ask('SceneGather', 'callPlayerSync', { type: 'roleDead', roleID: mate.id, curHp: 0 });
  await leader.client.ask('SceneGather', 'callPlayerSync', { type: 'battleTime', roleID: leader.id, time: -1 });
  await mate.client.settle();
  expect(heard(mate.client)).toEqual([]);
  leader.client.socket.terminate();
  await leader.client.closed;
  await new Promise((done) => setTimeout(done, 1100));
  await mate.client.settle();
  expect(heard(mate.client)).toEqual([{ type: 'roleDead', roleID: leader.id, curHp: 0 }]);

  const victory = ['Threesome', 'callSettlement', LEVEL, 10_000, 1, 99] as const;
  servers.control.playOn(90);
  const won = await mate.client.ask(...victory);
  const { rewardNum } = rows('threesome').find(({ ID }) => ID === LEVEL)!;
  expect(dataOf<{ dropData: Drop[] }>(won, 'Threesome.onSettlement').dropData).toEqual([
    { objectID: GOLD, objectCount: rewardNum[0] / 2 },
  ]);
  expect(dataOf(won, 'Threesome.onUpdate')).toMatchObject({ clear: [LEVEL] });
  const { client } = await player('drummer');
  // He has paid for the battle, and continues it alone.
  const again = dataOf<GatherRecord>(await client.ask('Threesome', 'callStart', LEVEL), 'Threesome.onStart');
  expect(again.players).toBeUndefined();
  expect(dataOf<{ dropData: Drop[] }>(await client.ask(...victory), 'Threesome.onSettlement').dropData).toHaveLength(3);
});

test('a room outlives broken links and new starts of the app, and waits three minutes for who is gone', async () => {
  const { leader, mate } = await meet('pilot', 'diver');
  const other = await player('sloth');
  /** The size of his room, from the messages that his client gets when it comes back. */
  const company = async (one: typeof leader, name: string, isNew = false) => {
    await back(one, name, isNew);
    const told = one.client.messages.filter(({ name }) => /Recruit.on(Answer|Leave)/.test(name)).at(-1);
    return Object.keys((told?.data as RecruitAnswer)?.roleInfo ?? {}).length;
  };

  // Accepting a call that is over doesn't take him out of his room.
  await mate.client.ask('MatchRecruit', 'callAnswerRecruit', 1, other.id);
  expect(roomOf(mate.client)).toBe(2);

  // A third one restarts the app after he was called, and joins while the leader has no link.
  await leader.client.ask('MatchRecruit', 'callRecruit', LEVEL, FOR_THREE, [other.id]);
  other.client = await PlainClient.enter(servers, 'sloth');
  expect(other.client.told('MatchRecruit.onBeRecruited')).toMatchObject({ recruiter: { roleId: leader.id } });
  await cut(leader);
  await other.client.ask('MatchRecruit', 'callAnswerRecruit', 1, leader.id);
  expect([await company(leader, 'pilot'), roomOf(mate.client)]).toEqual([3, 3]);
  await cut(mate);
  expect(await company(mate, 'diver', true)).toBe(3);

  // The three minutes begin again with each lost link.
  await cut(mate);
  servers.control.moveClock(100);
  await back(mate, 'diver');
  await cut(mate);
  servers.control.moveClock(100);
  await leader.client.settle();
  expect(roomOf(leader.client)).toBe(3);
  servers.control.moveClock(100);
  await leader.client.settle();
  expect([roomOf(leader.client), await company(mate, 'diver')]).toEqual([2, 0]);
});

test('wherever a leader begins the others come along, if it is a stage for several', async () => {
  for (const [stage, others] of [
    [10_002, 2],
    [2, 0],
  ]) {
    const [leader, mate] = [await player(`guide${stage}`), await player(`scout${stage}`)];
    for (const name of ['guide', 'scout']) servers.control.outfit(name + stage, 20, 25);
    await leader.client.ask('MatchRecruit', 'callRecruit', 10_001, 1, [mate.id]);
    await mate.client.ask('MatchRecruit', 'callAnswerRecruit', 1, leader.id);
    const begun = await leader.client.ask('MainLine', 'callStart', stage);
    const { players = {} } = dataOf<GatherRecord>(begun, 'MainLine.onStart');
    await mate.client.settle();
    const last = mate.client.messages.at(-1)!.name;
    expect([Object.keys(players).length, last]).toEqual([
      others,
      others ? 'MainLine.onStart' : 'MatchRecruit.onLeaveRecruit',
    ]);
    // Both can call others at once.
    const again = await leader.client.ask('MatchRecruit', 'callRecruit', 10_001, 1, [mate.id]);
    expect(again.at(-1)!.name).toBe('MatchRecruit.onRecruit');
  }
});

test('who closes the app in a battle and calls others begins the same one with them, and pays once', async () => {
  const leader = await player('phoenix');
  const alone = await leader.client.ask('Threesome', 'callStart', LEVEL);
  await back(leader, 'phoenix', true);
  const { hp } = leader.client.told<RoleRecord>('Player.onSetRoleDB');
  const mate = await player('sparrow');
  await leader.client.ask('MatchRecruit', 'callRecruit', LEVEL, FOR_THREE, [mate.id]);
  await mate.client.ask('MatchRecruit', 'callAnswerRecruit', 1, leader.id);
  const begun = await leader.client.ask('Threesome', 'callStart', LEVEL);
  await mate.client.settle();
  const start = dataOf<GatherRecord>(begun, 'Threesome.onStart');
  expect(mate.client.told('Threesome.onStart')).toEqual(start);
  expect(start.seed).not.toBe(dataOf<GatherRecord>(alone, 'Threesome.onStart').seed);
  expect(dataOf<Partial<RoleRecord>>(begun, 'Player.onUpdateRoleDB')?.hp ?? hp).toBe(hp);
});

test.each([
  ['is back in time follows them', 5, false, 'Threesome.onStart', { mapId: LEVEL }],
  ['starts the app anew follows them', 5, true, 'Threesome.onStart', { mapId: LEVEL }],
  ['comes later hears that they have gone', 20, false, 'MatchRecruit.onLeaveRecruit', { isLate: 1 }],
])('who has no link as his team sets out and %s', async (_, seconds, isNew, name, data) => {
  const names = [`early${seconds}${isNew}`, `late${seconds}${isNew}`] as const;
  const { leader, mate } = await meet(...names);
  await cut(mate);
  const begun = await leader.client.ask('Threesome', 'callStart', LEVEL);
  expect(Object.keys(dataOf<GatherRecord>(begun, 'Threesome.onStart').players!)).toHaveLength(2);
  servers.control.moveClock(seconds);
  await back(mate, names[1], isNew);
  const told = mate.client.messages.filter(({ name }) => /onStart|onLeaveRecruit/.test(name));
  expect(told).toEqual([expect.objectContaining({ name, data: expect.objectContaining(data) })]);
});

test('a call is over once nobody is missing or its caller has gone; whoever answers late stays with whom he is', async () => {
  const { leader, mate } = await meet('host', 'friend');
  const [third, fourth, other] = [await player('third'), await player('fourth'), await player('rival')];
  await leader.client.ask('MatchRecruit', 'callRecruit', LEVEL, FOR_THREE, [third.id, fourth.id]);
  await other.client.ask('MatchRecruit', 'callRecruit', LEVEL, FOR_THREE, [mate.id]);
  await third.client.ask('MatchRecruit', 'callAnswerRecruit', 1, leader.id);
  await other.client.ask('Threesome', 'callStart', LEVEL);
  for (const [one, caller] of [
    [fourth, leader],
    [mate, other],
  ]) {
    await one.client.settle();
    expect(one.client.told('MatchRecruit.onWithdrawRecruit')).toEqual({ roleId: caller.id });
  }
  const answer = await mate.client.ask('MatchRecruit', 'callAnswerRecruit', 1, other.id);
  expect(answer.map(({ data }) => data)).toEqual(['party_invitations_expire']);
  expect(
    Object.keys(
      dataOf<GatherRecord>(await leader.client.ask('Threesome', 'callStart', LEVEL), 'Threesome.onStart').players!,
    ),
  ).toHaveLength(3);
});

/** Begins a battle, and lets this many seconds pass. */
const fight = (seconds: number) => async (client: PlainClient) => {
  await client.ask('MainLine', 'callStart', 1);
  servers.control.moveClock(seconds);
};

test('who fights elsewhere stays there, and keeps what he wins', async () => {
  const { leader, mate } = await meet('hunter', 'loner');
  await mate.client.ask('MainLine', 'callStart', 1);
  await leader.client.settle();
  for (const { client } of [leader, mate]) expect(client.told('MatchRecruit.onLeaveRecruit')).toEqual({});
  const alone = await leader.client.ask('Threesome', 'callStart', LEVEL);
  expect(dataOf<GatherRecord>(alone, 'Threesome.onStart').players).toBeUndefined();
  servers.control.playOn(90);
  const won = await mate.client.ask('MainLine', 'callSettlement', 1, 9000, 1, 99);
  expect(dataOf<{ dropData: Drop[] }>(won, 'MainLine.onSettlement').dropData).not.toEqual([]);
});

test('who says yes while his own battle loads fights it, and keeps what he wins', async () => {
  const { leader, mate } = await meet('hunter', 'loner', fight(2));
  await leader.client.ask('Threesome', 'callStart', LEVEL);
  await mate.client.settle();
  expect(mate.client.messages.at(-1)!.name).toBe('MatchRecruit.onLeaveRecruit');
  servers.control.playOn(90);
  const won = await mate.client.ask('MainLine', 'callSettlement', 1, 9000, 1, 99);
  expect(dataOf<{ dropData: Drop[] }>(won, 'MainLine.onSettlement').dropData).not.toEqual([]);
});

test('who has left his last battle without a link comes along', async () => {
  const { leader, mate } = await meet('ranger', 'stroller', fight(30));
  await leader.client.ask('Threesome', 'callStart', LEVEL);
  await mate.client.settle();
  expect(mate.client.messages.at(-1)!.name).toBe('Threesome.onStart');
});

test('the people wait three minutes for a leader who doesn’t begin, and urge him', async () => {
  // He can call others though he closed the app in one battle, and left another one while his link was down.
  const { client: closed } = await player('dawdler');
  await closed.ask('MainLine', 'callStart', 1);
  const { client } = await player('dawdler');
  await fight(30)(client);
  const list = await client.ask('MatchRecruit', 'callGetOnlineList', LEVEL, FOR_THREE);
  const ids = Object.keys(dataOf<RecruitList>(list, 'MatchRecruit.onGetOnlineList').matchList!).map(Number);
  await client.ask('MatchRecruit', 'callRecruit', LEVEL, FOR_THREE, ids);
  const count = async (seconds: number) => {
    const before = client.messages.length;
    servers.control.moveClock(seconds);
    await client.settle();
    const names = client.messages.slice(before).map(({ name }) => name);
    return ['onAnswerRecruit', 'onUrgeRecruiter', 'onLeaveRecruit'].map(
      (name) => names.filter((one) => one === `MatchRecruit.${name}`).length,
    );
  };
  expect([await count(10), await count(40), await count(200)]).toEqual([
    [2, 0, 0],
    [0, 2, 0],
    // The first one leaves, then the second one, which ends the room.
    [1, 2, 1],
  ]);
});

test('one of the people calls a player, somebody else joins them, and they set out once he is there', async () => {
  const guest = await player('guest');
  const after = async (seconds: number, message: string) => {
    servers.control.moveClock(seconds);
    await guest.client.settle();
    return guest.client.told(message);
  };
  const call = (await after(1000, 'MatchRecruit.onBeRecruited')) as { recruiter: RecruitInvitation };
  expect(call.recruiter).toMatchObject({ mapId: LEVEL, lvl: expect.any(Number) });
  await guest.client.ask('MatchRecruit', 'callAnswerRecruit', 1, call.recruiter.roleId);
  await after(10, 'MatchRecruit.onAnswerRecruit');
  expect(roomOf(guest.client)).toBe(3);
  await cut(guest);
  servers.control.moveClock(20);
  guest.client = await PlainClient.enter(servers, 'guest');
  const start = (await after(10, 'Threesome.onStart')) as GatherRecord;
  expect([start.recruiter, Object.keys(start.players!)]).toEqual([
    call.recruiter.roleId,
    expect.arrayContaining([String(guest.id)]),
  ]);
});
