import { enemyaipart } from '#battle/enemy/enemyaipart';
import type { baseentity } from '#battle/entity/baseentity';
import { ENEMY_STATUS } from '#data/commondefine';
import { angleOf, cosOf, lengthOf, sinOf, wrap } from '#engine/angles';

/** Seconds between two corrections of its direction. */
const AIM = 1;
/** It stops at this share of both radii from the hero. */
const CLOSE = 0.8;

/** Follows the nearest hero, and keeps `keepDis` away from him. */
export class enemyaipart1 extends enemyaipart {
  /** px */
  keepDis = 0;
  #aim = 0;
  #dirX = 0;
  #dirY = 0;

  protected move(hero: baseentity, dt: number): void {
    const { bindEntity: monster, way } = this;
    const x = hero.centerX - monster.centerX;
    const y = hero.centerY - monster.centerY;
    const distance = lengthOf(x, y);
    if (distance < CLOSE * (monster.radius + hero.radius)) return;
    monster.status = ENEMY_STATUS.RUN;
    this.#aim -= dt;
    if (this.#aim <= 0) {
      this.#aim = AIM;
      monster.angle = wrap(angleOf(x, y) + (this.keepDis > distance ? 180 : 0));
      monster.orient = x < 0 ? -1 : 1;
      // Read again: while confused, `angle` is reversed.
      const { angle } = monster;
      this.#dirX = cosOf(angle);
      this.#dirY = sinOf(angle);
    }
    if (!this.checkTargetAtkDis()) monster.moveTo(monster.x + this.#dirX * way, monster.y + this.#dirY * way);
  }
}
