import { PAID_DIAMOND } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { adsmanager } from '#main/adverts/adsmanager';
import { playerdata } from '#main/player/playerdata';
import type { pricetag } from '#ui/icons/pricetag';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/ads/adsprivilegetips': adsprivilegetips;
  }
}

const player = playerdata.instance;

/** Sells the permanent privilege card, which gives the rewards without adverts. */
export class adsprivilegetips extends basetip {
  text_original!: Label;
  price_buy!: pricetag;
  btn_buy!: Button;
  btn_show!: Button;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_buy, () => player.usePaidCurrencyToBuy({ topupID: this.#pack.ID }));
    this.onPress(this.btn_show, () => tipsmanager.instance.flyMsg(text(430006)));
    this.redrawSoon();
  }

  get #pack(): Row<'topupgiftpack'> {
    const [{ costForever }] = clientdb.instance.rows('privilegepack');
    return clientdb.instance.getData('topupgiftpack')![costForever];
  }

  override redraw(): void {
    const { cost, originCost } = this.#pack;
    const { isSkipped } = adsmanager.instance;
    // A player can have only one card: a monthly one has to end first.
    const card = player.getCardState();
    this.price_buy.show({ itemId: PAID_DIAMOND, need: cost });
    this.text_original.text = card ? `${card}，到期后可购买` : `${text(129011)}：${originCost}`;
    this.text_original.active = !isSkipped;
    this.btn_buy.active = !card;
    this.btn_show.active = isSkipped;
  }
}
