import type { enemy } from '#battle/enemy/enemy';
import type { baseentity } from '#battle/entity/baseentity';
import { basepart } from '#battle/entity/basepart';
import { ENEMY_STATUS } from '#data/commondefine';

/** What moves a monster. */
export abstract class enemyaipart extends basepart {
  declare readonly bindEntity: enemy;
  /** px that it can go in this step. */
  protected way = 0;

  override onTimer(dt: number): void {
    const { bindEntity: monster } = this;
    if (monster.isRepel() || monster.status === ENEMY_STATUS.ATK) return;
    this.way = monster.moveSpeed * dt;
    const hero = this.way > 0 ? this.battle.rolesystem.getNearestRole(monster.x, monster.y) : null;
    if (hero) this.move(hero, dt);
  }

  /** One step; `hero` is the nearest one alive. */
  protected abstract move(hero: baseentity, dt: number): void;

  /** Whether it stands still, because its next skill has a target in reach. A boss never does. */
  protected checkTargetAtkDis(): boolean {
    const { data, skillPart } = this.bindEntity;
    let next = null;
    for (const fire of skillPart.fireList) if (!next || fire.time < next.time) next = fire;
    return !data.isBoss && next !== null && next.isWatkAtk;
  }
}
