import { inHub } from '#activity/hub/samples';
import { activitymamanager } from '#activity/running/activitymamanager';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { DIAMOND } from '#data/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const activities = activitymamanager.instance;
const [SHARE, FRIENDS] = [60001, 60101];

/** No server runs it, since no channel has a list of friends. */
function runFriends(): void {
  const running = activities.getActivityConfigByID(SHARE)!;
  const steps = [1, 3, 5, 10, 20].map((number, i) => [
    i + 1,
    { id: i + 1, number_1: i + 1, number, rewardid1: DIAMOND, reward_number1: 10 * number },
  ]);
  const friends = { ...running, activity: FRIENDS, tp: 601, bianhao: 4, activity_name: '邀友有礼', desc: '呼朋引伴' };
  const { all } = activities;
  const cases = all.map(({ activity }) => [activity, activities.getActivityCaseConfig(activity)]);
  activities.setControlConfig({ ...Object.fromEntries(all.map((one) => [one.activity, one])), [FRIENDS]: friends });
  activities.setCaseConfig({ ...Object.fromEntries(cases), [FRIENDS]: Object.fromEntries(steps) });
}

export default {
  'prefab/activity/activity601': async () => {
    runFriends();
    await inHub('activity601')();
    activities.setData({ activityDB: { [FRIENDS]: { status: { 1: 2, 2: 1 }, count: 4, today: 2, todaymax: 5 } } });
  },
  'prefab/activity/friendinvitetip': () => {
    const friends = ['清风', '明月', '云中客'].map((nickname) => ({ nickname, avatarUrl: '' }));
    tipsmanager.instance.showTip('prefab/activity/friendinvitetip', undefined, () =>
      eventmanager.getInstance().emit(UI_EVT.UI_SHAREGETFRIENDLIST_CALLBACK, friends),
    );
  },
} satisfies Samples;
