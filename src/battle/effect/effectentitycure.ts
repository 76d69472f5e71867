import { effectentity } from '#battle/effect/effectentity';

/**
 * Heals the owner at once and then periodically. 1: a share of what (1 its life, 2 the source's attack, else the life
 * that it has lost); 2: the share; 3: added to it; 4: steps of the battle between two.
 */
export class effectentitycure extends effectentity {
  static readonly groupID = 5;
  readonly #period = this.number(4);
  #steps = 0;

  override active(): void {
    this.#heal();
  }

  override onTimer(): void {
    if (++this.#steps < this.#period) return;
    this.#steps = 0;
    this.#heal();
  }

  #heal(): void {
    const { owner, source } = this;
    const { hp, curHp } = owner.attrPart;
    const base = { 1: hp, 2: source.attrPart.atk }[this.number(1)] ?? hp - curHp;
    const heal = Math.ceil((base * this.number(2)) / 10000 + this.number(3));
    if (heal > 0) owner.addHp(heal, source);
  }
}
