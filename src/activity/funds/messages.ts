import { NET_EVT } from '#data/events/eventdef';
import { handle } from '#net/link/csdefmanager';
import { rewards } from '#ui/popups/passon';

handle({
  ActivityDaily: {
    onTakeMonthCardAward: rewards(NET_EVT.ACTIVITY_TAKE_MONTH_CARD_AWARD),
    onTakeFundRebate: rewards(NET_EVT.ACTIVITY_TAKE_FUND_REBATE),
    onTakeMonthFund: rewards(NET_EVT.ACTIVITY_MONTH_FUND),
  },
});
