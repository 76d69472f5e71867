import { clientdb } from '#data/tables/clientdb';
import type { placerewards } from '#main/ranking/placerewards';
import { basetip } from '#ui/popups/basetip';
import type { c_uitablist } from '#ui/views/c_uitablist';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/worldboss/worldbossrewardtip': worldbossrewardtip;
  }
}

/** The rewards for the places of players and of guilds. */
export class worldbossrewardtip extends basetip {
  tabs_types!: c_uitablist;
  rewards_places!: placerewards;

  override onLoad(): void {
    super.onLoad();
    this.tabs_types.setTabTitleList([411617, 411618]);
    this.tabs_types.setTabClickFunc((tab) => {
      const rows = clientdb.instance.rows('worldbossrankreward').filter(({ type }) => type === tab + 1);
      this.rewards_places.show(rows);
    });
    this.tabs_types.gotoTab(0);
  }
}
