import { effectentity } from '#battle/effect/effectentity';
import type { baseentity } from '#battle/entity/baseentity';
import type { DamageInfo } from '#battle/world/cacudamage';

/**
 * A strike also hurts all around its target. 1: skill; 2: 0 strikes of the owner, 1 strikes on it; 3: radius in px; 4:
 * 1 a share of the striker's attack, else of the damage; 5: the share; 6: 1 only once.
 */
export class effectentityaoehurt extends effectentity {
  static readonly groupID = 23;
  readonly #isStruck = this.number(2) === 1;
  readonly #radius = this.number(3);

  override checkEffectByAtker(info: DamageInfo): void {
    if (!this.#isStruck) this.#splash(info);
  }
  override checkEffectBySelf(info: DamageInfo): void {
    if (this.#isStruck) this.#splash(info);
  }

  #splash({ atker, defer, skill, dmg }: DamageInfo): void {
    if (!this.isOf(skill.skillID)) return;
    const { owner, battle } = this;
    const hurt = Math.floor(((this.number(4) === 1 ? atker.attrPart.atk : dmg) * this.number(5)) / 10000);
    const side = battle.findtarget.getFriendList(defer);
    for (let i = side.length - 1; i >= 0; i--) {
      const one = side[i];
      if (one !== owner && one.isCanFound() && isNear(one, defer, this.#radius)) one.addHp(-hurt, atker);
    }
    if (this.number(6) === 1) this.buff.removeSelf();
  }
}

const isNear = (one: baseentity, { x, y }: baseentity, radius: number) =>
  (one.x - x) ** 2 + (one.y - y) ** 2 <= radius ** 2;
