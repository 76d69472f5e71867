import type { Stop } from '../paint';

/** Something that drifts through the air, again and again. Distances are those of the design. */
export interface Weather {
  picture: string;
  count: number;
  /** Seconds that one lives. */
  life: number;
  /** Sizes against the picture's own, from and to. */
  scale: readonly [number, number];
  tints: readonly number[];
  /** Where it comes up: middle, and half the width and height around it; up is positive, the shore is 0. */
  at: readonly [x: number, y: number];
  reach: readonly [x: number, y: number];
  /** How far it goes, and how far it sways on the way. */
  way: readonly [x: number, y: number];
  sway?: number;
  /** Turns so many degrees on the way. */
  spin?: number;
  /** 0 to 1. */
  alpha?: number;
}

/**
 * A chapter's own place. Its drawings are strips that repeat sideways and pass at their own pace; the figures run on the
 * road, and below it lies water that is quiet enough for buttons.
 */
export interface Land {
  /** From the zenith down to the horizon. */
  sky: readonly string[];
  /** From the shore down into the depth. */
  depth: readonly Stop[];
  /** What lies far away takes this colour on. */
  air: string;
  /** Moon or sun, on a square of 280, and where it stands above the shore. */
  orb: { at: readonly [x: number, y: number]; glow: string; draw(): string };
  far(): string;
  near(): string;
  road(): string;
  water(): string;
  weather: readonly Weather[];
}

/** Widths and heights of the strips. */
export const strips = {
  far: [960, 320],
  near: [1200, 300],
  road: [960, 134],
  water: [960, 300],
} as const;
