import type { Tone } from '#engine/sounds/score';

/** Tones that are played from samples; noise is computed. */
export type Instrument = Exclude<Tone, 'noise'>;

/** Samples a second: enough for our soft tones, and half the memory of the usual rate. */
export const RATE = 24000;

type Data = Float32Array<ArrayBuffer>;

/** One note of an instrument. Notes near it use the same sample, played faster or slower. */
export interface Sample {
  pitch: number;
  data: Data;
  /** The samples from this index on repeat until the note ends; the last one equals the first of the loop. */
  loop?: number;
}

const silence = (seconds: number): Data => new Float32Array(Math.round(seconds * RATE) + 1);

const hiss = () => Math.random() - 0.5;

/** A band-pass filter for noise. `width(hertz)` gives the `width` for the frequency that it lets through. */
export function through(damping: number): (air: number, width: number) => number {
  let [a, b] = [0, 0];
  return (air, width) => {
    const band = (a + width * (air - b)) / (1 + width * (width + damping));
    const low = b + width * band;
    [a, b] = [2 * band - a, 2 * low - b];
    return band;
  };
}

export const width = (hertz: number): number => Math.tan((Math.PI * hertz) / RATE);

/** Brings the loudest tenth of a second to a loudness, so that all instruments are equally loud. */
function level(data: Data, loudness = 0.2): Data {
  const window = RATE / 10;
  let loudest = 0;
  for (let start = 0; start + window <= data.length; start += window / 2) {
    let sum = 0;
    for (let i = start; i < start + window; i++) sum += data[i] ** 2;
    loudest = Math.max(loudest, sum);
  }
  const gain = loudness / Math.sqrt(loudest / window);
  for (let i = 0; i < data.length; i++) data[i] *= gain;
  return data;
}

/** Ends in silence: the last fifth fades. */
function fadeOut(data: Data): Data {
  const length = Math.round(data.length / 5);
  for (let i = 0; i < length; i++) data[data.length - 1 - i] *= i / length;
  return data;
}

/** The sum of a sine wave and its multiples; `partials` has the loudness of each. */
function harmonics(phase: number, partials: readonly number[]): number {
  const double = 2 * Math.cos(phase);
  let [before, now, sum] = [0, Math.sin(phase), 0];
  for (const share of partials) {
    sum += share * now;
    [before, now] = [now, double * now - before];
  }
  return sum;
}

/** A plucked string: one wave repeats and loses its high tones, on thin strings more slowly. */
function string(near: number): Sample {
  const soft = Math.min(0.5, 45 / near);
  const length = Math.round(RATE / near - soft);
  const pitch = RATE / (length + soft);
  const data = silence(near < 250 ? 2.6 : near < 700 ? 2 : 1.3);
  const finger = Math.round(length * 0.21);
  for (let i = 0; i < length; i++) data[i] = (i < finger ? 1 : 0) - finger / length + 0.16 * hiss();
  const keep = 10 ** (-3 / (pitch * (near < 250 ? 5 : 3.4)));
  for (let i = length + 1; i < data.length; i++)
    data[i] = keep * ((1 - soft) * data[i - length] + soft * data[i - length - 1]);
  // Fades in within a millisecond, to avoid a click.
  for (let i = 0; i < RATE / 1000; i++) data[i] *= (i * 1000) / RATE;
  return { pitch, data: level(fadeOut(data)) };
}

/** An instrument that is blown or bowed. */
interface Breath {
  /** Loudness of a partial at so many hertz. */
  partial(number: number, hertz: number): number;
  /** Share of the pitch. */
  vibrato: number;
  /** How much air is heard. */
  air: number;
  /** Seconds until the tone is there. */
  onset: number;
}

/** Samples of the onset, and of the loop after it, which has two swings of vibrato. */
const START = 16800;
const ROUND = 9600;

function held(near: number, { partial, vibrato, air, onset }: Breath): Sample {
  // A whole number of waves in the loop avoids a click.
  const pitch = (Math.round((near * ROUND) / RATE) * RATE) / ROUND;
  const data = silence((START + ROUND) / RATE);
  const partials: number[] = [];
  for (let n = 1; n * pitch < 9000 && n <= 16; n++) partials.push(partial(n, n * pitch));
  const spoken = partials.slice();
  const wind = Array.from({ length: ROUND }, hiss);
  const hole = through(0.5);
  const wide = width(Math.min(2.2 * pitch, 3500));
  let phase = 0;
  // The filter of the air runs for one loop before the tone begins: so the air has no click either.
  for (let i = -ROUND; i < data.length; i++) {
    const breath = hole(wind[(i + ROUND) % ROUND], wide);
    if (i < 0) continue;
    const seconds = i / RATE;
    const grown = Math.min(1, Math.max(0, (i / START - 0.35) / 0.65));
    const swing = vibrato * grown * Math.sin((4 * Math.PI * i) / ROUND);
    phase += ((2 * Math.PI * pitch) / RATE) * (1 + swing);
    // High partials begin later.
    if (seconds < onset * 5)
      for (const n of partials.keys()) spoken[n] = partials[n] * Math.min(1, seconds / (onset * (1 + n * 0.25)));
    const puff = (1 + 2 * Math.exp(-seconds / 0.05)) * Math.min(1, seconds / 0.015);
    data[i] = harmonics(phase, spoken) * (1 + 6 * swing) + air * puff * breath;
  }
  return { pitch, data: level(data, 0.16), loop: START };
}

const flute: Breath = {
  partial: (n) => [1, 0.45, 0.3, 0.13, 0.08, 0.045, 0.03, 0.02][n - 1] ?? 0,
  vibrato: 0.006,
  air: 0.14,
  onset: 0.05,
};

