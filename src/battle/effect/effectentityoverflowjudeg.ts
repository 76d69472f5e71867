import { effectentity } from '#battle/effect/effectentity';

/** Milliseconds between two looks. */
const PERIOD = 1000;

/**
 * Looks every second at a stat: 1 which (1 life, 2 what is left of it, 3 attack, 4 defence, 5 speed); for every 3 by which
 * it exceeds 2, the attribute 4 rises by 5.
 */
export class effectentityoverflowjudeg extends effectentity {
  static readonly groupID = 24;
  #time = 0;
  #bonus = 0;

  override onTimer(ms: number): void {
    this.#time += ms;
    if (this.#time < PERIOD) return;
    this.#time -= PERIOD;
    // It doesn't count what it gives itself.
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
