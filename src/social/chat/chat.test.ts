import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { sdkmanager } from '#channel/sdkmanager';
import { ask } from '#data/ask';
import { loadsSettled } from '#engine/bundle';
import { play } from '#engine/engine';
import { storage } from '#engine/platform/storage';
import { find, press, showScene, textOf } from '#engine/testing';
import { EditBox } from '#engine/text/editbox';
import { wallTime } from '#engine/time/scheduler';
import { logindata } from '#net/account/logindata';
import { chatlist } from '#social/chat/chatlist';
import { chatmanager } from '#social/chat/chatmanager';
import { crossserversmanager } from '#social/chat/crossserversmanager';
import { openPath } from '#ui/popups/opentip';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { loadGame } from '#ui/testing';

const [WORLD, LOCAL, SYSTEM, HEART, LOGIN] = [1, 2, 10, 11, 100];
const chat = chatmanager.instance;
/** The player, and somebody else. */
const [ME, OTHER] = [7, 8];

/** The chat server's end of the newest link. */
let link: { open(): void; say(frame: object): void; drop(): void; fail(): void };
let links = 0;
let isThere = true;
let sent: { msgType: number; message: string; sign: string }[] = [];
let said: string[] = [];
let now = 1_000_000;

const tell = (msgType: number, message: string, senderID = OTHER, time = ++now) =>
  link.say({ code: 'success', data: { msgType, message, senderID, senderNick: '甲', time } });
const spoken = () => sent.flatMap(({ msgType, message }) => (msgType === HEART ? [] : message));
const lines = (type = WORLD) => chat.getMessages(type).map(({ message }) => message);

beforeAll(async () => {
  await loadGame();
  vi.spyOn(sdkmanager.instance, 'initSocket').mockImplementation((_url, onOpen, onMessage, onClose, onError) => {
    links++;
    link = { open: onOpen, say: (frame) => onMessage({ data: JSON.stringify(frame) }), drop: onClose, fail: onError };
    return { close() {} };
  });
  vi.spyOn(sdkmanager.instance, 'sendSocketMsg').mockImplementation((frame) => {
    if (isThere) sent.push(frame as (typeof sent)[number]);
    return isThere;
  });
  vi.spyOn(tipsmanager.instance, 'flyMsg').mockImplementation((text) => said.push(text));
  Object.assign(ask, { serverTime: () => now, vipLevel: () => 0, roleVo: () => ({ level: 10 }) });
  chat.setServer('ws://chat');
});

beforeEach(() => {
  // Connecting as another role clears everything.
  ask.roleID = () => 0;
  chat.connect();
  ask.roleID = () => ME;
  for (const type of [WORLD, LOCAL, SYSTEM]) storage.remove(`${ME}_mgTime${ME}${type}`);
  chat.connect();
  link.open();
  [links, isThere, sent, said] = [0, true, [], []];
});

test('a lost link is tried again ever later, once at a time; after the logout never', () => {
  const waits = Array.from({ length: 22 }, () => {
    const before = links;
    link.fail();
    link.drop();
    let seconds = 0;
    for (; links === before; seconds++) wallTime.advance(1);
    return seconds;
  });
  expect([waits.slice(0, 5), waits.at(-1)]).toEqual([[5, 10, 15, 20, 25], 100]);
  link.open();
  link.drop();
  wallTime.advance(5);
  expect(links).toBe(23);
  link.fail();
  chat.close();
  wallTime.advance(1000);
  expect(links).toBe(23);
});

test('a link that answers no heart is dead; one that does stays', () => {
  logindata.instance.myData = { loginToken: 'proof' } as never;
  wallTime.advance(59);
  expect(sent).toEqual([]);
  for (let minute = 0; minute < 5; minute++) {
    wallTime.advance(60);
    expect(sent.at(-1)?.msgType).toBe(HEART);
    link.say({ code: 'success', data: { msgType: HEART } });
  }
  expect(links).toBe(0);
  // Later heartbeats don't give it more time.
  wallTime.advance(60);
  wallTime.advance(62);
  wallTime.advance(2);
  wallTime.advance(5);
  expect(links).toBe(1);
  link.open();
  expect(sent.at(-1)).toMatchObject({ msgType: LOGIN, sign: 'proof' });
});

