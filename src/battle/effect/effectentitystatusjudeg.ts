import { effectentity } from '#battle/effect/effectentity';
import type { baseentity } from '#battle/entity/baseentity';

/**
 * Gives buffs when something happens to the owner. 1: event (`checkStatus`); 2: to whom (1 the owner, 2 the striker, 3
 * the target); 3: chance; 4: buffs; 5: 1 only once.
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
