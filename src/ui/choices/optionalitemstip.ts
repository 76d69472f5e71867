import { text } from '#data/text';
import type { Button } from '#engine/touch/button';
import type { c_icon } from '#ui/icons/c_icon';
import { type choicelist, MOST_CHOICES } from '#ui/lists/choicelist';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/optionalitemstip': optionalitemstip;
  }
}

export interface Reward {
  objectID: number;
  objectNum: number;
  /** The player chose it before. */
  isChose?: unknown;
}

interface Offer {
  data?: { canChoiceList?: readonly Reward[] };
  callback?: (goods: { objectID: number; objectNum: number }) => void;
}

/** The player picks one of several rewards; a second tap on it cancels that. */
export class optionalitemstip extends basetip {
  icon_selected!: c_icon;
  lv_item!: choicelist;
  btn_ok!: Button;
  #rewards: readonly Reward[] = [];
  #picked = -1;

  override receive({ data, callback }: Offer): void {
    this.#rewards = (data?.canChoiceList ?? []).filter((reward) => reward.objectID && reward.objectNum);
    this.#pick(this.#rewards.findIndex((reward) => reward.isChose));
    this.frame!.fitList(this.lv_item, MOST_CHOICES);
    this.icon_selected.enableIconClick(() => this.#pick(-1));
    this.onPress(this.btn_ok, () => {
      this.hide();
      const reward = this.#rewards[this.#picked];
      if (!reward) tipsmanager.instance.flyMsg(text(400043));
      else callback?.({ objectID: reward.objectID, objectNum: reward.objectNum });
    });
  }

  #pick(index: number): void {
    this.#picked = index;
    const goods = this.#rewards.map(({ objectID, objectNum }) => ({ id: objectID, count: objectNum }));
    this.lv_item.showChoices(goods, index, (tapped) => this.#pick(tapped === this.#picked ? -1 : tapped));
    const { icon_selected } = this;
    if (!goods[index]) icon_selected.showAdd();
    else {
      icon_selected.setItemId(goods[index].id);
      icon_selected.setCount(goods[index].count);
    }
  }
}
