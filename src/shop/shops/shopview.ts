import { DIAMOND } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Cost } from '#data/tools/costs';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { wholeOrder } from '#shop/goods/purchase';
import {
  type CurrencyOffer,
  DIAMOND_SHOP,
  GUILD_SHOP,
  type Offer,
  SHOP_KIND,
  shopmanager,
} from '#shop/goods/shopmanager';
import { standing } from '#shop/goods/standing';
import { dealOf } from '#shop/shops/deals';
import { shopcell } from '#shop/shops/shopcell';
import { shoptab } from '#shop/shops/shoptab';
import { spendOn } from '#ui/growth/spend';
import type { pricetag } from '#ui/icons/pricetag';
import { countOf } from '#ui/icons/recordof';
import type { pxlistview } from '#ui/lists/pxlistview';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { uihelper } from '#ui/uihelper';
import { baseview } from '#ui/views/baseview';
import type { c_uitablist } from '#ui/views/c_uitablist';
import { scenemanager } from '#ui/views/scenemanager';

/** Distance of the goods from the screen's top, and height of a bar that may stand above them. */
export const GOODS_TOP = 312;
export const BAR = 88;

const shops = shopmanager.instance;

/** All shops side by side, and the goods of the one that is chosen. */
export class shopview extends baseview {
  lv_shops!: pxlistview;
  lv_goods!: pxlistview;
  btn_return!: Button;
  text_shop!: Label;
  node_currency_1!: Node;
  node_currency_2!: Node;
  tabs_goods!: c_uitablist;
  node_refresh!: Node;
  text_refresh!: Label;
  btn_refresh!: Button;
  price_refresh!: pricetag;
  btn_all!: Button;
  override covers = true;
  #shops: Row<'shopmain'>[] = [];
  #shop!: Row<'shopmain'>;
  #tab = 0;

  override onLoad(): void {
    super.onLoad();
    const level = playerdata.instance.getLevel();
    this.#shops = clientdb.instance
      .rows('shopmain')
      .filter(({ openLv, shopType }) => openLv <= level && (shopType !== GUILD_SHOP || standing.hasGuild()))
      .sort((a, b) => a.sortNum - b.sortNum);
    this.onPress(this.btn_return, () => scenemanager.instance.returnToRecordPreview());
    this.tabs_goods.setTabClickFunc((tab) => {
      this.#tab = tab;
      this.lv_goods.scrollToTop();
      this.redrawSoon();
    });
    spendOn(this.btn_refresh, {
      costs: () => this.#refreshCosts ?? [],
      send: () => Server.Shop.refresh(this.#shop.shopType),
    });
    this.redrawSoon();
  }

  /** `pageIdx`: the number of a shop. */
  override receive({ pageIdx = DIAMOND_SHOP }: { pageIdx?: number | number[] }): void {
    const wanted = [pageIdx].flat()[0];
    const index = Math.max(
      0,
      this.#shops.findIndex(({ shopType }) => shopType === wanted),
    );
    this.#choose(this.#shops[index]);
    this.lv_shops.scrollToItem(index);
  }

  #choose(shop: Row<'shopmain'>): void {
    this.#shop = shop;
    this.#tab = 0;
    this.lv_goods.scrollToTop();
    shops.queryShop(shop.shopType);
    this.redraw();
  }

  override redraw(): void {
    const { shopType, shopCfgType, name, costItem_1, costItem_2 } = this.#shop;
    this.lv_shops.show(this.#shops, shoptab, (tab, shop) =>
      tab.show(shop, shop === this.#shop, () => this.#choose(shop)),
    );
    this.text_shop.text = name;
    this.#showCurrency(this.node_currency_1, costItem_1);
    this.#showCurrency(this.node_currency_2, costItem_2);
    const { goodsList = [], tabTitle = [] } = shops.getShopGoodLsit<Offer>(shopType, true) ?? {};
    const hasTabs = goodsList.length > 1;
    this.tabs_goods.active = hasTabs;
    if (hasTabs) {
      this.tabs_goods.setTabTitleList(tabTitle);
      this.tabs_goods.markTab(this.#tab);
    }
    this.#showRefresh();
    const list = this.lv_goods.node.getComponent(Widget)!;
    const whole = shopCfgType === SHOP_KIND.CURRENCY && !hasTabs ? wholeOrder(goodsList.flat() as CurrencyOffer[]) : [];
    this.btn_all.node.active = whole.length > 1;
    this.onPress(this.btn_all, () => tipsmanager.instance.showEquipOneBuyTip(shopType, whole));
    list.top = GOODS_TOP + (hasTabs || this.node_refresh.active || this.btn_all.node.active ? BAR : 0);
    list.apply();
    this.lv_goods.show(goodsList[this.#tab] ?? [], shopcell, (cell, offer) => cell.setData(dealOf(shopCfgType, offer)));
  }

  #showCurrency(slot: Node, id: number): void {
    slot.active = id > 0;
    if (!slot.active) return;
    slot.find('img')!.getComponent(Sprite)!.picture = uihelper.instance.getIconResByID(id);
    slot.find('text')!.getComponent(Label)!.text = commontool.instance.intToString(countOf(id));
    const isOffered = obtainmanager.instance.isOffered(id);
    slot.find('plus')!.active = isOffered;
    this.onPress(slot, () => isOffered && obtainmanager.instance.showObtainTip(id));
  }

  // --- refreshing, in shops with randomly drawn goods

  /** Free refreshes left today. */
  get #free(): number {
    return shops.getShopData(this.#shop.shopType)?.shopDB.refreshNum ?? 0;
  }

  /** Price of a refresh; undefined if it isn't possible. */
  get #refreshCosts(): Cost[] | undefined {
    const { refreshItem, refreshCost } = this.#shop;
    if (this.#free) return [];
    if (refreshItem && countOf(refreshItem)) return [{ itemId: refreshItem, need: 1 }];
    return refreshCost ? [{ itemId: DIAMOND, need: refreshCost }] : undefined;
  }

  #showRefresh(): void {
    const costs = this.#refreshCosts;
    this.node_refresh.active = this.#shop.shopCfgType === SHOP_KIND.DRAWN && !!costs;
    this.text_refresh.text = `${text(203796)}${this.#free}`;
    this.price_refresh.show(costs?.[0]);
  }
}
