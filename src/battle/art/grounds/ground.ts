import type { Drawing } from '#art/paint';
import type { Roll } from './pens';

/** A chapter's ground: the colours and landmarks of its idle map, quiet enough for a fight upon them. */
export interface Ground {
  plain: string;
  /** Lighter and darker patches. */
  light: string;
  dark: string;
  /** What closes the ground off, and its lit side; it may be sharp. */
  edge: readonly [body: string, lit: string];
  isSharp?: boolean;
  /** Falls on the screen's edges, over everybody: the hour of the day. */
  dusk: number;
  /** What runs on from tile to tile, the same in all of them. */
  floor?: string;
  /** Small things anywhere, and how many of them on a tile. */
  litter(x: number, y: number, roll: Roll): string;
  many: number;
  /** The way, the water that it meets, and how one gets across. */
  way(): string;
  water(): string;
  bridge(): string;
  /** Where somebody lived, at most 440 by 300, three to a land. Everybody walks over it: all of it is flat, or knee-high. */
  places: readonly Drawing[];
  /** Small things between them. */
  things: readonly Drawing[];
  /** Stands on the edge, where nobody walks: `planted`, about 150 high. */
  border(roll: Roll): string;
}
