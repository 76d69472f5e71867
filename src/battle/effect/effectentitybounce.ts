import { effectentity } from '#battle/effect/effectentity';
import type { DamageInfo } from '#battle/world/cacudamage';
import { commondefine } from '#data/commondefine';

/** `dmgType` that stands for all of them. */
const ALL = 1;

/**
 * Who strikes the owner is hurt: 1 by which skill, 2 by which source of damage, 3 flat, 4 a share of the strike; 5 a stat
 * (1, 2 defence, 3 attack, 4 life) of which it is 6 flat and 7 a share more; 8 display, 9 chance.
 */
export class effectentitybounce extends effectentity {
  static readonly groupID = 4;

  override checkEffectBySelf({ atker, skill, dmg, dmgType }: DamageInfo): void {
    const source = this.number(2);
    if (!this.isOf(skill.skillID) || (source !== ALL && source !== dmgType)) return;
    const { def, atk, hp } = this.owner.attrPart;
    const stat = [0, def, def, atk, hp][this.number(5)] ?? 0;
    let hurt = Math.ceil((stat * this.number(7)) / 10000 + this.number(6));
    if (!atker.buffPart.isImmunityByType(commondefine.IM_PERHP)) {
      hurt += Math.ceil((dmg * this.number(4)) / 10000 + this.number(3));
    }
    if (!this.battle.random.isChanceHitRand(this.number(9)) || hurt <= 0) return;
    atker.addHp(-hurt, atker);
    this.buff.showEftRes(this.number(8));
  }
}
