import { territorybuildcell } from '#modes/territory/territorybuildcell';
import { territorymanager } from '#modes/territory/territorymanager';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';

/** The list of buildings, where the player unlocks and upgrades them. */
export class territoryproducetip extends basetip {
  lv_item!: pxlistview;

  override onLoad(): void {
    super.onLoad();
    this.redrawSoon();
  }

  override redraw(): void {
    const buildings = territorymanager.instance.getBuildings();
    this.lv_item.show(buildings, territorybuildcell, (cell, building) => cell.setData(building));
  }
}
