import { clientdb } from '#data/tables/clientdb';
import { Sprite } from '#engine/picture/sprite';
import { sprite } from '#engine/prefab';
import { tween } from '#engine/time/tween';
import { petmanager } from '#heroes/hero/petmanager';
import { basecomponent } from '#ui/nodes/basecomponent';

const RADIUS = 124;

/** A bead for each step of the realm's level, around the hero; those made are lit. */
export class stepring extends basecomponent {
  #made: number | undefined;

  override onLoad(): void {
    super.onLoad();
    this.redrawSoon();
  }

  override redraw(): void {
    const hero = petmanager.instance.getOnePosPet()!;
    const { times } = clientdb.instance.getPetLvInfoByLv(hero.getLevel())!;
    const { children } = this.node;
    if (children.length !== times) this.#thread(times);
    const made = hero.curTimes;
    const before = this.#made ?? made;
    this.#made = made;
    children.forEach((bead, i) => {
      const lit = i < made;
      bead.getComponent(Sprite)!.picture = `ui/pip/${lit ? 7 : 1}`;
      bead.opacity = lit ? 255 : 120;
      bead.scale = lit ? 0.92 : 0.66;
      if (lit && i >= before) {
        bead.scale = 2;
        tween(bead).to(0.3, { scale: 0.92 }, { ease: 'quadOut' }).start();
      }
    });
  }

  #thread(count: number): void {
    this.node.destroyChildren();
    for (let i = 0; i < count; i++) {
      const turn = Math.PI / 2 - (i / count) * 2 * Math.PI;
      this.node.add(sprite('', '', { at: [Math.cos(turn) * RADIUS, Math.sin(turn) * RADIUS] }));
    }
  }
}
