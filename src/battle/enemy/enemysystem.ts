import type { enemy } from '#battle/enemy/enemy';
import { gathercomponent } from '#battle/world/gathercomponent';
import { LiveList } from '#battle/world/livelist';

/** All monsters, waiting and dying ones included. */
export class enemysystem extends gathercomponent {
  readonly #enemies = new LiveList<enemy>();

  get enemyList(): readonly enemy[] {
    return this.#enemies.items;
  }

  addEnemy(monster: enemy): void {
    this.#enemies.add(monster);
    this.battle.contacts.add(monster);
    this.battle.eftsystem.come(monster);
    for (const hero of this.battle.rolesystem.roleList) hero.buffPart.tell('total', 5, this.enemyList.length);
  }

  onTimer(dt: number): void {
    for (let i = this.enemyList.length - 1; i >= 0; i--) {
      const monster = this.enemyList[i];
      if (monster.valid) monster.onTimer(dt);
    }
    this.battle.collidersystem.updateEnemyAreaPos();
  }

  sweep(): void {
    this.#enemies.sweep();
  }
}
