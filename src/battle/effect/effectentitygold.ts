import { effectentity } from '#battle/effect/effectentity';

/** Gives gold of the battle. 1: how much. */
export class effectentitygold extends effectentity {
  static readonly groupID = 12;

  override active(): void {
    this.battle.state.gold += this.number(1);
  }
}
