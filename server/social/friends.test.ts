import { afterAll, expect, test } from 'vitest';
import { STAMINA } from '#data/goods';
import type { FriendRecord, FriendRequests, WaitingFlags } from '#net/link/protocol';
import { startServers } from '#server/main';
import { PlainPlayer } from '#server/testclient';

const servers = await startServers();
afterAll(() => servers.close());

/** 沈星河, who answers as soon as he is online, and 闲云, who answers the next day. */
const [EAGER, LAZY] = [11_900_002, 2_900_047];

const create = (name: string) => new PlainPlayer(servers, 'Friend', name).create();
const friendsOf = (player: PlainPlayer) => player.ask<FriendRecord>('queryFriend');

test('two players become friends, send each other stamina and part, with the link cut at each step', async () => {
  const [mei, lin] = [await create('mei'), await create('lin')];
  const both = async () => [(await friendsOf(mei)).listDB, (await friendsOf(lin)).listDB];

  await lin.cut();
  expect(await mei.ask('askForFriendEx', 'lin')).toEqual({});
  expect(await mei.ask('askForFriend', lin.id)).toBe('friend_ask_already');
  await lin.back();
  expect((await lin.told<WaitingFlags>('Player.onRedPoint')).friendIsHasAsk).toBe(1);
  expect(await lin.ask('queryAskDB')).toMatchObject({ askDB: [mei.id], hots: { [mei.id]: { name: 'mei', lvl: 1 } } });

  await mei.cut();
  expect(await lin.ask('agreeAskFor', mei.id)).toEqual({ targetID: mei.id });
  await mei.back();
  expect(await both()).toEqual([[lin.id], [mei.id]]);

  expect(await mei.ask('sendMP', lin.id)).toMatchObject({ mpDB: { mpSend: [lin.id] } });
  expect(await mei.ask('sendMP', lin.id)).toBe('friend_givemp_dup');
  expect((await lin.told<FriendRecord>('Friend.onQueryFriend')).mpDB.mpRecv).toEqual([mei.id]);
  expect(await lin.ask('oneKeySendRecv')).toEqual({
    mpDB: { mpSend: [mei.id], mpRecv: [], mpNum: 1 },
    dropData: [{ objectID: STAMINA, objectCount: 1 }],
  });
  expect(await lin.ask('recvMP', [mei.id])).toBe('common_game_praram');
  expect(await lin.ask('oneKeySendRecv')).toBe('friend_cannot_onekeysendrecv');

  await lin.cut();
  expect(await mei.ask('addBlacklist', lin.id)).toBe(lin.id);
  await lin.back();
  expect(await both()).toEqual([[], []]);
  expect(await lin.ask('askForFriend', mei.id)).toBe('friend_is_in_blacklist');
  expect(await mei.ask('askForFriend', lin.id)).toBe('friend_is_in_my_blacklist');
  expect(await mei.ask('delBlacklist', lin.id)).toBe(lin.id);
  await lin.ask('askForFriend', mei.id);
  // Asking somebody who has already asked accepts his request.
  await mei.ask('askForFriend', lin.id);
  expect(await both()).toEqual([[lin.id], [mei.id]]);
});

test('the people say yes in their own time and bring stamina; robots are nobody’s friends', async () => {
  const player = await create('guest');
  expect(await player.ask('askForFriend', 7)).toBe('friend_ask_not_found');
  for (const id of [EAGER, LAZY]) expect(await player.ask('askForFriend', id)).toEqual({});
  const after = async (hours: number) => {
    servers.control.moveClock(3600 * hours);
    const { listDB, mpDB } = await friendsOf(player);
    return [listDB, mpDB.mpRecv];
  };
  expect((await after(14))[0]).toContain(EAGER);
  // Gifts come in the evening from those who were friends that morning.
  await after(24);
  const [friends, gifts] = await after(24);
  expect(friends).toEqual(expect.arrayContaining([EAGER, LAZY]));
  expect(gifts).toContain(EAGER);
  const { askDB } = (await player.ask('queryAskDB')) as FriendRequests;
  expect(askDB.length).toBeGreaterThan(1);
});
