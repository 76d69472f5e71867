import { effectentity } from '#battle/effect/effectentity';
import type { DamageInfo } from '#battle/world/cacudamage';

/**
 * A blow that would take the owner's life below a limit leaves some of it. 1: chance; 3: the limit, in points if 2 is
 * 1, else as a share of its life; 5: the share that is left, or only one point if 4 is 1; 6 and 7: if both are 1, it
 * works once; 8: display.
 */
export class effectentitylockhp extends effectentity {
  static readonly groupID = 7;

  override calcLockHpDamage({ dmg }: DamageInfo): number {
    const { hp, curHp } = this.owner.attrPart;
    if (!this.battle.random.isChanceHitRand(this.number(1))) return 0;
    const line = this.number(2) === 1 ? this.number(3) : Math.ceil((hp * this.number(3)) / 10000);
    if (curHp - dmg >= line) return 0;
    const rest = this.number(4) === 1 ? 1 : Math.ceil((hp * this.number(5)) / 10000);
    this.buff.showEftRes(this.number(8));
    if (this.number(6) === 1 && this.number(7) === 1) this.buff.removeSelf();
    return curHp - rest - dmg;
  }
}
