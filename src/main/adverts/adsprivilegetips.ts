import { commondefine } from '#data/commondefine';
import { UI_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { adsmanager } from '#main/adverts/adsmanager';
import { playerdata } from '#main/player/playerdata';
import type { pricetag } from '#ui/icons/pricetag';
import { lockButton } from '#ui/nodes/lockbutton';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/ads/adsprivilegetips': adsprivilegetips;
  }
}

/** Sells the privilege to get rewards without the adverts. */
export class adsprivilegetips extends basetip {
  text_original!: Label;
  price_buy!: pricetag;
  btn_buy!: Button;
  btn_show!: Button;

  override onLoad(): void {
    super.onLoad();
    const topupID = packWithoutAds();
    const pack = clientdb.instance.getData('topupgiftpack')?.[topupID];
    if (pack) {
      this.text_original.text = `${text(129011)}：${pack.originCost}`;
      this.price_buy.show({ itemId: commondefine.ITEM_DIAMOND_BUY, need: pack.cost });
    }
    this.price_buy.active = !!pack;
    this.onPress(this.btn_buy, () => {
      lockButton(this.btn_buy, [UI_EVT.REWARD_TIP_CLOSE]);
      playerdata.instance.usePaidCurrencyToBuy({ topupID });
    });
    this.onPress(this.btn_show, () => tipsmanager.instance.flyMsg(text(430006)));
    this.redrawOn(UI_EVT.REWARD_TIP_CLOSE);
  }

  override redraw(): void {
    const { isSkipped } = adsmanager.instance;
    this.btn_show.active = isSkipped;
    this.btn_buy.active = this.text_original.active = !isSkipped;
  }
}

/** The newest privilege card without end that spares its owner the adverts; 0: none. */
function packWithoutAds(): number {
  const { 13: SKIPS_ADS } = commondefine.PRIVILEGETYPE;
  const spares = (row: object) =>
    Object.entries(row).some(([column, value]) => column.startsWith('privilegeId') && value === SKIPS_ADS);
  return clientdb.instance.rows('privilegepack').findLast(spares)?.costForever ?? 0;
}
