import { beforeEach, expect, test, vi } from 'vitest';
import taskmainview from '#activity/missions/taskmainview.prefab';
import { activitymamanager } from '#activity/running/activitymamanager';
import { startClient } from '#channel/testclient';
import { EXPERIENCE, STAMINA } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { DAY } from '#data/tools/calendar';
import { engine, play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { allOf, find, showScene, textOf } from '#engine/testing';
import { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import { BOX, progressbox } from '#ui/boxes/progressbox';
import { reach } from '#ui/boxes/progressboxes';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { progressrow } from '#ui/rewards/progressrow';
import { systemmanager } from '#ui/systems/systemmanager';
import { c_uitablist } from '#ui/views/c_uitablist';

const client = await startClient();
beforeEach(() => client.enter('lin'));

/** The rows from the top: what they ask for, and what can be pressed there. */
const rows = () =>
  allOf(engine.scene!, progressrow).map(({ text_title, btn_draw, btn_jump }) => {
    const action = btn_draw.node.active ? 'claim' : btn_jump.node.active ? 'go' : 'done';
    return `${text_title.text.split(' ')[0]} ${action}`;
  });
const boxes = () => allOf(engine.scene!, progressbox).map(({ state }) => state);

async function claim(): Promise<void> {
  await client.tap('btn_draw');
}

test('the bar reaches each box at its number', () => {
  const shares = [0, 15, 30, 40, 50, 100, 130].map((score) => reach(score, [30, 50, 70, 100]));
  expect(shares).toEqual([0, 0.125, 0.25, 0.375, 0.5, 1, 1]);
});

test('missions that are done come first, their points open boxes, and midnight begins anew before the eyes', async () => {
  const { control } = client.servers;
  showScene(instantiate(taskmainview));
  play(0.1);
  expect(rows().slice(0, 2)).toEqual(['通关主线关卡1次 go', '快速游历1次 go']);
  await client.win();
  play(5);
  expect(rows()[0]).toBe('通关主线关卡1次 claim');
  await claim();
  expect(rows()[0]).toBe('快速游历1次 go');

  for (let i = 0; i < 5; i++) {
    control.give('lin', STAMINA, 20);
    await client.win();
  }
  play(5);
  expect(rows().slice(0, 3)).toEqual(['通关主线关卡3次 claim', '通关主线关卡6次 claim', '快速游历1次 go']);
  // One request claims both rows, so pressing both buttons must not cause a refusal.
  const [three, six] = allOf(engine.scene!, progressrow);
  const says = await client.ask(() => {
    for (const { btn_draw } of [three, six]) btn_draw.click();
  });
  expect(says).toEqual([]);
  await client.settle();
  expect([textOf('text_score'), boxes()]).toEqual(['55', [BOX.READY, BOX.READY, BOX.FAR, BOX.FAR]]);
  const open = vi.spyOn(tipsmanager.instance, 'showConfirmRewardTip').mockImplementation((take) => take?.());
  await client.ask(() => find('node_boxes')!.children[0].getComponent(Button)!.click());
  play(0.1);
  expect([open.mock.lastCall!.slice(2), boxes()[0]]).toEqual([
    ['每日任务奖励', '达到30积分可领取', 1, '领取'],
    BOX.TAKEN,
  ]);

  control.moveClock(DAY);
  await client.ask(() => {});
  play(5);
  expect([rows()[0], textOf('text_score'), boxes()[0]]).toEqual(['通关主线关卡1次 go', '0', BOX.FAR]);
});

test('an achievement gives way to the next of its series', async () => {
  client.servers.control.give('lin', EXPERIENCE, 200_000);
  await client.ask(() => Server.Player.queryRedPoint());
  showScene(instantiate(taskmainview));
  find('tabs_pages')!.getComponent(c_uitablist)!.gotoTab(1);
  play(0.1);
  expect(rows().slice(0, 2)).toEqual(['等级达到10级 claim', '通关第1章 go']);
  await claim();
  expect(rows().slice(0, 2)).toEqual(['通关第1章 go', '等级达到20级 go']);
});

test('whatever is asked for can be done: the servers count it, and the way there leads to a screen', async () => {
  await client.ask(() => client.servers.control.outfit('lin', 100, 90));
  const db = clientdb.instance;
  const achievements = db.rows('activityachieve');
  const { missionDB, achieveDB } = activitymamanager.instance.getDailyData();
  const series = achievements.filter(({ seriesPos }) => seriesPos === 1);
  expect(Object.keys(missionDB.data!)).toHaveLength(db.rows('activitymission').length);
  expect(Object.keys(achieveDB.data!)).toHaveLength(series.length);
  const week = Object.values(activitymamanager.instance.getActivityCaseConfig(10301)) as { jump: number }[];
  const ways = [...db.rows('activitymission'), ...achievements, ...week].map(({ jump }) => jump).filter(Boolean);
  const closed = [...new Set(ways)].filter(
    (way) => !systemmanager.instance.isThere(db.getData('obtainway')?.[way]?.jump ?? 0),
  );
  expect(closed).toEqual([]);
});
