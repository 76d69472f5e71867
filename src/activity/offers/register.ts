import type { RechargeRow } from '#activity/goals/recharge';
import { type RechargeDaysRow, rechargeDays } from '#activity/offers/rechargedays';
import { limitedGifts } from '#activity/offers/tips';
import { activitymamanager } from '#activity/running/activitymamanager';
import { addActivities } from '#activity/running/kinds';
import { ofRecord } from '#activity/running/waits';
import { sdkmanager } from '#channel/sdkmanager';
import { commondefine } from '#data/commondefine';
import type { RechargeDaysRecord, RechargeRecord } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { isRowOpen } from '#ui/rewards/rowgate';

const { Activity_23: GIFTS, ContinuousRecharge } = commondefine.ACTIVITY_TP;
const activities = activitymamanager.instance;
const tips = tipsmanager.instance;

limitedGifts.onSale = (tp) => {
  // Nothing is on sale while the channel's store reviews the game.
  if (sdkmanager.instance.getIsAudit() || commondefine.IS_IOS_CHECK) return null;
  const packs = tp === GIFTS ? activities.getLimitedDB() : activities.getLimitedOnceDB();
  return packs.some(({ num }) => num > 0) ? activities.getActivityConfigByTp(tp) : null;
};

const recharges = ofRecord<RechargeDaysRow, RechargeDaysRecord>((record, rows) =>
  rows.some((row) => {
    const { days, taken } = rechargeDays(record, row);
    return isRowOpen(row, 'strict') && !taken && days >= row.day_num;
  }),
);

addActivities({
  20: { opens: tips.showPetGiftTip },
  23: { opens: () => tips.showLimitGift(), waits: () => true },
  25: {
    opens: tips.showDailyRechargeTip,
    waits: ofRecord<RechargeRow, RechargeRecord>(({ accu = 0, awardNum = {} }, _, id) =>
      Object.entries<RechargeRow>(activities.getActivityCaseConfig(id)).some(
        ([key, row]) => accu >= row.Recharge_number && !awardNum[key],
      ),
    ),
  },
  34: { opens: () => tips.showLimitGiftOneTip() },
  105: {
    opens: tips.showFirstGifTip,
    waits: (id) => {
      const { singleNum = {}, accuNum = {} } = activities.getFirstGiftDB()[id] ?? {};
      return [1, 2, 3].some((day) => singleNum[day] <= 0 || accuNum[day] <= 0);
    },
  },
  // Several may run at once; they have one popup.
  [ContinuousRecharge]: {
    opens: tips.showRechargeagaintip,
    waits: () => activities.getAllActivityConfigByTp(ContinuousRecharge).some(({ activity }) => recharges(activity)),
  },
});
