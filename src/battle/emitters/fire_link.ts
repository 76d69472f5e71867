import { bullet_link } from '#battle/bullet/bullet_link';
import { firebase } from '#battle/emitters/firebase';
import { linkprop } from '#battle/emitters/linkprop';
import type { baseentity } from '#battle/entity/baseentity';
import { lengthOf } from '#engine/angles';

/** Foes that are closer together than this (px) aren't linked. */
const LEAST = 6;

/** Links the foe nearest to the owner with the one nearest to that; `bullet_link` adds further hops. */
export class fire_link extends firebase<linkprop> {
  static readonly prop = linkprop;

  protected createBullet(done: () => void): void {
    const { count, interval } = this.prop;
    this.stagger(
      count,
      (i) => i * interval,
      (i) => this.#link(i),
      done,
    );
  }

  /** A second stage begins at its own place, and leaves out the foe there. */
  #link(index: number): void {
    const { battle, bindEntity: owner, sectionFireCfg: from, prop } = this;
    const first = battle.findtarget.getMinDisEntity(owner, from?.x ?? owner.x, from?.y ?? owner.y);
    if (!first) return;
    const x = from?.x ?? first.centerX;
    const y = from?.y ?? first.centerY;
    const second = battle.findtarget.getMinDisEntity(owner, x, y, [first]);
    const way = second ? lengthOf(second.centerX - x, second.centerY - y) : 0;
    if (second && way > LEAST && way <= prop.checkDis) this.#shoot(index, x, y, second, [first], from ? null : first);
    // A lone foe is struck from the owner.
    else if (!from) this.#shoot(index, owner.centerX, owner.centerY, first, [], null);
  }

  #shoot(index: number, x: number, y: number, to: baseentity, linked: baseentity[], struck: baseentity | null): void {
    const link = new bullet_link(this, index, x, y, to, linked, this.prop.linkMax);
    this.battle.bulletsystem.addBullet(link);
    if (struck) link.cacudamage(struck);
    link.cacudamage(to);
  }
}
