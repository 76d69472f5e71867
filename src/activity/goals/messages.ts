import { NET_EVT } from '#data/events/eventdef';
import { handle } from '#net/link/csdefmanager';
import { rewards } from '#ui/popups/passon';

handle({
  ActivityDaily: {
    onTakeTopupOnceAward: rewards(NET_EVT.ACTIVITY_TAKE_TOPUP_ONCE_AWARD),
    onTakeJoinTimeAward: rewards(NET_EVT.ACTIVITY_TAKE_JOIN_TIME_AWARD),
    onTakeRoleLevelGift: rewards(NET_EVT.ACTIVITY_TAKE_ROLELEVEL_GIFT),
    onTakeCostFundRebate: rewards(NET_EVT.ACTIVITY_COSTFUND_REWARD),
  },
});
