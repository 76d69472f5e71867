import { effectentity } from '#battle/effect/effectentity';
import type { baseentity } from '#battle/entity/baseentity';

/**
 * Something has happened to the owner: 1 what (`checkStatus`); then 2 (1 it, 2 who strikes, 3 who is struck) gets by the
 * chance 3 the buffs 4. 5: 1 once.
 */
export class effectentitystatusjudeg extends effectentity {
  static readonly groupID = 27;

  override checkStatus(event: number, atker?: baseentity, defer?: baseentity): void {
    const receiver = event === this.number(1) && [null, this.owner, atker, defer][this.number(2)];
    if (!receiver) return;
    if (this.battle.random.isChanceHitRand(this.number(3))) this.trigBuffs(4, receiver);
    if (this.number(5) === 1) this.buff.removeSelf();
  }
}
