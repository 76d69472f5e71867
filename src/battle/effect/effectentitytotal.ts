import { effectentity } from '#battle/effect/effectentity';

/** Parameter 1: events of `total`. */
const [STRUCK, WALKED, MONSTERS] = [3, 4, 5];

/**
 * Gives buffs when a count is reached. 1: event (`total`); 2: up to how many; 3: for event 3 the `ID` of the skill's
 * row, for 5 the number of monsters; 4: to whom (1 the source, 2 the owner); 5: buffs; 6: 1 only once.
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
