import { scroll } from '#engine/build';
import type { Node } from '#engine/node';
import { fieldTypes, nested, node, type Place, part, sprite } from '#engine/prefab';
import { paperText } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';
import { rankMedal } from '#ui/people/rankmedal';
import { goodsIn } from '#ui/rewards/columns';
import { goodsShelf, type goodsshelf } from '#ui/rewards/goodsshelf';

/** The rewards for a range of places, in the fields `reward1`, `num1` and so on. */
export interface PlaceRow {
  rankMin: number;
  rankMax: number;
}

/** The first three have medals, the others numbers. */
class placereward extends basecomponent {
  node_place!: Node;
  goods_place!: goodsshelf;

  show(row: PlaceRow): void {
    const { rankMin, rankMax } = row;
    this.node_place.destroyChildren();
    const range = rankMin === rankMax ? `${rankMin}` : `${rankMin}-${rankMax}`;
    this.node_place.add(
      rankMin <= 3
        ? rankMedal(rankMin)
        : paperText('text_rank', range, { size: [140, 44], fontSize: 32, family: 'title' }),
    );
    this.goods_place.show(goodsIn(row, 'reward#', 'num#'));
  }
}

/** The rewards of a ranking by places, the best first. */
export class placerewards extends basecomponent {
  lv_places!: pxlistview;

  show(rows: readonly PlaceRow[]): void {
    const sorted = [...rows].sort((a, b) => a.rankMin - b.rankMin);
    this.lv_places.show(sorted, placereward, (cell, row) => cell.show(row));
  }
}

fieldTypes.rewards = placerewards;

const WIDTH = 648;

const cell = (): Node =>
  sprite(
    'placereward',
    'ui/row/light',
    { size: [WIDTH, 112], with: part(placereward) },
    node('node_place', { at: [-232, 0] }),
    goodsShelf('goods_place', { at: [-84, 0], size: 84, step: 98 }),
  );

/** Named `rewards_...` it fills the field of the same name; 648 wide. */
export const placeRewards = (name: string, { height, ...place }: Omit<Place, 'size'> & { height: number }): Node =>
  nested(
    name,
    () =>
      node(
        'placerewards',
        { size: [WIDTH, height], with: part(placerewards) },
        scroll('lv_places', { as: pxlistview, cell, spacing: 8, size: [WIDTH, height] }),
      ),
    place,
  );
