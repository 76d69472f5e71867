import { BULLET_PARENT_TYPE, type baseprop } from '#battle/emitters/baseprop';
import { feixingprop } from '#battle/emitters/feixingprop';
import type { FirePrefab } from '#battle/emitters/fireprefab';
import { linkprop } from '#battle/emitters/linkprop';
import { weiruprop } from '#battle/emitters/weiruprop';
import { type Look, radiusOf, type Seen } from '#battle/scene/look';
import { lookNamed } from '#battle/scene/looks';
import type { Row } from '#data/tables/tables';
import { angleOf } from '#engine/angles';
import type { Sheet } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

type Skill = Row<'skill'>;
export interface Spot {
  readonly x: number;
  readonly y: number;
}

/** How much larger everything is here than in the stages. */
const SIZE = 2;
/** The largest radius of something that flies, of an area at a single foe, and of one for a whole side; px. */
const BALL = 56;
const SMALL = 130;
const LARGE = 260;
/** Seconds that something flies, and that an area on the ground stays. */
const FLIGHT = 0.24;
const LASTS = 0.55;

/** A skill as the stages show it: its emitter's first record, and what follows where it strikes. */
interface Shape {
  readonly prop: baseprop;
  readonly look: Look;
  readonly burst?: Shape;
}

/** Something of a skill on its way, or where it has struck. */
class Shown implements Seen {
  x = 0;
  y = 0;
  angle = 0;
  scale = SIZE;
  isAtHeroes = false;
  link: Seen['link'];
  age: number;
  bindEntity = { centerX: 0, centerY: 0 };
  readonly battle = { clock: { timers: { now: 0 } } };

  constructor(
    readonly shape: Shape,
    readonly skillData: Skill,
    readonly index: number,
    readonly from: Spot,
    readonly to: Spot,
    wait: number,
    public life: number,
  ) {
    this.age = -wait;
    this.x = to.x;
    this.y = to.y;
    this.angle = angleOf(to.x - from.x, to.y - from.y);
    this.bindEntity = { centerX: from.x, centerY: from.y };
  }

  get prop(): baseprop {
    return this.shape.prop;
  }
  get secondsLeft(): number {
    return Math.max(0, this.life - this.age);
  }
}

/** What instruments, arts and beasts throw, in the shapes that they have in the stages. */
export class spells {
  readonly #shapes = new Map<number, Shape>();
  #shown: Shown[] = [];

  constructor(readonly sheet: Sheet) {}

  /** Called before the fight, so that the pictures are there with the first blow. */
  prepare({ ID }: Skill, { propList }: FirePrefab): void {
    this.#shapes.set(ID, this.#shapeOf(propList[0]));
  }

  #shapeOf(prop: baseprop): Shape {
    const next = prop.sectionFire?.prefab_fire?.propList[0];
    const look = lookNamed(prop.node_bullet.look, this.sheet);
    return { prop, look, burst: next && !next.sectionFire ? this.#shapeOf(next) : undefined };
  }

  /** The skill reaches each target after `in` seconds. */
  cast(skill: Skill, from: Spot, targets: readonly (Spot & { readonly in: number })[]): void {
    const shape = this.#shapes.get(skill.ID);
    if (!shape || !targets.length) return;
    const { prop } = shape;
    if (prop instanceof feixingprop || prop instanceof weiruprop) {
      for (const [i, to] of targets.entries()) {
        this.#add(new Shown(shape, skill, i, from, to, to.in - FLIGHT, FLIGHT), BALL);
        if (shape.burst) this.#lay(shape.burst, skill, i, from, to, to.in, SMALL);
      }
    } else if (prop instanceof linkprop) this.#link(shape, skill, from, targets);
    else this.#cover(shape, skill, from, targets);
  }

  /** A chain from the hero to the first target, and on from one to the next. */
  #link(shape: Shape, skill: Skill, from: Spot, targets: readonly (Spot & { readonly in: number })[]): void {
    for (const [i, to] of targets.entries()) {
      const start = targets[i - 1] ?? from;
      const one = new Shown(shape, skill, i, start, to, to.in - 0.05, shape.prop.node_bullet.seconds + 0.1);
      one.link = { startX: start.x, startY: start.y, endX: to.x, endY: to.y, isFirst: false };
      this.#add(one, SMALL);
    }
  }

  /** A small area is drawn at each target, a large one once for all. */
  #cover(shape: Shape, skill: Skill, from: Spot, targets: readonly (Spot & { readonly in: number })[]): void {
    const { radius, width } = shape.prop.node_bullet;
    const [first] = targets;
    if (SIZE * Math.max(radius, width / 2) <= SMALL || targets.length === 1) {
      for (const [i, to] of targets.entries()) this.#lay(shape, skill, i, from, to, to.in, SMALL);
      return;
    }
    const middle = (of: 'x' | 'y') => targets.reduce((sum, one) => sum + one[of], 0) / targets.length;
    this.#lay(shape, skill, 0, from, { x: middle('x'), y: middle('y') }, first.in, LARGE);
  }

  #lay(shape: Shape, skill: Skill, index: number, from: Spot, to: Spot, wait: number, most: number): void {
    this.#add(new Shown(shape, skill, index, from, to, wait, LASTS), most);
  }

  /** `most`: the largest radius that it may have. */
  #add(one: Shown, most: number): void {
    one.scale *= Math.min(1, most / (radiusOf(one) || 1));
    this.#shown.push(one);
  }

  clear(): void {
    this.#shown = [];
  }

  draw(ground: Swarm, air: Swarm, dt: number): void {
    let kept = 0;
    for (const one of this.#shown) {
      one.age += dt;
      one.battle.clock.timers.now += dt;
      if (one.age >= one.life) continue;
      this.#shown[kept++] = one;
      const { shape, from, to, life, age } = one;
      // What falls from above is seen before it lands.
      if (age < (shape.prop.isOpenWarn ? -FLIGHT : 0)) continue;
      if (life === FLIGHT) {
        const share = age / life;
        one.x = from.x + (to.x - from.x) * share;
        one.y = from.y + (to.y - from.y) * share;
      }
      shape.look(one, age, shape.prop.parentType === BULLET_PARENT_TYPE.地图底层 ? ground : air);
    }
    this.#shown.length = kept;
  }
}
