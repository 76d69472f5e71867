import type { Node } from '#engine/node';
import { gameTime, type TimerFunction } from '#engine/time/scheduler';

// biome-ignore lint/suspicious/noExplicitAny: a class with any constructor
export type Class<T> = abstract new (...args: any[]) => T;

/**
 * A piece of behaviour on a node. Hooks, in this order: `__preload`, `onLoad`, `onEnable` inside the call that makes
 * the node live (a node's own components before its children's); `start` before the first `update`; `onDisable` and
 * `onEnable` at each change; `onDestroy` once, also when the node never was live.
 */
export class Component {
  node!: Node;
  /** Which steps of its life cycle are done; only the engine writes this. */
  readonly life = { preloaded: false, loaded: false, on: false, started: false, destroyed: false };
  #enabled = true;

  get enabled(): boolean {
    return this.#enabled;
  }
  set enabled(value: boolean) {
    if (value === this.#enabled) return;
    this.#enabled = value;
    if (this.life.loaded) this.node?.refreshComponent(this);
  }

  /** Short for `node.active`. */
  get active(): boolean {
    return this.node.active;
  }
  set active(value: boolean) {
    this.node.active = value;
  }

  get valid(): boolean {
    return !this.life.destroyed;
  }

  /** Whether `drift` may pause while a popup covers the node; false for an animation that somebody may wait for. */
  get isEndless(): boolean {
    return true;
  }

  /** Called when the component is put on its node, live or not. Components that decide the node's size set it here. */
  onAttach(): void {}
  __preload(): void {}
  onLoad(): void {}
  onEnable(): void {}
  start(): void {}
  update(_dt: number): void {}
  /** Like `update`, but 30 times a second and not while a popup covers the node: for movement that never ends. */
  drift(_dt: number): void {}
  onDisable(): void {}
  onDestroy(): void {}

  /** Ends this component alone; the node stays. */
  destroy(): void {
    this.node?.removeComponent(this);
  }

  /** Calls `fn` with the elapsed seconds of game time. Pauses while the component isn't live, and ends with it. */
  schedule(fn: TimerFunction, interval = 0): void {
    gameTime.every(interval, fn, this);
  }
  once(fn: TimerFunction, delay: number): void {
    gameTime.after(delay, fn, this);
  }
  /** Without a function all timers of this component end. */
  unschedule(fn?: TimerFunction): void {
    gameTime.stop(this, fn);
  }
}
