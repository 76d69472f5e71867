import { enemyaipart } from '#battle/enemy/enemyaipart';
import type { baseentity } from '#battle/entity/baseentity';
import { ENEMY_STATUS } from '#data/commondefine';
import { angleOf, cosOf, sinOf } from '#engine/angles';

/** Runs straight to where the hero was at its first step, and on until its way is used up. */
export class enemyaipart2 extends enemyaipart {
  /** px left. */
  maxDis = 0;
  #way: number | undefined;

  protected move(hero: baseentity): void {
    const { bindEntity: monster, way } = this;
    monster.status = ENEMY_STATUS.RUN;
    this.#way ??= angleOf(hero.x - monster.x, hero.y - monster.y);
    monster.angle = this.#way;
    // Read again: while confused, `angle` is reversed.
    const { angle } = monster;
    const dirX = cosOf(angle);
    monster.orient = dirX < 0 ? -1 : 1;
    this.maxDis -= way;
    if (this.maxDis <= 0) monster.die();
    else if (!this.checkTargetAtkDis()) monster.moveTo(monster.x + dirX * way, monster.y + sinOf(angle) * way);
  }
}
