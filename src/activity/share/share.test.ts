import { expect, test } from 'vitest';
import { activitymamanager } from '#activity/running/activitymamanager';
import { isActivityPrizeByActID } from '#activity/running/waits';
import activity600 from '#activity/share/activity600.prefab';
import { activity601 as activity601page } from '#activity/share/activity601';
import activity601 from '#activity/share/activity601.prefab';
import activity602 from '#activity/share/activity602.prefab';
import activity603 from '#activity/share/activity603.prefab';
import { sharepage } from '#activity/share/sharepage';
import { sdkmanager } from '#channel/sdkmanager';
import { startPlayer } from '#channel/testclient';
import { commondefine } from '#data/commondefine';
import { DIAMOND } from '#data/goods';
import { engine, play } from '#engine/engine';
import { instantiate, node, type Prefab } from '#engine/prefab';
import { allOf, find, showScene } from '#engine/testing';
import { countOf } from '#ui/icons/recordof';
import { progressrow } from '#ui/rewards/progressrow';

const { sdk } = sdkmanager.instance;
const client = await startPlayer('herald');

test.each<[string, number, Prefab, () => void]>([
  ['the game shared', 600, activity600, () => sdk.onShareCallback()],
  ['the game among the favourites', 602, activity602, () => sdk.onAddToFavoriteCallback()],
  ['the game on the desktop', 603, activity603, () => sdk.onAddToDesktopCallback()],
])('%s is paid once, and urges nobody before', async (_, tp, prefab, platformDone) => {
  commondefine.IS_SHARE_VIEW = false;
  const record = activitymamanager.instance.getActivityConfigByTp(tp)!;
  const waits = () => isActivityPrizeByActID(tp, record.activity);
  expect(waits()).toBe(false);
  const page = instantiate(prefab);
  showScene(page);
  const view = page.getComponent(sharepage)!;
  view.setViewInfo(record);
  commondefine.IS_SHARE_VIEW = false;
  const shown = () => {
    view.updateView();
    return ['btn_share', 'btn_get', 'img_get'].filter((name) => find(name));
  };
  expect(shown()).toEqual(['btn_share']);
  await client.ask(platformDone);
  expect([shown(), waits()]).toEqual([['btn_get'], true]);
  const before = countOf(DIAMOND);
  await client.tap('btn_get');
  expect([shown(), waits(), countOf(DIAMOND) - before]).toEqual([['img_get'], false, 50]);
  await client.ask(platformDone);
  expect(shown()).toEqual(['img_get']);
});

test('steps of friends: what can be taken stands first, what was taken last', () => {
  const ID = 60101;
  const activities = activitymamanager.instance;
  const steps = [1, 3, 5, 10].map((number, i) => [i + 1, { id: i + 1, number }]);
  const record = { ...activities.getActivityConfigByTp(600)!, activity: ID, tp: 601 };
  activities.setCaseConfig({ [ID]: Object.fromEntries(steps) });
  activities.setData({ activityDB: { [ID]: { status: { 1: 2, 2: 1 }, count: 4, today: 2, todaymax: 5 } } });
  const page = instantiate(activity601);
  engine.run(node('scene', { at: [360, 640], size: [720, 806] }, page));
  const view = page.getComponent(activity601page)!;
  view.setViewInfo(record);
  view.updateView();
  play(0.1);
  const titles = allOf(page, progressrow).map((row) => row.text_title.text.replace(/<[^>]*>|\s/g, ''));
  expect(titles).toEqual([3, 5, 10, 1].map((goal) => `累计分享好友${goal}次(${goal > 3 ? 4 : goal}/${goal})`));
  expect(view.text_share.text).toContain('2/5');
});
