/** The instruments. */
export type Tone =
  'pluck' | 'flute' | 'bow' | 'bell' | 'chime' | 'drone' | 'drum' | 'hand' | 'wood' | 'cymbal' | 'noise';

/** How intense the music is, from calm (0) to wild (3): notes can be limited to some of these levels. */
export type Heat = 0 | 1 | 2 | 3;

export interface Note {
  /** Seconds from the start of the sound, in music from the start of the bar. */
  at: number;
  seconds: number;
  /** Hertz. */
  pitch: number;
  /** Where the pitch slides to. */
  to?: number;
  /** Where the pitch begins, to slide to `pitch`. */
  from?: number;
  volume: number;
  tone: Tone;
  /** Plays only at these levels; without it always. */
  heat?: readonly Heat[];
}

/** A short sound: mixed once, then played as often as somebody asks for it. */
export interface Score {
  seconds: number;
  notes: readonly Note[];
  /** Playback speeds: one is chosen at random each time, so that a frequent sound varies. */
  speeds?: readonly number[];
}

/** Music goes on until it is stopped. */
export interface Music {
  /** Seconds of a bar. */
  bar: number;
  /** The bars one after another, each made when it is needed. */
  bars(): Iterable<readonly Note[]>;
}
