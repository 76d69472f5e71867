import { effectentity } from '#battle/effect/effectentity';

/** Of parameter 1, as the event `total` has them. */
const [STRUCK, WALKED, MONSTERS] = [3, 4, 5];

/**
 * Counts: 1 what (`total`), 2 up to how many, 3 the skill row that strikes, or so many monsters at a time; then 4 (1 the
 * source, 2 the owner) gets the buffs 5. 6: 1 once.
 */
export class effectentitytotal extends effectentity {
  static readonly groupID = 17;
  readonly #event = this.number(1);
  readonly #goal = this.number(2);
  #count = 0;

  override total(event: number, value: number): void {
    if (event !== this.#event) return;
    if (event === MONSTERS) {
      if (value >= this.number(3)) this.#give(true);
      return;
    }
    if (event === WALKED) this.#count += value;
    else if (event !== STRUCK || value === this.number(3)) this.#count++;
    if (this.#count < this.#goal) return;
    this.#count -= this.#goal;
    this.#give(this.number(6) === 1);
  }

  override resetTotal(event: number): void {
    if (event === this.#event) this.#count = 0;
  }

  #give(isLast: boolean): void {
    const receiver = this.chosen(4);
    if (receiver) this.trigBuffs(5, receiver);
    if (isLast) this.buff.removeSelf();
  }
}
