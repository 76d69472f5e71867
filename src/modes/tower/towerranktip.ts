import { playerdata } from '#main/player/playerdata';
import type { Ranked, rankinglist } from '#main/ranking/rankinglist';
import { towermanager } from '#modes/tower/towermanager';
import type { TowerClimber, TowerRanking } from '#net/link/protocol';
import { playerOf } from '#ui/people/player';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tower/towerranktip': towerranktip;
  }
}

/** Whoever stands lower has no place. */
const LAST = 20;

const line = (roleID: number, climber: TowerClimber, rank: number): Ranked => ({
  ...playerOf({ ...climber, roleID }),
  ...{ rank, value: climber.floor, label: 203739 },
});

/** Who has climbed highest in a tower. */
export class towerranktip extends basetip {
  ranking_floors!: rankinglist;

  setData(type: number, { rank, hots, myRank }: TowerRanking): void {
    const player = playerdata.instance;
    const own = {
      ...{ face: player.getFaceID() ?? 0, frame: player.getFaceFrameID(), lvl: player.getLevel() },
      ...{ name: player.getRoleName(), floor: towermanager.instance.getTowerDB(type).floor },
    };
    this.ranking_floors.show(
      rank.map((id, i) => line(id, hots[id], i + 1)),
      line(player.getRoleID(), own, myRank <= LAST ? myRank : 0),
    );
  }
}
