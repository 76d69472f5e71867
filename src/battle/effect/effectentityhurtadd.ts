import { effectentity } from '#battle/effect/effectentity';
import type { DamageInfo } from '#battle/world/cacudamage';

/** Changes the damage of strikes on the owner. 1: skill; 2: by what share; 3: how many strikes, 0: all. */
export class effectentityhurtadd extends effectentity {
  static readonly groupID = 25;
  #left = this.number(3);

  override checkEffectBySelf(info: DamageInfo): void {
    if (!this.isOf(info.skill.skillID)) return;
    info.dmg *= 1 + this.number(2) / 10000;
    if (--this.#left === 0) this.buff.removeSelf();
  }
}
