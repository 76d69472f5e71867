import { applyBuffs } from '#battle/buff/buffref';
import { effectentity } from '#battle/effect/effectentity';
import type { baseentity } from '#battle/entity/baseentity';

/**
 * Gives one of several buffs. 1: event (`checkAddRandomBuff`); 2: 1 to the striker, else to the target; 3: buffs; 4:
 * chance; 5: 0 only once.
 */
export class effectentityrandombuff extends effectentity {
  static readonly groupID = 22;
  #isDone = false;

  override checkAddRandomBuff(event: number, atker: baseentity, defer: baseentity): void {
    const { random } = this.battle;
    if (this.#isDone || event !== this.number(1) || !random.isChanceHitRand(this.number(4))) return;
    this.#isDone = this.number(5) === 0;
    const buffs = this.list(3);
    applyBuffs(this.number(2) === 1 ? atker : defer, [buffs[random.whole(0, buffs.length)]], this.owner);
  }
}
