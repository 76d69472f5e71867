import { NET_EVT } from '#data/events/eventdef';
import { handle } from '#net/link/csdefmanager';
import { rewards, tells } from '#ui/popups/passon';

handle({
  ActivityDaily: {
    onTakeTopupAccuSignInReward: rewards(NET_EVT.ACTIVITY_CONTINUSOUS_RECHARGE_REWARD),
  },
  ActivityFirstRecharge: {
    onQuery: tells(NET_EVT.ACTIVITY_FIRSTGIFT_QUERY),
  },
});
