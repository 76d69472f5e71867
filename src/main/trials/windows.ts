import { pictures } from '#main/trials/pictures';
import { SYS_VIEW_ENUM as ID } from '#ui/systems/systems';

/** Who leans out of a window: a figure of `src/art/living`, a hero or a picture; where its feet are, and its size. */
export type Guest = readonly [figure: string, x: number, y: number, size: number];

interface Outlook {
  /** The chapter whose land is seen, and what of it. */
  readonly land: readonly [chapter: number, shift: number];
  readonly guests?: readonly Guest[];
  /** Of those whose system isn't known yet. */
  readonly name?: string;
}

/** The windows of all ways to play, by their systems. */
// biome-ignore format: a window a line
export const windows: Readonly<Record<number, Outlook>> = {
  24300: { land: [6, 600], name: '仙府秘境' },
  24600: { land: [10, 600], name: '诸天论剑' },
};
