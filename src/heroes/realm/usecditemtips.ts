import { commondefine } from '#data/commondefine';
import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { coolingCost, coolingLeft, secondsFor, timeText } from '#heroes/realm/cooling';
import { Server } from '#net/link/csdefmanager';
import type { c_icon } from '#ui/icons/c_icon';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { c_counter } from '#ui/purchase/c_counter';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/actor/usecditemtips': usecditemtips;
  }
}

/** Shortens the wait after a failed tribulation; the player chooses the number of talismans. */
export class usecditemtips extends basetip {
  icon_item!: c_icon;
  text_name!: Label;
  text_desc!: Label;
  count_use!: c_counter;
  btn_getway!: Button;
  btn_use!: Button;

  override onLoad(): void {
    super.onLoad();
    const { itemId } = coolingCost(2);
    this.count_use.accept = (wanted) => this.#accept(wanted);
    this.onPress(this.btn_getway, () => obtainmanager.instance.showObtainTip(itemId));
    this.onPress(this.btn_use, this.#use);
    for (const event of [NET_EVT.PET_RECOVER, NET_EVT.PLAYER_BUY_ITEM, NET_EVT.ITEM_OPEN_BOX]) {
      this.addEvt(event, () => (this.count_use.count = 1));
    }
    // The remaining wait gets shorter.
    this.schedule(() => this.redraw(), 1);
    this.redraw();
  }

  override redraw(): void {
    if (!coolingLeft()) {
      this.hide();
      return;
    }
    const record = this.icon_item.setItemId(coolingCost(2).itemId);
    this.icon_item.setCount(this.#owned);
    this.text_name.text = record?.getBase().name ?? '';
    this.count_use.recount();
  }

  get #owned(): number {
    return this.icon_item.getData()?.getCount?.() ?? 0;
  }

  #accept(wanted: number): number {
    if (wanted < 1) tipsmanager.instance.flyMsg(text(421003));
    const most = Math.min(this.#owned, coolingCost(2).need, commondefine.G_CAN_BUY_ITEM_COUNT);
    const count = Math.min(most, Math.max(1, Math.floor(wanted)));
    this.text_desc.text = text(400970) + timeText(secondsFor(2) * count);
    return count;
  }

  #use(): void {
    const { count } = this.count_use;
    if (!count) tipsmanager.instance.flyMsg(text(421003));
    else Server.Pet.recover(2, count);
  }
}
