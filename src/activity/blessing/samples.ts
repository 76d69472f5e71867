import { activitymamanager } from '#activity/running/activitymamanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/activity/blessingtip': () =>
    tipsmanager.instance.showBlessingTip(activitymamanager.instance.getActivityConfigByTp(116)!),
} satisfies Samples;
