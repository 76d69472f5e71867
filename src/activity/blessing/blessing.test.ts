import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { blessingcell1 } from '#activity/blessing/blessingcell1';
import { blessingcell2 } from '#activity/blessing/blessingcell2';
import type { blessingtip } from '#activity/blessing/blessingtip';
import prefab from '#activity/blessing/blessingtip.prefab';
import { floorsOf, placeOf } from '#activity/blessing/floors';
import { activitymamanager } from '#activity/running/activitymamanager';
import { startClient } from '#channel/testclient';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { CULTIVATION, DIAMOND, EXPERIENCE, LOTUS, STAR_STONE } from '#data/goods';
import { text } from '#data/text';
import { DAY } from '#data/tools/calendar';
import { play } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import { allOf, press, showScene, textOf } from '#engine/testing';
import type { FloorRecord } from '#net/link/protocol';
import { runAlways } from '#server/testclient';
import type { Drop } from '#ui/goods/goods';
import { recordOf } from '#ui/icons/recordof';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

runAlways(116_001);

const row = (step: number) => ({
  step,
  name: `${step}`,
  costNum: step,
  selectItem1: [1, 2, 3],
  selectNum1: [10, 0],
  ...{ fixItem1: 7, fixNum1: 1, fixItem2: 8, fixNum2: 0, fixItem4: 9, fixNum4: 3 },
});
/** Cards as text: `?` lies face down, `+` is the place for a jackpot, `*` is a jackpot. */
const cards = (floor: number, stand: Partial<FloorRecord>) => {
  const floors = floorsOf({ 1: row(1), 2: row(2), 3: row(3) }, { actId: 5, level: 2, flopped: {}, ...stand });
  return floors[floor - 1].showItemList
    .map(({ objectID, objectNum, isChoice, canChoiceList }) => {
      if (canChoiceList) return `+${canChoiceList.map((one) => `${one.objectID}x${one.objectNum}`)}`;
      return objectID ? `${isChoice ? '*' : ''}${objectID}x${objectNum}` : '?';
    })
    .join(' ');
};

test.each<[string, number, Partial<FloorRecord>, string]>([
  ['nothing is chosen yet', 2, {}, '+1x10 7x1 9x3'],
  ['the next floor', 3, { choice: { 1: 10 } }, '+1x10 7x1 9x3'],
  ['shuffled', 2, { choice: { 1: 10 } }, '? ? ?'],
  ['the second own thing at the first place', 2, { choice: { 1: 10 }, flopped: { 1: 2 } }, '9x3 ? ?'],
  ['the jackpot', 2, { choice: { 1: 10 }, flopped: { 1: 2, 3: 0 } }, '9x3 ? *1x10'],
  ['a floor that was left', 1, { choice: { 1: 10 }, flopped: { 1: 2 } }, '? ? ?'],
])('cards: %s', (_, floor, stand, shown) => {
  expect(cards(floor, stand)).toBe(shown);
});

test('cards lie five to a line; few of them stand in the middle', () => {
  expect([0, 3].map((k) => placeOf(k, 4))).toEqual([
    { x: -156, y: 0 },
    { x: 156, y: 0 },
  ]);
  expect([0, 5, 7].map((k) => placeOf(k, 8))).toEqual([
    { x: -208, y: 64 },
    { x: -208, y: -64 },
    { x: 0, y: -64 },
  ]);
});

// --- in the tower, against the servers

const activities = activitymamanager.instance;
let tip: Node;
let rewards: Drop[] = [];
/** What the player picks when asked for a jackpot. */
let pick: () => void;

const client = await startClient();
beforeAll(async () => {
  Object.assign(tipsmanager.instance, {
    showGetRewardTip: (drops: Drop[]) => rewards.push(...drops),
    showOptionalItemsTip: ({ canChoiceList }: never, callback: (picked: object) => void) => {
      pick = () => callback(canChoiceList[0]);
    },
  });
  await client.enter('lin');
  await client.give(EXPERIENCE, 1_000_000);
});
beforeEach(async () => {
  rewards = [];
  tip = instantiate(prefab);
  showScene(tip);
  const record = activities.getActivityConfigByTp(116)!;
  await client.ask(() => (tip.getComponent(basetip) as blessingtip).receive(record));
});

