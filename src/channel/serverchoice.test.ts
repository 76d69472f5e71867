import { expect, test } from 'vitest';
import { proposedServer, serverTabs, startGame } from '#channel/serverchoice';
import { clientdb } from '#data/tables/clientdb';
import { logindata } from '#net/account/logindata';
import type { AccountRecord, GameServerEntry } from '#net/account/loginreplies';
import { tipsmanager } from '#ui/popups/tipsmanager';

const login = logindata.instance;
clientdb.instance.getTextByID = (id, ...values) => [id, ...values].join(' ');

function serve(ids: number[], recommended: number[], entered: number[]): void {
  const servers = ids.map((gameID) => ({ gameID, state: recommended.includes(gameID) ? 2 : 1 }) as GameServerEntry);
  login.myData = { loginTrack: entered, role_list: {} } as unknown as AccountRecord;
  login.setGameServerList(servers);
}

test('the tabs hold every server, also with gaps in the numbers', () => {
  serve([1, 2, 25, 31, 104], [25], [2, 99, 1]);
  expect(serverTabs().map(({ title, servers }) => [title, ...servers.map(({ gameID }) => gameID)])).toEqual([
    ['204013', 2, 1],
    ['204014', 25],
    ['204012 101-204012 104', 104],
    ['204012 31-204012 40', 31],
    ['204012 21-204012 30', 25],
    ['204012 1-204012 10', 1, 2],
  ]);
});

test.each([
  ['the one entered last', [2, 1], { tab: 0, id: 2 }],
  ['the newest recommended one, when that is gone', [99, 1], { tab: 1, id: 25 }],
  ['the newest recommended one for a new account', [], { tab: 1, id: 25 }],
])('proposed is %s', (_, entered, proposal) => {
  serve([1, 2, 25, 31], [1, 25], entered);
  expect(proposedServer()).toEqual(proposal);
});

test('closed to new players: only who has a role there can start', () => {
  const said: string[] = [];
  Object.assign(tipsmanager.instance, { flyMsg: (text: string) => said.push(text) });
  serve([1], [], []);
  login.setGameServerID(1);
  login.isOpenRegister = false;
  expect(startGame()).toBe(false);
  expect(said).toEqual(['203011']);
});
