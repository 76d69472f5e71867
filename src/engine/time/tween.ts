import { Node } from '#engine/node';
import { isCovered } from '#engine/picture/cover';
import { report } from '#engine/report';
import { calm } from '#engine/time/calm';
import { type Easing, easings } from '#engine/time/easing';
import { StepList } from '#engine/time/steplist';

type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

interface Options {
  ease?: Easing;
  /** Called on every step with the share of the way, 0 to 1. */
  onStep?: (share: number) => void;
}

/** One link of a chain. `advance` gives the time left over when the link has ended, otherwise -1. */
interface Step {
  begin(): void;
  advance(dt: number): number;
}

class Change<T extends object> implements Step {
  #passed = 0;
  readonly #keys: (keyof T)[];
  readonly #from: number[] = [];
  readonly #way: number[] = [];

  constructor(
    readonly target: T,
    readonly duration: number,
    readonly values: Numbers<T>,
    readonly relative: boolean,
    readonly options: Options,
  ) {
    this.#keys = Object.keys(values) as (keyof T)[];
  }

  begin(): void {
    this.#passed = 0;
    const values = this.values as unknown as Record<keyof T, number>;
    this.#keys.forEach((key, i) => {
      const from = this.target[key] as number;
      this.#from[i] = from;
      this.#way[i] = this.relative ? values[key] : values[key] - from;
    });
  }

  advance(dt: number): number {
    this.#passed += dt;
    const share = this.#passed >= this.duration - 1e-9 ? 1 : this.#passed / this.duration;
    const way = share === 1 ? 1 : easings[this.options.ease ?? 'linear'](share);
    for (let i = 0; i < this.#keys.length; i++) {
      (this.target[this.#keys[i]] as number) = this.#from[i] + this.#way[i] * way;
    }
    this.options.onStep?.(way);
    return share === 1 ? Math.max(0, this.#passed - this.duration) : -1;
  }
}

class Delay implements Step {
  #left = 0;
  constructor(readonly duration: number) {}
  begin(): void {
    this.#left = this.duration;
  }
  advance(dt: number): number {
    this.#left -= dt;
    return this.#left <= 1e-9 ? Math.max(0, -this.#left) : -1;
  }
}

class Call implements Step {
  constructor(readonly fn: () => void) {}
  begin(): void {}
  advance(dt: number): number {
    this.fn();
    return dt;
  }
}

class Together implements Step {
  readonly #left: number[] = [];
  constructor(readonly tweens: Tween<object>[]) {}
  begin(): void {
    this.tweens.forEach((tween, i) => {
      tween.begin();
      this.#left[i] = -1;
    });
  }
  advance(dt: number): number {
    let rest = dt;
    for (let i = 0; i < this.tweens.length; i++) {
      if (this.#left[i] < 0) this.#left[i] = this.tweens[i].advance(dt);
      else this.#left[i] = dt;
      rest = Math.min(rest, this.#left[i]);
    }
    return rest;
  }
}

const running = new StepList<Tween<object>>();

/**
 * A chain of changes: `tween(node).to(0.3, { scale: 1 }, { ease: 'backOut' }).call(done).start()`.
 * It belongs to a node (its target, or the one given): it rests while that is hidden and ends with it.
 */
export class Tween<T extends object> implements Step {
  tag = 0;
  ended = false;
  isCalm = false;
  #steps: Step[] = [];
  #at = 0;
  #passes = 1;
  #left = 1;

  constructor(
    readonly target: T,
    readonly owner: Node | null,
  ) {}

  to(duration: number, values: Numbers<T>, options: Options = {}): this {
    return this.#then(new Change(this.target, duration, values, false, options));
  }
  by(duration: number, values: Numbers<T>, options: Options = {}): this {
    return this.#then(new Change(this.target, duration, values, true, options));
  }
  delay(seconds: number): this {
    return this.#then(new Delay(seconds));
  }
  call(fn: () => void): this {
    return this.#then(new Call(fn));
  }
  /** Other chains, one after another or (`together`) at the same time. */
  chain(other: Tween<object>): this {
    return this.#then(other);
  }
  together(...others: Tween<object>[]): this {
    return this.#then(new Together(others));
  }
  /** How often the whole chain runs. */
  repeat(times: number): this {
    this.#passes = times;
    return this;
  }
  forever(): this {
    return this.repeat(Number.POSITIVE_INFINITY);
  }
  get isEndless(): boolean {
    return this.#passes === Number.POSITIVE_INFINITY;
  }

  start(tag = 0): this {
    this.tag = tag;
    this.isCalm = this.isEndless || calm.isStepping;
    this.begin();
    running.add(this as unknown as Tween<object>);
    return this;
  }
  stop(): void {
    this.ended = true;
  }

  begin(): void {
    this.#left = this.#passes;
    this.#at = 0;
    this.#steps[0]?.begin();
  }

  advance(dt: number): number {
    let rest = dt;
    while (!this.ended) {
      const step = this.#steps[this.#at];
      if (!step) return rest;
      const before = rest;
      rest = step.advance(rest);
      if (rest < 0) return -1;
      if (++this.#at === this.#steps.length) {
        if (--this.#left <= 0) return rest;
        this.#at = 0;
        // A repeated chain without any duration would loop forever.
        if (rest === before && rest === dt) return -1;
      }
      this.#steps[this.#at].begin();
    }
    return rest;
  }

  #then(step: Step): this {
    this.#steps.push(step);
    return this;
  }
}

export function tween<T extends object>(target: T, owner?: Node): Tween<T> {
  return new Tween(target, owner ?? (target instanceof Node ? target : null));
}

/** Ends the tweens that belong to a node, or those of one tag; says whether there were any. */
export function stopTweens(owner: Node, tag?: number): boolean {
  const found = running.filter(
    (tween) => tween.owner === owner && !tween.ended && (tag === undefined || tween.tag === tag),
  );
  for (const tween of found) tween.stop();
  return found.length > 0;
}

const tagged = (tag: number) => running.filter((tween) => tween.tag === tag && !tween.ended);

export const areTweensRunning = (tag: number): boolean => tagged(tag).length > 0;

/** Seconds: longer than any tween that ends. */
const AGES = 3600;

/** Brings the tweens of a tag to their end at once, and those that they start on the way. */
export function finishTweens(tag: number): void {
  for (let found = tagged(tag); found.length; found = tagged(tag)) {
    for (const tween of found) {
      if (!tween.owner || tween.owner.valid) tween.advance(AGES);
      tween.ended = true;
    }
  }
}

export function advanceTweens(dt: number): void {
  running.step((tween) => {
    const { owner, isCalm } = tween;
    if (isCalm && !calm.isDue) return;
    if (owner && !owner.valid) tween.ended = true;
    if (!tween.ended && (!owner || (owner.live && !(tween.isEndless && isCovered(owner))))) {
      calm.isStepping = isCalm;
      try {
        if (tween.advance(isCalm ? calm.delta : dt) >= 0) tween.ended = true;
      } catch (error) {
        tween.ended = true;
        report(error);
      }
    }
    if (tween.ended) running.remove(tween);
  });
  calm.isStepping = false;
}
