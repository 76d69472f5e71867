import { MonsterType } from '#battle/map/mapdata';
import { basefactory } from '#battle/waves/basefactory';
import { wavespawner } from '#battle/waves/wavespawner';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { LiveList } from '#battle/world/livelist';

/** Makes the waves of the map, each at its time. Without a boss, the end of the map's time wins the battle. */
export class normalfactory extends basefactory {
  readonly #spawners = new LiveList<wavespawner>();
  readonly #isTimed: boolean;

  constructor(battle: gathercontrol) {
    super(battle);
    const waves = [...battle.mapsystem.data.monsterArray].sort((a, b) => a.time_s - b.time_s);
    for (const wave of waves) this.#spawners.add(new wavespawner(battle, wave));
    this.#isTimed = waves.length > 0 && waves.every(({ monsterType }) => monsterType !== MonsterType.boss);
  }

  onTimer(dt: number): void {
    const { items } = this.#spawners;
    for (let i = items.length - 1; i >= 0; i--) if (items[i].valid) items[i].onTimer(dt);
    this.#spawners.sweep();
    const { battleTime, mapCfg } = this.battle.state;
    if (this.#isTimed && battleTime >= mapCfg.time) this.battle.exitBattle(G_BATTLE_RESULT_TAB.Win);
  }
}
