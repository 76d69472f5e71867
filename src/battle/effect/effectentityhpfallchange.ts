import { effectentity } from '#battle/effect/effectentity';

/** Raises an attribute as the owner loses life. 1: share of life per step; 2: attribute; 3: how much per step. */
export class effectentityhpfallchange extends effectentity {
  static readonly groupID = 18;
  #bonus = 0;

  override checkHpFallChange(): void {
    const { hp, curHp } = this.owner.attrPart;
    const steps = Math.floor(((hp - curHp) * 10000) / (hp * this.number(1)));
    this.#raise(Number.isFinite(steps) ? steps * this.number(3) : 0);
  }

  override destroy(): void {
    this.#raise(0);
  }

  #raise(bonus: number): void {
    if (bonus !== this.#bonus) this.owner.attrPart.addAttr(this.number(2), bonus - this.#bonus);
    this.#bonus = bonus;
  }
}
