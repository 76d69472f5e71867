import { effectentity } from '#battle/effect/effectentity';
import type { DamageInfo } from '#battle/world/cacudamage';

/** Strengthens the owner's strikes for every buff on their target. 1: `effectType` of the buffs; 2: share for each. */
export class effectentityprofithurt extends effectentity {
  static readonly groupID = 21;
  readonly #category = this.number(1);

  override checkEffectByAtker(info: DamageInfo): void {
    let count = 0;
    for (const buff of info.defer.buffPart.buffs) if (buff.valid && buff.effectType === this.#category) count++;
    info.dmg *= 1 + (this.number(2) * count) / 10000;
  }
}
