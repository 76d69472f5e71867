import { effectentity } from '#battle/effect/effectentity';
import type { DamageInfo } from '#battle/world/cacudamage';
import { commondefine } from '#data/commondefine';

/** Parameter 2: damage of any `dmgType`. */
const ALL = 1;

/**
 * Hurts those who strike the owner. 1: skill; 2: `dmgType`; 3, 4: a fixed amount and a share of the strike; 5: also a
 * share of what (1, 2 defence, 3 attack, 4 life); 6, 7: a fixed amount and that share; 8: display; 9: chance.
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
