import { gathermanager } from '#battle/entry/gathermanager';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { worldbossmanager } from '#modes/worldboss/worldbossmanager';
import { handle } from '#net/link/csdefmanager';
import type { WorldBossRanking } from '#net/link/protocol';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** The servers have told of the boss, and of the player's fights. */
    WORLD_BOSS_QUERY: [];
    WORLD_BOSS_GET_RANK: [WorldBossRanking];
  }
}

const own = worldbossmanager.instance;
const bus = eventmanager.getInstance();

handle({
  WorldBoss: {
    onQuery({ data }) {
      own.setBossDB(data);
      bus.emit(NET_EVT.WORLD_BOSS_QUERY);
    },
    onChallenge({ data }) {
      own.setWorldBossRoleInfo(data.bossRoleInfo);
      gathermanager.instance.settled(data.dropData);
    },
    onGetRank: ({ data }) => bus.emit(NET_EVT.WORLD_BOSS_GET_RANK, data),
    onBuyChallengeNum({ data }) {
      own.setWorldBossRoleInfo(data.bossRoleInfo);
      bus.emit(NET_EVT.WORLD_BOSS_BUY_TIMES);
    },
    onRandSkill: () => bus.emit(UI_EVT.RAND_SKILL),
    onRevive: ({ data }) => gathermanager.instance.revived(data),
  },
});
