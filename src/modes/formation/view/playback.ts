import type { FightEvent } from '#modes/formation/fight/events';
import type { Fought } from '#modes/formation/fight/fight';
import { type Blow, type Cue, timeline } from '#modes/formation/view/timeline';

/** Seconds until the end, after the player has skipped the rest. */
const HASTE = 0.6;

/** Receives the events of a fight. */
interface Watcher {
  /** The next pair of teams comes onto the field; the first bout is 0. */
  enter(bout: number): void;
  /** `blows`: all blows of the turn that begins with this event. */
  see(event: FightEvent, blows: readonly Blow[]): void;
  over(): void;
}

/** Passes on the events of a battle, each at its moment; after a skip all that are left, at once and in order. */
export class playback {
  #bout = -1;
  #cues: readonly Cue[] = [];
  #next = 0;
  /** Seconds of this bout: those that have passed, and all of them. */
  time = 0;
  #seconds = 0;
  #isOver = false;

  constructor(
    readonly fought: Fought,
    readonly watcher: Watcher,
  ) {
    this.#enter();
  }

  step(dt: number): void {
    if (this.#isOver) return;
    this.time += dt;
    this.#tell(this.time);
    if (this.time < this.#seconds) return;
    if (this.#bout < this.fought.bouts.length - 1) this.#enter();
    else {
      this.#isOver = true;
      this.watcher.over();
    }
  }

  /** On to the end. */
  skip(): void {
    const { bouts } = this.fought;
    this.#tell(Number.POSITIVE_INFINITY);
    while (this.#bout < bouts.length - 1) {
      this.#enter();
      this.#tell(Number.POSITIVE_INFINITY);
    }
    this.time = Math.max(this.time, this.#seconds - HASTE);
  }

  #tell(time: number): void {
    while (this.#next < this.#cues.length && this.#cues[this.#next].at <= time) {
      const { event, blows } = this.#cues[this.#next++];
      this.watcher.see(event, blows);
    }
  }

  #enter(): void {
    const { won, bout } = this.fought.bouts[++this.#bout];
    // A side without a fighter loses the bout without a blow.
    const { cues, seconds } = timeline(bout?.events ?? [{ kind: 'end', won }]);
    this.#cues = cues;
    this.#seconds = seconds;
    this.#next = this.time = 0;
    this.watcher.enter(this.#bout);
  }
}
