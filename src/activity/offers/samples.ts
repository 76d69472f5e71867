import { activitymamanager } from '#activity/running/activitymamanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

/** The popup of a running activity. */
const tipOf = (tp: number) => () =>
  tipsmanager.instance.showActivityTipByTP(activitymamanager.instance.getActivityConfigByTp(tp)!);

export default {
  'prefab/activity/dailysigntip': tipOf(1),
  'prefab/activity/sevenlogintip': tipOf(26),
  'prefab/activity/firstgiftip': tipOf(105),
  'prefab/activity/monthfundtip': tipOf(31),
  'prefab/activity/buymoneysigntip'() {
    const { activity: actID, extra: extraID } = activitymamanager.instance.getActivityConfigByTp(18)!;
    tipsmanager.instance.showBuyMoneySignTip({ actID, extraID });
  },
} satisfies Samples;
