import { scroll } from '#engine/build';
import type { Node } from '#engine/node';
import { fieldTypes, nested, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { type PodiumRoom, podiumFoot, podiumPlace, podiumplace } from '#main/ranking/podiumplace';
import { emptyText } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';
import { type PlayerLine, playerRow, playerrow, rowHeight } from '#ui/people/playerrow';

/** A player with his place, 0: none. */
export type Ranked = PlayerLine & { rank: number };

/** The first three in person, the others in rows, and the player's own row, which stays in sight. */
export class rankinglist extends basecomponent {
  node_podium!: Node;
  lv_rows!: pxlistview;
  text_norows!: Label;
  node_own!: Node;

  /** `players` are sorted by their places. */
  show(players: readonly Ranked[], own: Ranked): void {
    const rows = players.filter(({ rank }) => rank > PODIUM.length);
    for (const [rank] of PODIUM) {
      const place = this.node_podium.find(`place_${rank}`)!.getComponent(podiumplace)!;
      place.setData(players.find((one) => one.rank === rank));
    }
    this.lv_rows.show(rows, playerrow, (row, player) => row.setData(player));
    this.text_norows.node.active = !rows.length;
    this.node_own.active = true;
    this.node_own.getComponent(playerrow)!.setData(own);
  }
}

fieldTypes.ranking = rankinglist;

/** Places on the podium from back to front, and where they stand. */
const PODIUM = [
  [2, -212],
  [3, 212],
  [1, 0],
] as const;
const WIDTH = 648;
const GAP = 8;
/** From the podium's highest block to the upper edge. */
const SKY = 226;

interface RankingOptions extends Omit<Place, 'size'> {
  height: number;
  /** Each player has a button, goods for his place, or his fight point beside what counts. */
  room?: PodiumRoom;
}

/** Named `ranking_...` it fills the field of the same name; 648 wide. */
export function rankingList(name: string, { height, room, ...place }: RankingOptions): Node {
  const stage = SKY + 172 + podiumFoot(room);
  const own = rowHeight(room);
  const rows = height - stage - own - 2 * GAP;
  const top = height / 2;
  return nested(
    name,
    () =>
      node(
        'ranking',
        { size: [WIDTH, height], with: part(rankinglist) },
        sprite('', 'ui/podium/night', { at: [0, top - stage / 2], size: [WIDTH, stage] }),
        node(
          'node_podium',
          { at: [0, top - stage + 3] },
          ...PODIUM.map(([rank, x]) => podiumPlace(rank, room, { at: [x, 0] })),
        ),
        scroll('lv_rows', {
          as: pxlistview,
          cell: () => playerRow('row', { ranked: true, room }),
          spacing: GAP,
          at: [0, top - stage - GAP - rows / 2],
          size: [WIDTH, rows],
        }),
        emptyText('text_norows', 203889, { at: [0, top - stage - GAP - rows / 2], active: false }),
        playerRow('node_own', { ranked: true, room, own: true, at: [0, own / 2 - top], active: false }),
      ),
    place,
  );
}
