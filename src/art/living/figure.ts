import type { Shape } from './pens';

/** The kinds of bodies: each has a plan in `src/art/bodies/living/`. */
export type PlanName =
  'crawler' | 'hopper' | 'flyer' | 'fourlegged' | 'twolegged' | 'stiff' | 'serpent' | 'plant' | 'spirit';

/** Colours of the body, of the belly or face, and of an ornament. */
export type Coat = readonly [main: string, pale: string, gem: string];

/**
 * A creature: feet at 0, looking to the right, up is negative. Foes and beasts are 200 units high, bosses 340.
 * Shapes that never move relative to each other are one part.
 */
export interface Figure {
  name: string;
  plan: PlanName;
  coat: Coat;
  /** The parts by the names of the plan's bones, each from back to front. */
  draw(coat: Coat): Record<string, Shape[]>;
  /** The second colour of a boss, when half its life is gone. */
  rage?: number;
  /** Where parts turn, if not where the plan says. */
  joints?: Record<string, readonly [x: number, y: number]>;
}

export type Figures = Record<string, Figure>;
