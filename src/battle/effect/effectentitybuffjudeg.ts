import { effectentity } from '#battle/effect/effectentity';
import type { baseentity } from '#battle/entity/baseentity';

/**
 * Gives buffs if the owner has, or lacks, others. 1: skill; 2: event (`checkAttrJudeg`); 3: who must take part in it;
 * 4: 1 the owner has all buffs of 5, 2 none of them; 6: who gets the buffs; 7: chance; 8: buffs; 9: 1 only once.
 */
export class effectentitybuffjudeg extends effectentity {
  static readonly groupID = 16;
  readonly #ids = this.list(5).map(Number);

  override active(): void {
    this.checkBuffJudeg(1, null, null, 0);
  }
  override destroy(): void {
    this.checkBuffJudeg(2, null, null, 0);
  }

  override checkBuffJudeg(event: number, first: baseentity | null, second: baseentity | null, skillID: number): void {
    if (event !== this.number(2) || (event > 2 && !this.isOf(skillID))) return;
    if (!this.chosen(3, first, second) || !this.#holds()) return;
    const receiver = this.chosen(6, first, second);
    if (receiver && this.battle.random.isChanceHitRand(this.number(7))) this.trigBuffs(8, receiver);
    if (event !== 2 && this.number(9) === 1) this.buff.removeSelf();
  }

  #holds(): boolean {
    const has = (id: number) => this.owner.buffPart.count(id) > 0;
    const mode = this.number(4);
    return mode === 1 ? this.#ids.every(has) : mode !== 2 || !this.#ids.some(has);
  }
}
