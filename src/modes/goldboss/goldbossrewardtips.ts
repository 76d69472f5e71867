import { clientdb } from '#data/tables/clientdb';
import type { placerewards } from '#main/ranking/placerewards';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/goldboss/goldbossrewardtips': goldbossrewardtips;
  }
}

/** What the places of the ranking get. */
export class goldbossrewardtips extends basetip {
  rewards_places!: placerewards;

  override onLoad(): void {
    super.onLoad();
    this.rewards_places.show(clientdb.instance.rows('goldbossrankreward'));
  }
}