/** How strongly the instrument's body resonates around a frequency. */
const body = (hertz: number, middle: number, width: number) => Math.exp(-(((hertz - middle) / width) ** 2));

const bow: Breath = {
  partial: (n, hertz) =>
    (0.25 + body(hertz, 480, 260) + 0.7 * body(hertz, 1250, 420) + 0.35 * body(hertz, 2700, 700)) / n ** 0.8,
  vibrato: 0.009,
  air: 0.012,
  onset: 0.07,
};

/** A low string whose overtones come and go; small loudspeakers can only play those. */
function drone(near: number): Sample {
  const seconds = 4;
  const pitch = Math.round(near * seconds) / seconds;
  const data = silence(seconds);
  const shares = Array.from({ length: 14 }, (_, n) => 1 / (1 + Math.abs(n - 3) * 0.55));
  let loud = shares;
  for (let i = 0; i < data.length; i++) {
    const round = (2 * Math.PI * i) / (seconds * RATE);
    if (i % 60 === 0)
      loud = shares.map((share, n) => share * (0.55 + 0.45 * Math.sin(round * (1 + (n % 3)) + n * 2.4)));
    data[i] = harmonics(round * pitch * seconds, loud);
  }
  return { pitch, data: level(data, 0.12), loop: 0 };
}

/** An instrument that is struck: its partials fade one after another. */
interface Struck {
  seconds: number;
  partials: readonly (readonly [ratio: number, share: number, seconds: number])[];
  /** Loudness of the noise of the stroke. */
  slap?: number;
  slapSeconds?: number;
  loudness?: number;
}

function struck(pitch: number, { seconds, partials, slap = 0, slapSeconds = 0.01, loudness }: Struck): Sample {
  const data = silence(seconds);
  for (const [ratio, share, ring] of partials) {
    const turn = (2 * Math.PI * pitch * ratio) / RATE;
    if (turn > 2.8) continue;
    const keep = 10 ** (-3 / (RATE * ring));
    const [a, b] = [2 * keep * Math.cos(turn), keep * keep];
    let [before, now] = [0, share * Math.sin(turn)];
    for (let i = 0; i < data.length; i++) {
      data[i] += now;
      [before, now] = [now, a * now - b * before];
    }
  }
  for (let i = 0; slap && i < data.length && i < slapSeconds * RATE * 6; i++)
    data[i] += slap * hiss() * Math.exp(-i / (slapSeconds * RATE));
  return { pitch, data: level(fadeOut(data), loudness) };
}

/** A bronze bell: it hums an octave below, and two partials are so close that they beat. */
const bell: Struck = {
  seconds: 3.6,
  partials: [
    [0.5, 0.35, 5],
    [1, 0.8, 4],
    [1.004, 0.5, 4],
    [1.19, 0.35, 2.6],
    [1.5, 0.2, 2],
    [2, 0.5, 2],
    [2.67, 0.25, 1],
    [3.01, 0.18, 0.8],
    [4.17, 0.1, 0.4],
  ],
  loudness: 0.3,
};

/** A small silver bell. */
const chime: Struck = {
  seconds: 1.4,
  partials: [
    [1, 1, 1.5],
    [2.01, 0.14, 1],
    [2.76, 0.2, 0.5],
    [5.4, 0.08, 0.2],
  ],
  loudness: 0.28,
};

/** Small loudspeakers play only its overtones. */
const drum: Struck = {
  seconds: 0.8,
  partials: [
    [1, 0.8, 0.7],
    [1.59, 1, 0.5],
    [2.14, 0.9, 0.4],
    [2.65, 0.75, 0.3],
    [3.6, 0.55, 0.2],
    [4.9, 0.35, 0.12],
  ],
  slap: 2.4,
  slapSeconds: 0.008,
  loudness: 0.26,
};

/** A hand drum. */
const hand: Struck = {
  seconds: 0.35,
  partials: [
    [1, 1, 0.3],
    [1.59, 0.7, 0.22],
    [2.3, 0.55, 0.16],
    [3.5, 0.35, 0.1],
  ],
  slap: 2,
  slapSeconds: 0.006,
};

const wood: Struck = {
  seconds: 0.16,
  partials: [
    [1, 1, 0.12],
    [2.7, 0.4, 0.06],
    [4.2, 0.15, 0.03],
  ],
  slap: 0.3,
  slapSeconds: 0.002,
};

const cymbal: Struck = {
  seconds: 1.2,
  partials: Array.from({ length: 22 }, (_, n) => [1 + n * 0.37 + ((n * 7) % 5) * 0.06, 0.5, 1.1 - n * 0.03]),
  slap: 3,
  slapSeconds: 0.05,
};

const makers: Record<Instrument, (near: number) => Sample> = {
  pluck: string,
  flute: (near) => held(near, flute),
  bow: (near) => held(near, bow),
  drone,
  bell: (near) => struck(near, bell),
  chime: (near) => struck(near, chime),
  drum: (near) => struck(near, drum),
  hand: (near) => struck(near, hand),
  wood: (near) => struck(near, wood),
  cymbal: (near) => struck(near, cymbal),
};

/** Instruments that need only one sample, and its pitch. */
const single: Partial<Record<Instrument, number>> = { drum: 110, hand: 260, wood: 880, cymbal: 1500 };

/** The pitch of the sample to use for a pitch; most instruments have one sample for each half octave. */
export const nearest = (tone: Instrument, pitch: number): number =>
  single[tone] ?? 100 * 2 ** (Math.round(2 * Math.log2(pitch / 100)) / 2);

/** Takes up to a tenth of a second on a slow phone. */
export const sample = (tone: Instrument, near: number): Sample => makers[tone](near);
