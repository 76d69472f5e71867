import type { PrizeRow } from '#activity/lottery/lottery';
import { addActivities } from '#activity/running/kinds';
import { extrasOf, ofRecord } from '#activity/running/waits';
import type { LotteryRecord } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';

addActivities({
  115: {
    opens: tipsmanager.instance.showTokenLotteryTip,
    waits: ofRecord<object, LotteryRecord>(({ score = 0, rewarded = [] }, _, id) => {
      const rows: PrizeRow[] = Object.values(extrasOf(id));
      const taken = Object.values(rewarded).map(Number);
      return rows.some(
        (row) => row.rewardType === 1 && score > 0 && score >= row.param1 && !taken.includes(row.number_1),
      );
    }),
  },
});
