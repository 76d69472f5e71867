import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { treasuredata } from '#growth/treasures/treasuredata';
import { treasuremanager } from '#growth/treasures/treasuremanager';
import { effectsText } from '#heroes/power/effectstext';
import { Server } from '#net/link/csdefmanager';
import type { costlist } from '#ui/growth/costlist';
import { spendOn } from '#ui/growth/spend';
import type { c_icon, IconRecord } from '#ui/icons/c_icon';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/treasure/treasuretip': treasuretip;
  }
}

const { TREASURE_ACTIVE, TREASURE_UPGRADE } = NET_EVT;
const treasures = treasuremanager.instance;

/** What a treasure gives; from the list of treasures it is also made and raised here. */
export class treasuretip extends basetip {
  icon_treasure!: c_icon;
  text_desc!: Label;
  text_base!: Label;
  text_hero!: Label;
  text_only!: Label;
  node_cost!: Node;
  text_cost!: Label;
  costs_step!: costlist;
  btn_active!: Button;
  btn_upgrade!: Button;
  text_max!: Label;
  #typeID = 0;
  #treasure!: treasuredata;
  #canGrow = true;

  override receive({ treasure, isShowUp = true }: { treasure: Pick<IconRecord, 'getBase'>; isShowUp?: boolean }): void {
    const typeID: number = treasure.getBase().ID;
    const costs = () => treasures.priceOf(this.#treasure);
    this.#typeID = typeID;
    this.#canGrow = isShowUp;
    this.redraw();
    spendOn(this.btn_active, { costs, send: () => Server.Treasure.active(typeID) });
    spendOn(this.btn_upgrade, {
      costs,
      send: () => Server.Treasure.upgrade(this.#treasure.getID()),
    });
    this.addEvt(TREASURE_ACTIVE, () => tipsmanager.instance.flyMsg(text(204327)));
    this.addEvt(TREASURE_UPGRADE, () => tipsmanager.instance.flyMsg(text(204328)));
  }

  override redraw(): void {
    const treasure = treasures.getTreasureByTypeID(this.#typeID);
    this.#treasure = treasure;
    const { name, desc, petOnly } = treasure.getBase();
    this.setTitle(name);
    this.text_desc.text = desc;
    this.icon_treasure.setItem(treasure);
    this.icon_treasure.initStarUI();
    this.icon_treasure.setNoClicking();
    this.text_base.text = effectsText(treasure.worth('base'));
    const hero = petOnly ? clientdb.instance.getBaseDataByID(petOnly).baseData?.name : undefined;
    this.text_hero.text = text(204321) + (hero ? hero + text(204322) : text(101226));
    this.text_only.text = hero ? effectsText(treasure.worth('only')) : '';
    this.#showStep();
  }

  #showStep(): void {
    const isActive = this.#treasure.isActive();
    const price = treasures.priceOf(this.#treasure);
    const isTop = !price.length;
    this.node_cost.active = !isTop;
    this.text_cost.text = text(isActive ? 204325 : 204324);
    this.costs_step.show(price);
    this.btn_active.active = this.#canGrow && !isActive;
    this.btn_upgrade.active = this.#canGrow && isActive && !isTop;
    this.text_max.active = isTop || !this.#canGrow;
    this.text_max.text = text(this.#canGrow ? 204323 : 204326);
  }
}
