import type { Pattern } from '#art/sounds/music/arrange';
import type { Tone } from '#engine/sounds/score';

/** The style in which all tunes are played in a chapter's place. */
export interface Place {
  /** Steps that a tune moves along the five tones; its mode changes with it. */
  mode: number;
  /** Share of the piece's tempo. */
  tempo: number;
  lead: Tone;
  answer: Tone;
  /** Instruments that play an octave higher here. */
  high?: readonly Tone[];
  figures: readonly Pattern[];
  drums?: readonly Pattern[];
  drone?: number;
}

const still = { bars: ['1 . . . 8 . 10 .', '1 . . 5 . . 8 .'], volume: 0.24 };
const ripple = { bars: ['1 5 8 10 12 10 8 5', '1 5 8 10 8 . 5 .'], volume: 0.2 };
const fall = { bars: ['1 . 12 10 8 . 5 .', '1 . . 10 . 8 5 .'], volume: 0.21 };
const waves = { bars: ['1 5 8 5 10 8 5 8', '1 5 8 5 12 8 5 .'], volume: 0.19 };
const pulse = { bars: ['1 1 8 1 5 1 8 5', '1 1 8 1 10 8 5 1'], volume: 0.17 };
const drops = { bars: ['. . . 19 . . . .', '1 . . . . 15 . 17', '. . 19 . . . . .', '1 . . . . . 22 .'], volume: 0.2 };

const marching = { bars: ['D..h..h.d..h..h.', 'D..h..h.d.h.hhh.'], volume: 0.2 };
const thunder = { bars: ['D..D..D.H...hhHh', 'D..D..D.H.H.H...'], volume: 0.22 };
const court = { bars: ['D.......d..k....', 'D.......d.k.k...'], volume: 0.17 };

/** In the order of the chapters. */
// biome-ignore format: a place a line
export const places: readonly Place[] = [
  { mode: 0, tempo: 1, lead: 'flute', answer: 'pluck', figures: [ripple] }, // a village by a pond
  { mode: -1, tempo: 0.92, lead: 'bow', answer: 'flute', figures: [fall] }, // autumn wood, wild geese
  { mode: 1, tempo: 0.84, lead: 'chime', answer: 'flute', high: ['chime'], figures: [still], drone: 0.1 }, // an old road under snow
  { mode: -2, tempo: 1.22, lead: 'pluck', answer: 'bow', high: ['pluck'], figures: [pulse], drums: [marching], drone: 0.1 }, // valley of flames
  { mode: -1, tempo: 0.78, lead: 'flute', answer: 'bell', figures: [still], drone: 0.2 }, // mounds without a name
  { mode: 0, tempo: 1.08, lead: 'flute', answer: 'chime', high: ['flute', 'chime'], figures: [waves] }, // isles above the clouds
  { mode: 2, tempo: 0.76, lead: 'bell', answer: 'flute', figures: [drops], drone: 0.2 }, // black ice, northern lights
  { mode: 1, tempo: 1.28, lead: 'pluck', answer: 'flute', figures: [pulse], drums: [thunder] }, // thunder marsh
  { mode: -2, tempo: 0.88, lead: 'bow', answer: 'bell', high: ['bow'], figures: [waves], drone: 0.1 }, // ferry between the worlds
  { mode: 0, tempo: 1.04, lead: 'bow', answer: 'flute', figures: [ripple], drums: [court] }, // gate of heaven
];
