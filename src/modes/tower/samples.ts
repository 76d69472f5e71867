import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { Server } from '#net/link/csdefmanager';
import type { TowerRanking } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/tower/towerranktip': () =>
    new Promise<void>((done) => {
      const bus = eventmanager.getInstance();
      const show = (ranking: TowerRanking) => {
        bus.off(id);
        tipsmanager.instance.showTowerRankTip(1, ranking);
        done();
      };
      const id = bus.on(NET_EVT.TOWER_GET_RANK, show, show);
      Server.Tower.getRank(1);
    }),
  'prefab/tower/towerrewardtip': () => tipsmanager.instance.showTowerRewardTip(1),
} satisfies Samples;
