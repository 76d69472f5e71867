import { activitymamanager } from '#activity/running/activitymamanager';
import { READY, TAKEN } from '#data/goalstate';
import type { Node } from '#engine/node';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { c_uitablist } from '#ui/views/c_uitablist';

const activities = activitymamanager.instance;

/** With some missions done, and some of those claimed. */
function open(page: number): void {
  activities.updateDailyMissonData({
    score: 62,
    box: [1030],
    data: { 1: { v: 1, s: TAKEN }, 2: { v: 1, s: READY }, 6: { v: 10, s: READY }, 12: { v: 2, s: 0 } },
  });
  activities.updateDailyAchieve({ data: { 102: { v: 20, s: READY }, 201: { v: 8, s: 0 } }, completed: [101, 2701] });
  tipsmanager.instance.showTip('prefab/task/taskmainview', undefined, (root: Node) => {
    root.find('tabs_pages')!.getComponent(c_uitablist)!.gotoTab(page);
  });
}

export default {
  'prefab/task/taskmainview': () => open(0),
  'prefab/task/dailytask': () => open(0),
  'prefab/task/achievetask': () => open(1),
} satisfies Samples;
