import type { Drawing } from '#art/paint';
import type { Roll } from './pens';

/** The ground of a chapter's battles: colours and landmarks of its idle map, paler, so that fighters stand out. */
export interface Ground {
  plain: string;
  /** Lighter and darker patches. */
  light: string;
  dark: string;
  /** Colours of the hedge around the ground and of its lit side; `isSharp` draws rocks instead of bushes. */
  edge: readonly [body: string, lit: string];
  isSharp?: boolean;
  /** Darkens the edges of the screen, in a colour that suits the time of day. */
  dusk: number;
  /** A pattern that goes on from tile to tile, the same in all of them. */
  floor?: string;
  /** Draws a small thing at a random place; `many` of them lie on a tile. */
  litter(x: number, y: number, roll: Roll): string;
  many: number;
  /** Pictures of the sizes `WAY`, `WATER` and `BRIDGE`. */
  way(): string;
  water(): string;
  bridge(): string;
  /** Three landmarks, at most 440 by 300. Fighters walk over them, so everything is flat, or knee-high. */
  places: readonly Drawing[];
  /** Small things between the landmarks. */
  things: readonly Drawing[];
  /** Draws a thing, about 150 high, that `planted` puts on the hedge, where nobody walks. */
  border(roll: Roll): string;
}
