import { effectentity } from '#battle/effect/effectentity';

/** Changes an attribute. 1: which; 2, 3: the least and the most, at random; 4: 1 takes it back at the end. */
export class effectentityattr extends effectentity {
  static readonly groupID = 1;
  #value = 0;

  override active(): void {
    const [least, most] = [this.number(2), this.number(3)];
    this.#value = Math.round(least + (most - least) * this.battle.random.free());
    this.owner.attrPart.addAttr(this.number(1), this.#value);
  }

  override destroy(): void {
    if (this.number(4) === 1) this.owner.attrPart.addAttr(this.number(1), -this.#value);
  }
}
