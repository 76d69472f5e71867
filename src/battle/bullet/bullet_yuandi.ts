import { bullet } from '#battle/bullet/bullet';
import { ANGLE_SYNC_TYPE, type yuandiprop } from '#battle/emitters/yuandiprop';
import { cosOf, sinOf } from '#engine/angles';

/** Stays at its place or with its owner, and strikes what touches it. */
export class bullet_yuandi extends bullet<yuandiprop> {
  #offsetX = 0;
  #offsetY = 0;

  initBullet(): void {
    const { lifeTime, distance, isCompleteRm, node_bullet } = this.prop;
    this.lifeTime = this.lasting(lifeTime, isCompleteRm ? node_bullet.seconds : 0);
    this.angle = this.#turned();
    const way = typeof distance === 'number' ? distance : (distance[this.index] ?? 0);
    this.#offsetX = cosOf(this.angle) * way;
    this.#offsetY = sinOf(this.angle) * way;
    this.x += this.#offsetX;
    this.y += this.#offsetY;
    this.announce();
  }

  override onTimer(dt: number): void {
    super.onTimer(dt);
    if (this.ages(dt) || !this.prop.isFollow) return;
    if (this.prop.isFollowAngle) this.angle = this.#turned();
    this.x = this.bindEntity.centerX + this.#offsetX;
    this.y = this.bindEntity.centerY + this.#offsetY;
  }

  #turned(): number {
    const { angles, angleSyncType } = this.prop;
    const { orient, angle: facing } = this.bindEntity;
    const angle = angles[this.index] ?? 0;
    if (angleSyncType === ANGLE_SYNC_TYPE.同步朝向) return angle + facing;
    if (angleSyncType === ANGLE_SYNC_TYPE.同步朝面 && orient < 0) return (540 - angle) % 360;
    return angle;
  }
}
