import type { FundRow } from '#activity/funds/growfund';
import { activitymamanager } from '#activity/running/activitymamanager';
import { addActivities, type Waits } from '#activity/running/kinds';
import { isOpenToday, ofRecord } from '#activity/running/waits';
import type { GrowthFundRecord, MonthFundRecord } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';

const card =
  (kind: 1 | 2): Waits =>
  () => {
    const record = activitymamanager.instance.getMonthDB()[kind];
    return record?.actDay > 0 && isOpenToday(record.useDay);
  };

addActivities({
  19: { page: 'monthlycard', waits: card(1) },
  29: { page: 'supercard', waits: card(2) },
  31: {
    opens: tipsmanager.instance.showMonthFundTip,
    waits: ofRecord<object, MonthFundRecord>(
      ({ buy_time = 0, reward_time }) => buy_time > 0 && isOpenToday(reward_time),
    ),
  },
  102: {
    page: 'growfund',
    waits: ofRecord<FundRow, GrowthFundRecord>(
      ({ buy = [], fund = 0, fundRebate = {} }, rows) =>
        buy.length > 0 && rows.some(({ ID, condParam }) => fund >= condParam[0] && !(ID in fundRebate)),
    ),
  },
});
