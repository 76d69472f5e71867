import { STEP } from '#battle/world/battleclock';
import type { gathercontrol } from '#battle/world/gathercontrol';
import type { mover } from '#battle/world/mover';

/** px in a step: who goes further was put there, and isn't shown on the way. */
const LEAP = 40;

/**
 * The battle's steps don't match the frames of most screens, and there are only a few right after a pause, when the
 * battle runs slowly. Between `begin` and `end` everything that moves is shown on its way to the next step, so that it
 * moves evenly.
 */
export class glide {
  /** Where each is, and how far it went in the last step. */
  readonly #ways: { one: mover; x: number; y: number; dx: number; dy: number }[] = [];
  #now = 0;

  constructor(readonly battle: gathercontrol) {}

  add(one: mover): void {
    this.#ways.push({ one, x: Number.NaN, y: Number.NaN, dx: 0, dy: 0 });
  }

  /** After the battle there are no more steps, and `battlepicture` moves the drops itself. */
  get #rests(): boolean {
    return this.battle.state.result !== undefined;
  }

  begin(): void {
    const { clock, mapsystem } = this.battle;
    if (this.#rests) return;
    const steps = Math.round((clock.timers.now - this.#now) / STEP);
    this.#now = clock.timers.now;
    let kept = 0;
    for (const way of this.#ways) {
      const { place, valid } = way.one;
      if (!valid) continue;
      this.#ways[kept++] = way;
      if (steps > 0) {
        const dx = (place.x - way.x) / steps;
        const dy = (place.y - way.y) / steps;
        const isOnItsWay = Math.abs(dx) + Math.abs(dy) < LEAP;
        way.dx = isOnItsWay ? dx : 0;
        way.dy = isOnItsWay ? dy : 0;
      }
      way.x = place.x;
      way.y = place.y;
      place.x += way.dx * clock.ahead;
      place.y += way.dy * clock.ahead;
    }
    this.#ways.length = kept;
    mapsystem.look();
  }

  end(): void {
    if (this.#rests) return;
    for (const { one, x, y } of this.#ways) {
      const { place } = one;
      place.x = x;
      place.y = y;
    }
    this.battle.mapsystem.look();
  }
}
