import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { dailycopymanager } from '#modes/dailycopy/dailycopymanager';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { handle } from '#net/link/csdefmanager';
import { rewards } from '#ui/popups/passon';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const copies = dailycopymanager.instance;
const bus = eventmanager.getInstance();

handle({
  DailyCopy: {
    onSetDailyCopyDB: ({ data }) => copies.setSvrDailyMapData(data),
    onUpdateDailyCopyDB({ data }) {
      copies.updateSvrDailyMapData(data);
      systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.DAILY_COPY);
    },
    onStartChallenge: () => bus.emit(NET_EVT.DAILYCOPY_STARCHALLENGE),
    onChallenge: ({ data }) => battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleDailyCopy, data),
    onReward: rewards(NET_EVT.DAILYCOPY_REWARD),
  },
});
