import type { bullet } from '#battle/bullet/bullet';
import type { Sheet } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

/** Draws a bullet at so many seconds of its life, on the layer that its record names. */
export type Look = (one: bullet, age: number, swarm: Swarm) => void;

/**
 * How the bullets of a `node_bullet.look` are shown. A file in `looks/` exports some by their names; each takes its
 * pictures from the sheet once, before the battle begins.
 */
export type LookMaker = (sheet: Sheet) => Look;

/** Colours of the schools, 1 metal to 5 earth: their light and their body. What has none is a foe's. */
export const schools: readonly (readonly [light: number, body: number])[] = [
  [0xffb08a, 0xd8402a],
  [0xfff3c4, 0xffcf66],
  [0xd8ffc0, 0x3fb6a0],
  [0xe9fbff, 0x70bdee],
  [0xffd98a, 0xe8623a],
  [0xf2dcb4, 0xc98f4e],
];

/** How far a bullet reaches: what its pictures have to fill. */
export const radiusOf = ({ prop: { node_bullet: shape }, scale }: bullet): number =>
  scale * (shape.radius || Math.max(shape.width, shape.height) / 2);
