import { NET_EVT } from '#data/events/eventdef';
import type { Ranked, rankinglist } from '#main/ranking/rankinglist';
import type { guildranking } from '#modes/worldboss/guildranking';
import { Server } from '#net/link/csdefmanager';
import type { WorldBossPlace, WorldBossRanking } from '#net/link/protocol';
import { playerOf } from '#ui/people/player';
import { basetip } from '#ui/popups/basetip';
import type { c_uitablist } from '#ui/views/c_uitablist';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/worldboss/worldbossranktip': worldbossranktip;
  }
}

const line = ({ totalDamage = 0, ...place }: WorldBossPlace, rank = 0): Ranked => ({
  ...playerOf(place),
  rank,
  value: totalDamage,
  label: 411625,
});

const [PLAYERS, GUILDS] = [0, 1];

/** Who has struck the world boss hardest, and which guild has. */
export class worldbossranktip extends basetip {
  tabs_types!: c_uitablist;
  ranking_players!: rankinglist;
  guilds_all!: guildranking;
  /** The answers by their tabs, kept as long as the popup is open. */
  readonly #answers: WorldBossRanking[] = [];

  override onLoad(): void {
    super.onLoad();
    this.tabs_types.setTabTitleList([411622, 411623]);
    this.tabs_types.setTabClickFunc(() => this.renew());
    this.addEvt(NET_EVT.WORLD_BOSS_GET_RANK, (answer) => {
      this.#answers['myInfo' in answer ? PLAYERS : GUILDS] = answer;
      this.redraw();
    });
    this.ranking_players.active = this.guilds_all.active = false;
    this.tabs_types.gotoTab(PLAYERS);
  }

  override renew(): void {
    const tab = this.tabs_types.getCurTabIdx();
    if (this.#answers[tab]) this.redraw();
    else Server.WorldBoss.getRank(tab + 1);
  }

  override redraw(): void {
    const answer = this.#answers[this.tabs_types.getCurTabIdx()];
    if (!answer) return;
    const isOfPlayers = 'myInfo' in answer;
    this.ranking_players.active = isOfPlayers;
    this.guilds_all.active = !isOfPlayers;
    if (isOfPlayers) {
      const { rank = [], myInfo } = answer;
      const players = rank.map((place, i) => line(place, i + 1));
      this.ranking_players.show(players, line(myInfo, myInfo.rank));
    } else this.guilds_all.show(answer.rank, answer.myAlliance);
  }
}
