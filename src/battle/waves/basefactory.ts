import type { enemy } from '#battle/enemy/enemy';
import { gathercomponent } from '#battle/world/gathercomponent';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';

/** Brings the monsters of a battle, and knows what ends it. */
export abstract class basefactory extends gathercomponent {
  abstract onTimer(dt: number): void;

  /** One that falls after the map's time has won the battle. */
  onBossDead(_boss: enemy): void {
    const { battleTime, mapCfg } = this.battle.state;
    if (battleTime >= mapCfg.time) this.battle.exitBattle(G_BATTLE_RESULT_TAB.Win);
  }
}
