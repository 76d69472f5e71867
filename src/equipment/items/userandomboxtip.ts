import { commondefine } from '#data/commondefine';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Button } from '#engine/touch/button';
import type { itemdata } from '#equipment/items/itemdata';
import type { c_iteminfo } from '#ui/goods/c_iteminfo';
import { goodsHeight, type goodslist } from '#ui/lists/goodslist';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { c_counter } from '#ui/purchase/c_counter';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/userandomboxtip': userandomboxtip;
  }
}

interface Box {
  data: itemdata;
  /** Called with the number of boxes to open. */
  func?: (count: number) => void;
}

/** Shows the possible contents of a box; each opening gives one of them. */
export class userandomboxtip extends basetip {
  info_item!: c_iteminfo;
  lv_goods!: goodslist;
  count_use!: c_counter;
  btn_getway!: Button;
  btn_ok!: Button;

  override receive({ data, func }: Box): void {
    const { ID, name, previewShowIcon: ids, previewShowCount: counts } = data.getBase()!;
    this.setTitle(name);
    this.info_item.show(data);
    this.lv_goods.showGoods(ids.map((id, i) => ({ id, count: counts[i] })).filter(({ id, count }) => id && count));
    this.frame!.fitList(this.lv_goods, goodsHeight(2.5));
    this.count_use.accept = (wanted) => {
      const owned = data.getCount();
      const count = Math.max(0, Math.min(Math.floor(wanted), owned, commondefine.G_CAN_USE_ITEM_COUNT));
      this.info_item.setCount(`${count}/${commontool.instance.intToString(owned)}`);
      return count;
    };
    this.count_use.count = 1;
    this.onPress(this.btn_getway, () => obtainmanager.instance.showObtainTip(ID));
    this.onPress(this.btn_ok, () => {
      const { count } = this.count_use;
      if (func && !count) {
        tipsmanager.instance.flyMsg(text(421003));
        return;
      }
      this.hide();
      func?.(count);
    });
  }

  /** The player may have got more of them. */
  override redraw(): void {
    this.count_use.recount(0);
  }
}
