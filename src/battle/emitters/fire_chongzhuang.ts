import { firewarn } from '#battle/bullet/firewarn';
import { chongzhuangprop } from '#battle/emitters/chongzhuangprop';
import { firebase } from '#battle/emitters/firebase';
import { angleOf, cosOf, sinOf } from '#engine/angles';

/** Moves its owner; a knock-back ends the charge. */
export class fire_chongzhuang extends firebase<chongzhuangprop> {
  static readonly prop = chongzhuangprop;
  #isRun = false;
  #ramAngle = 0;
  /** px run. */
  #ramDisTotal = 0;
  #warn: firewarn | undefined;
  #done = () => {};

  /** Firing again during a charge turns it towards the new target. */
  protected createBullet(done: () => void): void {
    const { bindEntity: owner, lockEntity: target, battle, prop } = this;
    if (!target || target.isDead()) return;
    this.#done = done;
    owner.isPauseAI = true;
    const angle = angleOf(target.centerX - owner.centerX, target.centerY - owner.centerY);
    this.#ramAngle = angle;
    if (!prop.isOpenWarn) {
      this.#isRun = true;
      return;
    }
    const size = { width: prop.ramDis, height: 2 * owner.radius };
    const x = owner.centerX + (cosOf(angle) * prop.ramDis) / 2;
    const y = owner.centerY + (sinOf(angle) * prop.ramDis) / 2;
    this.#warn = new firewarn(
      battle,
      prop.warnType,
      size,
      prop.warnTime,
      { x, y, angle, isAtHeroes: !owner.isOfHeroes },
      () => {
        this.#isRun = true;
      },
    );
    battle.bulletsystem.addWarn(this.#warn);
  }

  override onTimer(dt: number): void {
    super.onTimer(dt);
    if (!this.#isRun) return;
    const { bindEntity: owner, prop } = this;
    if (owner.isRepel()) {
      this.#end();
      return;
    }
    const way = prop.ramSpeed * dt;
    const x = cosOf(this.#ramAngle) * way;
    owner.orient = x < 0 ? -1 : 1;
    owner.moveTo(owner.x + x, owner.y + sinOf(this.#ramAngle) * way);
    this.#ramDisTotal += way;
    if (this.#ramDisTotal >= prop.ramDis) this.#end();
  }

  #end(): void {
    this.#stop();
    this.#done();
  }

  /** The owner's AI moves it again. */
  #stop(): void {
    this.#isRun = false;
    this.#ramDisTotal = 0;
    this.bindEntity.isPauseAI = false;
  }

  override onDestroy(): void {
    if (this.#warn) this.#warn.valid = false;
    this.#stop();
    super.onDestroy();
  }
}
