import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { showAwake } from '#heroes/awakening/awakemark';
import {
  type AwakePick,
  copiesFor,
  countPicks,
  firstPicks,
  isChosen,
  materialsOf,
  nextAwakening,
} from '#heroes/awakening/awakening';
import { awakeslot } from '#heroes/awakening/awakeslot';
import type { petdata } from '#heroes/hero/petdata';
import { showStep, showSupport } from '#heroes/raising/steprows';
import { Server } from '#net/link/csdefmanager';
import type { eftchangecell } from '#ui/attributes/eftchangecell';
import { caption } from '#ui/blocks';
import { spendOn } from '#ui/growth/spend';
import { AWAKENING, c_skillicon } from '#ui/icons/kinds/c_skillicon';
import { countOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { basepagecontent } from '#ui/views/basepagecontent';

const db = clientdb.instance;
const tips = tipsmanager.instance;

/** A hero awakens for gold and copies. Each awakening makes him help the protagonist more. */
export class layer_geniusawake extends basepagecontent {
  node_starnow!: Node;
  node_starnext!: Node;
  img_jiantou!: Sprite;
  eft_support!: eftchangecell;
  node_step!: Node;
  node_skill!: Node;
  node_skill_1!: Node;
  node_skill_2!: Node;
  text_skillNull!: Label;
  node_items!: Node;
  btn_awake!: Button;
  node_next!: Node;
  node_max!: Node;
  #hero!: petdata;
  /** The hero's awakening when the page was last drawn. */
  #awake = 0;
  /** What was chosen for each material, by its number. */
  #choose: Record<number, AwakePick[]> = {};
  /** Chosen by the player: never changed automatically. */
  #isChosen = false;

  override onLoad(): void {
    super.onLoad();
    spendOn(this.btn_awake, {
      allowed: () => this.#isAllowed(),
      costs: () => this.#materials().filter(({ itemId }) => !isChosen(itemId)),
      send: () => this.#send(),
    });
    this.addEvt(NET_EVT.PET_AWAKE, () => this.node.live && this.#draw(true));
  }

  override updatePage(hero: petdata): void {
    if (hero !== this.#hero) {
      this.#awake = hero.getAwake();
      this.#isChosen = false;
    }
    this.#hero = hero;
    this.redraw();
  }

  override redraw(): void {
    this.#draw(false);
  }

  get #row() {
    return nextAwakening(this.#hero);
  }

  #materials(): Cost[] {
    return materialsOf(this.#row);
  }

  #isReady(): boolean {
    return this.#hero.getBigGrade() >= (this.#row?.lockGrade ?? 0);
  }

  #isAllowed(): boolean {
    const isFull = this.#materials().every(
      ({ itemId, need }, i) => !isChosen(itemId) || countPicks(this.#choose[i + 1]) >= need,
    );
    if (!this.#isReady()) tips.refuse(text(203865, this.#row!.lockGrade));
    else if (!isFull) tips.refuse(text(101103));
    else return true;
    return false;
  }

  #send(): boolean {
    const picks = Object.values(this.#choose).flat();
    const pet = picks.flatMap(({ petID }) => petID ?? []);
    const item = picks.flatMap((pick) => ('itemID' in pick ? { id: pick.itemID, num: pick.count } : []));
    return Server.Pet.awake(this.#hero.getID(), { pet, item });
  }

  #draw(grew: boolean): void {
    const hero = this.#hero;
    const awake = hero.getAwake();
    if (awake > this.#awake) {
      this.#isChosen = false;
      tips.showAwakeSuccessTip(hero);
    }
    this.#awake = awake;
    const next = this.#row ? hero.after({ awake: { level: awake + 1 } }) : null;
    showAwake(this.node_starnow, hero.baseQuality, awake);
    showAwake(this.node_starnext, hero.baseQuality, awake + 1);
    showSupport(this.eft_support, hero, next);
    showStep(this.node_step, hero, next, grew);
    this.node_starnext.active = this.img_jiantou.active = this.node_next.active = !!next;
    this.node_max.active = !next;
    this.#showSkill();
    if (!this.#isChosen) this.#choose = firstPicks(hero);
    this.#showMaterials();
    caption(this.btn_awake, this.#isReady() ? text(101200) : text(203865, this.#row!.lockGrade));
  }

  #showSkill(): void {
    const { skillList } = db.getAwakeViewShowSkillByPetData(this.#hero);
    const [now, next] = skillList;
    this.node_skill.active = !!next;
    this.text_skillNull.node.active = !next;
    if (!next) return;
    for (const [node, shown] of [[this.node_skill_1, now] as const, [this.node_skill_2, next] as const]) {
      const icon = node.getComponent(c_skillicon)!;
      const awake = shown?.awakeData?.awake ?? 0;
      icon.setData(this.#hero, shown?.skillData, awake, awake ? AWAKENING : undefined);
      icon.showGray(shown === next);
    }
  }

  #copiesFor(material: number, slot: number): petdata[] {
    return copiesFor({ itemID: material, pet: this.#hero, choose: this.#choose, idx: slot });
  }

  /** How much of each material is there or chosen. */
  #showMaterials(): void {
    const materials = this.#materials();
    for (const [i, child] of this.node_items.children.entries()) {
      child.active = i < materials.length;
      if (!child.active) continue;
      const { itemId, need } = materials[i];
      const slot = child.getComponent(awakeslot)!;
      const picked = countPicks(this.#choose[i + 1]);
      slot.show(itemId, isChosen(itemId) ? picked : countOf(itemId), need);
      if (!isChosen(itemId)) continue;
      const offered = this.#copiesFor(itemId, i + 1).length;
      slot.choose(picked < need, offered >= need, () =>
        tips.showAwakeItemPreview(itemId, this.#hero, need, this.#choose, i + 1, (picks) => {
          this.#choose[i + 1] = picks;
          this.#isChosen = true;
          this.#showMaterials();
        }),
      );
    }
  }
}
