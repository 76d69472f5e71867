import { effectentity } from '#battle/effect/effectentity';
import type { DamageInfo } from '#battle/world/cacudamage';

/** Weakens the next blows. 1: how many; 2: by what share; 3, 4: attribute and bonus for each one left; 5: display. */
export class effectentityblock extends effectentity {
  static readonly groupID = 14;
  #left = this.number(1);
  #bonus = 0;

  override active(): void {
    this.#strengthen();
    this.buff.showEftRes(this.number(5));
  }

  override calcEffectDamage(info: DamageInfo): void {
    if (this.#left > 0) {
      this.#left--;
      info.dmg *= 1 - this.number(2) / 10000;
    }
    this.#strengthen();
    if (!this.#left) this.buff.removeSelf();
  }

  override destroy(): void {
    this.#left = 0;
    this.#strengthen();
  }

  #strengthen(): void {
    const bonus = this.#left * this.number(4);
    this.owner.attrPart.addAttr(this.number(3), bonus - this.#bonus);
    this.#bonus = bonus;
  }
}
