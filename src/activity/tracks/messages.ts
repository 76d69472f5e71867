import { NET_EVT } from '#data/events/eventdef';
import { handle } from '#net/link/csdefmanager';
import { rewards } from '#ui/popups/passon';

handle({
  ActivityDaily: {
    onTakeBountyToken: rewards(NET_EVT.ACTIVITY_TAKE_MONEYSIGN_REWARD),
    onTakeConditionMapFund: rewards(NET_EVT.ACTIVITY_TAKE_MONEYSIGN_REWARD),
    onTakeSerialMission: rewards(NET_EVT.ACTIVITY_DAILY_GETREWARD),
  },
});
