import { ownLine } from '#main/ranking/ownline';
import type { Ranked, rankinglist } from '#main/ranking/rankinglist';
import { towermanager } from '#modes/tower/towermanager';
import type { TowerRanking } from '#net/link/protocol';
import { type Player, playerOf } from '#ui/people/player';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tower/towerranktip': towerranktip;
  }
}

/** The last place of the ranking. */
const LAST = 20;

const line = (player: Player, rank: number, value: number): Ranked => ({ ...player, rank, value, label: 203739 });

/** Who has climbed highest in a tower. */
export class towerranktip extends basetip {
  ranking_floors!: rankinglist;

  setData(type: number, { rank, hots, myRank }: TowerRanking): void {
    const { floor } = towermanager.instance.getTowerDB(type);
    this.ranking_floors.show(
      rank.flatMap((roleID, i) => {
        const climber = hots[roleID];
        return climber ? line(playerOf({ ...climber, roleID }), i + 1, climber.floor) : [];
      }),
      line(ownLine(), myRank <= LAST ? myRank : 0, floor),
    );
  }
}
