import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import type { Button } from '#engine/touch/button';
import type { fashiondata } from '#growth/fashion/fashiondata';
import { dressIn } from '#growth/fashion/screens/dress';
import { Server } from '#net/link/csdefmanager';
import type { changelist } from '#ui/attributes/changelist';
import type { costlist } from '#ui/growth/costlist';
import { spendOn } from '#ui/growth/spend';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/fashion/fashionactivetip': fashionactivetip;
  }
}

/** Activates a fashion; shows what it will give, and its price. */
export class fashionactivetip extends basetip {
  node_hero!: Node;
  lv_changes!: changelist;
  costs_item!: costlist;
  btn_active!: Button;
  #fashion!: fashiondata;

  override receive(fashion: fashiondata): void {
    this.#fashion = fashion;
    const price = clientdb.instance.getFashionActiveCostListByBaseId(fashion.baseID);
    dressIn(this.node_hero, fashion);
    this.lv_changes.showChanges(
      Object.entries(fashion.getStarAttrByLv(fashion.star)).map(([id, next]) => ({ type: Number(id), cur: 0, next })),
    );
    this.costs_item.show(price);
    spendOn(this.btn_active, {
      costs: () => price,
      send: () => Server.Fashion.activeFashion(fashion.baseID),
    });
  }

  override redraw(): void {
    if (!this.#fashion.isActive) return;
    tipsmanager.instance.showTip('prefab/fashion/fashionactivesuccesstip', this.#fashion);
    this.hide();
  }
}
