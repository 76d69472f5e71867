import { bullet } from '#battle/bullet/bullet';
import type { firebase } from '#battle/emitters/firebase';
import type { linkprop } from '#battle/emitters/linkprop';
import type { baseentity } from '#battle/entity/baseentity';
import { angleOf, lengthOf } from '#engine/angles';

/** A link from a point to a foe, from whom it goes on to the next. It ignores contacts. */
export class bullet_link extends bullet<linkprop> {
  override isDeaf = true;
  readonly endX: number;
  readonly endY: number;
  /** Milliseconds to the next hop. */
  #wait = this.prop.linkInterval;

  constructor(
    fire: firebase<linkprop>,
    index: number,
    readonly startX: number,
    readonly startY: number,
    readonly to: baseentity,
    /** Foes that its further hops leave out. */
    readonly linked: readonly baseentity[],
    /** Hops that it has left. */
    readonly linkCount: number,
  ) {
    super(fire, index);
    this.endX = to.centerX;
    this.endY = to.centerY;
  }

  /** For its look (`Seen`). */
  get link(): this {
    return this;
  }
  /** It begins at the foe that the owner struck first. */
  get isFirst(): boolean {
    return this.linked.length === 1 && !this.fire.sectionFireCfg;
  }

  initBullet(): void {
    const { startX, startY, endX, endY, prop } = this;
    this.x = (startX + endX) / 2;
    this.y = (startY + endY) / 2;
    this.angle = angleOf(endX - startX, endY - startY);
    this.lifeTime = 1000 * prop.node_bullet.seconds + prop.linkInterval;
  }

  override onTimer(dt: number): void {
    if (this.#wait > 0) {
      this.#wait -= dt * 1000;
      if (this.#wait <= 0 && this.linkCount > 0) this.#linkNext();
    }
    this.ages(dt);
  }

  #linkNext(): void {
    const { battle, bindEntity: owner, fire, endX, endY, to, prop } = this;
    const linked = [...this.linked, to];
    const next = battle.findtarget.getMinDisEntity(owner, endX, endY, linked);
    if (!next || lengthOf(next.x - endX, next.y - endY) > prop.checkDis) return;
    const link = new bullet_link(fire, 0, endX, endY, next, linked, this.linkCount - 1);
    battle.bulletsystem.addBullet(link);
    link.cacudamage(next);
  }
}
