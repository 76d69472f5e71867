import { applyBuffs } from '#battle/buff/buffref';
import { effectentity } from '#battle/effect/effectentity';
import type { DamageInfo } from '#battle/world/cacudamage';

/** Buffs after a blow to the owner. 1: skill; 2: 1 for the owner, else the striker; 3: chances; 4: buffs; 5: 1 once. */
export class effectentitybyatkadd extends effectentity {
  static readonly groupID = 8;

  override checkEffectBySelf({ skill, atker }: DamageInfo): void {
    if (!this.isOf(skill.skillID)) return;
    const chances = this.list(3);
    const [target, source] = this.number(2) === 1 ? [this.owner, atker] : [atker, this.owner];
    this.list(4).forEach((buff, i) => {
      if (this.battle.random.isChanceHitRand(Number(chances[i]) || 0)) applyBuffs(target, [buff], source);
    });
    if (this.number(5) === 1) this.buff.removeSelf();
  }
}
