import { commondefine, kindOf } from '#data/commondefine';
import { NET_EVT } from '#data/events/eventdef';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { Remains } from '#equipment/altar/layer_otherremove';
import { Server } from '#net/link/csdefmanager';
import type { c_icon } from '#ui/icons/c_icon';
import { countOf } from '#ui/icons/recordof';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { c_counter } from '#ui/purchase/c_counter';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/altar/otherremovetip': otherremovetip;
  }
}

/** How many of a thing to break down. */
export class otherremovetip extends basetip {
  icon_item!: c_icon;
  icon_get!: c_icon;
  text_name!: Label;
  text_count!: Label;
  count_remove!: c_counter;
  btn_confirm!: Button;
  #remains!: Remains;

  override receive(remains: Remains): void {
    this.#remains = remains;
    this.redraw();
  }

  override redraw(): void {
    const { item, obtainItem, obtainNum } = this.#remains;
    const most = countOf(item.ID);
    if (!most) this.hide();
    const { name, quality } = item.getBase()!;
    this.icon_item.setItem(item);
    this.icon_get.setItemId(obtainItem);
    this.text_name.text = name;
    this.text_name.color = uihelper.instance.getLabelColorByQuality(quality);
    this.text_count.text = most;
    this.count_remove.accept = (wanted) => {
      const count = Math.min(most, Math.max(1, Math.floor(wanted)));
      this.icon_get.setCount(obtainNum * count);
      return count;
    };
    this.count_remove.recount();
    this.addEvt(NET_EVT.ITEM_DECOMPOSE, this.hide);
    this.onPress(this.btn_confirm, () => {
      if (kindOf(item.ID) !== commondefine.T_ITEM) tipsmanager.instance.flyMsg('该类型物品暂不支持分解');
      else Server.Item.decomposeItem(item.ID, this.count_remove.count);
    });
  }
}
