import { beforeEach, expect, test, vi } from 'vitest';
import { type Ending, requests } from '#data/requests';
import { wallTime } from '#engine/time/scheduler';
import { logindata } from '#net/account/logindata';
import { type Channel, useChannel } from '#net/channel';
import { csdefmanager } from '#net/link/csdefmanager';
import { dialogs, type Question } from '#net/link/dialogs';
import { socketmanager } from '#net/link/socketmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { scenemanager, type ViewRecord } from '#ui/views/scenemanager';

const link = socketmanager.instance;
const questions: Question[] = [];
let sent: unknown[][] = [];
/** The callbacks of every socket opened: open, message, close, error. */
let sockets: [() => void, (event: { data: string }) => void, () => void, () => void][] = [];

const channel = {
  getIsHttps: () => false,
  initSocket: (_url: string, ...callbacks: unknown[]) => {
    sockets.push(callbacks.slice(0, 4) as (typeof sockets)[0]);
    return { close: () => {} };
  },
  sendSocketMsg: (frame: { MSG_DATA: unknown[] }) => sent.push(frame.MSG_DATA) > 0,
  setIsAgainLogin: vi.fn(),
  resetLogin: vi.fn(),
};

const open = () => sockets.at(-1)![0]();
const say = (frame: object | string) =>
  sockets.at(-1)![1]({ data: typeof frame === 'string' ? frame : JSON.stringify(frame) });
const tell = (...data: unknown[]) => say({ MSG_TYPE: 2, MSG_DATA: data });
const drop = () => sockets.at(-1)![2]();

/** Connects and logs in; `answersHearts`: the server answers heartbeats. */
function enter(answersHearts = true): void {
  link.connect();
  open();
  tell(1);
  link.requestEnterGameServer();
  tell(3, 77);
  if (answersHearts) tell(4);
  sent = [];
}

beforeEach(() => {
  useChannel(channel as unknown as Channel);
  dialogs.ask = (question) => questions.push(question);
  dialogs.takeBack = (question) => questions.splice(questions.indexOf(question), 1);
  logindata.instance.setGameServerList([
    { gameID: 1, name: '', host: 'game', port: 1, state: 1, activeState: 1, isNewState: 0 },
  ]);
  logindata.instance.setGameServerID(1);
  link.close();
  link.netStatus = 0;
  questions.length = 0;
  sent = [];
  sockets = [];
});

test('the login goes out when it is asked for, and by itself after a drop', () => {
  link.connect();
  open();
  tell(1);
  expect(sent).toEqual([[1]]);
  drop();
  open();
  tell(2);
  expect(sent).toEqual([[1], [2]]);
  link.requestEnterGameServer();
  tell(3, 77);
  wallTime.advance(40);
  drop();
  open();
  tell(2);
  expect(sent.map(([code]) => code)).toEqual([1, 2, 3, 4, 2, 3]);
});

test('loaded before the server has greeted, the client logs in once, after the greeting', () => {
  for (const greeting of [1, 2]) {
    link.connect();
    open();
    link.requestEnterGameServer();
    expect(sent.splice(0)).toEqual([[greeting]]);
    tell(greeting);
    expect(sent.splice(0).map(([code]) => code)).toEqual([3]);
    drop();
  }
});

test('a new start waits for the loading again', () => {
  enter();
  drop();
  link.connect();
  open();
  tell(2);
  expect(sent).toEqual([[2]]);
});

test('a dead server: attempts after 0, 1, 2, 4 and 8 s, then the player decides', () => {
  enter();
  const start = wallTime.now;
  const attempts: number[] = [];
  while (!questions.length) {
    const before = sockets.length;
    drop();
    while (sockets.length === before && !questions.length) wallTime.advance(1);
    attempts.push(wallTime.now - start);
  }
  expect(attempts).toEqual([0, 1, 3, 7, 15, 15]);
  questions[0].buttons[0].press();
  expect(sockets).toHaveLength(1 + 6);
});

test.each([
  ['refuses the socket', () => sockets.at(-1)![3](), 1],
  ['says nothing for 10 s', () => wallTime.advance(10), 1],
  ['takes the socket and says nothing for 10 s', () => [open(), wallTime.advance(10)], 1],
  ['cuts the open socket twice', () => [open(), drop(), open(), drop()], 2],
])('a start on a server that %s: the player is asked at once', (_, fail, attempts) => {
  for (const press of [0, 1]) {
    if (press) questions.pop()!.buttons[0].press();
    else link.connect();
    expect(questions).toEqual([]);
    fail();
    expect([questions.length, sockets.length]).toEqual([1, attempts * (press + 1)]);
  }
});

test('once a new link opens nobody is asked about the last one', () => {
  for (const _ of 'ab') {
    link.connect();
    sockets.at(-1)![3]();
  }
  expect(questions).toHaveLength(1);
  enter();
  expect(questions).toEqual([]);
});

