import type { Fields } from '#activity/running/kinds';
import { addActivities } from '#activity/running/kinds';
import { extrasOf, ofRecord } from '#activity/running/waits';
import { tipsmanager } from '#ui/popups/tipsmanager';

addActivities({
  115: {
    opens: tipsmanager.instance.showTokenLotteryTip,
    waits: ofRecord(({ score, rewarded = {} }, _, id) => {
      const rows: Fields[] = Object.values(extrasOf(id));
      const taken = Object.values(rewarded).map(Number);
      return rows.some(
        (row) => row.rewardType === 1 && score > 0 && score >= row.param1 && !taken.includes(row.number_1),
      );
    }),
  },
});
