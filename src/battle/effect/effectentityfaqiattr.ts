import { effectentity } from '#battle/effect/effectentity';
import { clientdb } from '#data/tables/clientdb';

/** Raises an attribute for each instrument of a school. 1: school; 2: attribute; 3: how much for each; 4: limit. */
export class effectentityfaqiattr extends effectentity {
  static readonly groupID = 26;
  #value = 0;

  override active(): void {
    const [school, each, bound] = [this.number(1), this.number(3), this.number(4)];
    const { skillIDList } = this.owner.skillPart;
    const count = skillIDList.filter((id) => clientdb.instance.getSkillCfg(id, 1)?.faqiType === school).length;
    this.#value = each > 0 ? Math.min(count * each, bound) : Math.max(count * each, bound);
    this.owner.attrPart.addAttr(this.number(2), this.#value);
  }

  override destroy(): void {
    this.owner.attrPart.addAttr(this.number(2), -this.#value);
  }
}
