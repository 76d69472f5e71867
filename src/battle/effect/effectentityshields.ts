import { effectentity } from '#battle/effect/effectentity';
import type { DamageInfo } from '#battle/world/cacudamage';

/**
 * A shield that takes the owner's damage until it breaks. 1: its strength; 2: plus a share of what (1 the owner's life,
 * 2 the source's, 3 the source's attack); 3: that share; 4: share of the damage taken that heals; 5: 1 the effect ends
 * when it breaks; 6: display, as long as it holds.
 */
export class effectentityshields extends effectentity {
  static readonly groupID = 9;
  #left = 0;

  /** Damage that it still takes. */
  get shields(): number {
    return this.#left;
  }

  override active(): void {
    const { hp, atk } = this.source.attrPart;
    const base = [0, this.owner.attrPart.hp, hp, atk][this.number(2)] ?? 0;
    this.#left = Math.ceil((base * this.number(3)) / 10000 + this.number(1));
  }

  override calcShields({ dmg, atker }: DamageInfo): number {
    if (this.#left <= 0) return 0;
    const taken = Math.min(dmg, this.#left);
    this.#left -= taken;
    const heal = Math.ceil((taken * this.number(4)) / 10000);
    if (heal > 0) this.owner.addHp(heal, atker);
    this.buff.showEftRes(this.number(6));
    if (this.#left <= 0) {
      this.buff.clearAnimEftList(this.number(6));
      if (this.number(5) === 1) this.removeSelf();
    }
    return -taken;
  }
}
