import { expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { ask } from '#data/ask';
import { CLOTH, DIAMOND, EXPERIENCE } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { allOf, find, showScene, textOf } from '#engine/testing';
import { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { bountycell } from '#modes/bounty/bountycell';
import { bountymanager, stateOf } from '#modes/bounty/bountymanager';
import view from '#modes/bounty/bountyview.prefab';
import { atHome } from '#modes/errands/people';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { tipLayers } from '#ui/popups/tiphost';

const bounties = bountymanager.instance;
const states = () => bounties.getBountyDB().map(stateOf);
const home = () => atHome().map(({ id }) => id);

const client = await startClient();
// Only tasks of the lowest quality come up.
vi.spyOn(Math, 'random').mockReturnValue(0.01);

/** A player of level 16 with two companions, shortly after midnight. */
async function begin(name: string): Promise<void> {
  await client.enter(name);
  await client.goOn(1 / 60);
  await client.give(EXPERIENCE, 350_000);
  for (const companion of [10031, 10033]) await client.give(companion);
}

test('people go for a task, are back when its time is over, and bring its reward once', async () => {
  await client.enter('early');
  expect(await client.ask(() => Server.Bounty.dispatchAll())).toHaveLength(1);
  await begin('sender');
  expect([states(), home(), bounties.isRedPoint()]).toEqual([['idle', 'idle', 'idle'], [1, 2, 3], true]);
  const [first, second] = bounties.getBountyDB();
  const refused = [
    () => Server.Bounty.dispatch(first.id, [1]),
    () => Server.Bounty.dispatch(first.id, [1, 1]),
    () => Server.Bounty.dispatch(first.id, [1, 9]),
    () => Server.Bounty.reward(first.id),
  ];
  for (const ask of refused) expect(await client.ask(ask)).toHaveLength(1);

  await client.ask(() => Server.Bounty.dispatch(first.id, [1, 2]));
  expect([states(), home(), bounties.isRedPoint()]).toEqual([['idle', 'idle', 'out'], [3], false]);
  // One hero is left at home, too few for another task.
  for (const ask of [() => Server.Bounty.dispatchAll(), () => Server.Bounty.dispatch(second.id, [2, 3])]) {
    expect(await client.ask(ask)).toEqual(['悬赏任务派遣失败']);
  }
  // Until the very second in which the client shows the task as done.
  await client.pass(Math.ceil(bounties.get(first.id)!.endsAt) - ask.serverTime());
  expect([states()[0], home(), bounties.isRedPoint()]).toEqual(['done', [1, 2, 3], true]);
  const owned = countOf(CLOTH);
  await client.ask(() => Server.Bounty.reward(first.id));
  expect(await client.ask(() => Server.Bounty.reward(first.id))).toEqual(['没有可领取的悬赏奖励']);
  expect([countOf(CLOTH) - owned, playerdata.instance.getBtExp(), states()]).toEqual([5, 1, ['idle', 'idle']]);
});

test('the wall sends whom it can, sells other tasks, and says when all are done', async () => {
  await begin('waller');
  showScene(instantiate(view), tipLayers());
  await client.settle();
  const [diamonds, before] = [countOf(DIAMOND), bounties.getBountyDB().map(({ row }) => row.name)];
  await client.tap('btn_refresh');
  expect(countOf(DIAMOND)).toBe(diamonds - 20);
  expect(bounties.getBountyDB().filter(({ row }) => before.includes(row.name))).toEqual([]);
  for (let i = 0; i < 3; i++) {
    await client.tap('btn_dispatchall');
    await client.pass(30 * 60);
  }
  await client.settle(1);
  const cells = () => allOf(engine.scene!, bountycell);
  expect(cells().map((cell) => cell.btn_reward.node.active)).toEqual([true, true, true]);
  await client.tap('btn_rewardall');
  expect([cells(), textOf('text_finish')]).toEqual([[], '已完成所有悬赏任务']);
  // The popup with the rewards covers the button, so the test presses it without a touch.
  expect(await client.ask(() => find('btn_refresh')!.getComponent(Button)!.click())).toEqual(['没有可刷新的悬赏任务']);
});

test.each([
  ['nobody went', 0, 0, ['idle', 'idle', 'idle']],
  ['somebody is on his way', 1, 60, ['idle', 'idle', 'idle', 'out']],
  ['somebody has come back', 1, 3600, ['done', 'idle', 'idle', 'idle']],
])('midnight brings other tasks: %s', async (_, sent, before, after) => {
  await begin(`midnight${before}`);
  await client.pass(DAY - 120 - before);
  const old = bounties.getBountyDB().map(({ id }) => id);
  if (sent) await client.ask(() => Server.Bounty.dispatchAll());
  await client.pass(120 + before);
  expect([states(), bounties.getBountyDB().filter(({ id }) => old.includes(id)).length]).toEqual([after, sent]);
});
