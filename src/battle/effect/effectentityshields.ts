import { effectentity } from '#battle/effect/effectentity';
import type { DamageInfo } from '#battle/world/cacudamage';

/**
 * Takes the owner's damage until it breaks: 1 flat, 2 a share of what (1 the owner's life, 2 the source's, 3 the source's
 * attack), 3 the share; 4 a share of what it takes heals; 5: 1 it leaves its buff when it breaks; 6 display, which goes with it.
 */
export class effectentityshields extends effectentity {
  static readonly groupID = 9;
  #left = 0;

  /** What it still takes. */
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
