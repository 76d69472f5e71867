import { cosOf, sinOf } from '#battle/world/angles';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { BULLET_WARN_TYPE } from '#data/commondefine';

/** Directions that it weighs, and seconds from one look to the next. */
const WAYS = 16;
const LOOK = 0.2;
/** Seconds ahead of the place that it judges. */
const AHEAD = 0.5;
/** px: foes nearer than this frighten it, those up to here are worth a fight, and so far it goes for what lies about. */
const FEAR = 120;
const FIGHT = 230;
const WISH = 420;

/**
 * Plays a battle: walks where fewest foes are, out of announced blows, and to what lies on the way. A tool for tests and
 * for the balance; it sees no more than a player and presses nothing.
 */
export class pilot {
  #next = 0;

  constructor(readonly battle: gathercontrol) {}

  /** Before each frame. */
  steer(): void {
    const { state, clock, joystick } = this.battle;
    if (clock.timers.now < this.#next || state.result) return;
    this.#next = clock.timers.now + LOOK;
    const hero = this.battle.rolesystem.getMyRole();
    if (!hero || hero.isDead()) return;
    const way = hero.moveSpeed * AHEAD;
    let best = this.#judge(hero.x, hero.y) + 0.02;
    joystick.isOpen = false;
    for (let i = 0; i < WAYS; i++) {
      const angle = (360 / WAYS) * i;
      const value = this.#judge(hero.x + cosOf(angle) * way, hero.y + sinOf(angle) * way);
      if (value <= best) continue;
      best = value;
      joystick.isOpen = true;
      joystick.angle = angle;
    }
  }

  /** How good a place is. */
  #judge(x: number, y: number): number {
    const { enemysystem, itemsystem, bulletsystem, mapsystem } = this.battle;
    let value = 0;
    for (const foe of enemysystem.enemyList) {
      if (!foe.isCanFound()) continue;
      const distance = Math.hypot(foe.x - x, foe.y - y) - foe.radius;
      if (distance < FEAR) value -= 1.2 * (1 - Math.max(distance, 0) / FEAR) * (foe.radius / 27);
      else if (distance < FIGHT) value += 0.06;
    }
    for (const item of itemsystem.itemList) {
      const distance = Math.hypot(item.x - x, item.y - y);
      if (distance < WISH) value += 0.35 * (1 - distance / WISH) ** 2;
    }
    for (const warn of bulletsystem.warnList) {
      if (!warn.isAtHeroes) continue;
      const reach = (warn.warnType === BULLET_WARN_TYPE.方形 ? warn.size.width : warn.size.width / 2) + 40;
      if (Math.hypot(warn.x - x, warn.y - y) < reach) value -= 3;
    }
    for (const one of bulletsystem.bulletList) {
      if (one.isAtHeroes && Math.hypot(one.x - x, one.y - y) < 110) value -= 1.5;
    }
    const { left, right, top, bottom } = mapsystem.getMapTouchBound();
    const room = Math.min(x - left, right - x, top - y, y - bottom);
    return room < 250 ? value - 2 * (1 - room / 250) : value;
  }
}
