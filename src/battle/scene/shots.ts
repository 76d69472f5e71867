import type { bullet } from '#battle/bullet/bullet';
import { bullet_feixing } from '#battle/bullet/bullet_feixing';
import { BULLET_PARENT_TYPE } from '#battle/emitters/baseprop';
import { gathermanager } from '#battle/entry/gathermanager';
import { formlight, formOf } from '#battle/scene/formlight';
import type { Look } from '#battle/scene/look';
import { lookNamed } from '#battle/scene/looks';
import type { Sheet } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

/** Opacity of the heroes' bullets with fewer effects; flying ones stay more visible. */
const CALM = 30 / 255;
const CALM_FLYING = 100 / 255;

interface Shot {
  readonly one: bullet;
  readonly look: Look;
  readonly form: number;
  age: number;
}

/** All bullets, each in its look. */
export class shots {
  /** Only those that this battle needs: pictures of other skills would take memory. */
  readonly #looks = new Map<string, Look>();
  readonly #light: formlight;
  readonly #shots: Shot[] = [];

  constructor(readonly sheet: Sheet) {
    this.#light = new formlight(sheet);
  }

  add(one: bullet): void {
    this.#shots.push({ one, look: this.#lookOf(one.prop.node_bullet.look), form: formOf(one), age: 0 });
  }

  /** Called before the first bullet, so that its pictures are loaded by then. */
  prepare(name: string): void {
    this.#lookOf(name);
  }

  #lookOf(name: string): Look {
    let look = this.#looks.get(name);
    if (!look) {
      look = lookNamed(name, this.sheet);
      this.#looks.set(name, look);
    }
    return look;
  }

  draw(ground: Swarm, air: Swarm, dt: number): void {
    const { isCutModel } = gathermanager.instance;
    let kept = 0;
    for (const shot of this.#shots) {
      const { one } = shot;
      if (!one.valid) continue;
      this.#shots[kept++] = shot;
      if (!one.warn) shot.age += dt;
      else if (one.isAtHeroes) continue;
      else shot.age = (one.warn.time - one.warn.fullTime) / 1000;
      const layer = one.prop.parentType === BULLET_PARENT_TYPE.地图底层 ? ground : air;
      if (isCutModel && !one.isAtHeroes) layer.alpha = one instanceof bullet_feixing ? CALM_FLYING : CALM;
      const first = layer.count;
      shot.look(one, shot.age, layer);
      if (shot.age >= 0 && shot.form > 1) this.#light.draw(one, shot.form, layer, first);
      layer.alpha = 1;
    }
    this.#shots.length = kept;
  }
}
