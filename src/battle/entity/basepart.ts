import type { baseentity } from '#battle/entity/baseentity';

/** Something that a fighter is made of, stepped by it. */
export abstract class basepart {
  constructor(readonly bindEntity: baseentity) {}

  get battle() {
    return this.bindEntity.battle;
  }

  onTimer(_dt: number): void {}
}
