import { rollBuffs } from '#battle/buff/buffref';
import { bullet } from '#battle/bullet/bullet';
import type { fire_hudun } from '#battle/emitters/fire_hudun';
import type { hudunprop } from '#battle/emitters/hudunprop';
import type { Blocker } from '#battle/entity/baseentity';
import { cosOf, sinOf } from '#engine/angles';

/** Circles its owner, strikes once per contact, and may block a blow. */
export class bullet_hudun extends bullet<hudunprop> implements Blocker {
  declare readonly fire: fire_hudun;
  /** Degrees; 0: it has not moved yet. */
  moveAngle = 0;
  /** Degrees that it still has to catch up, or to fall back if negative. */
  angleOffset = 0;

  initBullet(): void {
    const { lifeTime, isBlock } = this.prop;
    this.lifeTime = this.lasting(lifeTime);
    this.fire.bulletList.push(this);
    if (isBlock) this.bindEntity.blockers.push(this);
    this.#place();
  }

  override onTimer(dt: number): void {
    if (this.ages(dt)) return;
    const turn = this.prop.angleSpeed * dt;
    // It catches up at twice its speed, and falls back at its speed.
    const change = Math.max(-2 * turn, Math.min(this.angleOffset, turn));
    this.angleOffset -= change;
    this.moveAngle = (this.moveAngle + turn + change) % 360;
    this.#place();
  }

  #place(): void {
    const { bindEntity: owner, moveAngle, prop } = this;
    this.angle = moveAngle;
    this.x = owner.centerX + cosOf(moveAngle) * prop.distance;
    this.y = owner.centerY + sinOf(moveAngle) * prop.distance;
  }

  blockDmg(damage: number): number {
    const { bindEntity: owner, battle } = this;
    const { blockPer, blockEftID, blockBuff, blockRate } = this.prop;
    if (blockEftID) battle.eftsystem.showEftRes(owner, blockEftID);
    this.removeSelf();
    rollBuffs(owner, blockBuff, blockRate, owner);
    return Math.floor((damage * (10000 - blockPer)) / 10000);
  }

  override onDestroy(): void {
    super.onDestroy();
    const { fire, bindEntity: owner } = this;
    fire.bulletList.splice(fire.bulletList.indexOf(this), 1);
    fire.resetBulletAngle();
    if (this.prop.isBlock) owner.blockers.splice(owner.blockers.indexOf(this), 1);
  }
}
