import { commondefine } from '#data/commondefine';
import { NET_EVT } from '#data/events/eventdef';
import { GOLD } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { RichText } from '#engine/text/richtext';
import type { Button } from '#engine/touch/button';
import { showAwake } from '#heroes/awakening/awakemark';
import type { petdata } from '#heroes/hero/petdata';
import { gradenode } from '#heroes/raising/gradenode';
import { showStep } from '#heroes/raising/steprows';
import { Server } from '#net/link/csdefmanager';
import { caption } from '#ui/blocks';
import type { costlist } from '#ui/growth/costlist';
import { spendOn } from '#ui/growth/spend';
import { stockText } from '#ui/icons/stocktext';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { basepagecontent } from '#ui/views/basepagecontent';

const db = clientdb.instance;
const tips = tipsmanager.instance;
const { PET_GRADE_NEED_TIME: STEPS } = commondefine;

/** A hero's grade: eight steps light the points on the gate, the ninth completes it. */
export class layer_grade extends basepagecontent {
  node_points!: Node;
  node_step!: Node;
  node_stars!: Node;
  text_lv!: RichText;
  node_awake!: Node;
  text_ready!: Label;
  costs_step!: costlist;
  btn_grade!: Button;
  node_next!: Node;
  node_max!: Node;
  #hero!: petdata;
  /** Grades that were complete when it was drawn last. */
  #complete = 0;

  override onLoad(): void {
    super.onLoad();
    spendOn(this.btn_grade, {
      allowed: () => this.#isAllowed(),
      costs: () => this.#price(),
      send: () => Server.Pet.advanceGrade(this.#hero.getID()),
      repeats: true,
    });
    this.addEvt(NET_EVT.PET_ADVANCE_GRADE, () => this.node.live && this.#draw(true));
  }

  override updatePage(hero: petdata): void {
    if (hero !== this.#hero) this.#complete = hero.getBigGrade();
    this.#hero = hero;
    this.redraw();
  }

  override redraw(): void {
    this.#draw(false);
  }

  #celebrate(): void {
    this.btn_grade.release();
    tips.showGradeSuccessTip(this.#hero);
  }

  /** Level and awakening that the present grade asks for. */
  get #needs(): { level: number; awake: number } {
    const { baseQuality } = this.#hero;
    const grade = this.#hero.getBigGrade();
    const caps = db.rows('petstarlockgrade');
    return {
      level: db.getData('petgradelocklv')![grade].level,
      awake: caps.find((row) => row[`lockGrade${baseQuality as 4}`] > grade)!.starLv,
    };
  }

  get #row() {
    return db.getGradeNeed(this.#hero.getBigGrade(), this.#hero.getGrade() + 1);
  }

  #price(): Cost[] {
    const quality = this.#hero.baseQuality as 4;
    const row = this.#row;
    return row
      ? [
          { itemId: row[`itemID${quality}`], need: row[`itemNum${quality}`] },
          { itemId: GOLD, need: row[`costGold${quality}`] },
        ]
      : [];
  }

  #isAllowed(): boolean {
    const { level, awake } = this.#needs;
    if (this.#hero.getLevel() < level) tips.refuse(text(203054));
    else if (this.#hero.getAwake() < awake) tips.refuse(text(203830));
    else return true;
    return false;
  }

  #draw(grew: boolean): void {
    const hero = this.#hero;
    const isLast = !this.#row;
    if (hero.getBigGrade() > this.#complete) this.#celebrate();
    this.#complete = hero.getBigGrade();
    this.node_next.active = !isLast;
    this.node_max.active = isLast;
    this.node_points.active = !isLast;
    const steps = hero.getData().grade;
    showStep(this.node_step, hero, isLast ? null : hero.after({ grade: steps + 1 }), grew);
    this.costs_step.show(this.#price());
    if (isLast) return;
    this.#showPoints();
    const { level, awake } = this.#needs;
    this.text_lv.text = stockText(hero.getLevel(), level);
    this.node_stars.active = awake > 0;
    showAwake(this.node_awake, hero.baseQuality, awake, hero.getAwake() < awake);
    const completes = hero.getGrade() === STEPS - 1;
    this.text_ready.active = completes;
    caption(this.btn_grade, text(completes ? 101225 : 107006));
  }

  #showPoints(): void {
    const quality = this.#hero.baseQuality as 4;
    const made = this.#hero.getGrade();
    for (const [i, point] of this.node_points.parts(gradenode).entries()) {
      const row = db.getGradeNeed(this.#hero.getBigGrade(), i + 1)!;
      const state = i < made ? 'lit' : i === made ? 'next' : 'dark';
      point.setData(row[`effectType${quality}1`], row[`effectValue${quality}1`], state);
    }
  }
}
