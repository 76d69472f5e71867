import { gathercomponent } from '#battle/world/gathercomponent';
import type { gathercontrol } from '#battle/world/gathercontrol';
import type { BULLET_WARN_TYPE } from '#data/commondefine';

/** A warning on the ground: a shape that fills up until the blow falls. */
export class firewarn extends gathercomponent {
  readonly x: number;
  readonly y: number;
  readonly angle: number;
  /** It warns heroes; other warnings are not drawn. */
  readonly isAtHeroes: boolean;
  /** Milliseconds passed. */
  time = 0;

  constructor(
    battle: gathercontrol,
    readonly warnType: BULLET_WARN_TYPE,
    /** px; for a round shape the width is its diameter. For a sector the height is its angle in degrees. */
    readonly size: { readonly width: number; readonly height: number },
    /** Milliseconds until it is full. */
    readonly fullTime: number,
    { x, y, angle, isAtHeroes }: { x: number; y: number; angle: number; isAtHeroes: boolean },
    readonly done: () => void,
  ) {
    super(battle);
    this.x = x;
    this.y = y;
    this.angle = angle;
    this.isAtHeroes = isAtHeroes;
  }

  onTimer(dt: number): void {
    this.time += dt * 1000;
    if (this.time < this.fullTime) return;
    this.valid = false;
    this.done();
  }
}
