import { activitymamanager } from '#activity/running/activitymamanager';
import { ask } from '#data/ask';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const tipOf = (tp: number) => () =>
  tipsmanager.instance.showActivityTipByTP(activitymamanager.instance.getActivityConfigByTp(tp)!);

export default {
  'prefab/activity/dailysigntip': tipOf(1),
  'prefab/activity/sevenlogintip': tipOf(26),
  'prefab/activity/firstgiftip': tipOf(105),
  'prefab/activity/monthfundtip': tipOf(31),
  'prefab/activity/dailyrechargetip': tipOf(25),
  'prefab/activity/rechargeagaintip': tipOf(114),
  'prefab/activity/discountsgifttip': tipOf(27),
  'prefab/activity/petgiftip': tipOf(20),
  'prefab/activity/activitytip34': tipOf(34),
  'prefab/activity/limitgift'() {
    const time = ask.serverTime() - 60;
    activitymamanager.instance.setData({ limitedDB: { 2401: { num: 1, time }, 2421: { num: 1, time } } });
    tipsmanager.instance.showLimitGift();
  },
  'prefab/activity/buymoneysigntip'() {
    const { activity: actID, extra: extraID } = activitymamanager.instance.getActivityConfigByTp(18)!;
    tipsmanager.instance.showBuyMoneySignTip({ actID, extraID });
  },
} satisfies Samples;
