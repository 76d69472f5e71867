/** The instruments. */
export type Tone =
  'pluck' | 'flute' | 'bow' | 'bell' | 'chime' | 'drone' | 'drum' | 'hand' | 'wood' | 'cymbal' | 'noise';

/** How much is going on, from a breath to a storm: music can have players for each. */
export type Heat = 0 | 1 | 2 | 3;

export interface Note {
  /** Seconds from the start, in music from the bar's. */
  at: number;
  seconds: number;
  /** Hertz. */
  pitch: number;
  /** Where the pitch slides to. */
  to?: number;
  /** From where a finger slides into the pitch. */
  from?: number;
  volume: number;
  tone: Tone;
  /** Sounds only while the music is so hot. */
  heat?: readonly Heat[];
}

/** A short sound: mixed once, then played as often as somebody asks for it. */
export interface Score {
  seconds: number;
  notes: readonly Note[];
  /** How fast it may be played, each time another: what comes often never sounds quite the same. */
  speeds?: readonly number[];
}

/** Music goes on until it is stopped. */
export interface Music {
  /** Seconds of a bar. */
  bar: number;
  /** Bar after bar, each made when somebody asks for it. */
  bars(): Iterable<readonly Note[]>;
}
