import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { towermanager } from '#modes/tower/towermanager';
import { handle, Server } from '#net/link/csdefmanager';
import type { RoleDetail, TowerRanking } from '#net/link/protocol';
import { rewards } from '#ui/popups/passon';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    TOWER_GET_RANK: [ranking: TowerRanking];
    TOWER_LASTFORMATION: [climbers: readonly Partial<RoleDetail>[]];
  }
}

const towers = towermanager.instance;
const bus = eventmanager.getInstance();

handle({
  Tower: {
    onSetTowerDB: ({ data }) => towers.setTowerDB(data),
    onUpdateTowerDB({ data }) {
      towers.updateTowerDB(data);
      systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.TOWER_MAIN);
    },
    onQuery({ data }) {
      towers.setFormationDB(data);
      bus.emit(NET_EVT.TOWER_QUERY);
    },
    onJustFormation() {
      // The answer doesn't contain the new formation.
      Server.Tower.query();
      bus.emit(NET_EVT.TOWER_JUSTFORMATION);
    },
    onChallenge: ({ data }) => battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleTower, data),
    onReward: rewards(NET_EVT.TOWER_REWARD),
    onSweeps: rewards(NET_EVT.TOWER_SWEEPS),
    onBuySweepsCount() {
      audiomanager.instance.playEffect(AudioConfig.UI_HuoDeWuPin1);
      bus.emit(NET_EVT.TOWER_BUY_SWEEPS_COUNT);
    },
    onGetRank: ({ data }) => bus.emit(NET_EVT.TOWER_GET_RANK, data),
    onLastFormationList: ({ data }) => bus.emit(NET_EVT.TOWER_LASTFORMATION, data),
  },
});