const shown = () => allOf(tip, blessingcell2);
const tap = (card: blessingcell2) => press('node_turn', card.node);
const owned = () => recordOf(LOTUS)?.getCount() ?? 0;
const floor = () => activities.getFlopDB(116_001)?.level;
/** Fixes the servers' random numbers: with 0 the next card is the jackpot, with 0.99 it comes last. */
const luck = (value: number) => vi.spyOn(Math, 'random').mockReturnValue(value);
const names = () => shown().map((card) => textOf('text_name', card.node));

test('a refused choice leaves the place empty; a granted one shuffles the cards', async () => {
  expect([shown().length, owned(), names()[0]]).toEqual([4, 6, text(400040)]);
  tap(shown()[0]);
  client.servers.control.refuseNext('Flop', 'choose', 'flop_cannot_choose');
  await client.ask(() => pick());
  expect([names()[0], shown().some(({ data }) => !data.objectID && !data.canChoiceList)]).toEqual([
    text(400040),
    false,
  ]);

  tap(shown()[0]);
  await client.ask(() => pick());
  play(0.1);
  press('btn_skip');
  expect(shown().map(({ data }) => data)).toEqual([1, 2, 3, 4].map((index) => ({ index, isFinalFloor: false })));
});

test('each card takes its price and shows what it gives; the jackpot leads up', async () => {
  luck(0.99);
  const [first, second, third] = shown();
  client.servers.control.refuseNext('Flop', 'flop', 'flop_cannot');
  await client.ask(() => tap(first));
  expect([first.isHeld, owned(), rewards]).toEqual([false, 6, []]);

  await client.ask(() => {
    tap(first);
    tap(first);
    tap(second);
  });
  expect([owned(), rewards]).toEqual([4, []]);
  play(2);
  expect(rewards.map(({ objectID }) => objectID)).toEqual([STAR_STONE, CULTIVATION]);

  luck(0);
  await client.ask(() => tap(third));
  play(2);
  expect([rewards.at(-1), names()[2]]).toEqual([{ objectID: DIAMOND, objectCount: 10 }, text(400041)]);
  await client.ask(() => tap(third));
  expect([floor(), textOf('text_cost')]).toEqual([2, text(400039, 1)]);
  play(3);
  expect([names()[0], shown().length]).toEqual([text(400040), 5]);
});

test('without lotuses no card turns, and the player learns where they come from', async () => {
  tap(shown()[0]);
  await client.ask(() => pick());
  play(5);
  for (let left = owned(); left > 0; left--) {
    await client.ask(() => tap(shown()[left]));
    play(2);
  }
  const ways = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockReturnValue();
  expect(await client.ask(() => tap(shown()[0]))).toEqual(['青莲数量不足']);
  expect(ways.mock.calls).toEqual([[LOTUS]]);
});

test('a card whose answer is lost with the link shows what it gave', async () => {
  await client.give(LOTUS);
  await client.loseAnswer(() => tap(shown()[0]));
  await client.until(() => shown()[0].data.objectID);
});

test.each([
  ['up', 2, 5, 1.6, [5, 6]],
  ['to the last floor', 5, 7, 1.1, [7]],
  ['down', 5, 1, 2.1, [1, 2]],
  ['down to where a card costs less', 5, 3, 2.1, [3, 4]],
])('%s from floor %i to %i it goes past those between', (_, from, to, seconds, reached) => {
  const stand = (level: number) => ({ actId: 116_001, level, choice: {}, flopped: {} });
  const go = (level: number) => eventmanager.getInstance().emit(NET_EVT.ACTIVITY_BLESSING_NEXTFLOOR, stand(level));
  const panels = () => allOf(tip, blessingcell1).sort((a, b) => a.node.y - b.node.y);
  const floors = () => panels().map((one) => one.floor.floor);
  go(from);
  play(9);
  expect(floors()[0]).toBe(from);
  go(to);
  play(seconds - 0.3);
  expect(floors()).not.toEqual(reached);
  play(0.4);
  expect([floors(), textOf('text_cost')]).toEqual([reached, text(400039, panels()[0].floor.costNum)]);
  go(from);
  // A tap skips the animation; a message about another tower changes nothing.
  play(0.1);
  press('btn_skip');
  eventmanager.getInstance().emit(NET_EVT.ACTIVITY_BLESSING_QUERY, { ...stand(3), actId: 9 });
  expect(floors()[0]).toBe(from);
});

test('left open into the next round it stands on the first floor again', async () => {
  expect(floor()).toBe(2);
  await client.pass(7 * DAY);
  play(3);
  expect([floor(), shown().length, textOf('clock_time/text_time')]).toEqual([1, 4, expect.stringContaining('6天')]);
});
