import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { territorybuildcell } from '#modes/territory/territorybuildcell';
import { territorymanager } from '#modes/territory/territorymanager';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';

/** Which buildings there are, and what makes them better. */
export class territoryproducetip extends basetip {
  lv_item!: pxlistview;

  override onLoad(): void {
    super.onLoad();
    this.redrawOn(NET_EVT.TERRITORY_QUERY, NET_EVT.TERRITORY_UPLV, NET_EVT.TERRITORY_LOCK, UI_EVT.PLAYER_UPDATE_MSG);
  }

  override redraw(): void {
    const buildings = territorymanager.instance.getBuildings();
    this.lv_item.show(buildings, territorybuildcell, (cell, building) => cell.setData(building));
  }
}
