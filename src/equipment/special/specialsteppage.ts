import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { node, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { specialequipmanager } from '#equipment/special/specialequipmanager';
import { starSkill, type starskill } from '#equipment/special/starskill';
import { changesOf, level, type Step, star, surmount } from '#equipment/special/steps';
import type { petdata } from '#heroes/hero/petdata';
import { changeList, type changelist } from '#ui/attributes/changelist';
import { changeRow } from '#ui/attributes/changerow';
import type { eftchangecell } from '#ui/attributes/eftchangecell';
import { caption, largeGoldButton, paperTitle } from '#ui/blocks';
import { costList, type costlist } from '#ui/growth/costlist';
import { reachedTop } from '#ui/growth/reachedtop';
import { spendOn } from '#ui/growth/spend';
import { basepagecontent } from '#ui/views/basepagecontent';

const { SPECIAL_EQUIP_INTENSIFY, SPECIAL_EQUIP_BROKEN_MIRROR, SPECIAL_EQUIP_AWAKE, SPECIAL_EQUIP_REBORN } = NET_EVT;

/** The next step of special equipment: what it adds, and what it costs. */
export class specialsteppage extends basepagecontent {
  text_title!: Label;
  eft_cap!: eftchangecell;
  skill_next!: starskill;
  lv_changes!: changelist;
  costs_step!: costlist;
  btn_upgrade!: Button;
  node_step!: Node;
  node_max!: Node;
  /** The page is for stars; otherwise for levels and stages. */
  isStar = false;
  #hero!: petdata;

  override onLoad(): void {
    super.onLoad();
    spendOn(this.btn_upgrade, {
      costs: () => this.#step.costs(this.#hero),
      send: () => this.#step.send(this.#hero),
      repeats: !this.isStar,
    });
    for (const event of [
      SPECIAL_EQUIP_INTENSIFY,
      SPECIAL_EQUIP_BROKEN_MIRROR,
      SPECIAL_EQUIP_AWAKE,
      SPECIAL_EQUIP_REBORN,
    ])
      this.addEvt(event, () => this.node.live && this.#draw(event !== SPECIAL_EQUIP_REBORN));
  }

  override updatePage(hero: petdata): void {
    this.#hero = hero;
    this.redraw();
  }

  override redraw(): void {
    this.#draw(false);
  }

  get #step(): Step {
    if (this.isStar) return star;
    return specialequipmanager.instance.isMaxLevelAndQuality(this.#hero) ? surmount : level;
  }

  #draw(grew: boolean): void {
    const [hero, step] = [this.#hero, this.#step];
    const isTop = step.isTop(hero);
    const [now, next] = step.effects(hero);
    const caps = step.caps?.(hero);
    // Holding the button doesn't pay for another kind of step.
    if (grew && step === surmount) this.btn_upgrade.release();
    this.text_title.text = text(step.title);
    caption(this.btn_upgrade, text(step.words));
    this.eft_cap.active = !!caps;
    if (caps) this.eft_cap.setShowData('等级上限', ...caps);
    this.skill_next.show(this.isStar ? specialequipmanager.instance.getNextSkill(hero) : undefined);
    this.lv_changes.showChanges(changesOf(now, isTop ? now : next), grew);
    this.node_step.active = !isTop;
    this.node_max.active = isTop;
    if (!isTop) this.costs_step.show(step.costs(hero));
  }
}

export const specialStepPage = (name: string, { isStar = false, top }: { isStar?: boolean; top: number }): Node =>
  node(
    name,
    { with: part(specialsteppage, { isStar }) },
    paperTitle('text_title', '', { at: [0, -118] }),
    changeList('lv_changes', { at: [0, -250] }),
    changeRow('eft_cap', { at: [0, -372] }),
    starSkill('skill_next', { at: [0, -384] }),
    node(
      'node_step',
      {},
      costList('costs_step', { at: [0, -450] }),
      largeGoldButton('btn_upgrade', '', { at: [0, -560] }),
    ),
    reachedTop(top, [0, -508]),
  );
