import { RATE } from '#engine/sounds/instruments';

/** Delays of the echoes in samples: primes, so that echoes seldom fall together. */
const WAYS = [557, 691, 829, 997, 1163, 1361, 1553, 1759];
/** Delays of the all-pass filters that blur a sound before it echoes. */
const EDGES = [113, 199, 331];
/** Seconds until the echoes have faded to a thousandth, and the seconds of them that are played. */
const LASTING = 1.7;
const TAIL = 1.3;
/** How much of the high tones each echo loses, 0 to 1. */
const SOFTNESS = 0.4;
const LOUDNESS = 0.11;

/** A delay line of so many samples. */
class Way {
  readonly #waves: Float32Array;
  #at = 0;

  constructor(length: number) {
    this.#waves = new Float32Array(length);
  }
  get arriving(): number {
    return this.#waves[this.#at];
  }
  /** Overwrites the sample that has just arrived. */
  send(wave: number): void {
    this.#waves[this.#at] = wave;
    this.#at = this.#at + 1 === this.#waves.length ? 0 : this.#at + 1;
  }
}

/** Adds the reverb of a hall to a sound. */
export function inHall(sound: Float32Array): Float32Array<ArrayBuffer> {
  const out = new Float32Array(sound.length + Math.round(TAIL * RATE));
  const edges = EDGES.map((length) => new Way(length));
  const ways = WAYS.map((length) => new Way(length));
  const keep = WAYS.map((length) => 10 ** ((-3 * length) / (RATE * LASTING)));
  const back = new Float64Array(WAYS.length);
  for (let i = 0; i < out.length; i++) {
    let wave = i < sound.length ? sound[i] : 0;
    out[i] = wave;
    for (const edge of edges) {
      const late = edge.arriving;
      const early = wave - 0.6 * late;
      edge.send(early);
      wave = late + 0.6 * early;
    }
    let sum = 0;
    for (let n = 0; n < ways.length; n++) {
      back[n] += (1 - SOFTNESS) * (keep[n] * ways[n].arriving - back[n]);
      sum += back[n];
      out[i] += n % 2 ? -LOUDNESS * back[n] : LOUDNESS * back[n];
    }
    // Each delay line passes a part of its sound on to all others.
    for (let n = 0; n < ways.length; n++) ways[n].send(back[n] + wave - (2 * sum) / ways.length);
  }
  return out;
}
