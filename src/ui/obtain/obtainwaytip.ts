import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import type { Label } from '#engine/text/label';
import type { c_icon } from '#ui/icons/c_icon';
import type { pxlistview } from '#ui/lists/pxlistview';
import { obtaincell } from '#ui/obtain/obtaincell';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/obtain/obtainwaytip': obtainwaytip;
  }
}

/** Height of four and a half ways. */
const HIGHEST = 530;

/** Shows the ways to get an object. */
export class obtainwaytip extends basetip {
  icon_item!: c_icon;
  text_null!: Label;
  lv_cell!: pxlistview;

  override receive(itemID: number): void {
    const record = this.icon_item.setItemId(itemID);
    this.icon_item.showNameBottom(2, commondefine.COLOR.COLOR_1, undefined, undefined, 24);
    const offer = clientdb.instance.getItemIsCanBuy(itemID);
    const entries = [...(offer ? [offer] : []), ...obtainmanager.instance.waysTo(record)];
    this.text_null.active = !entries.length;
    this.lv_cell.show(entries, obtaincell, (cell, entry) => cell.show(entry, () => this.hide()));
    this.frame!.fitList(this.lv_cell, HIGHEST);
  }
}
