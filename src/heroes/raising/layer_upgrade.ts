import { NET_EVT } from '#data/events/eventdef';
import { GOLD, TRAINING_PILL } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { instantiate } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { TextBase } from '#engine/text/textbase';
import type { Button } from '#engine/touch/button';
import type { ScrollView } from '#engine/touch/scrollview';
import { cell_juexing } from '#heroes/awakening/cell_juexing';
import awakening from '#heroes/awakening/cell_juexing.prefab';
import { bondsOf } from '#heroes/bonds/bonds';
import { cell_jiban } from '#heroes/bonds/cell_jiban';
import type { petdata } from '#heroes/hero/petdata';
import { petmanager } from '#heroes/hero/petmanager';
import { showStep } from '#heroes/raising/steprows';
import { Server } from '#net/link/csdefmanager';
import { caption } from '#ui/blocks';
import type { costlist } from '#ui/growth/costlist';
import { lacking, spendOn } from '#ui/growth/spend';
import { AWAKENING, c_skillicon } from '#ui/icons/kinds/c_skillicon';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { basepagecontent } from '#ui/views/basepagecontent';

const db = clientdb.instance;
const MANY = 5;
/** Opacity of what he can't do yet. */
const PALE = 140;

/** A hero who has joined gains levels; below them, his skills and what his awakenings bring. */
export class layer_upgrade extends basepagecontent {
  bar_lv!: ProgressBar;
  text_numlv!: Label;
  sv_info!: ScrollView;
  node_step!: Node;
  node_skills!: Node;
  panel_juexing!: Node;
  panel_jiban!: Node;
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
    this.#showLevel(false);
    this.#showSkills();
    this.#showAwakenings();
    this.#showBonds();
  }

  #raise(button: Button, most: number): void {
    // Whoever can't pay for all of them gets one.
    const count = () => (lacking(this.#price(most)) ? 1 : most);
    caption(button, text(203950, most));
    spendOn(button, {
      allowed: () => this.#canRise(),
      costs: () => this.#price(count()),
      send: () => Server.Pet.upgrade(this.#hero.getID(), count()),
      repeats: most === 1,
    });
  }

  get #isAtTop(): boolean {
    return this.#hero.getLevel() >= petmanager.instance.getMaxLevel();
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

  #showSkills(): void {
    const skills = db.getNeedShowSkillByPetID(this.#hero).filter(({ skillData }) => skillData);
    for (const [i, place] of this.node_skills.children.entries()) {
      place.active = i < skills.length;
      if (!place.active) continue;
      const { skillData, awakeData } = skills[i];
      const awake = awakeData?.awake ?? 0;
      const icon = place.find('icon_skill')!.getComponent(c_skillicon)!;
      icon.setData(this.#hero, skillData, awake, awake ? AWAKENING : undefined);
      place.find('text_skill')!.getComponent(TextBase)!.text = skillData!.name;
      place.opacity = awake > this.#hero.getAwake() ? PALE : 255;
    }
  }

  #showAwakenings(): void {
    const rows = db.getNeedShowAwakeByPetID(this.#hero.getBase().ID);
    const list = this.panel_juexing;
    while (list.children.length < rows.length) list.add(instantiate(awakening));
    for (const [i, cell] of list.children.entries()) {
      cell.active = i < rows.length;
      if (cell.active) cell.getComponent(cell_juexing)!.setData(this.#hero, rows[i]);
    }
  }

  #showBonds(): void {
    const bonds = bondsOf(this.#hero);
    this.panel_jiban.active = bonds.length > 0;
    const [, ...cells] = this.panel_jiban.children;
    for (const [i, cell] of cells.entries()) {
      cell.active = i < bonds.length;
      if (cell.active) cell.getComponent(cell_jiban)!.setData(this.#hero, i, bonds[i]);
    }
  }
}
