export type Tone = 'bell' | 'pluck' | 'flute' | 'wood' | 'drum' | 'noise';

export interface Note {
  /** Seconds from the start. */
  at: number;
  seconds: number;
  /** Hertz. */
  pitch: number;
  /** Where the pitch slides to. */
  to?: number;
  volume: number;
  tone: Tone;
}

/** A sound made from notes. */
export interface Score {
  seconds: number;
  notes: Note[];
}

const STEPS = [0, 2, 4, 7, 9];

/** Steps of the five-tone scale from the D above middle C, downwards too. */
export function pitch(step: number): number {
  const octave = Math.floor(step / 5);
  return 293.66 * 2 ** (octave + STEPS[step - octave * 5] / 12);
}

export const score = (...notes: Note[]): Score => ({
  seconds: Math.max(...notes.map((note) => note.at + note.seconds)),
  notes,
});
