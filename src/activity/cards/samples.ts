import { activitymamanager } from '#activity/running/activitymamanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/activity/rotatingcardtip': () =>
    tipsmanager.instance.showRotatingCardTip(activitymamanager.instance.getActivityConfigByTp(32)!),
} satisfies Samples;
