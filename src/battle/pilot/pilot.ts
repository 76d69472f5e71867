import type { Offer } from '#battle/picks/gatherskillpool';
import { depthIn, isOnWay } from '#battle/pilot/dangers';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { cosOf, lengthOf, sinOf } from '#engine/angles';

/** Directions that it compares, and seconds between two decisions. */
const WAYS = 16;
const LOOK = 0.2;
/** It judges the place that it would reach in so many seconds. */
const AHEAD = 0.5;
/** px from a hero's feet to its middle, which blows strike. */
const MIDDLE = 45;
/** Milliseconds until it notices a warning. */
const REACTION = 280;
/** px: it avoids foes nearer than `FEAR`, seeks those up to `FIGHT`, and goes for drops up to `WISH`. */
const FEAR = 100;
const FIGHT = 230;
const WISH = 420;
/** px from a boss at which it goes back to him. */
const AWAY = 420;
/** px from an edge at which it turns back. */
const CORNER = 250;

/**
 * Plays a battle: it walks where few foes are, out of announced blows, and to drops on its way. A tool for tests and
 * for the balance; it sees no more than a player and presses nothing.
 */
export class pilot {
  #next = 0;

  constructor(readonly battle: gathercontrol) {}

  /** To be called before each frame. */
  steer(): void {
    const { state, clock, joystick } = this.battle;
    if (clock.timers.now < this.#next || state.result) return;
    this.#next = clock.timers.now + LOOK;
    const hero = this.battle.rolesystem.getMyRole();
    if (!hero || hero.isDead()) return;
    const way = hero.moveSpeed * AHEAD;
    let best = this.#judge(hero.x, hero.y) - this.#marks(hero.x, hero.y) + 0.02;
    joystick.isOpen = false;
    for (let i = 0; i < WAYS; i++) {
      const angle = (360 / WAYS) * i;
      const [x, y] = [cosOf(angle) * way, sinOf(angle) * way];
      // Checked further ahead: the way out of a large warning is long.
      const value = this.#judge(hero.x + x, hero.y + y) - this.#marks(hero.x + 2 * x, hero.y + 2 * y);
      if (value <= best) continue;
      best = value;
      joystick.isOpen = true;
      joystick.angle = angle;
    }
  }

  /** Learns one of the offers. */
  pick(offers: readonly Offer[]): void {
    this.battle.skillPool.autoAddSkill(offers);
  }

  /** How badly announced blows will hit a place. */
  #marks(x: number, y: number): number {
    let sum = 0;
    for (const warn of this.battle.bulletsystem.warnList) {
      if (!warn.isAtHeroes || warn.time < REACTION) continue;
      const depth = depthIn(warn, x, y + MIDDLE);
      if (depth > 0) sum += 3 + depth / 40;
    }
    return sum;
  }

  /** Value of a place for the mode's own goal. */
  protected wish(_x: number, _y: number): number {
    return 0;
  }

  /** How good a place is. */
  #judge(x: number, y: number): number {
    const { enemysystem, itemsystem, bulletsystem, mapsystem } = this.battle;
    let value = this.wish(x, y);
    for (const foe of enemysystem.enemyList) {
      if (!foe.isCanFound()) continue;
      const distance = lengthOf(foe.x - x, foe.y - y) - foe.radius;
      if (distance < FEAR) value -= 1.2 * (1 - Math.max(distance, 0) / FEAR) * (foe.radius / 27);
      else if (distance < FIGHT) value += 0.06;
      else if (foe.data.isBoss && distance > AWAY) value -= (distance - AWAY) / 1000;
    }
    for (const item of itemsystem.itemList) {
      const distance = lengthOf(item.x - x, item.y - y);
      if (distance < WISH) value += 0.8 * (1 - distance / WISH) ** 2;
    }
    value -= this.#marks(x, y);
    for (const one of bulletsystem.bulletList) if (one.isAtHeroes && isOnWay(one, x, y + MIDDLE)) value -= 2;
    const { left, right, top, bottom } = mapsystem.fence ?? mapsystem.getMapTouchBound();
    const room = Math.min(x - left, right - x, top - y, y - bottom);
    return room < CORNER ? value - 2 * (1 - room / CORNER) : value;
  }
}
