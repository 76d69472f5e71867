// The blows of foes, besides their touch. Times in ms, distances in px, angles in degrees.

interface Strike {
  /** What it takes from the expected hero's life, in percent. */
  share: number;
  /** Time from the warning to the blow. */
  warn: number;
  /** Buffs for those who are struck, and for the foe itself. */
  hits?: string;
  gives?: string;
}

/** Runs at the hero, and hurts whom it meets on its way. */
export interface Dash extends Strike {
  fire: 'dash';
  way: number;
  speed: number;
  /** Of the body. */
  radius: number;
  isTwice: boolean;
}

/** Throws balls; 0 is the angle at which the hero stands. */
export interface Throw extends Strike {
  fire: 'throw';
  angles: readonly number[];
  /** A second volley, a moment later. */
  again: readonly number[];
  speed: number;
  /** The balls follow the hero, and turn so many degrees a second. */
  turn: number;
  lasts: number;
}

/** Strikes spots: at the hero's feet, or anywhere in view. */
export interface Spot extends Strike {
  fire: 'spot';
  radius: number;
  /** Number of spots in view, struck one after another; 0: it strikes at the hero's feet. */
  rain: number;
  /** Distances of more spots beside the one at the hero's feet. */
  beside: readonly number[];
  /** Pulls in those who stay there, px a second. */
  pull: number;
  lasts: number;
  /** The foe itself leaps to the spot, at most so far. */
  leap: number;
}

/** Strikes from where it stands: around itself, in fans, or along lines. */
export interface Sweep extends Strike {
  fire: 'sweep';
  reach: number;
  /** 360: all around. */
  arc: number;
  /** Width of a line; 0: not a line. */
  width: number;
  angles: readonly number[];
  /** Delays of the other angles, after the first one. */
  delays: readonly number[];
  lasts: number;
  /** Time between two strikes at those who stay in it; 0: it strikes once. */
  period: number;
  /** It also hurts other foes. */
  isBlind: boolean;
}

export type Blow = Dash | Throw | Spot | Sweep;

/** `count` angles around 0, `step` apart. */
export const spread = (count: number, step: number): number[] =>
  Array.from({ length: count }, (_, i) => (i - (count - 1) / 2) * step);

/** `count` angles all around; the first one is 0. */
export const star = (count: number): number[] => Array.from({ length: count }, (_, i) => (360 / count) * i);

type More<Kind extends Blow> = Partial<Omit<Kind, 'fire' | 'share' | 'warn'>>;

export const dash = (way: number, share: number, warn: number, more?: More<Dash>): Dash => ({
  ...{ fire: 'dash', way, share, warn, speed: 760, radius: 64, isTwice: false },
  ...more,
});

export const volley = (angles: readonly number[], speed: number, share: number, more?: More<Throw>): Throw => ({
  ...{ fire: 'throw', angles, speed, share, warn: 0, again: [], turn: 0, lasts: 5000 },
  ...more,
});
/** Balls all around. */
export const ring = (count: number, speed: number, share: number, more?: More<Throw>): Throw =>
  volley(star(count), speed, share, more);

export const spot = (radius: number, share: number, warn: number, more?: More<Spot>): Spot => ({
  ...{ fire: 'spot', radius, share, warn, rain: 0, beside: [], pull: 0, lasts: 200, leap: 0 },
  ...more,
});

export const around = (reach: number, share: number, warn: number, more?: More<Sweep>): Sweep => ({
  ...{ fire: 'sweep', reach, share, warn, arc: 360, width: 0, angles: [0], delays: [], lasts: 200, period: 0 },
  isBlind: false,
  ...more,
});
export const fan = (reach: number, arc: number, share: number, warn: number, more?: More<Sweep>): Sweep =>
  around(reach, share, warn, { arc, ...more });
export const lines = (angles: readonly number[], width: number, share: number, warn: number, more?: More<Sweep>) =>
  around(900, share, warn, { width, angles, ...more });
