import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { arenamanager } from '#modes/arena/arenamanager';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { handle } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** The opponents whom the player may challenge have arrived. */
    ARENA_GET_ARENA_DATA: [];
    /** Other opponents have arrived, as the player asked for. */
    ARENA_REFRESH: [];
  }
}

const arena = arenamanager.instance;
const bus = eventmanager.getInstance();

handle({
  Arena: {
    onGetArenaData({ data }) {
      arena.setArenaData(data);
      bus.emit(NET_EVT.ARENA_GET_ARENA_DATA);
    },
    onRefresh({ data }) {
      arena.setArenaData(data);
      tipsmanager.instance.flyMsg(text(203913));
      bus.emit(NET_EVT.ARENA_REFRESH);
    },
    onGetRank({ data }) {
      arena.setTopRankList(data);
      bus.emit(NET_EVT.ARENA_GET_RANK);
    },
    onChallenge({ data }) {
      arena.setPlaces(data);
      battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleArena, data);
    },
    onMopup: ({ data }) => data.dropData && tipsmanager.instance.showGetRewardTip(data.dropData),
  },
});
