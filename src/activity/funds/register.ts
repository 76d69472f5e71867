import { activitymamanager } from '#activity/running/activitymamanager';
import { addActivities, type Waits } from '#activity/running/kinds';
import { isOpenToday, ofRecord } from '#activity/running/waits';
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
    waits: ofRecord(({ buy_time, reward_time }) => buy_time > 0 && isOpenToday(reward_time)),
  },
  102: {
    page: 'growfund',
    waits: ofRecord(
      ({ buy = [], fund, fundRebate = {} }, rows) =>
        buy.length > 0 && rows.some(({ ID, condParam }) => fund >= condParam[0] && !(ID in fundRebate)),
    ),
  },
});
