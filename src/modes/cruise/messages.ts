import { gathermanager } from '#battle/entry/gathermanager';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { wallTime } from '#engine/time/scheduler';
import { playerdata } from '#main/player/playerdata';
import { cruisemanager, FIND } from '#modes/cruise/cruisemanager';
import { handle } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** A step has brought something. */
    CRUISE_CRUISE: [];
    /** The servers have counted the victory over the lord. */
    CRUISE_CHALLENGE: [];
  }
}

const journey = cruisemanager.instance;
const bus = eventmanager.getInstance();

handle({
  Cruise: {
    onSetCruiseDB: ({ data }) => journey.setCruise(data),
    onUpdateCruiseDB: ({ data }) => journey.setCruise(data),
    onQuery({ data }) {
      journey.setCruise(data.cruiseDB);
      if (data.roleDB) playerdata.instance.updateRoleData(data.roleDB);
      bus.emit(NET_EVT.CRUISE_QUERY);
    },
    onCruise({ data }) {
      bus.emit(NET_EVT.CRUISE_CRUISE);
      wallTime.after(FIND, () => tipsmanager.instance.showGetRewardTip(data.dropData));
    },
    onChallenge({ data }) {
      bus.emit(NET_EVT.CRUISE_CHALLENGE);
      gathermanager.instance.settled(data.dropData);
    },
    onRandSkill: () => bus.emit(UI_EVT.RAND_SKILL),
    onRevive: ({ data }) => gathermanager.instance.revived(data),
    onStartChallenge: () => bus.emit(NET_EVT.CRUISE_START_CHALLENGE),
  },
});
