import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { holymanager } from '#equipment/gems/holymanager';
import { grew } from '#heroes/power/grew';
import { handle } from '#net/link/csdefmanager';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** The new gems; undefined if it has failed. */
    HOLY_MERGE: [Drop[] | undefined];
    /** A gem was put into a socket or taken out. */
    HOLY_USEHOLY: [];
  }
}

const gems = holymanager.instance;
const bus = eventmanager.getInstance();

const changed = () => systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.TEAM);
const socket = (textID: number) => () => {
  tipsmanager.instance.flyMsg(text(textID));
  grew(AudioConfig.DRESS_SOUND, NET_EVT.HOLY_USEHOLY);
};

handle({
  Holy: {
    onSetHolyDB: ({ data }) => gems.setHolyDB(data.holyDB),
    onUpdateHolyDB({ data }) {
      gems.updateHolyDB(data.holyDB);
      changed();
    },
    onDelHolyDB({ data }) {
      gems.delHoly(data);
      changed();
    },
    onMerge: ({ data }) => bus.emit(NET_EVT.HOLY_MERGE, data.dropData),
    onUseHoly: socket(203915),
    onTakeOff: socket(203916),
  },
});
