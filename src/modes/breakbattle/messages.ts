import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { breakbattlemanager } from '#modes/breakbattle/breakbattlemanager';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { handle } from '#net/link/csdefmanager';
import { rewards } from '#ui/popups/passon';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** The opponents whom the player may challenge have arrived. */
    BREAK_BATTLE_QUERY: [];
    /** Other opponents have arrived, as the player asked for. */
    BREAK_BATTLE_REFRESH: [];
  }
}

const own = breakbattlemanager.instance;
const bus = eventmanager.getInstance();

handle({
  BreakBattle: {
    onSetBreakBattleDB: ({ data }) => own.setBreakInfo(data),
    onUpdateBreakBattleDB({ data }) {
      own.updateBreakInfo(data);
      systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.ARENA_BREAK);
    },
    onQuery({ data }) {
      own.setChallengeList(data);
      bus.emit(NET_EVT.BREAK_BATTLE_QUERY);
    },
    onRefresh({ data }) {
      own.setChallengeList(data);
      bus.emit(NET_EVT.BREAK_BATTLE_REFRESH);
    },
    onChallenge: ({ data }) => battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleBreak, data),
    onRewardBox: rewards(NET_EVT.BREAK_BATTLE_REWARD),
    onBuyNumber: () => bus.emit(NET_EVT.BREAK_BATTLE_BUY),
  },
});