test('what a player has seen is read, after a restart too; the oldest of more than 500 lines is gone', () => {
  const unread = () => [WORLD, LOCAL].map((type) => chat.isMsgUnread(type));
  expect(unread()).toEqual([false, false]);
  tell(LOCAL, '早');
  chat.markRead(LOCAL);
  tell(LOCAL, '我来了', ME);
  // After a reconnect the servers send old messages again.
  tell(LOCAL, '早', OTHER, now - 1);
  expect([unread(), lines(LOCAL)]).toEqual([
    [false, false],
    ['早', '我来了'],
  ]);
  tell(SYSTEM, '有人夺魁');
  expect([unread(), chat.isMsgUnread()]).toEqual([[true, false], true]);
  // Some servers send messages without a time.
  for (let i = 0; i < 2; i++) {
    tell(LOCAL, '好', OTHER, 0);
    expect(unread()).toEqual([true, true]);
    chat.markRead(LOCAL);
  }
  expect(lines(LOCAL)).toEqual(['早', '我来了', '好', '好']);
  tell(WORLD, '新');
  chat.markRead(WORLD);
  tell(WORLD, '旧', OTHER, 5);
  expect(unread()).toEqual([false, false]);

  for (let i = 0; i < 501; i++) tell(WORLD, `${i}`);
  expect([lines().length, lines()[0], lines().at(-1)]).toEqual([500, '1', '500']);
});

async function open(): Promise<void> {
  showScene(tipLayers());
  openPath('prefab/chat/chattip');
  await loadsSettled();
  play(1);
}
const write = (text: string) => find('edit_msg')!.getComponent(EditBox)!.type(text);
const typed = () => find('edit_msg')!.getComponent(EditBox)!.text;
const list = () =>
  find('node_lists')!
    .children.find(({ active }) => active)!
    .getComponent(chatlist)!;
/** The first line in view, and where it stands. */
const place = () => {
  const cell = list().getItemByIdx(list().getTopItemIdx())!;
  return [textOf('label_msg', cell), Math.round(cell.worldPosition.y)];
};
const newest = () => textOf('label_msg', list().getItemByIdx(list().getBottomItemIdx())!);

test('a line goes out as it was typed, unless it has a word that nobody may use; then the player waits', async () => {
  await open();
  const send = async (text: string) => {
    write(text);
    press('btn_send');
    await loadsSettled();
    play(0.1);
    return spoken().at(-1);
  };
  expect([await send(' \n'), said]).toEqual([undefined, ['您还没有输入任何文字']]);
  expect(await send('代 练')).toBeUndefined();
  expect([said.at(-1), typed()]).toEqual(['内容含有敏感词，请重新输入', '代 练']);
  expect(await send('好！\n走 & <b>')).toBe('好！\n走 & <b>');
  expect([typed(), Number(textOf('btn_send/text_btn'))]).toEqual(['', expect.closeTo(7.9, 0)]);
  expect(await send('😀')).toBe('好！\n走 & <b>');
  play(8);
  expect([await send('😀'), textOf('btn_send/text_btn')]).toEqual(['😀', expect.any(String)]);

  ask.roleVo = () => ({ level: 4 }) as never;
  play(8);
  await send('还不行');
  expect([said.at(-1), spoken().length]).toEqual(['贵族1或等级达到5级才可发言', 2]);
  ask.roleVo = () => ({ level: 10 }) as never;
});

