import { activitymamanager } from '#activity/running/activitymamanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/activity/turnrewardtip': () =>
    tipsmanager.instance.showTurnRewardTip(activitymamanager.instance.getActivityConfigByTp(24)!),
} satisfies Samples;
