import { text } from '#data/text';
import type { Button } from '#engine/touch/button';
import type { Goods } from '#ui/goods/goods';
import { type choicelist, MOST_CHOICES } from '#ui/lists/choicelist';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/activitychoosetip37': activitychoosetip37;
  }
}

interface Choice {
  goods: readonly Goods[];
  /** Places in `goods` from 1, 0 for an empty slot. */
  chosen: readonly number[];
  choose(places: readonly number[]): void;
}

/** Fills all slots with things to choose from. */
export class activitychoosetip37 extends basetip {
  lv_item!: choicelist;
  btn_ok!: Button;
  btn_cancel!: Button;

  override receive({ goods, chosen, choose }: Choice): void {
    const slots = [...chosen];
    const show = () =>
      this.lv_item.showChoices(
        goods,
        slots.map((place) => place - 1),
        (index) => {
          toggle(slots, index + 1);
          show();
        },
      );
    this.setCanTouchMask(false);
    show();
    this.frame!.fitList(this.lv_item, MOST_CHOICES);
    this.onPress(this.btn_cancel, () => this.hide());
    this.onPress(this.btn_ok, () => {
      if (slots.includes(0)) {
        tipsmanager.instance.refuse(text(400418));
        return;
      }
      choose(slots);
      this.hide();
    });
  }
}

/** Takes the thing out of its slot, or puts it into the first empty one. */
function toggle(slots: number[], place: number): void {
  const [held, free] = [slots.indexOf(place), slots.indexOf(0)];
  if (held >= 0) slots[held] = 0;
  else if (free >= 0) slots[free] = place;
  else tipsmanager.instance.refuse(text(400417));
}
