import type { enemy } from '#battle/enemy/enemy';
import { enemyaipart } from '#battle/enemy/enemyaipart';
import { ENEMY_STATUS } from '#data/commondefine';
import { angleOf, cosOf, sinOf } from '#engine/angles';

/** All run towards this point, px below the middle. */
const GOAL = -640;
/** Whoever gets below the line is gone, and whoever reaches the chest, which stands in a bay before it. */
export const LINE = -440;
export const BAY = { half: 130, top: -300 } as const;
/** So near to that, a runner is about to get away, px. */
const NEAR = 190;
/** How that shows, a row of `battleres`. */
const ALARM = 499;

const isOut = (x: number, y: number): boolean => y <= LINE || (y <= BAY.top && Math.abs(x) <= BAY.half);

/** Runs for the way out; once there, it has got away. */
export class enemyaipart3 extends enemyaipart {
  /** Shows as long as it is valid. */
  #alarm = { valid: false };

  constructor(
    monster: enemy,
    readonly escaped: (monster: enemy) => void,
  ) {
    super(monster);
  }

  protected move(): void {
    const { bindEntity: monster, way } = this;
    if (monster.buffPart.isDizziness()) return;
    monster.status = ENEMY_STATUS.RUN;
    monster.angle = angleOf(-monster.x, GOAL - monster.y);
    // Read anew: in chaos it is another one.
    const { angle } = monster;
    const x = monster.x + cosOf(angle) * way;
    const y = monster.y + sinOf(angle) * way;
    monster.orient = x < monster.x ? -1 : 1;
    if (isOut(x, y)) {
      this.escaped(monster);
      monster.escape();
      return;
    }
    if (!this.checkTargetAtkDis()) monster.moveTo(x, y);
    this.#warn(isOut(monster.x, monster.y - NEAR));
  }

  #warn(isNear: boolean): void {
    if (isNear === this.#alarm.valid) return;
    this.#alarm.valid = false;
    if (!isNear) return;
    this.#alarm = { valid: true };
    this.battle.eftsystem.showEftRes(this.bindEntity, ALARM, this.#alarm);
  }
}
