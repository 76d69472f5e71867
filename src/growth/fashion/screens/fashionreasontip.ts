import { clientdb } from '#data/tables/clientdb';
import { commontool } from '#data/tools/commontool';
import type { Label } from '#engine/text/label';
import { fashionmanager } from '#growth/fashion/fashionmanager';
import { fashionreasoncell } from '#growth/fashion/screens/fashionreasoncell';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/fashion/fashionreasontip': fashionreasontip;
  }
}

const fashions = fashionmanager.instance;

/** The bonds between fashions. */
export class fashionreasontip extends basetip {
  lv_cell!: pxlistview;
  text_power!: Label;
  text_count!: Label;

  override onLoad(): void {
    super.onLoad();
    this.redrawSoon();
  }

  override redraw(): void {
    const power = petcalculatemanager.instance.getFightPointByAttr(fashions.getSuitAttr());
    this.text_power.text = commontool.instance.intToString(power);
    this.text_count.text = fashions.getActiveReasonCount();
    this.lv_cell.show(clientdb.instance.rows('fashionreason'), fashionreasoncell, (cell, bond) => cell.setData(bond));
  }
}
