import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { itemdata } from '#equipment/items/itemdata';
import { itemmanager } from '#equipment/items/itemmanager';
import type { goodslist } from '#ui/lists/goodslist';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { basepagecontent } from '#ui/views/basepagecontent';

/** A thing that can be broken down, and what one of it gives. */
export interface Remains extends Pick<Row<'decompose'>, 'obtainItem' | 'obtainNum'> {
  item: itemdata;
}

/** All that the player has of things that can be broken down. */
export class layer_otherremove extends basepagecontent {
  lv_items!: goodslist;

  override onLoad(): void {
    super.onLoad();
    this.redrawSoon();
  }

  override redraw(): void {
    const list = clientdb.instance
      .rows('decompose')
      .map(({ itemId, ...gives }): Remains => ({ item: itemmanager.instance.getItem(itemId), ...gives }))
      .filter(({ item }) => item.getCount() > 0)
      .sort(({ item: a }, { item: b }) => a.getBase()!.quality - b.getBase()!.quality || a.ID - b.ID);
    const goods = list.map(({ item }) => ({ id: item.ID, count: item.getCount() }));
    this.lv_items.showGoods(goods, ({ icon_item: icon }, i) =>
      icon.enableIconClick(() => tipsmanager.instance.showTip('prefab/altar/otherremovetip', list[i])),
    );
  }
}
