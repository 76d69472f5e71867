import { GATHER_RANDOM_TYPE } from '#battle/world/gatherdefine';

/** Chance rolls from seeded streams; everything else from `free`, which can be handed in to repeat a battle. */
export class battlerandom {
  readonly #streams = { [GATHER_RANDOM_TYPE.ITEM]: 0, [GATHER_RANDOM_TYPE.PROB]: 0, [GATHER_RANDOM_TYPE.ENEMY_POS]: 0 };

  /** `free` gives fractions from 0 up to 1. */
  constructor(
    seed = 0,
    readonly free: () => number = Math.random,
  ) {
    this.setRandomSeed(seed);
  }

  setRandomSeed(seed: number): void {
    const { ITEM, PROB, ENEMY_POS } = GATHER_RANDOM_TYPE;
    for (const stream of [ITEM, PROB, ENEMY_POS]) this.#streams[stream] = seed;
  }

  /** A whole number from `min` to `max`; with seed 0 a stream begins anywhere. */
  getRandom(stream: GATHER_RANDOM_TYPE, min = 0, max = 1): number {
    const state = (9301 * (this.#streams[stream] || this.whole(1, 233280)) + 49297) % 233280;
    this.#streams[stream] = state;
    return Math.ceil(min + (state / 233280) * (max - min));
  }

  /** A roll against a chance in ten-thousandths; every call takes a number from the stream. */
  isChanceHitRand(chance: number): boolean {
    return this.getRandom(GATHER_RANDOM_TYPE.PROB, 1, 10000) <= Math.min(Math.abs(Math.floor(chance)), 10000);
  }

  /** A whole number from `min` up to, but not including, `max`. */
  whole(min: number, max: number): number {
    return min + Math.floor(this.free() * (max - min));
  }
}
