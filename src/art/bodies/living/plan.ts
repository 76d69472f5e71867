import type { Bones } from '#engine/skeleton/skeletondata';

type Point = readonly [x: number, y: number];

export interface Joint {
  /** Where it turns, in the figure's drawing: feet at 0, up is negative. */
  at: Point;
  /** The joint that it is attached to, if any. */
  on?: string;
  /** The part that it shows, if not the one of its own name: another joint's, or one that is drawn around 0. */
  part?: string;
  /** Mirrors its part. */
  mirrored?: boolean;
}

/** Moves the joints; `unit` is the size of the drawing's unit. */
type Move = (joints: Bones, share: number, unit: number) => void;

/** The joints and movements of a kind of body. What all kinds share is in `living.ts` and `animations.ts`. */
export interface Plan {
  /** Joints that others are attached to come first. */
  joints: Record<string, Joint>;
  /** Back to front. */
  layers: readonly string[];
  /** Seconds of a breath and of a step. */
  breath: number;
  step: number;
  /** Height at which it hovers. */
  height?: number;
  rest: Move;
  walk: Move;
  /** Gathers strength for a blow; here `share` is how much. */
  strain: Move;
  /** The blow; `share` is how far it has gone. */
  strike: Move;
}
