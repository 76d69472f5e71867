import { NET_EVT } from '#data/events/eventdef';
import type { rankinglist } from '#main/ranking/rankinglist';
import { placeLine } from '#modes/goldboss/placeline';
import { Server } from '#net/link/csdefmanager';
import type { Messages } from '#net/link/protocol';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/goldboss/goldbossranktips': goldbossranktips;
  }
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    GOLD_BOSS_UPDATE_RANK: [Messages['GoldBoss']['onGetRank']];
  }
}

/** Who held out longest since the last rewards. */
export class goldbossranktips extends basetip {
  ranking_waves!: rankinglist;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.GOLD_BOSS_UPDATE_RANK, ({ data: { rankList, myRank } }) =>
      this.ranking_waves.show(Object.values(rankList).map(placeLine), placeLine(myRank)),
    );
    this.renew();
  }

  override renew(): void {
    Server.GoldBoss.getRank();
  }
}
