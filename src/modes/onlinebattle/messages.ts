import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { onlinebattlemanager } from '#modes/onlinebattle/onlinebattlemanager';
import { handle } from '#net/link/csdefmanager';
import type { Formation } from '#net/link/protocol';
import { rewards } from '#ui/popups/passon';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** The ranking, and the player's season. */
    OB_QUERY: [];
    /** The servers have taken the teams over. */
    OB_JUST_FORMATION: [];
  }
}

const online = onlinebattlemanager.instance;
const bus = eventmanager.getInstance();
const setFormation = ({ data }: { data: Formation }) => online.setFormationDB(data);

handle({
  OnlineBattle: {
    onSetOnlineBattleDB: ({ data }) => online.setOnlineBattleDB(data),
    onUpdateOnlineBattleDB({ data }) {
      online.setOnlineBattleDB(data);
      systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.ARENA_ONLINE);
    },
    onSetFormation: setFormation,
    onQueryFormation: setFormation,
    onQuery({ data }) {
      if (data.rankList) online.setRankListDB(data.rankList);
      bus.emit(NET_EVT.OB_QUERY);
    },
    onChallengeList({ data }) {
      online.setChallengeList(data);
      bus.emit(NET_EVT.OB_CHALLENGELIST);
    },
    // The same event as for any other question about a player.
    onQueryRoleInfo: ({ data }) => bus.emit(NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO, { data }),
    onJustFormation: () => bus.emit(NET_EVT.OB_JUST_FORMATION),
    onChallenge: ({ data }) => battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleOnline, data),
    onReward: rewards(NET_EVT.OB_REWARD),
    onRecord({ data }) {
      online.setOnlineBattleRecord(data.onlineBattleRecordDB);
      bus.emit(NET_EVT.OB_RECORD);
    },
  },
});
