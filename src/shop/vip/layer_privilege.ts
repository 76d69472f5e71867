import { PRIVILEGE } from '#data/commondefine';
import { PAID_DIAMOND } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { adsmanager } from '#main/adverts/adsmanager';
import { playerdata } from '#main/player/playerdata';
import { benefit } from '#shop/vip/benefit';
import type { pedestal } from '#ui/growth/pedestal';
import type { pricetag } from '#ui/icons/pricetag';
import { basepagecontent } from '#ui/views/basepagecontent';

/** A value that shows in percent. */
const RATE = 1;
const db = clientdb.instance;
const player = playerdata.instance;

/** The privilege card, for a month or for ever, and what it gives. */
export class layer_privilege extends basepagecontent {
  pedestal_card!: pedestal;
  node_benefits!: Node;
  node_state!: Node;
  text_state!: Label;
  node_offers!: Node;
  btn_month!: Button;
  price_month!: pricetag;
  text_month!: Label;
  btn_forever!: Button;
  price_forever!: pricetag;
  text_forever!: Label;
  #held: boolean | undefined;

  override onLoad(): void {
    super.onLoad();
    for (const { desc, param, paramType, privilege } of db.rows('privilege')) {
      if (privilege === PRIVILEGE.NO_ADS && !adsmanager.instance.isOpenAds()) continue;
      const value = paramType === RATE ? param / 100 : param;
      this.node_benefits.add(benefit(commontool.instance.format(desc, [value])));
    }
  }

  override redraw(): void {
    const state = player.getCardState();
    const isHeld = !!state;
    this.node_offers.active = !isHeld;
    this.node_state.active = isHeld;
    this.text_state.text = state;
    if (isHeld && this.#held === false) this.pedestal_card.grow();
    this.#held = isHeld;
    const [{ costMonth, costForever }] = db.rows('privilegepack');
    this.#sell(costMonth, this.btn_month, this.price_month, this.text_month);
    this.#sell(costForever, this.btn_forever, this.price_forever, this.text_forever);
  }

  #sell(topupID: number, button: Button, price: pricetag, original: Label): void {
    const { cost = 0, originCost = 0 } = db.getData('topupgiftpack')?.[topupID] ?? {};
    price.show({ itemId: PAID_DIAMOND, need: cost });
    original.text = `${text(129011)}：${originCost}`;
    this.onPress(button, () => player.usePaidCurrencyToBuy({ topupID }));
  }
}
