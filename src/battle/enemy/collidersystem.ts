import type { baseentity } from '#battle/entity/baseentity';
import { gathercomponent } from '#battle/world/gathercomponent';

/** px that monsters of one layer keep apart. */
const ROOM = 80;
const DAMPING = 0.9;
/** The most neighbours that push a monster in a step. */
const MOST = 7;

/** Pushes overlapping monsters apart. */
export class collidersystem extends gathercomponent {
  updateEnemyAreaPos(): void {
    const { sorted } = this.battle.contacts;
    for (let i = 0; i < sorted.length; i++) if (sorted[i].isCanFound()) this.#part(sorted, i);
  }

  /** Pushes a monster away from its neighbours, the nearest along x first. */
  #part(sorted: readonly baseentity[], index: number): void {
    const one = sorted[index];
    let pushX = 0;
    let pushY = 0;
    let left = index - 1;
    let right = index + 1;
    for (let found = 0; found < MOST; ) {
      const toLeft = left >= 0 ? one.x - sorted[left].x : ROOM;
      const toRight = right < sorted.length ? sorted[right].x - one.x : ROOM;
      if (Math.min(toLeft, toRight) >= ROOM) break;
      const other = toLeft < toRight ? sorted[left--] : sorted[right++];
      const x = one.x - other.x;
      const y = one.y - other.y;
      if (x * x + y * y >= ROOM * ROOM || other.layer !== one.layer || !other.isCanFound()) continue;
      const distance = Math.sqrt(x * x + y * y);
      found++;
      const push = (1 - distance / ROOM) * (ROOM - distance) * DAMPING;
      // Two on the same spot are pushed apart in a random direction.
      const turn = distance ? 0 : this.battle.random.free() * 2 * Math.PI;
      pushX += push * (distance ? x / distance : Math.cos(turn));
      pushY += push * (distance ? y / distance : Math.sin(turn));
    }
    if (pushX || pushY) one.moveTo(one.x + pushX, one.y + pushY);
  }
}
