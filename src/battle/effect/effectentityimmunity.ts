import { effectentity } from '#battle/effect/effectentity';

/** Immunity to one kind of trouble: 1 its code (`commondefine.IM_...`), 2 the chance at every question. */
export class effectentityimmunity extends effectentity {
  static readonly groupID = 10;

  override isImmunityByType(code: number): boolean {
    return code === this.number(1) && this.battle.random.isChanceHitRand(this.number(2));
  }
}
