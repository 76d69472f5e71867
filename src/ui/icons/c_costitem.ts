import type { Cost } from '#data/tools/costs';
import type { Label } from '#engine/text/label';
import type { RichText } from '#engine/text/richtext';
import type { c_icon } from '#ui/icons/c_icon';
import { recordOf } from '#ui/icons/recordof';
import { stockText } from '#ui/icons/stocktext';
import { basecomponent } from '#ui/nodes/basecomponent';
import { obtainmanager } from '#ui/obtain/obtainmanager';

/** One thing that something costs: icon, name, what the player has of what is needed. */
export class c_costitem extends basecomponent {
  icon_ts!: c_icon;
  text_name!: Label;
  text_have!: RichText;
  #cost: Cost | null = null;

  /** Also for a refresh after the player's things have changed. */
  setData(cost: Cost): void {
    this.#cost = cost;
    this.icon_ts.setItemId(cost.itemId);
    this.text_name.text = this.icon_ts.getData()?.getBase().name ?? '';
    this.text_have.text = stockText(this.owned, cost.need);
  }

  get owned(): number {
    return (this.#cost && recordOf(this.#cost.itemId)?.getCount()) ?? 0;
  }

  /** `showWay` sends the player to where the missing thing comes from. */
  isEnough(showWay = false): boolean {
    const cost = this.#cost;
    if (!cost || this.owned >= cost.need) return true;
    if (showWay) obtainmanager.instance.showObtainTip(cost.itemId);
    return false;
  }

  /** An empty slot that waits for the player's choice. */
  showAdd(): void {
    this.#cost = null;
    this.icon_ts.showAdd();
    this.text_name.text = this.text_have.text = '???';
  }

  /** Takes the place of the thing's information popup. */
  setCallBack(callback: (() => void) | null): void {
    this.icon_ts.enableIconClick(callback);
  }

  setSelect(on: boolean): void {
    this.icon_ts.setChecked(on);
  }
}