test('a heart goes out 60 s after the last user frame and every 60 s from then on; an answer that then fails to come means a dead link', () => {
  enter();
  wallTime.advance(50);
  say({ MSG_TYPE: 3, MSG_DATA: [] });
  wallTime.advance(59);
  expect(sent).toEqual([]);
  wallTime.advance(1);
  tell(4);
  wallTime.advance(60);
  expect(sent).toEqual([[4], [4]]);
  expect(sockets).toHaveLength(1);
  wallTime.advance(10);
  expect(sockets).toHaveLength(2);
});

test('a link that dies under steady questions is noticed', () => {
  enter();
  for (let seconds = 0; seconds < 300; seconds += 20) {
    wallTime.advance(20);
    say({ MSG_TYPE: 3, MSG_DATA: [] });
  }
  for (let seconds = 0; seconds < 70; seconds += 10) {
    expect(link.send(3, [1, 2])).toBe(true);
    wallTime.advance(10);
  }
  expect(sockets).toHaveLength(2);
  expect(link.send(3, [1, 2])).toBe(false);
});

/** Sends a request; the returned function tells how it has ended. */
function ask(request: string): () => Ending | undefined {
  let ending: Ending | undefined;
  const { asked } = requests.askedBy(() =>
    requests.ask(request, 'Some.onAnswer', () => csdefmanager.instance.send([1, 2], true)),
  );
  asked[0].whenOver((how) => (ending = how));
  return () => ending;
}

test('ten seconds after a question a silent link is given up, however often something is asked meanwhile', () => {
  enter();
  const endings = [0, 1, 2, 3].map((i) => {
    const ending = ask(`question ${i}`);
    wallTime.advance(2.5);
    return ending;
  });
  expect([sockets.length, endings.map((ending) => ending())]).toEqual([
    2,
    [undefined, undefined, undefined, undefined],
  ]);
  open();
  tell(2);
  tell(3, 78);
  // Answers to the old requests come before the answer to the heartbeat.
  say({ MSG_TYPE: 3, MSG_DATA: [] });
  // Records sent after a login don't count as answers, even under the same name; a repeated answer does.
  requests.answered('Some.onAnswer');
  expect(endings[0]()).toBeUndefined();
  requests.answered('Some.onAnswer', true);
  tell(4);
  expect(endings.map((ending) => ending())).toEqual(['answered', 'lost', 'lost', 'lost']);
});

test('an app that comes back after a while hears first what has come meanwhile', () => {
  enter();
  const ending = ask('question');
  wallTime.advance(3600);
  say({ MSG_TYPE: 3, MSG_DATA: [] });
  requests.answered('Some.onAnswer');
  wallTime.advance(9);
  expect([ending(), sockets.length]).toEqual(['answered', 1]);
});

test('what an answer has brought is seen after a new start of the app, if it brought anything', () => {
  const show = vi.spyOn(tipsmanager.instance, 'showGetRewardTip').mockReturnValue();
  vi.spyOn(scenemanager.instance, 'getCurViewData').mockReturnValue({ sysData: { sysID: 5500 } } as ViewRecord);
  const parse = vi.spyOn(csdefmanager.instance, 'parseResponse');
  enter();
  const drops = [[], [{ objectID: 1, objectCount: 2 }]];
  drops.forEach((dropData, i) => {
    parse.mockImplementation((_, instead) => instead?.({ data: { dropData } }));
    say({ MSG_TYPE: 3, MSG_DATA: [], NUMBER: i + 1 });
  });
  expect(show.mock.calls).toEqual([[drops[1]]]);
  vi.restoreAllMocks();
});

test('a living server may have nothing to say to a question: that ends it, and not the link', () => {
  enter();
  const ending = ask('question');
  wallTime.advance(5);
  expect([sent.splice(0), ending()]).toEqual([[[1, 2], [4]], undefined]);
  tell(4);
  wallTime.advance(20);
  expect([ending(), sockets.length]).toEqual(['ignored', 1]);
});

test('a server that never answers hearts keeps its link', () => {
  enter(false);
  for (let seconds = 0; seconds < 300; seconds += 10) wallTime.advance(10);
  expect(sent).toHaveLength(5);
  expect(sockets).toHaveLength(1);
});

test('half and foreign frames change nothing', () => {
  enter();
  for (const frame of [
    '{"MSG_TYPE":3,"MSG_DA',
    '',
    'null',
    '7',
    '[]',
    '{"MSG_TYPE":2}',
    '{"MSG_TYPE":9,"MSG_DATA":[5]}',
  ]) {
    say(frame);
  }
  link.send(3, [1, 2]);
  expect([sent, questions, sockets.length]).toEqual([[[1, 2]], [], 1]);
});

test('the clock follows the server and counts on by itself', () => {
  enter();
  say({ MSG_TYPE: 3, MSG_DATA: [], TIME: 1_767_225_600 });
  wallTime.advance(2.5);
  say({ MSG_TYPE: 3, MSG_DATA: [], TIME: 0 });
  expect(link.getNowServerTime()).toBe(1_767_225_602);
});

test('a refused login says why; until its button nothing is sent', () => {
  enter();
  tell(5, 2);
  link.send(3, [1, 2]);
  drop();
  expect([sent, questions.length, sockets.length]).toEqual([[], 1, 1]);
  questions[0].buttons[0].press();
  expect(channel.resetLogin).toHaveBeenCalledOnce();
});
