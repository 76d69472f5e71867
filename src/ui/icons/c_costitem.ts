import type { Cost } from '#data/tools/costs';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { RichText } from '#engine/text/richtext';
import { colour } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { recordOf } from '#ui/icons/recordof';
import { stockText } from '#ui/icons/stocktext';
import { basecomponent } from '#ui/nodes/basecomponent';
import { passingNote } from '#ui/nodes/passingnote';
import { obtainmanager } from '#ui/obtain/obtainmanager';

/** One thing of a price, and how much of it the player has. A tap shows where to get more. */
export class c_costitem extends basecomponent {
  icon_ts!: c_icon;
  text_name!: Label;
  text_have!: RichText;
  img_more!: Sprite;
  /** Right end of the number that shows how much was spent. */
  spentAt: readonly [x: number, y: number] = [139, 17];
  #cost: Cost | null = null;
  /** What the player had at the last redraw. */
  #had = 0;
  #chosen: (() => void) | null = null;

  override onLoad(): void {
    super.onLoad();
    this.icon_ts.setNoClicking();
    this.onPress(this.node, this.#tap);
    this.redrawSoon();
  }

  setData(cost: Cost): void {
    this.#had = cost.itemId === this.#cost?.itemId ? this.#had : 0;
    this.#cost = cost;
    this.icon_ts.setItemId(cost.itemId);
    this.text_name.text = this.icon_ts.getData()?.getBase().name ?? '';
    this.redraw();
  }

  /** What is spent while the cell is hidden isn't shown later. */
  override onDisable(): void {
    this.#had = 0;
  }

  /** Also shows how much was spent since the last redraw. */
  override redraw(): void {
    const cost = this.#cost;
    if (!cost) return;
    const spent = this.#had - this.owned;
    if (spent > 0) {
      passingNote(this.node, `-${spent}`, { at: this.spentAt, anchor: 1, color: colour.cinnabar });
    }
    this.#had = this.owned;
    this.text_have.text = stockText(this.owned, cost.need);
    this.img_more.active = !this.isEnough();
  }

  get owned(): number {
    return (this.#cost && recordOf(this.#cost.itemId)?.getCount()) ?? 0;
  }

  /** `showWay`: if there is too little, opens the popup that tells where to get more. */
  isEnough(showWay = false): boolean {
    const cost = this.#cost;
    if (!cost || this.owned >= cost.need) return true;
    if (showWay) obtainmanager.instance.showObtainTip(cost.itemId);
    return false;
  }

  /** Shows an empty slot for which the player has to choose something. */
  showAdd(): void {
    this.#cost = null;
    this.icon_ts.showAdd();
    this.text_name.text = this.text_have.text = '???';
    this.img_more.active = false;
  }

  /** Replaces what a tap does. */
  setCallBack(callback: (() => void) | null): void {
    this.#chosen = callback;
  }

  setSelect(on: boolean): void {
    this.icon_ts.setChecked(on);
  }

  #tap(): void {
    if (this.#chosen) this.#chosen();
    else if (this.#cost) obtainmanager.instance.showObtainTip(this.#cost.itemId);
  }
}
