import type { Stop } from '../paint';

/** Things that drift through the air, again and again. Distances are in units of the design. */
export interface Weather {
  picture: string;
  count: number;
  /** Seconds that each one lasts. */
  life: number;
  /** Smallest and largest scale. */
  scale: readonly [number, number];
  tints: readonly number[];
  /** Where they appear: middle, and half the width and height around it; up is positive, the shore is 0. */
  at: readonly [x: number, y: number];
  reach: readonly [x: number, y: number];
  /** How far they move, and how far they sway on the way. */
  way: readonly [x: number, y: number];
  sway?: number;
  /** Degrees that they turn on the way. */
  spin?: number;
  /** 0 to 1. */
  alpha?: number;
}

/**
 * The place of a chapter. Its drawings are strips that repeat sideways and pass at their own pace. The figures run on
 * the road; the water below it is calm, because buttons are shown there.
 */
export interface Land {
  /** From the zenith down to the horizon. */
  sky: readonly string[];
  /** From the shore down into the depth. */
  depth: readonly Stop[];
  /** The colour that distant things take on. */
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
