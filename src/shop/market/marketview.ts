import { commondefine } from '#data/commondefine';
import { instantiate } from '#engine/prefab';
import { tween } from '#engine/time/tween';
import type { ScrollView } from '#engine/touch/scrollview';
import { DIAMOND_SHOP, GOLD_SHOP, shopmanager } from '#shop/goods/shopmanager';
import { AssetType } from '#startup/resmanager';
import { basepagecontent } from '#ui/views/basepagecontent';
import { baseview } from '#ui/views/baseview';

/** Prefabs of the pages, from above. */
const PAGES = [
  'layer_market_activity',
  'layer_market_draw',
  'layer_market_way',
  'layer_market_recharge',
  'layer_market_gold',
  'layer_market_shop',
];
/** Hidden while an app store reviews the game. */
const HIDDEN = ['layer_market_activity', 'layer_market_recharge'];

/** The market: activities, chests, diamonds, gold and goods, one below the other. */
export class marketview extends baseview {
  sv_pages!: ScrollView;
  override covers = true;
  #pages: basepagecontent[] = [];

  override onLoad(): void {
    super.onLoad();
    const pages = PAGES.filter((page) => !commondefine.IS_IOS_CHECK || !HIDDEN.includes(page));
    const paths = pages.map((page) => `prefab/market/${page}`);
    for (const path of paths) this.preloadResource(AssetType.Prefab, path);
    this.#load(paths);
    for (const shop of [DIAMOND_SHOP, GOLD_SHOP]) shopmanager.instance.queryShop(shop);
  }

  override updateRedPoint(): void {
    for (const page of this.#pages) page.redrawSoon();
  }

  /** Loads one page after the other; a page that can't be loaded is left out. */
  #load([path, ...later]: readonly string[]): void {
    if (!path) return;
    this.loadResource(AssetType.Prefab, path, (_, asset) => {
      if (!this.valid) return;
      if (asset) this.#add(instantiate(asset).getComponent(basepagecontent)!);
      this.#load(later);
    });
  }

  #add(page: basepagecontent): void {
    this.sv_pages.content.add(page.node);
    this.#pages.push(page);
    page.updatePage();
    page.node.opacity = 0;
    tween(page.node).to(0.2, { opacity: 255 }).start();
  }
}
