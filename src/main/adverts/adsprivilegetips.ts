import { commondefine } from '#data/commondefine';
import { UI_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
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

/** Sells the privilege card that spares its owner the adverts: the one without end. */
export class adsprivilegetips extends basetip {
  text_original!: Label;
  price_buy!: pricetag;
  btn_buy!: Button;
  btn_show!: Button;

  override onLoad(): void {
    super.onLoad();
    const [{ costForever: topupID }] = clientdb.instance.rows('privilegepack');
    const { cost, originCost } = clientdb.instance.getData('topupgiftpack')![topupID];
    this.text_original.text = `${text(129011)}：${originCost}`;
    this.price_buy.show({ itemId: commondefine.ITEM_DIAMOND_BUY, need: cost });
    this.onPress(this.btn_buy, () => playerdata.instance.usePaidCurrencyToBuy({ topupID }));
    this.onPress(this.btn_show, () => tipsmanager.instance.flyMsg(text(430006)));
    this.redrawOn(UI_EVT.REWARD_TIP_CLOSE);
  }

  override redraw(): void {
    const { isSkipped } = adsmanager.instance;
    this.btn_show.active = isSkipped;
    this.btn_buy.active = this.text_original.active = !isSkipped;
  }
}
