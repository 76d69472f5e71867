import { activitymamanager } from '#activity/running/activitymamanager';
import { sdkmanager } from '#channel/sdkmanager';
import { CITY_MSG, NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { handle } from '#net/link/csdefmanager';
import { rewards, tells } from '#ui/popups/passon';
import { tipsmanager } from '#ui/popups/tipsmanager';

const activities = activitymamanager.instance;
const bus = eventmanager.getInstance();

/** Kinds of activities that reward the player for sharing the game through the channel. */
const SHARES = [600, 601, 602, 603];
const canShare = (tp: number) => sdkmanager.instance.sdk.shares.includes(tp);

handle({
  ActivityConfig: {
    onSetActivityControlConfig({ data }) {
      activities.setQueryActivityConfigTimestamp();
      activities.setControlConfig(
        Object.fromEntries(Object.entries(data).filter(([, { tp }]) => !SHARES.includes(tp) || canShare(tp))),
      );
    },
    onSetActivityCaseConfig: ({ data }) => activities.setCaseConfig(data),
    onActivityExtraConfig: ({ data }) => activities.setExtraConfig(data),
    onSetExtReward: ({ data }) => clientdb.instance.setExtReward(data),
    onSetActivityAnywayConfig: ({ data }) => clientdb.instance.setServerCfg(data),
  },
  ActivityDaily: {
    onSetDailyDB: ({ data }) => activities.setDailyDB(data),
    onUpdateDailyDB: ({ data }) => activities.setData(data),
    onQueryDailyDB: tells(NET_EVT.ACTIVITY_QUERY_DAILYDB),
    onQueryActivityConfig() {
      activities.setQueryActivityConfigTimestamp();
      bus.emit(NET_EVT.ACTIVITY_QUERY_ACTIVITY_CONFIG);
    },
    onUseGiftCode: rewards(NET_EVT.ACTIVITY_USE_GIFT_CODE),
    onTakeVipDailyAward: rewards(NET_EVT.ACTIVITY_TAKE_VIP_DAILY_AWARD),
    onBuyVipWeeklyAward: rewards(NET_EVT.ACTIVITY_BUY_VIP_WEKLY_AWARD),
    onTakeGoldMineBox: tells(NET_EVT.ACTIVITY_TAKE_GOLD_MINE_BOX),
    onCheckVip: rewards(NET_EVT.ACTIVITY_CHECK_VIP),
    onTakeHP: tells(NET_EVT.ACTIVITY_TAKE_HP),
    onBuyFund: tells(NET_EVT.ACTIVITY_BUY_FUND),
    onTakeFundAward: rewards(NET_EVT.ACTIVITY_TAKE_FUND_AWARD),
    onTakeTopupAward: rewards(NET_EVT.ACTIVITY_TAKE_TOPUP_AWARD),
    onTakeTopupAccuAward: rewards(NET_EVT.ACTIVITY_TAKE_TOPUP_ACCU_AWARD, CITY_MSG.UPDATE_MAIN_ICON),
    onTakeTopupAccuAwardMultiple: rewards(NET_EVT.ACTIVITY_TAKE_TOPUP_ACCU_AWARD_MULTIPLE),
    onTakeTopupOnceGreaterAndTimeAward: rewards(NET_EVT.ACTIVITY_TAKE_TOPUP_ONCE_GREATER_AND_TIME_AWARD),
    onExchangeObject: rewards(NET_EVT.ACTIVITY_EXCHANGE_OBJECT),
    onTakePromotionGift: rewards(NET_EVT.ACTIVITY_TAKE_PROMOTION_GIFT),
    onTakeWebGiftCode: tells(NET_EVT.ACTIVITY_SET_PROMOTION_CODE),
    onSetPromotionCode: rewards(NET_EVT.ACTIVITY_TAKE_PROMOTION_CODE_GIFT),
    onTakePromotionCodeGift: rewards(NET_EVT.ACTIVITY_TAKE_PROMOTION_CODE_GIFT),
    onTakeTopupRebate: rewards(NET_EVT.ACTIVITY_TAKE_TOPUP_REBATE),
    onTakeUserTimeAward: rewards(NET_EVT.ACTIVITY_TAKE_USER_TIME_AWARD),
    onTakeRoleLevelLoginGift: rewards(NET_EVT.ACTIVITY_TAKE_ROLE_LEVEL_LOGIN_GIFT),
    onTakeIOSFiveStart: rewards(NET_EVT.ACTIVITY_TAKE_IOS_FIVE_START),
    onTakeMonthFundAward: rewards(NET_EVT.ACTIVITY_TAKE_MONTH_FUND_AWARD),
    onBuyFreeGifts: rewards(NET_EVT.ACTIVITY_PRESENTGIFT_REWARD),
    onClickAd: tells(NET_EVT.ACTIVITY_CLICK_AD),
    onTakeCouponsEnterReward: rewards(),
  },
  ActivityMission: {
    onSetMissionDB: ({ data }) => activities.setDailyMissonData(data),
    onUpdateMissionDB: ({ data }) => activities.updateDailyMissonData(data),
    onTakeAward: rewards(NET_EVT.ACTIVITY_MISSION_TAKE_AWARD),
    onTakeBox: rewards(NET_EVT.ACTIVITY_MISSION_TAKE_BOX),
  },
  ActivityAchieve: {
    onSetAchieveDB: ({ data }) => activities.setDailyAchieve(data),
    onUpdateAchieveDB: ({ data }) => activities.updateDailyAchieve(data),
    onUpdateAchieveLv(message) {
      tipsmanager.instance.flyMsg(text(101138) + text(102078));
      tells(NET_EVT.ACTIVITY_ACHIEVE_UPDATE_ACHIEVELV)(message);
    },
    onTakeDayAchieve: rewards(NET_EVT.ACTIVITY_ACHIEVE_TAKE_DAY_ACHIEVE),
  },
  ActivitySeven: {
    onSetSevenDB: ({ data }) => activities.setSeverActivity(data),
    onUpdateSevenDB: ({ data }) => activities.updateSeverActivity(data),
    onQuerySevenDB: tells(NET_EVT.ACTIVITY_SEVEN_QUERY),
  },
  ActivityFirstRecharge: {
    onSetFirstRechargeDB: ({ data }) => activities.setFirstGiftDB(data),
    onUpdateFirstRechargeDB({ data }) {
      activities.updateFirstGiftDB(data);
      bus.emit(NET_EVT.ACTIVITY_FIRSTGIFT_UPDATE);
    },
    onReward: rewards(NET_EVT.ACTIVITY_FIRSTGIFT_REWARD, CITY_MSG.UPDATE_MAIN_ICON),
  },
});
