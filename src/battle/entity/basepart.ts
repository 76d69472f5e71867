import type { baseentity } from '#battle/entity/baseentity';

/** A part of a fighter, which calls its `onTimer` at every step. */
export abstract class basepart {
  constructor(readonly bindEntity: baseentity) {}

  get battle() {
    return this.bindEntity.battle;
  }

  onTimer(_dt: number): void {}
}
