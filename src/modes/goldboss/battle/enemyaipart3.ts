import type { enemy } from '#battle/enemy/enemy';
import { enemyaipart } from '#battle/enemy/enemyaipart';
import { ENEMY_STATUS } from '#data/commondefine';
import { angleOf, cosOf, sinOf } from '#engine/angles';

/** All run towards this point, px below the middle. */
const GOAL = -640;
/** A beast gets away below the line, or at the chest, which stands in a bay above it. */
export const LINE = -440;
export const BAY = { half: 130, top: -300 } as const;
/** This near to the way out a beast gives an alarm, px. */
const NEAR = 190;
/** The effect of the alarm, a row of `battleres`. */
const ALARM = 499;

const isOut = (x: number, y: number): boolean => y <= LINE || (y <= BAY.top && Math.abs(x) <= BAY.half);

/** Runs for the way out, and gets away there. */
export class enemyaipart3 extends enemyaipart {
  /** The effect of the alarm; it can be seen as long as it is valid. */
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
    // Not the angle that was set, if the beast is in chaos.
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
