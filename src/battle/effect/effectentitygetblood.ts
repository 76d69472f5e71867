import { effectentity } from '#battle/effect/effectentity';
import type { DamageInfo } from '#battle/world/cacudamage';

/**
 * The owner's strikes heal it. 1: skill; 2: a share of what (1 the damage, 2 its attack, 3 its life); 3: added to that
 * share; 4: the share; 5: 1 heals above full life, too, by the share 6 of it at most. Shares are in ten-thousandths.
 */
export class effectentitygetblood extends effectentity {
  static readonly groupID = 3;

  override checkEffectByAtker(info: DamageInfo): void {
    if (!this.isOf(info.skill.skillID)) return;
    const { owner } = this;
    const { atk, hp, baseMaxHP } = owner.attrPart;
    const base = [0, info.dmg, atk, hp][this.number(2)] ?? 0;
    let heal = Math.ceil((base * this.number(4)) / 10000 + this.number(3));
    const isOver = this.number(5) === 1;
    if (isOver) heal = Math.min(heal, baseMaxHP * (1 + this.number(6) / 10000) - hp);
    if (heal > 0) owner.addHp(heal, owner, isOver);
  }
}
