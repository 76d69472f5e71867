import { NET_EVT } from '#data/events/eventdef';
import { handle } from '#net/link/csdefmanager';
import { rewards } from '#ui/popups/passon';

handle({
  ActivityDaily: {
    onDigGoldMine: rewards(NET_EVT.ACTIVITY_DIG_GOLD_MINE),
  },
});
