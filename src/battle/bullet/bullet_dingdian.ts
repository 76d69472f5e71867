import { bullet } from '#battle/bullet/bullet';
import { DINGDIAN_CREATE_TYPE, type dingdianprop } from '#battle/emitters/dingdianprop';
import type { baseentity } from '#battle/entity/baseentity';
import { lengthOf } from '#engine/angles';

/** Stays at a point, strikes what touches it, and may pull it to its middle. */
export class bullet_dingdian extends bullet<dingdianprop> {
  #hits = 0;

  initBullet(): void {
    const { lifeTime, isCompleteRm, node_bullet, createType, createPosList } = this.prop;
    this.lifeTime = this.lasting(lifeTime, isCompleteRm ? node_bullet.seconds : 0);
    if (createType === DINGDIAN_CREATE_TYPE.随机目标) this.#goToTarget();
    else {
      this.x += createPosList[this.index]?.x ?? 0;
      this.y += createPosList[this.index]?.y ?? 0;
    }
    this.announce();
  }

  #goToTarget(): void {
    const { battle, bindEntity, x, y } = this;
    const { findtarget, mapsystem, random } = battle;
    const { isCheckTriggerDis, triggerDis } = this.prop;
    const near = isCheckTriggerDis ? findtarget.getEnmityListByDis(bindEntity, x, y, triggerDis) : [];
    if (near.length) {
      const foe = near[random.whole(0, near.length)];
      this.x = foe.centerX;
      this.y = foe.centerY;
    } else {
      const { left, right, bottom, top } = mapsystem.getViewValidBound();
      this.x = random.whole(left, right);
      this.y = random.whole(bottom, top);
    }
  }

  override onTimer(dt: number): void {
    super.onTimer(dt);
    if (!this.valid || this.ages(dt)) return;
    const way = this.prop.adsorbVal * dt;
    if (way) for (const one of this.contactList) this.#draw(one, way);
  }

  #draw(one: baseentity, way: number): void {
    const x = this.x - one.x;
    const y = this.y - one.y;
    const distance = lengthOf(x, y);
    if (distance > way) one.moveTo(one.x + (x / distance) * way, one.y + (y / distance) * way);
  }

  override cacudamage(target: baseentity): void {
    const isHit = !target.isDead();
    super.cacudamage(target);
    if (isHit && ++this.#hits === this.prop.maxHurtCount) this.removeSelf();
  }
}
