import { activitymamanager } from '#activity/running/activitymamanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/activity/turnrewardtip'() {
    const activities = activitymamanager.instance;
    const wheel = activities.getActivityConfigByTp(24)!;
    activities.setTurnDB({ [wheel.activity]: { num: 3, award: [2, 5, 6, 11, 16], lastAward: 0 } });
    tipsmanager.instance.showTurnRewardTip(wheel);
  },
} satisfies Samples;
