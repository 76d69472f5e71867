import { afterAll, expect, test } from 'vitest';
import { DIAMOND } from '#data/goods';
import { CRUISE } from '#modes/cruise/battletype';
import type { MainLineRecord, RoleRecord } from '#net/link/protocol';
import { Role } from '#server/base/role';
import { rows } from '#server/base/tables';
import { World } from '#server/base/world';
import { begin, settle } from '#server/battles/battles';
import { startServers } from '#server/main';
import { type Account, askAccount, dataOf, type Message, PlainClient } from '#server/testclient';
import { BATTLE_OF_THREE } from '#social/coop/battletype';

const servers = await startServers();
afterAll(() => servers.close());

const enter = (name: string) => PlainClient.enter(servers, name);

/** Enters the game again with the same login, as after a visit to the login screen. */
async function enterWith(login: Account): Promise<PlainClient> {
  const client = await PlainClient.open(servers.gameUrl);
  await client.login(login);
  await client.ask('Player', 'enterGame', '', 12);
  // The first heartbeat means that its screens are loaded.
  client.send(2, [4]);
  await client.settle();
  return client;
}
const diamonds = (messages: Message[]) => dataOf<RoleRecord>(messages, 'Player.onUpdateRoleDB')?.diamond;

type Asked = readonly [module: string, request: string, ...values: unknown[]];
const start: Asked = ['MainLine', 'callStart', 1];
const choice = (number: number): Asked => ['SceneGather', 'callRandSkill', number];
const revive: Asked = ['SceneGather', 'callRevive'];
const quit: Asked = ['SceneGather', 'callQuit'];
const victory: Asked = ['MainLine', 'callSettlement', 1, 9000, 1, 99];

test('an answer that is lost with the link is paid and rewarded once, whichever it is', async () => {
  const fight = async (name: string, lost?: number) => {
    const login = (await askAccount(servers, 'login', name, 'secret')).data;
    let client = await enterWith(login);
    for (const [i, request] of [start, choice(1), choice(2), revive, victory].entries()) {
      servers.control.playOn(90);
      await client.ask(...request);
      if (i !== lost) continue;
      client.socket.terminate();
      client = await PlainClient.open(servers.gameUrl);
      await client.login(login, 12, 2);
      await client.ask(...request);
    }
    const { messages } = await enter(name);
    const { hp, diamond, gold, level, exp } = dataOf<RoleRecord>(messages, 'Player.onSetRoleDB');
    return { hp, diamond, gold, level, exp, last: dataOf<MainLineRecord>(messages, 'MainLine.onLoad').last };
  };
  const undisturbed = await fight('steady');
  expect(undisturbed.last).toBe(1);
  for (const lost of [0, 1, 2, 3, 4]) expect(await fight(`cut${lost}`, lost)).toEqual(undisturbed);
});

test('who closes the game in a battle can begin it anew without paying, or bring its result', async () => {
  let client = await enter('closer');
  const first = await client.ask(...start);
  await client.ask(...choice(1));
  const left = diamonds(await client.ask(...revive));
  client = await enter('closer');
  expect(await client.ask(...start)).toMatchObject([{ name: 'MainLine.onStart', data: first.at(-1)!.data }]);
  expect(diamonds(await client.ask(...choice(1)))).toBe(left - 10);
  expect(diamonds(await client.ask(...revive))).toBe(left - 70);
  client = await enter('closer');
  servers.control.playOn(90);
  expect(dataOf(await client.ask(...victory), 'MainLine.onUpdate')).toMatchObject({ last: 1 });
});

test('a battle that was left is paid anew, but its late result counts', async () => {
  const client = await enter('leaver');
  const { hp } = dataOf<RoleRecord>(await client.ask(...start), 'Player.onUpdateRoleDB');
  await client.ask(...quit);
  expect(dataOf<RoleRecord>(await client.ask(...start), 'Player.onUpdateRoleDB').hp).toBeLessThan(hp);
  await client.ask(...quit);
  servers.control.playOn(90);
  expect(dataOf(await client.ask(...victory), 'MainLine.onSettlement')).toBeTruthy();
});

test('a battle that cost nothing pays nothing, whatever the player sets meanwhile', async () => {
  const client = await enter('turncoat');
  servers.control.outfit('turncoat', 20, 10);
  const stage = rows('map').find(({ type }) => type === 2)!;
  await client.ask('MainLine', 'callModifySetting', { ks: 1 });
  await client.ask('MainLine', 'callStart', stage.ID);
  await client.ask('MainLine', 'callModifySetting', { ks: 0 });
  servers.control.playOn(90);
  const end = await client.ask('MainLine', 'callSettlement', stage.ID, 10_000, 1, 10);
  expect(dataOf(end, 'MainLine.onSettlement')).toEqual({ dropData: [] });
});

test('choices get dearer in a battle that no request began, too, and the next one begins with the first price', async () => {
  const login = (await askAccount(servers, 'login', 'boxer', 'secret')).data;
  let client = await enterWith(login);
  const left: number[] = [];
  const buy = async (...numbers: number[]) => {
    for (const number of numbers) left.push(diamonds(await client.ask(...choice(number))));
  };
  await buy(1, 2, 3);
  await client.ask(...quit);
  await buy(1);
  client = await enterWith(login);
  await buy(1, 2);
  expect(left).toEqual([490, 470, 440, 430, 420, 400]);
});

test('who begins a team battle pays, the others share its seed; it is settled once by each, as what it is', () => {
  const [leader, mate] = [1, 2].map((id) => new Role(new World(), id));
  const stage = { type: BATTLE_OF_THREE, id: 20001 };
  const { seed } = begin(leader, stage, [[DIAMOND, 100]]);
  expect(begin(mate, { ...stage, seed })).toEqual({ mapId: 20001, seed });
  expect([leader, mate].map(({ record }) => record.diamond)).toEqual([400, 500]);
  for (const role of [leader, mate]) {
    expect(() => settle(role, CRUISE, 0, 20001)).toThrow('copyscene_challenge_sign');
    settle(role, BATTLE_OF_THREE, 0, 20001);
    expect(() => settle(role, BATTLE_OF_THREE, 0, 20001)).toThrow('copyscene_challenge_sign');
  }
});
