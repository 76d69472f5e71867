import { NET_EVT } from '#data/events/eventdef';
import { handle } from '#net/link/csdefmanager';
import { rewards } from '#ui/popups/passon';

handle({
  ActivityAchieve: {
    onTakeAward: rewards(NET_EVT.ACTIVITY_ACHIEVE_TAKE_AWARD),
  },
});
