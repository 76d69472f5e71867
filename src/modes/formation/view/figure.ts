import { easings } from '#engine/time/easing';
import type { State } from '#modes/formation/fight/events';
import type { Spot } from '#modes/formation/view/spells';

/** Seconds of a white flash, of the recoil behind it, and from there to the next one: nobody flickers. */
const FLASH = 0.1;
const RECOIL = 0.22;
const CALM = 0.2;

/** A way that somebody goes and comes back from, or comes along. */
interface Way {
  age: number;
  readonly span: number;
  readonly x: number;
  readonly y: number;
  readonly isEntrance: boolean;
}

/** Somebody on the field: where he is, what he does, how much life he has. */
export abstract class figure {
  /** Where his feet are now. */
  x: number;
  y: number;
  life: number;
  readonly states = new Set<State>();
  /** He strikes hard next. */
  isThreat = false;
  protected recoil = -CALM;
  #ways: Way[] = [];

  constructor(
    readonly home: Spot,
    /** 1: he looks to the right. */
    readonly way: 1 | -1,
    /** All his life; who has none can't be struck. */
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
  /** 0 to 1 and back. */
  protected get thrown(): number {
    return Math.sin((Math.max(0, this.recoil) / RECOIL) * Math.PI);
  }

  /** Once, then he goes on with what he did. */
  abstract act(animation: string, seconds: number): void;
  /** From now on. */
  abstract rest(animation: string): void;

  /** Comes from outside, so many px behind him. */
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
