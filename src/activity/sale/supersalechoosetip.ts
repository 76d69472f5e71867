import type { Button } from '#engine/touch/button';
import { type choicelist, MOST_CHOICES } from '#ui/lists/choicelist';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/supersalechoosetip': supersalechoosetip;
  }
}

interface Choice {
  heroList: readonly number[];
  chooseId: number;
  /** Gets 0 when the player wants none of them. */
  callBack: (hero: number) => void;
}

/** Chooses one of several heroes; a second tap on him takes the choice back. */
export class supersalechoosetip extends basetip {
  lv_item!: choicelist;
  btn_ok!: Button;

  override receive({ heroList, chooseId, callBack }: Choice): void {
    let chosen = heroList.indexOf(chooseId);
    const heroes = heroList.map((id) => ({ id }));
    const show = () =>
      this.lv_item.showChoices(heroes, chosen, (index) => {
        chosen = index === chosen ? -1 : index;
        show();
      });
    show();
    this.frame!.fitList(this.lv_item, MOST_CHOICES);
    this.onPress(this.btn_ok, () => {
      callBack(heroList[chosen] ?? 0);
      this.hide();
    });
  }
}
