import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { limitbattlemanager } from '#modes/limitbattle/limitbattlemanager';
import { handle } from '#net/link/csdefmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const ladder = limitbattlemanager.instance;

handle({
  LimitBattle: {
    onSetLimitBattleDB: ({ data }) => ladder.setLimitBattleDB(data),
    onUpdateLimitBattleDB({ data }) {
      ladder.updateLimitBattleDB(data);
      systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.LIMIT_BATTLE);
    },
    onQuery: () => eventmanager.getInstance().emit(NET_EVT.LIMITBATTLE_QUERY),
    onChallenge: ({ data }) => battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleLimitBattle, data),
  },
});
