import { effectentity } from '#battle/effect/effectentity';

/** Gives battle experience. 1: how much. */
export class effectentityexp extends effectentity {
  static readonly groupID = 11;

  override active(): void {
    const { expAdd } = this.owner.attrPart;
    this.battle.addExp(Math.floor(this.number(1) * (1 + Math.max(expAdd, 0) / 10000)));
  }
}
