import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { zhenfacopymanager } from '#modes/zhenfacopy/zhenfacopymanager';
import { handle } from '#net/link/csdefmanager';
import { rewards } from '#ui/popups/passon';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const copies = zhenfacopymanager.instance;
const bus = eventmanager.getInstance();

handle({
  ZhenFaCopy: {
    onSetCopyDB: ({ data }) => copies.setCopyDB(data),
    onUpdateCopyDB({ data }) {
      copies.updateCopyDB(data);
      systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.ZHENFA_COPY);
    },
    onQuery: () => bus.emit(NET_EVT.ZHENFA_COPY_QUERY),
    onChallenge: ({ data }) => battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleZhenFaCopy, data),
    onSweeps: rewards(NET_EVT.ZHENFA_COPY_SWEEPS),
    onBuySweepsCount: () => bus.emit(NET_EVT.ZHENFA_COPY_BUY_SWEEPS_COUNT),
  },
});
