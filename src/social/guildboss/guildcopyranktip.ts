import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import { ownLine } from '#main/ranking/ownline';
import type { Ranked, rankinglist } from '#main/ranking/rankinglist';
import { Server } from '#net/link/csdefmanager';
import { playerOf } from '#ui/people/player';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/guild/guildcopyranktip': guildcopyranktip;
  }
}

const DAMAGE = '伤害';

/** Who of the guild has struck its boss hardest. */
export class guildcopyranktip extends basetip {
  ranking_hurt!: rankinglist;
  #boss = 0;

  override receive(boss: number): void {
    this.addEvt(NET_EVT.GUILDFIGHT_RANKLIST, ({ list }) => {
      const players = list.map(
        (one, i): Ranked => ({ ...playerOf(one), rank: i + 1, value: one.damage, label: DAMAGE }),
      );
      const own = players.find(({ roleID }) => roleID === ask.roleID());
      this.ranking_hurt.show(players, own ?? { ...ownLine(), rank: 0, value: 0, label: DAMAGE });
    });
    this.#boss = boss;
    this.renew();
  }

  override renew(): void {
    Server.GuildFight.rankList(this.#boss);
  }
}
