import { bullet_hudun } from '#battle/bullet/bullet_hudun';
import { SECTION_FIRE_OPPO } from '#battle/emitters/baseprop';
import { firebase } from '#battle/emitters/firebase';
import { hudunprop } from '#battle/emitters/hudunprop';
import { wrap } from '#engine/angles';

/** Keeps a ring of shields about its owner. */
export class fire_hudun extends firebase<hudunprop> {
  static readonly prop = hudunprop;
  /** The oldest first. */
  readonly bulletList: bullet_hudun[] = [];
  #made = 0;

  protected override checkFire(dt: number): void {
    const { hudunMax, chargeMini, chargeTime } = this.prop;
    const { length: held } = this.bulletList;
    if (hudunMax > 0 && this.#made >= hudunMax) {
      if (!held) this.removeSelf();
      return;
    }
    if (held >= Math.max(chargeMini, 1)) return;
    this.time -= dt * 1000;
    if (this.time > 0) return;
    this.time += chargeTime;
    if (!this.#made) this.bindEntity.skillPart.checkSectionFire(this, SECTION_FIRE_OPPO.发射器触发时触发);
    this.createBullet(() => this.resetBulletAngle());
  }

  protected createBullet(done: () => void): void {
    const { hudunMax, hudunOnceMax, chargeOnceCount } = this.prop;
    const { length: held } = this.bulletList;
    const left = hudunMax > 0 ? hudunMax - this.#made : Number.POSITIVE_INFINITY;
    const count = Math.min(chargeOnceCount, left, hudunOnceMax - held);
    for (let i = 0; i < count; i++) this.shoot(bullet_hudun, i);
    this.#made += count;
    done();
  }

  /** Spreads the shields evenly, seen from the oldest: a new one is put in its place, the others move there. */
  resetBulletAngle(): void {
    const { bulletList: list } = this;
    for (let i = 1; i < list.length; i++) {
      const one = list[i];
      const place = wrap(list[0].moveAngle + (360 / list.length) * i);
      const off = wrap(place - one.moveAngle);
      if (!one.moveAngle) one.moveAngle = place;
      else one.angleOffset = off > 180 ? off - 360 : off;
    }
  }
}
