import { RATE } from '#engine/sounds/instruments';

/** Samples from one wall to the other and back: primes, so that echoes seldom fall together. */
const WAYS = [557, 691, 829, 997, 1163, 1361, 1553, 1759];
/** Edges break a wave before it sets out. */
const EDGES = [113, 199, 331];
/** Seconds until a thousandth is left, and for which it is played. */
const LASTING = 1.7;
const TAIL = 1.3;
/** Walls swallow high tones. */
const SOFTNESS = 0.4;
const LOUDNESS = 0.11;

/** Waves on their way, as many as it has samples. */
class Way {
  readonly #waves: Float32Array;
  #at = 0;

  constructor(length: number) {
    this.#waves = new Float32Array(length);
  }
  get arriving(): number {
    return this.#waves[this.#at];
  }
  /** In place of what has just arrived. */
  send(wave: number): void {
    this.#waves[this.#at] = wave;
    this.#at = this.#at + 1 === this.#waves.length ? 0 : this.#at + 1;
  }
}

/** Plays a sound in a hall: some of it comes back from the walls for a while. */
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
    // Each way hands a little of its waves to all others.
    for (let n = 0; n < ways.length; n++) ways[n].send(back[n] + wave - (2 * sum) / ways.length);
  }
  return out;
}
