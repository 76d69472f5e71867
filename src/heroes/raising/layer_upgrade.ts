import { NET_EVT } from '#data/events/eventdef';
import { GOLD, TRAINING_PILL } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { ScrollView } from '#engine/touch/scrollview';
import type { herotraits } from '#heroes/card/herotraits';
import type { petdata } from '#heroes/hero/petdata';
import { petmanager } from '#heroes/hero/petmanager';
import { showStep } from '#heroes/raising/steprows';
import { Server } from '#net/link/csdefmanager';
import { caption } from '#ui/blocks';
import type { costlist } from '#ui/growth/costlist';
import { lacking, spendOn } from '#ui/growth/spend';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { basepagecontent } from '#ui/views/basepagecontent';

const db = clientdb.instance;
const MANY = 5;

/** Raises a companion's level; below are his skills and the effects of his awakenings. */
export class layer_upgrade extends basepagecontent {
  bar_lv!: ProgressBar;
  text_numlv!: Label;
  sv_info!: ScrollView;
  node_step!: Node;
  traits_hero!: herotraits;
  costs_step!: costlist;
  btn_uplv!: Button;
  btn_onekey!: Button;
  #hero!: petdata;

  override onLoad(): void {
    super.onLoad();
    this.#raise(this.btn_uplv, 1);
    this.#raise(this.btn_onekey, MANY);
    this.addEvt(NET_EVT.PET_UPGRADE, () => this.node.live && this.#showLevel(true));
  }

  override updatePage(hero: petdata): void {
    if (hero !== this.#hero) this.sv_info.scrollToTop();
    this.#hero = hero;
    this.redraw();
  }

  override redraw(): void {
    this.#showLevel(false);
    this.traits_hero.show(this.#hero);
  }

  #raise(button: Button, most: number): void {
    // A player who can't pay for all of them gets one.
    const count = () => (lacking(this.#price(most)) ? 1 : Math.min(most, this.#levelsLeft));
    caption(button, text(203950, most));
    spendOn(button, {
      allowed: () => this.#canRise(),
      costs: () => this.#price(count()),
      send: () => Server.Pet.upgrade(this.#hero.getID(), count()),
      repeats: most === 1,
    });
  }

  get #levelsLeft(): number {
    return petmanager.instance.getMaxLevel() - this.#hero.getLevel();
  }

  get #isAtTop(): boolean {
    return this.#levelsLeft <= 0;
  }

  #canRise(): boolean {
    if (this.#isAtTop) tipsmanager.instance.refuse(text(400047));
    return !this.#isAtTop;
  }

  #price(levels: number): Cost[] {
    const [level, quality] = [this.#hero.getLevel(), this.#hero.baseQuality];
    return [
      { itemId: TRAINING_PILL, need: db.getNeedExp(level, quality, levels) },
      { itemId: GOLD, need: db.getNeedGold(level, quality, levels) },
    ];
  }

  #showLevel(grew: boolean): void {
    const level = this.#hero.getLevel();
    const most = petmanager.instance.getMaxLevel();
    this.text_numlv.text = `${level}/${most}`;
    this.bar_lv.progress = level / most;
    showStep(this.node_step, this.#hero, this.#isAtTop ? null : this.#hero.after({ level: level + 1 }), grew);
    this.costs_step.show(this.#isAtTop ? [] : this.#price(1));
  }
}
