import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { rotatingcardcell } from '#activity/cards/rotatingcardcell';
import type { rotatingcardtip } from '#activity/cards/rotatingcardtip';
import prefab from '#activity/cards/rotatingcardtip.prefab';
import { activitymamanager } from '#activity/running/activitymamanager';
import { startPlayer } from '#channel/testclient';
import { EXPERIENCE, SENIOR_ORDER } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { DAY } from '#data/tools/calendar';
import { play } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { runAlways } from '#server/testclient';
import { recordOf } from '#ui/icons/recordof';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

runAlways(3201);

const activities = activitymamanager.instance;
let tip: Node;

const owned = () => recordOf(SENIOR_ORDER)?.getCount() ?? 0;
const give = (count: number) => client.give(SENIOR_ORDER, count);
const cards = () => Object.values(activities.getPuzzleDB()).map(({ id }) => id);
const names = () => [1, 2, 3, 4, 5, 6].map((place) => textOf(`node_${place}/text_petName`, tip));
const hero = (card: number): number => activities.getActivityCaseConfigByTp(32)[card].petId;
const nameOf = (card: number) => clientdb.instance.getData('pet')![hero(card)].name;
const isStill = () =>
  [1, 2, 3, 4, 5, 6].every((place) => find(`node_${place}`, tip)!.getComponent(rotatingcardcell)!.isStopMove);
/** Fixes the servers' random numbers: 0 deals the first card, nearly 1 the last one. */
const dice = (value: number) => vi.spyOn(Math, 'random').mockReturnValue(value);

const client = await startPlayer('lin');
beforeAll(async () => {
  await client.give(EXPERIENCE, 60_000);
});
beforeEach(async () => {
  client.servers.control.moveClock(7 * DAY);
  await client.enter('lin');
  tip = instantiate(prefab);
  showScene(tip);
  let throws = 0;
  vi.spyOn(Math, 'random').mockImplementation(() => (throws++ % 5) / 5);
  const record = activities.getActivityConfigByTp(32)!;
  await client.ask(() => (tip.getComponent(basetip) as rotatingcardtip).receive(record));
});
afterEach(() => {
  tip.destroy();
  vi.restoreAllMocks();
});

test('held cards stay and cost a ticket each; the others stop at what the servers dealt', async () => {
  expect(names()).toEqual(cards().map(nameOf));
  const second = nameOf(2);
  expect(names().filter((name) => name === second)).toHaveLength(1);
  const place = names().indexOf(second);
  await client.ask(() => press(`node_${place + 1}/btn_lock`));
  await client.ask(() => press('btn_start'));
  expect([isStill(), owned()]).toEqual([true, 1]);
  await give(3);
  await client.settle();
  // The button shows the tickets that were added while the popup is open.
  expect(textOf('text_price', tip)).toContain('>4</');
  dice(0.99);
  await client.ask(() => press('btn_start'));
  expect([isStill(), owned()]).toEqual([false, 2]);
  play(1.4);
  expect(names()[place]).toBe(second);
  play(4);
  expect([isStill(), names()]).toEqual([true, names().map((_, i) => (i === place ? second : nameOf(5)))]);
});

test('one card at least is left to turn', async () => {
  for (const place of [1, 2, 3, 4, 5]) await client.ask(() => press(`node_${place}/btn_lock`));
  play(0.1);
  expect([2, 6].map((place) => !!find(`node_${place}/btn_lock`, tip))).toEqual([true, false]);
});

test('a refusal brings the cards back to rest on what they showed', async () => {
  const before = names();
  await give(5);
  client.servers.control.refuseNext('ActivityPuzzle', 'spinning', 'puzzle_ticket_not_enough');
  await client.ask(() => press('btn_start'));
  expect(isStill()).toBe(false);
  play(6);
  expect([isStill(), names()]).toEqual([true, before]);
});

test('cards whose answer is lost with the link stop at what was dealt', async () => {
  await give(5);
  dice(0.99);
  await client.loseAnswer(() => press('btn_start'));
  await client.until(() => cards().every((id) => id === 5));
  play(5);
  expect([isStill(), names()]).toEqual([true, Array(6).fill(nameOf(5))]);
});

test('a card like a held one is turned only after a question', async () => {
  await give(5);
  const [first] = cards();
  const twin = cards().lastIndexOf(first) + 1;
  expect(twin).toBeGreaterThan(1);
  await client.ask(() => press('node_1/btn_lock'));
  const asks = vi.spyOn(tipsmanager.instance, 'showConfirm').mockReturnValue();
  await client.ask(() => press('btn_start'));
  expect([asks.mock.calls.length, isStill()]).toEqual([1, true]);
  await client.ask(() => asks.mock.calls[0][0]!(2));
  expect(isStill()).toBe(false);
});

test('six of a kind bring the hero, and new cards', async () => {
  await give(1);
  dice(0);
  await client.ask(() => press('btn_start'));
  // A reconnect meanwhile doesn't stop the cards.
  tip.getComponent(basetip)!.renew();
  play(0.1);
  press('btn_skip');
  expect([isStill(), names()]).toEqual([true, Array(6).fill(nameOf(1))]);
  client.popups.length = 0;
  let throws = 0;
  vi.spyOn(Math, 'random').mockImplementation(() => (throws++ % 5) / 5);
  play(2);
  await client.ask(() => play(2));
  expect(client.popups).toEqual([['prefab/summon/s_tenpetshow', hero(1)]]);
  expect([new Set(cards()).size > 1, names(), !!find('btn_start', tip)]).toEqual([true, cards().map(nameOf), true]);
});

test('left open into the next round it shows the new cards, and turns them', async () => {
  await give(1);
  const before = names();
  // Now no two neighbours are alike, as two were before: so the new cards differ from the old ones.
  let throws = 0;
  vi.spyOn(Math, 'random').mockImplementation(() => (throws++ % 4) / 4);
  await client.pass(7 * DAY);
  expect([names().join() === before.join(), names()]).toEqual([false, cards().map(nameOf)]);
  expect([await client.ask(() => press('btn_start')), isStill()]).toEqual([[], false]);
});

test('when the time is over no card turns', async () => {
  await give(1);
  const ended = { ...activities.getActivityConfigByTp(32)!, to_end_time: '20200101000000' };
  client.servers.control.push('lin', 'ActivityConfig', 'onSetActivityControlConfig', { [ended.activity]: ended });
  await client.ask(() => {});
  expect(await client.ask(() => press('btn_start'))).toEqual([text(204346)]);
  expect(isStill()).toBe(true);
});
