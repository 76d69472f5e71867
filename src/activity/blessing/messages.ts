import { activitymamanager } from '#activity/running/activitymamanager';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { handle } from '#net/link/csdefmanager';

const activities = activitymamanager.instance;
const bus = eventmanager.getInstance();

handle({
  Flop: {
    onQuery({ data }) {
      activities.setFlopDB(data);
      bus.emit(NET_EVT.ACTIVITY_BLESSING_QUERY, data);
    },
    onChoose({ data }) {
      const floor = activities.getFlopDB(data.actId);
      if (!floor) return;
      activities.setFlopDB({ ...floor, choice: data.choice });
      bus.emit(NET_EVT.ACTIVITY_BLESSING_OPTIONAL);
    },
    onNext({ data }) {
      activities.setFlopDB(data);
      bus.emit(NET_EVT.ACTIVITY_BLESSING_NEXTFLOOR, data);
    },
    onFlop({ data: { position, dropData, isJackpot } }) {
      const [drop] = dropData;
      if (!drop) return;
      const { objectID, objectCount: objectNum } = drop;
      const isChoice = isJackpot !== 0;
      bus.emit(NET_EVT.ACTIVITY_BLESSING_FLOP, { index: position, objectID, objectNum, isChoice, dropData });
    },
  },
});
