import { effectentity } from '#battle/effect/effectentity';
import { clientdb } from '#data/tables/clientdb';

/** Instruments of one school strengthen the owner: 1 the school; the attribute 2 rises by 3 for each, up to 4. */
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
