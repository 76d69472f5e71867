import { easings } from '#engine/time/easing';
import type { State } from '#modes/formation/fight/events';
import type { Spot } from '#modes/formation/view/spells';

/** Seconds of a white flash, of the recoil, and of the pause before the next one, so that figures don't flicker. */
const FLASH = 0.1;
const RECOIL = 0.22;
const CALM = 0.2;

/** A way to somewhere and back, or the way in. */
interface Way {
  age: number;
  readonly span: number;
  readonly x: number;
  readonly y: number;
  readonly isEntrance: boolean;
}

/** A fighter or beast on the field: where it is, what it does, how much life it has. */
export abstract class figure {
  /** Where his feet are now. */
  x: number;
  y: number;
  life: number;
  readonly states = new Set<State>();
  /** His next blow is a heavy one. */
  isThreat = false;
  protected recoil = -CALM;
  #ways: Way[] = [];

  constructor(
    readonly home: Spot,
    /** 1: he looks to the right. */
    readonly way: 1 | -1,
    /** His full life; 0: he can't be struck. */
    readonly full: number,
    readonly height: number,
  ) {
    this.x = home.x;
    this.y = home.y;
    this.life = full;
  }

  get isFallen(): boolean {
    return this.full > 0 && this.life <= 0;
  }
  /** What blows aim at. */
  get middle(): Spot {
    return { x: this.x, y: this.y + 0.5 * this.height };
  }
  protected get isFlashing(): boolean {
    return this.recoil > RECOIL - FLASH;
  }
  /** How far the recoil has thrown him: from 0 to 1 and back. */
  protected get thrown(): number {
    return Math.sin((Math.max(0, this.recoil) / RECOIL) * Math.PI);
  }

  /** Plays an animation once; then the last one goes on. */
  abstract act(animation: string, seconds: number): void;
  /** Plays an animation from now on. */
  abstract rest(animation: string): void;

  /** Runs in from `far` px behind his place. */
  enter(far: number, seconds: number): void {
    this.#ways = [{ age: 0, span: seconds, x: -far * this.way, y: 0, isEntrance: true }];
    this.rest('run');
  }

  /** Goes so far, and comes back. */
  go(x: number, y: number, seconds: number): void {
    this.#ways.push({ age: 0, span: seconds, x, y, isEntrance: false });
  }

  hurt(): void {
    if (this.recoil <= -CALM) this.recoil = RECOIL;
  }

  step(dt: number): void {
    this.recoil -= dt;
    let [x, y] = [this.home.x, this.home.y];
    for (const one of this.#ways) {
      one.age += dt;
      const t = Math.min(1, one.age / one.span);
      const share = one.isEntrance ? 1 - easings.quadOut(t) : Math.sin(easings.quadOut(t) * Math.PI);
      x += one.x * share;
      y += one.y * share;
    }
    if (this.#ways.some(({ age, span }) => age >= span)) {
      if (this.#ways.some(({ isEntrance, age, span }) => isEntrance && age >= span)) this.rest('wait');
      this.#ways = this.#ways.filter(({ age, span }) => age < span);
    }
    this.x = x;
    this.y = y;
  }
}
