import type { Spot } from '#battle/map/mapdata';
import type { role } from '#battle/role/role';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { mover } from '#battle/world/mover';
import type { Row } from '#data/tables/tables';
import { lengthOf } from '#engine/angles';

const RADIUS = 30;
/** px that it first moves away from the hero. */
const BACK = 60;
/** Share of the distance to the hero that it flies in a step; in a second this grows by `HASTE` times itself. */
const PACE = 0.08;
const HASTE = 2;

/** Something to pick up: it lies still until a hero comes near, then backs off and flies to him. */
export class battleitem extends mover {
  /** Who gets it. */
  hero: role | null = null;
  /** Seconds since it fell. */
  age = 0;
  #back = BACK;
  #haste = 1;
  /** Seconds until it sets out. */
  #delay = 0;

  constructor(
    battle: gathercontrol,
    readonly itemData: Row<'fightitem'>,
    x: number,
    y: number,
    readonly from: Spot = { x, y },
  ) {
    super(battle);
    this.x = x;
    this.y = y;
  }

  /** It still moves away from the hero, before it flies to him. */
  get isBackingOff(): boolean {
    return this.hero !== null && this.#back > 0;
  }

  /** Sends it to a hero from anywhere, after `delay` seconds. */
  isFollowRole(hero: role, delay = 0): void {
    this.hero = hero;
    this.#delay = delay;
  }

  onTimer(dt: number): void {
    this.age += dt;
    this.#delay -= dt;
    if (this.#delay > 0) return;
    this.hero ??= this.#heroInReach();
    // A fallen hero gets it when he is back.
    if (this.hero && !this.hero.isDead()) this.#fly(this.hero, dt);
  }

  #heroInReach(): role | null {
    for (const hero of this.battle.rolesystem.roleList) {
      const reach = hero.pickingRegion + RADIUS;
      if ((hero.centerX - this.x) ** 2 + (hero.centerY - this.y) ** 2 <= reach ** 2 && !hero.isDead()) return hero;
    }
    return null;
  }

  #fly(hero: role, dt: number): void {
    const x = hero.centerX - this.x;
    const y = hero.centerY - this.y;
    const distance = lengthOf(x, y);
    this.#haste += HASTE * dt;
    let share = PACE * this.#haste;
    if (this.#back > 0) {
      this.#back -= distance * share;
      share = -share;
    }
    this.x += x * share;
    this.y += y * share;
    if (distance >= hero.radius + RADIUS) return;
    this.valid = false;
    this.battle.rolesystem.pickUpItem(this.itemData, hero);
  }
}
