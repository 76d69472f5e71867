import { inHall } from '#engine/sounds/hall';
import { type Instrument, nearest, RATE, type Sample, sample, through, width } from '#engine/sounds/instruments';
import type { Note, Tone } from '#engine/sounds/score';

/** Blown and bowed notes last until their end; the others die away. */
const HELD: ReadonlySet<Tone> = new Set(['flute', 'bow', 'drone']);
/** Seconds that a held note takes to fall silent after its end. */
const RELEASE = 0.4;
/** Seconds; shorter sounds get no reverb. */
const SHORT = 0.4;
/** Samples after which loudness and pitch are computed again. */
const BLOCK = 32;

/** Samples that were made so far. */
const known = new Map<string, Sample>();

function sampleFor(tone: Instrument, pitch: number): Sample {
  const near = nearest(tone, pitch);
  const key = `${tone} ${near}`;
  const made = known.get(key) ?? sample(tone, near);
  known.set(key, made);
  return made;
}

const lengthOf = ({ tone, seconds }: Note): number => seconds + (HELD.has(tone) ? RELEASE : 0);

function loudness({ tone, seconds, volume }: Note, at: number): number {
  // Noise fades in and out.
  if (tone === 'noise') return volume * Math.max(0, Math.min((5 * at) / seconds, 1.25 * (1 - at / seconds)));
  const [from, fade] = HELD.has(tone) ? [seconds - 0.06, 0.07] : [seconds * 0.35, seconds * 0.12];
  return at < from ? volume : volume * Math.exp((from - at) / fade);
}

function hertz({ pitch, from = pitch, to = pitch, seconds }: Note, at: number): number {
  const arrived = Math.min(1, at / Math.min(0.12, seconds / 5));
  return from * (pitch / from) ** arrived * (to / pitch) ** Math.min(1, at / seconds);
}

/** Mixes notes into one sound, with reverb unless it is very short. */
export function mix(notes: readonly Note[]): Float32Array<ArrayBuffer> {
  const seconds = Math.max(0, ...notes.map((note) => note.at + lengthOf(note)));
  const out = new Float32Array(Math.ceil(seconds * RATE) + 1);
  for (const note of notes) {
    const next = note.tone === 'noise' ? gust() : playing(sampleFor(note.tone, note.pitch));
    const start = Math.round(note.at * RATE);
    const length = Math.round(lengthOf(note) * RATE);
    let [pitch, loud, rise] = [0, loudness(note, 0), 0];
    for (let i = 0; i < length; i++) {
      if (i % BLOCK === 0) {
        pitch = hertz(note, i / RATE);
        rise = (loudness(note, (i + BLOCK) / RATE) - loud) / BLOCK;
      }
      out[start + i] += loud * next(pitch);
      loud += rise;
    }
  }
  return seconds < SHORT ? out : inHall(out);
}

/** Plays a sample, faster for higher notes. */
function playing({ data, pitch, loop }: Sample): (hertz: number) => number {
  const end = data.length - 1;
  let place = 0;
  return (hertz) => {
    if (place >= end) {
      if (loop === undefined) return 0;
      place -= end - loop;
    }
    const left = Math.floor(place);
    const value = data[left] + (place - left) * (data[left + 1] - data[left]);
    place += hertz / pitch;
    return value;
  };
}

/** Noise, for wind, blades and dust. */
function gust(): (hertz: number) => number {
  const hole = through(0.8);
  return (hertz) => hole(0.6 * (Math.random() - 0.5), width(hertz));
}
