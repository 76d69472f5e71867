import { clientdb } from '#data/tables/clientdb';
import { CAMPS } from '#heroes/hero/camps';
import { godwillcell } from '#shop/godwill/godwillcell';
import type { herogate } from '#ui/growth/herogate';
import type { pxlistview } from '#ui/lists/pxlistview';
import { baseview } from '#ui/views/baseview';
import type { c_uitablist } from '#ui/views/c_uitablist';

/** Heroes whose soul jades the player can exchange for summon tickets, a page for each camp. */
export class godwillview extends baseview {
  override covers = true;
  tabs_pages!: c_uitablist;
  gate_hero!: herogate;
  lv_heroes!: pxlistview;
  #page = 0;

  override onLoad(): void {
    super.onLoad();
    this.tabs_pages.setTabTitleList(CAMPS);
    this.tabs_pages.setTabClickFunc((index) => this.#turn(index));
    this.tabs_pages.gotoTab(0);
  }

  #turn(index: number): void {
    const from = index + 1 > this.#page ? 1 : -1;
    this.#page = index + 1;
    this.redraw();
    this.gate_hero.show(clientdb.instance.getData('pet')![this.#heroes[0].lockPetID].drawCode, from);
  }

  /** The rarest come first. */
  get #heroes() {
    return clientdb.instance.getPetChallengeList(this.#page).reverse();
  }

  override redraw(): void {
    this.lv_heroes.show(this.#heroes, godwillcell, (cell, row) => cell.setData(row));
  }
}
