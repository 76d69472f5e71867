import { beforeAll, beforeEach, expect, test } from 'vitest';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { GOLD } from '#data/goods';
import { engine, play } from '#engine/engine';
import { instantiate, node } from '#engine/prefab';
import { allOf, find } from '#engine/testing';
import { RichText } from '#engine/text/richtext';
import { features } from '#main/features';
import { broadcastStrip } from '#main/notices/broadcastmanager';
import { noticeText } from '#main/notices/noticetext';
import type { BroadcastRecord } from '#net/link/protocol';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { loadGame } from '#ui/testing';
import type { ViewRecord } from '#ui/views/scenemanager';

beforeAll(loadGame);
beforeEach(() => {
  engine.run(instantiate(() => node('scene', { at: [360, 640] }, broadcastStrip())));
  play(0.1);
});

const tell = (notice: BroadcastRecord) => eventmanager.getInstance().emit(NET_EVT.BROADCAST_GET_MSG, notice);
const plain = (name: string): BroadcastRecord => ({
  typ: 1,
  msgData: {
    id: 434011,
    msg: [
      [1, name],
      [1, '1-1'],
    ],
  },
});
const lines = () => allOf(engine.scene!, RichText).map(({ text }) => text);

test('the newest notice comes first, the masters’ before all; each runs once across the screen', () => {
  for (const name of ['甲', '乙', '丙']) tell(plain(name));
  const seen: string[] = [];
  for (let i = 0; i < 400; i++) {
    // Game masters may use colours.
    if (i === 20) tell({ typ: 2, msgData: '<color=#ff0000>维护</color>' });
    // Without a text there is nothing to show.
    if (i === 20) tell({ typ: 2 });
    play(0.1);
    for (const line of lines()) if (!seen.includes(line)) seen.push(line);
  }
  expect(seen).toEqual([
    '恭喜丙率先通关1-1！',
    '<color=#ff0000>维护</color>',
    '恭喜乙率先通关1-1！',
    '恭喜甲率先通关1-1！',
  ]);
  expect([lines(), find('node_broadcast')]).toEqual([[], undefined]);
});

test('a notice never runs into the one before it, not even on the narrower strip at home', () => {
  eventmanager.getInstance().emit(UI_EVT.CHANGE_VIEW, { sysData: { sysID: SYS_VIEW_ENUM.ONHOOK } } as ViewRecord);
  for (const name of ['甲', '乙']) tell(plain(name));
  const spaces: number[] = [];
  for (let i = 0; i < 100; i++) {
    play(0.1);
    const [first, second] = allOf(engine.scene!, RichText).map(({ node }) => node);
    if (second) spaces.push(second.x - first.x - first.width);
  }
  expect(spaces[0]).toBeGreaterThan(50);
});

test.each([
  ['a name is no markup', 1, '<b>&', '&lt;b&gt;&amp;'],
  ['an interface text', 2, 111020, '在线'],
  ['an object in the colour of its quality', 3, GOLD, expect.stringMatching(/^<color=#\w{6}>.+<\/color>$/)],
  ['an object that isn’t known', 3, 99999999, '99999999'],
  ['an activity', 4, 5, '转盘活动'],
  ['one that isn’t known', 4, 6, '活动'],
  ['a number', 5, 12, '12'],
  ['another kind', 77, '<i>', '&lt;i&gt;'],
])('%s', (_, kind, value, written) => {
  features.activityName = (id) => (id === 5 ? '转盘' : '');
  const text = noticeText({ typ: 1, msgData: { id: 434011, msg: [[kind, value]] } });
  expect(text.slice(2, text.indexOf('率先'))).toEqual(written);
});
