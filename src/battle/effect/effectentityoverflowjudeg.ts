import { effectentity } from '#battle/effect/effectentity';

/** Milliseconds between two checks. */
const PERIOD = 1000;

/**
 * Raises an attribute if a stat is high, checked every second. 1: stat (1 life, 2 remaining life, 3 attack, 4 defence,
 * 5 speed); 2: its threshold; 3: size of a step above it; 4: attribute; 5: bonus per step.
 */
export class effectentityoverflowjudeg extends effectentity {
  static readonly groupID = 24;
  #time = 0;
  #bonus = 0;

  override onTimer(ms: number): void {
    this.#time += ms;
    if (this.#time < PERIOD) return;
    this.#time -= PERIOD;
    // Its own bonus doesn't count.
    this.#raise(0);
    const { hp, curHp, atk, def, moveSpeed } = this.owner.attrPart;
    const stat = [0, hp, curHp, atk, def, moveSpeed][this.number(1)] ?? 0;
    const steps = Math.floor((stat - this.number(2)) / this.number(3));
    if (steps > 0 && steps < Number.POSITIVE_INFINITY) this.#raise(steps * this.number(5));
  }

  override destroy(): void {
    this.#raise(0);
  }

  #raise(bonus: number): void {
    this.owner.attrPart.addAttr(this.number(4), bonus - this.#bonus);
    this.#bonus = bonus;
  }
}
