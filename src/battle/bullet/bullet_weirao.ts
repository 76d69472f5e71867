import { bullet } from '#battle/bullet/bullet';
import type { weiruprop } from '#battle/emitters/weiruprop';
import { cosOf, sinOf } from '#engine/angles';

/** The circle opens in a third of a second. */
const OPENING = 3;

/** Circles its owner and strikes once per contact. */
export class bullet_weirao extends bullet<weiruprop> {
  #distance = 0;
  #speed = 0;
  #turn = 0;
  /** The middle of the circle if it doesn't follow its owner. */
  #midX = 0;
  #midY = 0;

  initBullet(): void {
    const { lifeTime, angles, angleSpeed } = this.prop;
    this.lifeTime = this.lasting(lifeTime);
    this.#turn = angles[this.index] ?? 0;
    this.#speed = angleSpeed;
    this.#midX = this.bindEntity.centerX;
    this.#midY = this.bindEntity.centerY;
    this.#place();
  }

  override onTimer(dt: number): void {
    if (this.ages(dt)) return;
    const { distance, distanceAdd, distanceMax, angleSpeedAdd, angleSpeedMax } = this.prop;
    const way =
      this.#distance < distance
        ? Math.min(this.#distance + distance * OPENING * dt, distance)
        : this.#distance + distanceAdd * dt;
    this.#distance = Math.min(way, distanceMax);
    this.#speed = Math.min(this.#speed + angleSpeedAdd * dt, angleSpeedMax);
    this.#turn += this.#speed * dt;
    this.#place();
  }

  #place(): void {
    const { isFollow, isSyncAngle } = this.prop;
    const { centerX, centerY } = this.bindEntity;
    if (isSyncAngle) this.angle = this.#turn;
    this.x = (isFollow ? centerX : this.#midX) + cosOf(this.#turn) * this.#distance;
    this.y = (isFollow ? centerY : this.#midY) + sinOf(this.#turn) * this.#distance;
  }
}
