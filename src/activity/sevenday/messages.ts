import { NET_EVT } from '#data/events/eventdef';
import { handle } from '#net/link/csdefmanager';
import { rewards } from '#ui/popups/passon';

handle({
  ActivitySeven: {
    onTakeAward: rewards(NET_EVT.ACTIVITY_SEVEN_TAKE_AWARD),
    onBuyHalf: rewards(NET_EVT.ACTIVITY_SEVEN_BUY_HALF),
    onProgressAward: rewards(NET_EVT.ACTIVITY_SEVEN_PROGRESS_AWARD),
  },
});
