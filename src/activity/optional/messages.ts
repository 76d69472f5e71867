import { NET_EVT } from '#data/events/eventdef';
import { handle } from '#net/link/csdefmanager';
import { rewards, tells } from '#ui/popups/passon';

handle({
  ActivityDaily: {
    onDailyOptionalChooseItem: tells(NET_EVT.ACTIVITY_DAILY_OPTIONAL_CHOOSE),
    onDailyOptionalFreeReward: rewards(NET_EVT.ACTIVITY_DAILY_OPTIONAL_GET),
    onDailyOptionalScoreReward: rewards(NET_EVT.ACTIVITY_DAILY_OPTIONAL_BOX),
  },
});
