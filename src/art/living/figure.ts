import type { Shape } from './pens';

/** The ways to be built and to move. */
export type PlanName =
  'crawler' | 'hopper' | 'flyer' | 'fourlegged' | 'twolegged' | 'stiff' | 'serpent' | 'plant' | 'spirit';

/** Body, belly or face, ornament. */
export type Coat = readonly [main: string, pale: string, gem: string];

/**
 * A creature: feet at 0, looking to the right, up is negative. Foes and beasts are 200 units high, bosses 340.
 * What never moves against each other is one part.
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
