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

/** Kinds of activities that ask the channel to spread the game. */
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
    onDigGoldMine: rewards(NET_EVT.ACTIVITY_DIG_GOLD_MINE),
    onTakeGoldMineBox: tells(NET_EVT.ACTIVITY_TAKE_GOLD_MINE_BOX),
    onCheckNormal: rewards(NET_EVT.ACTIVITY_CHECK_NORMAL, CITY_MSG.UPDATE_MAIN_ICON),
    onDayNormalReward: rewards(NET_EVT.ACTIVITY_DAYNORMAL_REWARD),
    onCheckVip: rewards(NET_EVT.ACTIVITY_CHECK_VIP),
    onTakeHP: tells(NET_EVT.ACTIVITY_TAKE_HP),
    onTakeMonthCardAward: rewards(NET_EVT.ACTIVITY_TAKE_MONTH_CARD_AWARD),
    onBuyFund: tells(NET_EVT.ACTIVITY_BUY_FUND),
    onTakeFundRebate: rewards(NET_EVT.ACTIVITY_TAKE_FUND_REBATE),
    onTakeFundAward: rewards(NET_EVT.ACTIVITY_TAKE_FUND_AWARD),
    onTakeTopupAward: rewards(NET_EVT.ACTIVITY_TAKE_TOPUP_AWARD),
    onTakeLoginGift: rewards(NET_EVT.ACTIVITY_TAKE_LOGIN_GIFT, CITY_MSG.UPDATE_MAIN_ICON),
    onTakeTopupOnceAward: rewards(NET_EVT.ACTIVITY_TAKE_TOPUP_ONCE_AWARD),
    onTakeTopupAccuAward: rewards(NET_EVT.ACTIVITY_TAKE_TOPUP_ACCU_AWARD, CITY_MSG.UPDATE_MAIN_ICON),
    onTakeTopupAccuAwardMultiple: rewards(NET_EVT.ACTIVITY_TAKE_TOPUP_ACCU_AWARD_MULTIPLE),
    onTakeTopupOnceGreaterAndTimeAward: rewards(NET_EVT.ACTIVITY_TAKE_TOPUP_ONCE_GREATER_AND_TIME_AWARD),
    onExchangeObject: rewards(NET_EVT.ACTIVITY_EXCHANGE_OBJECT),
    onTakeJoinTimeAward: rewards(NET_EVT.ACTIVITY_TAKE_JOIN_TIME_AWARD),
    onTakePromotionGift: rewards(NET_EVT.ACTIVITY_TAKE_PROMOTION_GIFT),
    onTakeWebGiftCode: tells(NET_EVT.ACTIVITY_SET_PROMOTION_CODE),
    onSetPromotionCode: rewards(NET_EVT.ACTIVITY_TAKE_PROMOTION_CODE_GIFT),
    onTakePromotionCodeGift: rewards(NET_EVT.ACTIVITY_TAKE_PROMOTION_CODE_GIFT),
    onTakeTopupRebate: rewards(NET_EVT.ACTIVITY_TAKE_TOPUP_REBATE),
    onTakeUserTimeAward: rewards(NET_EVT.ACTIVITY_TAKE_USER_TIME_AWARD),
    onTakeRoleLevelLoginGift: rewards(NET_EVT.ACTIVITY_TAKE_ROLE_LEVEL_LOGIN_GIFT),
    onTakeIOSFiveStart: rewards(NET_EVT.ACTIVITY_TAKE_IOS_FIVE_START),
    onTakeMonthFundAward: rewards(NET_EVT.ACTIVITY_TAKE_MONTH_FUND_AWARD),
    onTakeRoleLevelGift: rewards(NET_EVT.ACTIVITY_TAKE_ROLELEVEL_GIFT),
    onTakeBountyToken: rewards(NET_EVT.ACTIVITY_TAKE_MONEYSIGN_REWARD),
    onBuyFreeGifts: rewards(NET_EVT.ACTIVITY_PRESENTGIFT_REWARD),
    onTakeCostFundRebate: rewards(NET_EVT.ACTIVITY_COSTFUND_REWARD),
    onClickAd: tells(NET_EVT.ACTIVITY_CLICK_AD),
    onTakeMonthFund: rewards(NET_EVT.ACTIVITY_MONTH_FUND),
    onTakeTopupAccuSignInReward: rewards(NET_EVT.ACTIVITY_CONTINUSOUS_RECHARGE_REWARD),
    onH5Share: rewards(NET_EVT.ACTIVITY_SHARE_UPDATE),
    onH5ShareReward: rewards(NET_EVT.ACTIVITY_SHARE_UPDATE),
    onH5ShareFriendsReward: rewards(NET_EVT.ACTIVITY_FRIENDSHARE_UPDATE),
    onH5Collector: rewards(NET_EVT.ACTIVITY_FAVORITE_UPDATE),
    onH5CollectorReward: rewards(NET_EVT.ACTIVITY_FAVORITE_UPDATE),
    onH5ShareFriends: tells(NET_EVT.ACTIVITY_FRIENDSHARE_UPDATE),
    onTakeConditionMapFund: rewards(NET_EVT.ACTIVITY_TAKE_MONEYSIGN_REWARD),
    onSuperSaleChoosePet: tells(NET_EVT.ACTIVITY_SUPERSALE_CHANGE_PET),
    onDailyOptionalChooseItem: tells(NET_EVT.ACTIVITY_DAILY_OPTIONAL_CHOOSE),
    onDailyOptionalFreeReward: rewards(NET_EVT.ACTIVITY_DAILY_OPTIONAL_GET),
    onDailyOptionalScoreReward: rewards(NET_EVT.ACTIVITY_DAILY_OPTIONAL_BOX),
    onTakeCouponsEnterReward: rewards(),
    onTakeSerialMission: rewards(NET_EVT.ACTIVITY_DAILY_GETREWARD),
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
    onTakeAward: rewards(NET_EVT.ACTIVITY_ACHIEVE_TAKE_AWARD),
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
    onTakeAward: rewards(NET_EVT.ACTIVITY_SEVEN_TAKE_AWARD),
    onBuyHalf: rewards(NET_EVT.ACTIVITY_SEVEN_BUY_HALF),
    onProgressAward: rewards(NET_EVT.ACTIVITY_SEVEN_PROGRESS_AWARD),
  },
  ActivityFirstRecharge: {
    onSetFirstRechargeDB: ({ data }) => activities.setFirstGiftDB(data),
    onUpdateFirstRechargeDB({ data }) {
      activities.updateFirstGiftDB(data);
      bus.emit(NET_EVT.ACTIVITY_FIRSTGIFT_UPDATE);
    },
    onReward: rewards(NET_EVT.ACTIVITY_FIRSTGIFT_REWARD, CITY_MSG.UPDATE_MAIN_ICON),
    onQuery: tells(NET_EVT.ACTIVITY_FIRSTGIFT_QUERY),
  },
});
