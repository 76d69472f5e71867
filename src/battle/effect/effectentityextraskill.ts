import { effectentity } from '#battle/effect/effectentity';
import { clientdb } from '#data/tables/clientdb';

/** Gives a skill. 1: `ID` of its row; 2: 1 takes it back at the end. */
export class effectentityextraskill extends effectentity {
  static readonly groupID = 13;
  readonly #skill = clientdb.instance.getSkillByCfgID(this.number(1));

  override active(): void {
    this.owner.skillPart.addSkill(this.#skill);
  }

  override destroy(): void {
    if (this.#skill && this.number(2) === 1) this.owner.skillPart.removeSkill(this.#skill.skillID);
  }
}
