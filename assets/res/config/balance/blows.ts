// How foes strike besides touching. Times in ms, ways in px, angles in degrees.

interface Strike {
  /** What it takes from the expected hero's life, in percent. */
  share: number;
  /** It is announced so long before. */
  warn: number;
  /** Buffs of who is struck, and of who strikes. */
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

/** Throws balls, each at its angle to where the hero is. */
export interface Throw extends Strike {
  fire: 'throw';
  angles: readonly number[];
  /** A second volley, a moment later. */
  again: readonly number[];
  speed: number;
  /** They follow the hero, and turn so many degrees a second. */
  turn: number;
  lasts: number;
}

/** Strikes spots: at the hero's feet, or anywhere in view. */
export interface Spot extends Strike {
  fire: 'spot';
  radius: number;
  /** So many anywhere, one after another; 0: at the hero's feet. */
  rain: number;
  /** Others so far beside that at the feet. */
  beside: readonly number[];
  /** Draws in who stays, px a second. */
  pull: number;
  lasts: number;
  /** The foe itself leaps there, so far at most. */
  leap: number;
}

/** Strikes from where it stands: around itself, in fans, or along lines. */
export interface Sweep extends Strike {
  fire: 'sweep';
  reach: number;
  /** 360: all around. */
  arc: number;
  /** Of a line; 0: it is none. */
  width: number;
  angles: readonly number[];
  /** Of each, after the first. */
  delays: readonly number[];
  lasts: number;
  /** Strikes again who stays in it. */
  period: number;
  /** Other foes burn in it too. */
  isBlind: boolean;
}

export type Blow = Dash | Throw | Spot | Sweep;

/** `count` angles about 0, so far apart. */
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
