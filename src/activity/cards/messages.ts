import { activitymamanager } from '#activity/running/activitymamanager';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { handle } from '#net/link/csdefmanager';
import type { Messages } from '#net/link/protocol';
import { recordOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    ACTIVITY_LOCK_STATE_CHANGE: [Messages['ActivityPuzzle']['onChangeLock']['data']];
  }
}

const activities = activitymamanager.instance;
const bus = eventmanager.getInstance();

handle({
  ActivityPuzzle: {
    onQuery({ data }) {
      activities.setPuzzleDB(data);
      bus.emit(NET_EVT.ACTIVITY_RORATINGCARD_QUERY);
    },
    onUpdate({ data }) {
      activities.updatePuzzleDB(data);
      bus.emit(NET_EVT.ACTIVITY_RORATINGCARD_TURN);
    },
    onChangeLock({ data }) {
      activities.updatePuzzleDB(data);
      bus.emit(NET_EVT.ACTIVITY_LOCK_STATE_CHANGE, data);
    },
    onExchange({ data: { dropData } }) {
      const [drop] = dropData;
      const hero = drop?.petID && recordOf(drop.objectID)?.getBase().ID;
      if (hero) tipsmanager.instance.showTip('prefab/summon/s_tenpetshow', hero);
    },
  },
});
