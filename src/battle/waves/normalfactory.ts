import { MonsterType } from '#battle/map/mapdata';
import { basefactory } from '#battle/waves/basefactory';
import { wavespawner } from '#battle/waves/wavespawner';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { LiveList } from '#battle/world/livelist';

/** Plays the waves of the map, each in its time. */
export class normalfactory extends basefactory {
  readonly #spawners = new LiveList<wavespawner>();

  constructor(battle: gathercontrol) {
    super(battle);
    const waves = [...battle.mapsystem.data.monsterArray].sort((a, b) => a.time_s - b.time_s);
    for (const wave of waves) this.#spawners.add(new wavespawner(battle, wave));
    // One that is derived from this may know another end.
    if (
      new.target === normalfactory &&
      waves.length &&
      !waves.some(({ monsterType }) => monsterType === MonsterType.boss)
    )
      console.warn(`${battle.state.mapCfg.mapFile} has no boss: nobody ends this battle`);
  }

  onTimer(dt: number): void {
    const { items } = this.#spawners;
    for (let i = items.length - 1; i >= 0; i--) if (items[i].valid) items[i].onTimer(dt);
    this.#spawners.sweep();
  }
}
