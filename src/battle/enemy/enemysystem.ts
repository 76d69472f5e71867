import type { enemy } from '#battle/enemy/enemy';
import type { Spot } from '#battle/map/mapdata';
import { clamp } from '#battle/map/mapsystem';
import { gathercomponent } from '#battle/world/gathercomponent';
import { LiveList } from '#battle/world/livelist';

/** px from one post of the fence to the next, and half the width of the fence. */
const POST = 74;
const HALF = 720;
/** px that posts may stand outside of the walkable ground. */
const OUTSIDE = 20;
/** Seconds that a boss takes to come, and px above the middle of the view at which it does. */
const ENTRY = 1.2;
const ABOVE = 320;

/** All monsters, waiting and dying ones included, and the fence that keeps the heroes with a boss. */
export class enemysystem extends gathercomponent {
  readonly #enemies = new LiveList<enemy>();
  /** Where its posts stand. */
  readonly fence: Spot[] = [];

  get enemyList(): readonly enemy[] {
    return this.#enemies.items;
  }

  addEnemy(monster: enemy): void {
    this.#enemies.add(monster);
    this.battle.contacts.add(monster);
    this.battle.eftsystem.come(monster);
    for (const hero of this.battle.rolesystem.roleList) hero.buffPart.tell('total', 5, this.enemyList.length);
  }

  /** Clears the field for a boss: all monsters die, without rewards. */
  removeEnemyByBoss(): void {
    for (const monster of this.enemyList) monster.die();
  }

  /** Calls `done` when the boss has risen out of the ground. */
  showBossCreateEft(x: number, y: number, done: () => void): void {
    this.battle.eftsystem.showBossCreateEft(x, y, ENTRY);
    this.battle.clock.timers.after(ENTRY, done);
  }

  /** A boss rises out of the ground. */
  enter(boss: enemy, middle: Spot): void {
    boss.x = middle.x;
    boss.y = middle.y + ABOVE;
    this.showBossCreateEft(boss.x, boss.y, () => {
      boss.isWaitCreate = false;
    });
  }

  // --- the fence

  /** Puts a square fence around `middle`, moved inwards at the map's edges. */
  createHuLan(middle = this.battle.mapsystem.getCreateCenter()): void {
    const { mapsystem } = this.battle;
    const { left, right, bottom, top } = mapsystem.getMapTouchBound();
    const x0 = clamp(middle.x, left + HALF, right - HALF) - HALF;
    const y0 = clamp(middle.y, bottom + HALF, top - HALF) + HALF;
    const last = Math.ceil((2 * HALF) / POST) - 1;
    for (let i = 0; i <= last; i++) {
      for (let k = 0; k <= last; k += i % last ? last : 1) {
        const [x, y] = [x0 + POST * i, y0 - POST * k];
        const isNear = x > left - OUTSIDE && x < right + OUTSIDE && y > bottom - OUTSIDE && y < top + OUTSIDE;
        if (isNear) this.fence.push({ x, y });
      }
    }
    const end = POST * last;
    mapsystem.fence = { top: y0 - 20, bottom: y0 - end + 40, left: x0 + 37, right: x0 + end - 37 };
  }

  cleanHuLan(): void {
    this.fence.length = 0;
    this.battle.mapsystem.fence = null;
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
