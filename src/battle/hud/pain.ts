import { gathermanager } from '#battle/entry/gathermanager';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Seconds that a hit reddens the edges of the screen. */
const FADE = 0.5;
/** Share of its life below which the hero is in danger. */
const LOW = 0.3;

/** Reddens the edges of the screen when the player's hero is hit, or in danger. */
export class pain extends basecomponent {
  #hit = 0;
  #time = 0;

  hurt(): void {
    this.#hit = 1;
  }

  override update(dt: number): void {
    const { curHp = 0, hp = 0 } = gathermanager.instance.battle?.rolesystem.getMyRole()?.attrPart ?? {};
    this.#time += dt;
    this.#hit = Math.max(0, this.#hit - dt / FADE);
    const beat = curHp > 0 && curHp < LOW * hp ? 0.45 + 0.25 * Math.sin(5 * this.#time) : 0;
    this.node.opacity = 200 * Math.max(0.8 * this.#hit, beat);
  }
}
