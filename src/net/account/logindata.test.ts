import { beforeEach, expect, test } from 'vitest';
import { storage } from '#engine/platform/storage';
import { logindata } from '#net/account/logindata';
import type { GameServerEntry } from '#net/account/loginreplies';

let login: logindata;

beforeEach(() => {
  for (const key of ['id', 'nowid']) storage.remove(key);
  login = new logindata();
});

/** What the next start of the app reads from storage. */
function saved(): [string, string[]] {
  const next = new logindata();
  next.initNowId();
  return [next.nowid, next.nowidarr];
}

test('the last three account names are kept, whatever stands in them', () => {
  for (const name of ['first', 'a&b', 'c#d', '100%']) login.updateId(name);
  login.updateNowId('c#d');
  expect(saved()).toEqual(['c#d', ['a&b', 'c#d', '100%']]);
  login.deleteId('c#d');
  expect(saved()).toEqual(['a&b', ['a&b', '100%']]);
});

test('older versions stored more than the name behind a "#"', () => {
  storage.set('id', 'lin#secret&mo%');
  expect(saved()).toEqual(['lin', ['lin', 'mo%']]);
  expect(storage.get('id')).not.toContain('secret');
});

test('servers: ordered by id, the newest recommended one proposed, else the first', () => {
  const server = (gameID: number, state: number) => ({ gameID, state }) as GameServerEntry;
  login.setGameServerList([server(9, 2), server(12, 1), server(3, 1), server(10, 2)]);
  expect(login.getGameServerList().map(({ gameID }) => gameID)).toEqual([3, 9, 10, 12]);
  expect(login.getUpToDateGameSvrID()).toBe(10);
  login.setGameServerList([server(12, 1), server(3, 1)]);
  expect(login.getUpToDateGameSvrID()).toBe(3);
});

test('notices become rich text; what is no text of theirs stays harmless', () => {
  const content = JSON.stringify({
    ops: [
      { insert: '<b>新区\n', attributes: { color: '#c8452f' } },
      { insert: '\t开启', attributes: { bold: true } },
      { insert: '!', attributes: { color: '#fff><br/>' } },
    ],
  });
  login.updateNoticeData([
    { title: '公告', order: 1, edit_time: 5, content },
    { title: 'broken', order: 2, edit_time: 5, content: '{' },
  ]);
  expect(login.noticedata).toEqual([
    { title: '公告', order: 1, edit_time: 5, arr: ['<color=#c8452f>&lt;b&gt;新区<br/></color>  开启!'] },
  ]);
});
