import type { enemy } from '#battle/enemy/enemy';
import { gathercomponent } from '#battle/world/gathercomponent';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';

/** Makes the monsters of a battle, and decides when it ends. */
export abstract class basefactory extends gathercomponent {
  abstract onTimer(dt: number): void;

  /** A boss that falls after the map's time ends the battle with a victory. */
  onBossDead(_boss: enemy): void {
    const { battleTime, mapCfg } = this.battle.state;
    if (battleTime >= mapCfg.time) this.battle.exitBattle(G_BATTLE_RESULT_TAB.Win);
  }
}
