import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { jadesOf } from '#heroes/hero/jades';
import { Server } from '#net/link/csdefmanager';
import { s_busticon } from '#shop/draws/s_busticon';
import { spendOn } from '#ui/growth/spend';
import type { c_icon } from '#ui/icons/c_icon';
import type { pricetag } from '#ui/icons/pricetag';
import { recordOf } from '#ui/icons/recordof';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/godwill/godwilltips': godwilltips;
  }
}

/** Exchanges items for a hero's soul jades. */
export class godwilltips extends basetip {
  node_card!: Node;
  icon_jade!: c_icon;
  text_chipCount!: Label;
  btn_get!: Button;
  price_get!: pricetag;
  #row!: Row<'petchallenge'>;

  override receive(row: Row<'petchallenge'>): void {
    const { lockPetID, rewardNum } = row;
    this.#row = row;
    const card = this.node_card.getComponent(s_busticon)!;
    card.setItem(recordOf(lockPetID));
    card.showCard();
    card.enableIconClick();
    this.icon_jade.setItemId(this.#jades.id);
    this.icon_jade.setCount(rewardNum);
    spendOn(this.btn_get, {
      costs: () => [this.#price],
      send: () => Server.GodWill.challenge(lockPetID),
    });
    this.redrawSoon();
  }

  get #jades() {
    return jadesOf(clientdb.instance.getData('pet')![this.#row.lockPetID]);
  }

  get #price() {
    return { itemId: this.#row.needItem, need: this.#row.itemNum };
  }

  override redraw(): void {
    const { held, need } = this.#jades;
    this.text_chipCount.text = `${text(121072, held)}/${need}`;
    this.price_get.show(this.#price);
  }
}
