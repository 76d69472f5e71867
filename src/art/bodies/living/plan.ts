import type { Bones } from '#engine/skeleton/skeletondata';

type Point = readonly [x: number, y: number];

export interface Joint {
  /** Where it turns, in the figure's drawing: feet at 0, up is negative. */
  at: Point;
  /** The joint that it hangs on; all others stand on the ground. */
  on?: string;
  /** The part that it carries, if not the one of its own name: another joint's, or one that is drawn around 0. */
  part?: string;
  /** Shows its part the other way round. */
  mirrored?: boolean;
}

/** Moves the joints; `unit` is the size of the drawing's unit. */
type Move = (joints: Bones, share: number, unit: number) => void;

/** A way to be built and to move. What is common to all lies in `living.ts`. */
export interface Plan {
  /** Those that carry others first. */
  joints: Record<string, Joint>;
  /** Back to front. */
  layers: readonly string[];
  /** Seconds of a breath and of a step. */
  breath: number;
  step: number;
  /** Hovers so high. */
  height?: number;
  rest: Move;
  walk: Move;
  /** Gathers strength for a blow; here `share` is how much. */
  strain: Move;
  /** The blow; `share` is how far it has gone. */
  strike: Move;
}
