import { NET_EVT } from '#data/events/eventdef';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Button } from '#engine/touch/button';
import { specialequipmanager } from '#equipment/special/specialequipmanager';
import type { petdata } from '#heroes/hero/petdata';
import { Server } from '#net/link/csdefmanager';
import { spendOn } from '#ui/growth/spend';
import type { pricetag } from '#ui/icons/pricetag';
import type { goodslist } from '#ui/lists/goodslist';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { basepagecontent } from '#ui/views/basepagecontent';

/** Resets special equipment and returns everything spent on it. */
export class specialequiprebirth extends basepagecontent {
  lv_return!: goodslist;
  node_comp!: Node;
  node_nobody!: Node;
  btn_comp!: Button;
  price_comp!: pricetag;
  #hero!: petdata;

  override onLoad(): void {
    super.onLoad();
    spendOn(this.btn_comp, {
      costs: () => [this.#cost],
      send: () => Server.SpecialEquip.reborn(this.#hero.getID()),
    });
    this.addEvt(NET_EVT.SPECIAL_EQUIP_REBORN, () => tipsmanager.instance.flyMsg(text(203776)));
  }

  override updatePage(hero: petdata): void {
    this.#hero = hero;
    this.redraw();
  }

  override redraw(): void {
    const spent = Object.entries(specialequipmanager.instance.getRebirthItemList(this.#hero));
    this.node_comp.active = spent.length > 0;
    this.node_nobody.active = !spent.length;
    this.price_comp.show(this.#cost);
    this.lv_return.showGoods(spent.map(([id, count]) => ({ id: Number(id), count })));
  }

  get #cost() {
    return { itemId: setting('reset_specialequip_item'), need: setting('reset_specialequip_item_number') };
  }
}
