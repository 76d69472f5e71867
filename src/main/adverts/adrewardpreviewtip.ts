import { clientdb } from '#data/tables/clientdb';
import type { Button } from '#engine/touch/button';
import type { adbutton } from '#main/adverts/adbutton';
import type { goodslist } from '#ui/lists/goodslist';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/adrewardpreviewtip': adrewardpreviewtip;
  }
}

/** Shows what is in the gift of the idle map. */
export class adrewardpreviewtip extends basetip {
  lv_item!: goodslist;
  btn_confirm!: Button;
  ad_gift!: adbutton;

  override onLoad(): void {
    super.onLoad();
    const { desc = '', itemId = [], itemNum = [] } = clientdb.instance.getAdRewardCfgByPoint(this.ad_gift.point) ?? {};
    this.setTitle(desc);
    this.lv_item.showGoods(itemId.map((id, i) => ({ id, count: itemNum[i] })));
    this.onPress(this.btn_confirm, this.hide);
    this.ad_gift.started = () => this.hide();
  }
}
