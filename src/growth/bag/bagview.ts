import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { itemmanager } from '#equipment/items/itemmanager';
import { touchThing } from '#growth/bag/things';
import type { landscape } from '#main/landscape/landscape';
import type { goodslist } from '#ui/lists/goodslist';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { baseview } from '#ui/views/baseview';

/** The keeper's texts, and the seconds between two of them. */
const HINTS = [203791, 203792, 203793, 203794, 203795];
const PAUSE = 10;
/** The panda who keeps the bag, a row of `pet`. */
const KEEPER = 10026;
const VILLAGE = 1;
/** Messages after pills were used; each names their number. */
const PILLS = [
  [NET_EVT.ITEM_USE_HP, 105041],
  [NET_EVT.ITEM_USE_MP, 105042],
  [NET_EVT.ITEM_USE_WP, 105043],
] as const;

/** All items that can be stacked, and a keeper who gives hints. */
export class bagview extends baseview {
  land_place!: landscape;
  node_spine!: Node;
  img_tipBg!: Node;
  text_tip!: Label;
  lv_content!: goodslist;
  override covers = true;
  #hint = Math.floor(Math.random() * HINTS.length);

  override onLoad(): void {
    super.onLoad();
    this.land_place.show(VILLAGE);
    new lateeffect(this.node_spine, clientdb.instance.getData('pet')![KEEPER].drawCode).show(true);
    this.redrawSoon();
    for (const [pill, words] of PILLS)
      this.addEvt(pill, ({ count }) => tipsmanager.instance.flyMsg(text(words, count)));
  }

  override start(): void {
    this.schedule(this.#speak, PAUSE);
    this.#speak();
  }

  override redraw(): void {
    const items = itemmanager.instance.getBagItemList().sort((a, b) => a.ID - b.ID);
    const goods = items.map((item) => ({ id: item.ID, count: item.getCount() }));
    this.lv_content.showGoods(goods, (cell, i) => cell.icon_item.enableIconClick(() => touchThing(items[i])));
  }

  readonly #speak = (): void => {
    this.#hint = (this.#hint + 1) % HINTS.length;
    this.text_tip.text = text(HINTS[this.#hint]);
    this.img_tipBg.scale = 0.01;
    tween(this.img_tipBg).to(0.5, { scale: 1 }, { ease: 'backOut' }).start();
  };
}
