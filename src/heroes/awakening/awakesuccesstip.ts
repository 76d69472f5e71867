import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { showAwake } from '#heroes/awakening/awakemark';
import type { petdata } from '#heroes/hero/petdata';
import { herorisen } from '#heroes/raising/herorisen';
import { showSupport } from '#heroes/raising/steprows';
import type { eftchangecell } from '#ui/attributes/eftchangecell';
import { AWAKENING, c_skillicon } from '#ui/icons/kinds/c_skillicon';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/awakesuccesstip': awakesuccesstip;
  }
}

const db = clientdb.instance;

/** A hero has awakened: his stars, how much more he helps, and what he has learnt. */
export class awakesuccesstip extends herorisen {
  node_starnow!: Node;
  node_starnext!: Node;
  eft_support!: eftchangecell;
  eft_grade!: eftchangecell;
  node_skill!: Node;
  node_icon!: Node;
  text_skillName!: Label;

  override receive(hero: petdata): void {
    const { baseQuality } = hero;
    const awake = hero.getAwake();
    const before = hero.after({ awake: { level: awake - 1 } });
    this.celebrate(hero, before);
    showAwake(this.node_starnow, baseQuality, awake - 1);
    showAwake(this.node_starnext, baseQuality, awake);
    showSupport(this.eft_support, before, hero);
    const cap = (starLv: number) => db.find('petstarlockgrade', { starLv })?.[`lockGrade${baseQuality as 4}`] ?? 0;
    this.eft_grade.setShowData(text(203799), cap(awake - 1), cap(awake));
    this.#showSkill(hero);
  }

  /** What this awakening has taught him. */
  #showSkill(hero: petdata): void {
    const learnt = db.getNeedShowSkillByPetID(hero).find(({ awakeData }) => awakeData?.awake === hero.getAwake());
    this.node_skill.active = !!learnt;
    if (!learnt) return;
    this.node_icon.getComponent(c_skillicon)!.setData(hero, learnt.skillData, hero.getAwake(), AWAKENING);
    this.text_skillName.text = learnt.skillData!.name;
  }
}
