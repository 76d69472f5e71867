import { buffRef } from '#battle/buff/buffref';
import { effectentity } from '#battle/effect/effectentity';

/** Milliseconds between two checks. */
const PERIOD = 1000;

/** The owner has buffs while there are many monsters. 1: how many at least; 2: buffs. */
export class effectentityenemycountjudeg extends effectentity {
  static readonly groupID = 20;
  #time = 0;
  #isHolding = false;

  override onTimer(ms: number): void {
    this.#time += ms;
    if (this.#time < PERIOD) return;
    this.#time -= PERIOD;
    const isCrowd = this.battle.enemysystem.enemyList.length >= this.number(1);
    if (isCrowd === this.#isHolding) return;
    this.#isHolding = isCrowd;
    if (isCrowd) this.trigBuffs(2, this.owner);
    else this.#release();
  }

  override destroy(): void {
    if (this.#isHolding) this.#release();
  }

  #release(): void {
    const { buffPart } = this.owner;
    for (const text of this.list(2)) {
      const { buffID } = buffRef(text);
      for (let left = buffPart.count(buffID); left > 0; left--) buffPart.removeBuff(buffID);
    }
  }
}
