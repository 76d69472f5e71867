import type { bullet } from '#battle/bullet/bullet';
import type { firewarn } from '#battle/bullet/firewarn';
import { BULLET_WARN_TYPE } from '#data/commondefine';
import { cosOf, lengthOf, sinOf } from '#engine/angles';

/** px that a hero keeps from danger. */
const BODY = 20;
/** px: the radius at which bullets touch the hero, and a small margin. */
const HERO = 36;
/** Seconds from now at which a bullet's place is checked. */
const FORESIGHT = [0.1, 0.25, 0.4, 0.55, 0.7];

/** How many px a hero at this place stands inside an announced blow; below 0: outside. */
export function depthIn({ x, y, angle, size, warnType }: firewarn, atX: number, atY: number): number {
  const [dx, dy] = [atX - x, atY - y];
  const along = dx * cosOf(angle) + dy * sinOf(angle);
  const aside = Math.abs(dy * cosOf(angle) - dx * sinOf(angle));
  if (warnType === BULLET_WARN_TYPE.方形) {
    return Math.min(size.width / 2 - Math.abs(along), size.height / 2 - aside) + BODY;
  }
  const inside = size.width / 2 - lengthOf(dx, dy);
  if (warnType !== BULLET_WARN_TYPE.扇形) return inside + BODY;
  const half = size.height / 2;
  return Math.min(inside, along * sinOf(half) - aside * cosOf(half)) + BODY;
}

/** Whether a bullet is or will soon be at a place. */
export function isOnWay({ x, y, angle, prop, secondsLeft }: bullet, atX: number, atY: number): boolean {
  const { node_bullet, span = 0 } = prop as typeof prop & { span?: number };
  const reach = (node_bullet.radius || node_bullet.width / 2) + HERO;
  if (!span) return secondsLeft > 0.2 && lengthOf(atX - x, atY - y) < reach;
  return FORESIGHT.some((time) => {
    const way = span * time;
    return lengthOf(atX - x - cosOf(angle) * way, atY - y - sinOf(angle) * way) < reach;
  });
}
