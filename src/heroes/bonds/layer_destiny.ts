import { NET_EVT } from '#data/events/eventdef';
import { requests } from '#data/requests';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { BONDS, type Bond, bondsOf } from '#heroes/bonds/bonds';
import { cell_jiban } from '#heroes/bonds/cell_jiban';
import { cell_jiban2 } from '#heroes/bonds/cell_jiban2';
import type { petdata } from '#heroes/hero/petdata';
import { Server } from '#net/link/csdefmanager';
import { burst } from '#ui/growth/burst';
import type { costlist } from '#ui/growth/costlist';
import { canPay } from '#ui/growth/spend';
import type { pxlistview } from '#ui/lists/pxlistview';
import { askFrom } from '#ui/nodes/lockbutton';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { basepagecontent } from '#ui/views/basepagecontent';

const tips = tipsmanager.instance;
const { PET_LOCK_DESTINY, PET_RANDOM_DESTINY, PET_SAVE_DESTINY } = NET_EVT;

enum Page {
  Active = 1,
  Inactive = 2,
  All = 3,
}

/** A hero's bonds with others: unlocked by awakening, and rolled anew until the right ones are there. */
export class layer_destiny extends basepagecontent {
  node_pages!: Node;
  text_title!: Label;
  text_none!: Label;
  lv_bonds!: pxlistview;
  lv_rolls!: pxlistview;
  costs_roll!: costlist;
  btn_lock!: Button;
  btn_random!: Button;
  btn_save!: Button;
  #hero!: petdata;
  #page = Page.All;
  /** Numbers of the chosen bonds, from 1 on. */
  #selected: number[] = [];

  override onLoad(): void {
    super.onLoad();
    for (const [i, button] of this.node_pages.children.entries()) this.onPress(button, () => this.#turnTo(i + 1));
    this.onPress(this.btn_lock, this.#unlock);
    this.onPress(this.btn_random, this.#roll);
    this.onPress(this.btn_save, this.#save);
    this.addEvt(PET_LOCK_DESTINY, ({ index }) => {
      this.#tell(203696);
      const cell = this.lv_bonds.getItemByIdx(index - 1);
      if (cell) burst(cell, 300);
    });
    this.addEvt(PET_RANDOM_DESTINY, () => this.#tell(203697));
    this.addEvt(PET_SAVE_DESTINY, () => {
      this.#selected = [];
      this.#tell(203698);
    });
  }

  #tell(done: number): void {
    tips.flyMsg(text(done) + text(102078));
    this.redraw();
  }

  override updatePage(hero: petdata): void {
    if (hero !== this.#hero) this.#selected = [];
    this.#hero = hero;
    this.redraw();
  }

  #turnTo(page: Page): void {
    this.#page = page;
    this.#selected = [];
    this.redraw();
  }

  override redraw(): void {
    const bonds = bondsOf(this.#hero);
    const isAll = this.#page === Page.All;
    const shown = bonds.filter(({ isActive }) => isActive === (this.#page === Page.Active));
    for (const [i, button] of this.node_pages.children.entries()) button.opacity = i + 1 === this.#page ? 255 : PALE;
    this.text_title.text = text(isAll ? 203633 : 203634);
    this.text_none.active = !isAll && !shown.length;
    this.lv_bonds.active = isAll;
    this.lv_rolls.active = !isAll;
    if (isAll) this.lv_bonds.show(BONDS, cell_jiban, (cell, _, i) => cell.setData(this.#hero, i, bonds[i]));
    else this.#showRolls(shown, bonds);
    this.btn_lock.active = isAll && bonds.length < BONDS.length;
    this.btn_random.active = !isAll && shown.length > 0;
    this.costs_roll.active = this.btn_random.active && this.#selected.length > 0;
    this.btn_save.active = !isAll && shown.some(({ pet2 }) => pet2.length);
    this.btn_random.node.x = this.btn_save.active ? -BESIDE : 0;
    this.costs_roll.show([this.#cost]);
  }

  #showRolls(shown: readonly Bond[], bonds: readonly Bond[]): void {
    this.lv_rolls.show(shown, cell_jiban2, (cell, bond) => {
      const number = bonds.indexOf(bond) + 1;
      cell.setData(this.#hero, bond, this.#selected.includes(number));
      this.onPress(cell.node, () => {
        const others = this.#selected.filter((one) => one !== number);
        this.#selected = others.length < this.#selected.length ? others : [...others, number];
        this.redraw();
      });
    });
  }

  get #cost() {
    return { itemId: setting('pet_Destiny_item'), need: this.#selected.length };
  }

  #unlock(): void {
    const next = BONDS[this.#hero.getData().destiny_list.length];
    const need = setting(`petStarLv_Destiny_open${next}`);
    if (this.#hero.getAwake() < need) tips.refuse(text(203907, need));
    else Server.Pet.lockDestiny(this.#hero.getID());
  }

  #roll(): void {
    if (!this.#selected.length) {
      tips.refuse(text(203860));
      return;
    }
    if (!canPay([this.#cost])) return;
    const numbers = this.#selected;
    const roll = () => requests.use(this.#hero) && Server.Pet.randomDestiny(this.#hero.getID(), numbers);
    const bonds = bondsOf(this.#hero);
    if (!numbers.some((number) => bonds[number - 1].canBecomeActive)) roll();
    else {
      const answer = (button: number) => button === 2 && this.valid && askFrom(this.btn_random, roll);
      tips.showConfirm(answer, null, text(203986), text(120019), text(203639));
    }
  }

  #save(): void {
    const bonds = bondsOf(this.#hero);
    const rolled = this.#selected.filter((number) => bonds[number - 1].pet2.length);
    if (rolled.length) {
      // Waits for the answer to a running roll: its result must be visible before it is saved.
      if (requests.use(this.#hero)) Server.Pet.saveDestiny(this.#hero.getID(), rolled);
    } else if (!this.#selected.length) tips.refuse(text(203908));
    else {
      this.#selected = [];
      this.redraw();
    }
  }
}

/** Opacity of the pages that aren't chosen. */
const PALE = 140;
const BESIDE = 160;
