import type { bullet } from '#battle/bullet/bullet';
import type { baseentity } from '#battle/entity/baseentity';
import { gathercomponent } from '#battle/world/gathercomponent';
import { cosOf, lengthOf, RADIANS, sinOf } from '#engine/angles';

type Body = Pick<baseentity, 'centerX' | 'centerY' | 'radius'>;

/** Finds in every step which bullets touch whom; `collidersystem` pushes monsters apart. */
export class contacts extends gathercomponent {
  /** Monsters from left to right; few change places in a step, so that sorting is quick. */
  readonly sorted: baseentity[] = [];
  /** The largest body among them. */
  #widest = 0;

  /** Tells bullets whom they begin to touch. When a contact has ended, another one may begin. */
  onTimer(): void {
    this.#sort();
    const { bulletList } = this.battle.bulletsystem;
    for (let i = bulletList.length - 1; i >= 0; i--) {
      const one = bulletList[i];
      if (!one.valid || one.isWarning || one.isDeaf) continue;
      leave(one);
      if (one.isAtHeroes) for (const hero of this.battle.rolesystem.roleList) meet(one, hero);
      else this.#look(one);
    }
  }

  add(monster: baseentity): void {
    this.sorted.push(monster);
  }

  #sort(): void {
    const { sorted } = this;
    let kept = 0;
    this.#widest = 0;
    for (const one of sorted) {
      if (!one.valid) continue;
      if (one.radius > this.#widest) this.#widest = one.radius;
      let at = kept++;
      for (; at > 0 && sorted[at - 1].x > one.x; at--) sorted[at] = sorted[at - 1];
      sorted[at] = one;
    }
    sorted.length = kept;
  }

  /** Index of the first monster that stands at x or right of it. */
  #from(x: number): number {
    const { sorted } = this;
    let low = 0;
    let high = sorted.length;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (sorted[middle].x < x) low = middle + 1;
      else high = middle;
    }
    return low;
  }

  #look(one: bullet): void {
    const { sorted } = this;
    const reach = reachOf(one) + this.#widest;
    for (let i = this.#from(one.x - reach); i < sorted.length && one.valid; i++) {
      const foe = sorted[i];
      if (foe.x > one.x + reach) break;
      if (Math.abs(foe.centerY - one.y) <= reach) meet(one, foe);
    }
  }
}

/** Removes contacts that have ended. */
function leave(one: bullet): void {
  const { contactList } = one;
  let kept = 0;
  for (const entity of contactList) if (touches(one, entity)) contactList[kept++] = entity;
  // Unlike setting `length`, this keeps the array's memory for the next ones.
  while (contactList.length > kept) contactList.pop();
}

/** How far a bullet reaches from its middle. */
function reachOf({ prop, scale }: bullet): number {
  const { width, height, radius } = prop.node_bullet;
  return (width ? lengthOf(width, height) / 2 : radius) * scale;
}

function meet(one: bullet, entity: baseentity): void {
  if (entity.isCanFound() && touches(one, entity) && !one.contactList.includes(entity)) one.onContactBegin(entity);
}

/** Whether a bullet's shape meets a round body. */
export function touches(one: bullet, entity: Body): boolean {
  const { width, height, radius, arc } = one.prop.node_bullet;
  const { scale, angle } = one;
  const dx = entity.centerX - one.x;
  const dy = entity.centerY - one.y;
  const body = entity.radius;
  const reach = radius * scale + body;
  if (!width && (dx * dx + dy * dy > reach * reach || arc >= 360)) return dx * dx + dy * dy <= reach * reach;
  const cos = cosOf(angle);
  const sin = sinOf(angle);
  const along = dx * cos + dy * sin;
  const aside = Math.abs(dy * cos - dx * sin);
  if (width) {
    const x = Math.max(0, Math.abs(along) - (width * scale) / 2);
    const y = Math.max(0, aside - (height * scale) / 2);
    return x * x + y * y <= body * body;
  }
  // Inside the sector's edges, or less than a body beside one.
  const half = (arc / 2) * RADIANS;
  const beside = aside * Math.cos(half) - along * Math.sin(half);
  return Math.atan2(aside, along) <= half || (beside <= body && along * Math.cos(half) + aside * Math.sin(half) > 0);
}
