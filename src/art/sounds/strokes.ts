import { pitch, read } from '#art/sounds/notation';
import type { Note, Tone } from '#engine/sounds/score';

/** A tune in numbered notation, `beat` seconds a beat. Struck notes die away in `seconds`, others last at least as long. */
export const play = (tone: Tone, tune: string, beat: number, seconds: number, volume: number, at = 0): Note[] =>
  read(tune).map(([start, step, beats]) => ({
    ...{ tone, volume, at: at + start * beat, pitch: pitch(step) },
    seconds: tone === 'flute' || tone === 'bow' ? Math.max(beats * beat, seconds) : seconds,
  }));

/** Drums, clappers and cymbals. */
export const hit = (tone: Tone, hertz: number, seconds: number, volume: number, at = 0): Note[] => [
  { tone, volume, at, seconds, pitch: hertz },
];

/** A drum whose pitch slides. */
export const thud = (from: number, to: number, seconds: number, volume: number, at = 0): Note[] => [
  { tone: 'drum', volume, at, seconds, pitch: from, to },
];

/** Air that moves: a door, a sleeve, a blade. */
export const air = (from: number, to: number, seconds: number, volume: number, at = 0): Note[] => [
  { tone: 'noise', volume, at, seconds, pitch: from, to },
];
