import type { bullet } from '#battle/bullet/bullet';
import type { baseprop } from '#battle/emitters/baseprop';
import type { Row } from '#data/tables/tables';
import { cosOf, sinOf } from '#engine/angles';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import { look } from '#engine/picture/sprite';
import type { Swarm } from '#engine/picture/swarm';

/** What a look needs of a bullet. Other battles show the same skills without bullets. */
export type Seen = Pick<bullet, 'x' | 'y' | 'angle' | 'index' | 'scale' | 'secondsLeft' | 'isAtHeroes'> & {
  readonly prop: Pick<baseprop, 'node_bullet' | 'warnSize'>;
  readonly skillData: Pick<Row<'skill'>, 'faqiType'>;
  readonly bindEntity: Readonly<Record<'centerX' | 'centerY', number>>;
  readonly battle: { readonly clock: { readonly timers: { readonly now: number } } };
  /** Both ends of a link; `isFirst`: a bolt from the hero leads to its beginning. */
  readonly link?: Readonly<Record<'startX' | 'startY' | 'endX' | 'endY', number>> & { readonly isFirst: boolean };
};

/**
 * Draws a bullet that is `age` seconds old, on the layer that its record names. While `age` is below 0, an announced
 * blow of a hero is still on its way to its place.
 */
export type Look = (one: Seen, age: number, swarm: Swarm) => void;

/**
 * Makes the look of bullets whose `node_bullet.look` has its name; `looks.ts` of each school in `battle/skills/`
 * exports them. It takes its pictures from the sheet once, before the battle begins.
 */
export type LookMaker = (sheet: Sheet) => Look;

/** Colours of the schools, light and body: 1 metal to 5 earth, and 0 for foes, who have no school. */
export const schools: readonly (readonly [light: number, body: number])[] = [
  [0xffb08a, 0xd8402a],
  [0xfff3c4, 0xffcf66],
  [0xd8ffc0, 0x3fb6a0],
  [0xe9fbff, 0x70bdee],
  [0xffd98a, 0xe8623a],
  [0xf2dcb4, 0xc98f4e],
];

/** Light that is added to what lies beneath it. */
export const shining = look('none', true);

/** How far a bullet reaches: what its pictures have to fill. */
export const radiusOf = ({ prop: { node_bullet: shape }, scale }: Seen): number =>
  scale * (shape.radius || Math.max(shape.width, shape.height) / 2);

// --- shared by many looks

/** 0 to 1 within so many seconds, slowing down. */
export const rush = (age: number, seconds: number): number => 1 - (1 - Math.max(0, Math.min(age / seconds, 1))) ** 2;

/** 1, and down to 0 in the last seconds of its life. */
export const fade = (one: Seen, seconds: number): number => Math.min(1, one.secondsLeft / seconds);

/** Puts a picture that points up, turned in the bullet's direction. */
export function fly(swarm: Swarm, stamp: Stamp | undefined, { x, y, angle }: Seen, size: number): void {
  swarm.put(stamp, x, y, size, size, angle - 90);
}

const TAIL = 144;

/** Puts `bullet/tail` behind a flying bullet; it grows to `length` px. */
export function tail(
  swarm: Swarm,
  stamp: Stamp | undefined,
  { x, y, angle }: Seen,
  age: number,
  length: number,
  width: number,
  tint: number,
  alpha = 0.7,
): void {
  const long = length * Math.min(1, age / 0.15);
  const [midX, midY] = [x - (cosOf(angle) * long) / 2, y - (sinOf(angle) * long) / 2];
  swarm.put(stamp, midX, midY, width / 18, long / TAIL, angle - 90, tint, alpha);
}

/** Puts `count` pictures around a point, all turned outwards. */
export function scatter(
  swarm: Swarm,
  stamp: Stamp | undefined,
  { x, y, index }: Seen,
  count: number,
  reach: number,
  size: number,
  tint = 0xffffff,
  alpha = 1,
): void {
  for (let i = 0; i < count; i++) {
    const angle = (360 / count) * (i + 0.37 * index) + 11 * (i % 3);
    const way = reach * (1 - 0.12 * (i % 3));
    swarm.put(stamp, x + way * cosOf(angle), y + way * sinOf(angle), size, size, angle - 90, tint, alpha);
  }
}

/** Puts a picture that grows out of the ground: its foot stays, `foot` px below its middle. */
export function rise(
  swarm: Swarm,
  stamp: Stamp | undefined,
  x: number,
  y: number,
  size: number,
  foot: number,
  grown: number,
): void {
  swarm.put(stamp, x, y - foot * size * (1 - grown), size, size * grown);
}
