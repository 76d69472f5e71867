import type { Spot } from '#battle/map/mapdata';
import { clamp } from '#battle/map/mapsystem';
import type { role } from '#battle/role/role';
import { cosOf, lengthOf, sinOf } from '#battle/world/angles';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { mover } from '#battle/world/mover';
import type { Row } from '#data/tables/tables';

const RADIUS = 30;
/** It first backs off so far, px. */
const BACK = 60;
/** px that it rolls: further than a hero reaches; which way, and seconds that it then lies there and fades. */
const ROLL = [180, 400] as const;
const DOWN = [210, 330] as const;
const STAY = 15;
const FADE = 3;
/** Share of its distance that it flies in a step; this grows by twice itself in a second. */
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
  /** Where it fell. */
  from: Spot = this;

  constructor(
    battle: gathercontrol,
    readonly itemData: Row<'fightitem'>,
    x: number,
    y: number,
  ) {
    super(battle);
    this.x = x;
    this.y = y;
  }

  /** Down the field. */
  roll(): void {
    const { random, mapsystem } = this.battle;
    const { left, right, bottom, top } = mapsystem.getMapTouchBound();
    const way = random.whole(...ROLL);
    const angle = random.whole(...DOWN);
    this.from = { x: this.x, y: this.y };
    this.x = clamp(this.x + way * cosOf(angle), left + RADIUS, right - RADIUS);
    this.y = clamp(this.y + way * sinOf(angle), bottom + RADIUS, top - RADIUS);
  }

  /** The share that can still be seen. */
  get opacity(): number {
    return this.from === this ? 1 : clamp((STAY - this.age) / FADE, 0, 1);
  }

  /** It recoils before it flies in. */
  get isBackingOff(): boolean {
    return this.hero !== null && this.#back > 0;
  }

  onTimer(dt: number): void {
    this.age += dt;
    this.hero ??= this.#heroInReach();
    if (!this.hero && !this.opacity) this.valid = false;
    // It waits for one who has fallen.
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
