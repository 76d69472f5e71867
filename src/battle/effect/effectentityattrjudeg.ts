import { effectentity } from '#battle/effect/effectentity';
import type { baseentity } from '#battle/entity/baseentity';

/** By parameter 5. */
const comparisons: ((value: number, limit: number) => boolean)[] = [
  () => false,
  (value, limit) => value > limit,
  (value, limit) => value < limit,
  (value, limit) => value === limit,
  (value, limit) => value >= limit,
  (value, limit) => value <= limit,
];

/**
 * Gives buffs if a fighter's stat meets a condition. 1: skill; 2: event (`checkAttrJudeg`); 3: whose stat; 4: which (0
 * share of life left, 1 life, 2 attack, 3 defence, 4 speed); 5: 1 more than 6, 2 less ...; 7: who gets the buffs; 8:
 * chance; 9: buffs; 20: 1 only once.
 */
export class effectentityattrjudeg extends effectentity {
  static readonly groupID = 15;

  override active(): void {
    this.checkAttrJudeg(1, null, null, 0);
  }
  override destroy(): void {
    this.checkAttrJudeg(2, null, null, 0);
  }

  override checkAttrJudeg(event: number, first: baseentity | null, second: baseentity | null, skillID: number): void {
    if (event !== this.number(2) || (event > 2 && !this.isOf(skillID))) return;
    const tested = this.chosen(3, first, second);
    if (!tested || !comparisons[this.number(5)]?.(this.#valueOf(tested), this.number(6))) return;
    const receiver = this.chosen(7, first, second);
    if (receiver && this.battle.random.isChanceHitRand(this.number(8))) this.trigBuffs(9, receiver);
    if (event !== 2 && this.number(20) === 1) this.buff.removeSelf();
  }

  #valueOf({ attrPart }: baseentity): number {
    const { hp, curHp, atk, def, moveSpeed } = attrPart;
    return [(curHp * 10000) / hp, curHp, atk, def, moveSpeed][this.number(4)] ?? 0;
  }
}
