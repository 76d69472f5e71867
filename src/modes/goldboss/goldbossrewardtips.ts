import { clientdb } from '#data/tables/clientdb';
import { placerewardstip } from '#main/ranking/placerewardstip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/goldboss/goldbossrewardtips': goldbossrewardtips;
  }
}

/** The rewards for the places of the ranking. */
export class goldbossrewardtips extends placerewardstip {
  protected rows = () => clientdb.instance.rows('goldbossrankreward');
}
