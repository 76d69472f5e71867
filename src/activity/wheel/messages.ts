import { activitymamanager } from '#activity/running/activitymamanager';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { handle } from '#net/link/csdefmanager';
import { rewards, tells } from '#ui/popups/passon';

const activities = activitymamanager.instance;
const bus = eventmanager.getInstance();

handle({
  ActivityTurn: {
    /** Also comes on a new day and after a reconnect, when the wheel may be open. */
    onSetTurnDB({ data }) {
      activities.setTurnDB(data);
      bus.emit(NET_EVT.ACTIVITYTURN_QUERY);
    },
    onUpdateTurnDB: ({ data }) => activities.updateTurnDB(data),
    onTurn: ({ data }) => bus.emit(NET_EVT.ACTIVITYTURN_TURN, { caseID: 1, ...data }),
    onReward: rewards(NET_EVT.ACTIVITYTURN_REWARD),
    onQuery: tells(NET_EVT.ACTIVITYTURN_QUERY),
  },
});
