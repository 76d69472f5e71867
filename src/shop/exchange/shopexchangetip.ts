import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { commontool } from '#data/tools/commontool';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { shopexchangecell } from '#shop/exchange/shopexchangecell';
import { shopmanager } from '#shop/goods/shopmanager';
import { recordOf } from '#ui/icons/recordof';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/shop/shopexchangetip': shopexchangetip;
  }
}

/** Four goods and a half. */
const HIGHEST = 634;
const shops = shopmanager.instance;

/** Sells goods for a feature's own currency; opened with the feature's system id. */
export class shopexchangetip extends basetip {
  img_currency!: Sprite;
  text_currency!: Label;
  text_count!: Label;
  sv_cell!: pxlistview;
  #shop: Row<'shopmain'> | null = null;
  #shown = 0;

  override receive(sysID: number): void {
    this.#shop = clientdb.instance.getShopMainCfgByPageId(sysID) ?? null;
    this.redrawSoon();
    if (this.#shop) shops.queryShop(this.#shop.shopType);
  }

  override redraw(): void {
    if (!this.#shop) return;
    const { costItem_1: currency, shopType } = this.#shop;
    const record = recordOf(currency);
    this.img_currency.picture = uihelper.instance.getIconResByID(currency);
    this.text_currency.text = record?.getBase()?.name ?? '';
    this.text_count.text = commontool.instance.intToString(record?.getCount() ?? 0);
    const [all = []] = shops.getShopGoodLsit(shopType)?.goodsList ?? [];
    const goods = all.filter(({ currencyType }) => currencyType.includes(currency));
    this.sv_cell.show(goods, shopexchangecell, (cell, offer) => cell.setData(offer));
    if (this.#shown === goods.length) return;
    this.#shown = goods.length;
    this.frame!.fitList(this.sv_cell, HIGHEST);
  }
}
