import { clientdb } from '#data/tables/clientdb';
import { placerewardstip } from '#main/ranking/placerewardstip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/goldboss/goldbossrewardtips': goldbossrewardtips;
  }
}

/** What the places of the ranking get. */
export class goldbossrewardtips extends placerewardstip {
  protected rows = () => clientdb.instance.rows('goldbossrankreward');
}