test('new lines don’t tear the reader away, nor does a long history weigh; his place and his draft stay', async () => {
  for (let i = 0; i < 300; i++) tell(WORLD, `第${i}句${'很长'.repeat((i * 7) % 30)}`);
  await open();
  expect(newest()).toMatch(/^第299句/);
  tell(WORLD, '新来的');
  play(0.5);
  expect([newest(), !!find('btn_newest')]).toEqual(['新来的', false]);

  write('写到一半');
  list().scrollToItem(250);
  play(0.5);
  const [before, cells] = [place(), list().content.children.length];
  // The list gets full meanwhile: its oldest lines are gone.
  for (let i = 0; i < 400; i++) {
    tell(WORLD, `${i}`);
    if (i % 9 === 0) play(0.02);
  }
  play(0.5);
  expect([place(), !!find('btn_newest')]).toEqual([before, true]);
  expect(list().content.children.length).toBeLessThan(cells + 3);

  press('btn_close');
  await open();
  expect([place()[0], typed()]).toEqual([before[0], '写到一半']);
  press('btn_newest');
  play(0.5);
  expect(newest()).toBe('399');
  list().scrollToItem(20);
  tell(WORLD, '自己说的', ME);
  play(0.5);
  expect(newest()).toBe('自己说的');
});

test('the other tab shows that it has news; the newest notice stands above the lines', async () => {
  tell(WORLD, '世界');
  await open();
  expect(find('node_notice')).toBeUndefined();
  tell(LOCAL, '本服');
  tell(SYSTEM, '恭喜江雪');
  play(0.5);
  const strip = find('tabs_title/content')!;
  const points = () => strip.children.map((tab) => !!tab.store.redPoint?.active);
  expect([points(), textOf('text_notice'), textOf('label_msg')]).toEqual([[false, true], '恭喜江雪', '世界']);
  press('text', strip.children[1]);
  play(0.5);
  expect([points(), textOf('label_msg'), chat.isMsgUnread()]).toEqual([[false, false], '本服', false]);
});

test('what was on its way when the link broke can be sent again, unless it has arrived', async () => {
  await open();
  const send = (text: string) => {
    write(text);
    press('btn_send');
    return loadsSettled();
  };
  await send('在吗');
  expect(typed()).toBe('');
  link.drop();
  expect([typed(), said]).toEqual(['在吗', ['网络异常，请检查当前网络后重试']]);
  // When the player wants to talk, the client doesn't wait for the next attempt.
  const before = links;
  isThere = false;
  play(8);
  await send('在吗');
  expect([typed(), links]).toEqual(['在吗', before + 1]);
  isThere = true;
  link.open();
  tell(WORLD, '在吗', ME);
  expect(typed()).toBe('');
  play(8);
  isThere = false;
  await send('喂');
  play(0.1);
  expect([typed(), textOf('btn_send/text_btn')]).toEqual(['喂', '发送']);
  isThere = true;
  await send('喂');
  link.say({ code: 'chat_in_ban_time' });
  expect([said.at(-1), typed()]).toEqual(['对方当前禁言中，请等待账号解除禁言。', '喂']);
});

test('players of other servers are heard on a link of their own, where everybody may speak', () => {
  const abroad = crossserversmanager.instance;
  tell(WORLD, '这里');
  abroad.setServer('ws://abroad');
  abroad.connect();
  link.open();
  ask.roleVo = () => ({ level: 1 }) as ReturnType<typeof ask.roleVo>;
  expect([chat.send(WORLD, '太早'), abroad.send(WORLD, '你好')]).toEqual([true, true]);
  link.say({ code: 'login_args_error' });
  tell(WORLD, '远方');
  expect([lines(), abroad.getMessages(WORLD).map(({ message }) => message)]).toEqual([['这里'], ['远方']]);
  expect([spoken(), said.length]).toEqual([['', '你好'], 1]);
  expect(vi.mocked(sdkmanager.instance.sendSocketMsg).mock.lastCall![1]).toBe(2);
});
