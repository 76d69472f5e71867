import { commondefine } from '#data/commondefine';
import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { itemmanager } from '#equipment/items/itemmanager';
import { roomFor } from '#equipment/items/pills';
import { Server } from '#net/link/csdefmanager';
import type { c_iteminfo } from '#ui/goods/c_iteminfo';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { c_counter } from '#ui/purchase/c_counter';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/useitemtips': useitemtips;
  }
}

/** Uses some of a stack; it stays open while there are more. */
export class useitemtips extends basetip {
  info_item!: c_iteminfo;
  text_desc!: Label;
  count_use!: c_counter;
  btn_getway!: Button;
  btn_use!: Button;
  #itemID = 0;

  override receive(itemID: number): void {
    this.#itemID = itemID;
    this.count_use.accept = (wanted) => this.#accept(wanted);
    this.onPress(this.btn_getway, () => obtainmanager.instance.showObtainTip(itemID));
    this.onPress(this.btn_use, () => Server.Item.openBox(itemID, this.count_use.count, 0));
    for (const event of [NET_EVT.PLAYER_BUY_ITEM, NET_EVT.ITEM_OPEN_BOX]) {
      this.addEvt(event, () => this.count_use.show(1));
    }
    this.redraw();
  }

  get #owned(): number {
    return itemmanager.instance.getItem(this.#itemID).getCount();
  }

  override redraw(): void {
    if (this.#owned <= 0) {
      this.hide();
      return;
    }
    const item = itemmanager.instance.getItem(this.#itemID);
    const { name, instruction } = item.getBase()!;
    this.setTitle(name);
    this.info_item.show(item);
    this.text_desc.text = instruction;
    this.count_use.recount();
  }

  #accept(wanted: number): number {
    if (wanted < 1) tipsmanager.instance.flyMsg(text(421003));
    const most = roomFor(itemmanager.instance.getItem(this.#itemID))?.count ?? commondefine.G_CAN_USE_ITEM_COUNT;
    return Math.max(1, Math.min(Math.floor(wanted), this.#owned, most, commondefine.G_CAN_USE_ITEM_COUNT));
  }
}
