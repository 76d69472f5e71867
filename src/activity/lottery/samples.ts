import { activitymamanager } from '#activity/running/activitymamanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const record = () => activitymamanager.instance.getActivityConfigByTp(115)!;

export default {
  'prefab/activity/tokenlotterytip': () => tipsmanager.instance.showTokenLotteryTip(record()),
  'prefab/activity/tokenlotteryscoretip': () => tipsmanager.instance.showTokenLotteryScoreTip(record(), 1),
  'prefab/activity/tokenlotteryranktip': () => tipsmanager.instance.showTokenLotteryRankTip(record()),
} satisfies Samples;
