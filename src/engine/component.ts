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
  /** What the component has been through; kept by the life cycle. */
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

  /** The node's own switch, for short. */
  get active(): boolean {
    return this.node.active;
  }
  set active(value: boolean) {
    this.node.active = value;
  }

  get valid(): boolean {
    return !this.life.destroyed;
  }

  /** Whether it may miss the steps of `drift` beneath a popup: nobody waits for where they lead. */
  get isEndless(): boolean {
    return true;
  }

  /** Inside the call that puts the component on its node, live or not: sizes are right from here on. */
  onAttach(): void {}
  __preload(): void {}
  onLoad(): void {}
  onEnable(): void {}
  start(): void {}
  update(_dt: number): void {}
  /** Like `update`, but 30 times a second and not beneath a popup: for what moves by itself all the time. */
  drift(_dt: number): void {}
  onDisable(): void {}
  onDestroy(): void {}

  /** Ends this component alone; the node stays. */
  destroy(): void {
    this.node?.removeComponent(this);
  }

  /** Calls with the elapsed seconds, in game time; rests while the component is not live and ends with it. */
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
