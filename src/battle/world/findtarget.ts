import type { baseentity } from '#battle/entity/baseentity';
import { gathercomponent } from '#battle/world/gathercomponent';
import { lengthOf } from '#engine/angles';

/** Finds enemies, friends, and who is near. */
export class findtarget extends gathercomponent {
  /** The enemies of a fighter's side. */
  getFoundList(entity: baseentity): readonly baseentity[] {
    const { enemysystem, rolesystem } = this.battle;
    return entity.isOfHeroes ? enemysystem.enemyList : rolesystem.roleList;
  }
  getFriendList(entity: baseentity): readonly baseentity[] {
    const { enemysystem, rolesystem } = this.battle;
    return entity.isOfHeroes ? rolesystem.roleList : enemysystem.enemyList;
  }

  /** The enemy whose feet are nearest to a point. */
  getMinDisEntity(entity: baseentity, x: number, y: number, except?: readonly baseentity[]): baseentity | null {
    const list = this.getFoundList(entity);
    let nearest: baseentity | null = null;
    let least = Number.POSITIVE_INFINITY;
    for (let i = 0; i < list.length; i++) {
      const one = list[i];
      const distance = (one.x - x) ** 2 + (one.y - y) ** 2;
      if (distance >= least || !one.isCanFound() || except?.includes(one)) continue;
      nearest = one;
      least = distance;
    }
    return nearest;
  }

  /** The enemies in view whose middle is within `radius` of a point. */
  getEnmityListByDis(entity: baseentity, x: number, y: number, radius: number): baseentity[] {
    const view = this.battle.mapsystem.getViewValidBound();
    return this.getFoundList(entity).filter(
      (one) =>
        one.isCanFound() &&
        lengthOf(one.centerX - x, one.centerY - y) <= radius &&
        one.centerX >= view.left &&
        one.centerX <= view.right &&
        one.centerY >= view.bottom &&
        one.centerY <= view.top,
    );
  }
}
