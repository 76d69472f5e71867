import { beforeAll, expect, test, vi } from 'vitest';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { requests } from '#data/requests';
import { clearNote } from '#data/tools/clearnote';
import { loadsSettled } from '#engine/bundle';
import { csdefmanager, handle, Server } from '#net/link/csdefmanager';
import '#startup/bundles';
import { resmanager } from '#startup/resmanager';

const heard: [string, object][] = [];
const sent: unknown[][] = [];
let number = 0;

beforeAll(async () => {
  handle({ GodTask: { onReward: (message) => heard.push(['onReward', message]) } });
  resmanager.instance.loadBundle('res', () => resmanager.instance.loadResourceAll('TextAsset', 'protocol'));
  await loadsSettled();
  csdefmanager.instance.send = (data) => sent.push(data) > 0;
  expect(csdefmanager.instance.loadData()).toBe(true);
  Server.GodTask.reward(3, 2, 15);
  number = sent[0][0] as number;
});

test('a sender writes module, position and arguments', () => {
  expect(sent).toEqual([[number, 0, 3, 2, 15]]);
});

test('a question that finds no link tells the player so; what the server is only told is dropped in silence', () => {
  const dropped = vi.fn();
  const id = eventmanager.getInstance().on(UI_EVT.REQUEST_DROPPED, dropped, dropped);
  const { send } = csdefmanager.instance;
  csdefmanager.instance.send = () => false;
  expect([Server.Player.queryRedPoint(), dropped.mock.calls.length]).toEqual([false, 0]);
  const { waiting } = requests;
  expect([Server.Player.buyHp(), dropped.mock.calls.length, requests.waiting]).toEqual([false, 1, waiting]);
  csdefmanager.instance.send = send;
  eventmanager.getInstance().off(id);
});

test.each([
  ['an object', [2, { a: 1 }], { data: { a: 1, dropData: [] }, CLIENT_ID: 7 }],
  ['an empty list', [2, []], { data: { dropData: [] }, CLIENT_ID: 7 }],
  ['no value', [2], { data: { dropData: [] }, CLIENT_ID: 7 }],
  ['null', [2, null], undefined],
  ['0', [2, 0], undefined],
  ['an empty text', [2, ''], undefined],
  ['more values than fields', [2, { a: 1 }, 5], undefined],
  ['a message without a method', [0, { a: 1 }], undefined],
  ['an unknown position', [3, { a: 1 }], undefined],
  ['a word for a position', ['at', { a: 1 }], undefined],
])('a frame with %s', (_, data, record) => {
  heard.length = 0;
  csdefmanager.instance.parseResponse({ MSG_DATA: [number, ...data], CLIENT_ID: 7 });
  expect(heard).toEqual(record ? [['onReward', record]] : []);
});

test('a message is an event, unless it came for somebody else alone', () => {
  const steps: number[] = [];
  const bus = eventmanager.getInstance();
  const id = bus.on('GodTask.onReward', ({ data }) => steps.push(data.dropData.length), steps);
  const frame = { MSG_DATA: [number, 2, { dropData: [] }] };
  csdefmanager.instance.parseResponse(frame);
  csdefmanager.instance.parseResponse(frame, () => {});
  expect(steps).toEqual([0]);
  bus.off(id);
});

test('remarks vanish, addresses stay', () => {
  const text = '// head\n{ "a": 1,\t// one, /* two\n/* "b": 2, // three\n */ "url": "ws://host/" }';
  expect(JSON.parse(clearNote(text))).toEqual({ a: 1, url: 'ws://host/' });
});

test('the type checker finds a request or message that does not exist', () => {
  // @ts-expect-error
  handle({ Equip: { onSetEquipDBs() {} } });
  // @ts-expect-error
  expect(() => Server.Equip.enhanse(1)).toThrow(TypeError);
  // @ts-expect-error
  eventmanager.getInstance().on('Equip.onEnhanse', () => {}, {});
});
