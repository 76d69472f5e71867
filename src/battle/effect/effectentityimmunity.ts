import { effectentity } from '#battle/effect/effectentity';

/** Makes immune. 1: to what (`commondefine.IM_...`); 2: the chance, rolled for every call. */
export class effectentityimmunity extends effectentity {
  static readonly groupID = 10;

  override isImmunityByType(code: number): boolean {
    return code === this.number(1) && this.battle.random.isChanceHitRand(this.number(2));
  }
}
