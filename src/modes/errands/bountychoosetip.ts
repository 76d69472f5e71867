import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import type { Button } from '#engine/touch/button';
import { petmanager } from '#heroes/hero/petmanager';
import { ANY_CAMP, judge, type Person, placesOf } from '#modes/errands/conditions';
import { atHome } from '#modes/errands/people';
import { personcell } from '#modes/errands/personcell';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/bounty/bountychoosetip': bountychoosetip;
  }
}

interface Place {
  /** A row of `activetaskcondition`. */
  key: number;
  /** Number of the place to be filled, from 1. */
  index: number;
  /** Server ids of those in the team, by place. */
  choose: readonly (number | undefined)[];
  /** Called with the server id of the chosen hero, or with undefined to clear the place. */
  callback: (id: number | undefined) => void;
}

/** Chooses the hero for a place in a team. */
export class bountychoosetip extends basetip {
  node_camps!: Node;
  lv_item!: pxlistview;
  text_nobody!: Node;
  btn_ok!: Button;
  /** The camp whose heroes are shown; 0: all. */
  #camp = 0;
  #people: Person[] = [];
  #chosen: number | undefined;

  override onLoad(): void {
    super.onLoad();
    this.node_camps.children.forEach((tab, camp) => {
      this.onPress(tab, () => {
        this.#camp = camp;
        this.redraw();
      });
    });
  }

  override receive({ key, index, choose, callback }: Place): void {
    const conditions = clientdb.instance.getData('activetaskcondition')![key];
    const camp = placesOf(conditions)[index - 1];
    this.#chosen = choose[index - 1];
    this.#people = atHome().filter(
      (one) =>
        (one.id === this.#chosen || !choose.includes(one.id)) &&
        (camp >= ANY_CAMP || camp === one.camp) &&
        judge(conditions, [one]).needs.some(({ met }) => met),
    );
    this.onPress(this.btn_ok, () => {
      this.hide();
      callback(this.#chosen);
    });
    this.redraw();
  }

  override redraw(): void {
    this.node_camps.children.forEach((tab, camp) => {
      tab.scale = camp === this.#camp ? 1.2 : 1;
      tab.opacity = camp === this.#camp ? 255 : 140;
    });
    const shown = this.#people.filter(({ camp }) => !this.#camp || camp === this.#camp);
    this.text_nobody.active = !shown.length;
    this.lv_item.show(shown, personcell, (cell, { id }) => {
      cell.show(petmanager.instance.getPetBySvrID(id)!, id === this.#chosen);
      // A second tap takes the choice back.
      cell.icon_hero.enableIconClick(() => {
        this.#chosen = id === this.#chosen ? undefined : id;
        this.redraw();
      });
    });
  }
}
