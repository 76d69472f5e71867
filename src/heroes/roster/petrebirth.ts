import { NET_EVT } from '#data/events/eventdef';
import { DIAMOND } from '#data/goods';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { heldBy } from '#heroes/hero/holds';
import type { petdata } from '#heroes/hero/petdata';
import { petmanager } from '#heroes/hero/petmanager';
import { Server } from '#net/link/csdefmanager';
import type { Rebirth } from '#net/link/protocol';
import type { Goods } from '#ui/goods/goods';
import { spendOn } from '#ui/growth/spend';
import { c_icon } from '#ui/icons/c_icon';
import type { pricetag } from '#ui/icons/pricetag';
import type { goodslist } from '#ui/lists/goodslist';
import type { pxlistview } from '#ui/lists/pxlistview';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { basepagecontent } from '#ui/views/basepagecontent';

const heroes = petmanager.instance;
const tips = tipsmanager.instance;

/** Turns companions back into their soul jades and all goods that were spent on them. */
export class petrebirth extends basepagecontent {
  lv_heroes!: pxlistview;
  lv_items!: goodslist;
  node_nobody!: Node;
  text_choose!: Label;
  node_comp!: Node;
  btn_comp!: Button;
  price_comp!: pricetag;
  #chosen: petdata | undefined;
  /** The goods that each hero would bring, as far as the servers were asked. */
  readonly #known = new Map<number, Goods[]>();

  override onLoad(): void {
    super.onLoad();
    spendOn(this.btn_comp, {
      allowed: () => this.#canLeave(),
      costs: () => [this.#cost],
      send: () => Server.Pet.reborn(1, this.#chosen!.getID()),
    });
    this.addEvt(NET_EVT.PET_REBORN, this.#answered);
    for (const event of [NET_EVT.PET_UPGRADE, NET_EVT.PET_ADVANCE_GRADE, NET_EVT.PET_AWAKE]) {
      this.addEvt(event, () => this.#known.clear());
    }
  }

  override redraw(): void {
    this.#show([...heroes.getCopies(), ...heroes.getRoster()].find((one) => one === this.#chosen));
  }

  get #cost() {
    return { itemId: DIAMOND, need: setting('reborn_pet_diamond_expend') };
  }

  #choose(hero: petdata | undefined): void {
    this.#show(hero);
    if (hero && !this.#known.has(hero.getID()) && this.#canLeave()) Server.Pet.reborn(0, hero.getID());
  }

  /** Copies come first, because the player needs them least. */
  #show(hero: petdata | undefined): void {
    this.#chosen = hero;
    const all = [...heroes.getCopies(), ...heroes.getRoster().reverse()];
    this.node_nobody.active = !all.length;
    this.node_comp.active = all.length > 0;
    this.text_choose.active = all.length > 0 && !hero;
    this.price_comp.show(this.#cost);
    this.lv_heroes.show(all, c_icon, (icon, one) => {
      icon.setItem(one);
      icon.showPetBottom();
      icon.setChecked(one === hero);
      icon.enableIconClick(() => this.#choose(one === this.#chosen ? undefined : one));
    });
    this.lv_items.showGoods((hero && this.#known.get(hero.getID())) ?? []);
  }

  #canLeave(): boolean {
    const reason = this.#chosen ? heldBy(this.#chosen) : text(203777);
    if (reason) tips.refuse(reason);
    return !reason;
  }

  #answered({ type, petID, itemArr = {} }: Rebirth): void {
    if (type) {
      tips.flyMsg(text(203776));
      this.#show(undefined);
      return;
    }
    const goods = Object.entries(itemArr).map(([id, count]) => ({ id: Number(id), count }));
    this.#known.set(petID, goods);
    if (this.#chosen?.getID() === petID) this.lv_items.showGoods(goods);
  }
}
