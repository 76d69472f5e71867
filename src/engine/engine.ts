import type { Component } from '#engine/component';
import { drifting, run, starting, updating } from '#engine/life';
import { changed, Node } from '#engine/node';
import { isCovered } from '#engine/picture/cover';
import { report } from '#engine/report';
import { calm } from '#engine/time/calm';
import { gameTime, wallTime } from '#engine/time/scheduler';
import { advanceTweens } from '#engine/time/tween';

/** Design size; the middle of the screen is (360, 640) in design space on every shape of screen. */
export const DESIGN = { width: 720, height: 1280 } as const;

/** What a screen shows: paths of pictures, and letters by font, weight, size and outline (`title 400 46 3`). */
export interface Sight {
  readonly pictures: readonly string[];
  readonly letters: Readonly<Record<string, string>>;
}

const NOMINAL_FRAME = 1 / 60;
/** A longer pause between two frames (a breakpoint, a hidden tab) counts as one ordinary frame. */
const STALL = 1;

/** The running scene and the frame loop, without a screen: a host or a test gives the frames. */
class Engine {
  readonly root = new Node('engine');
  scene: Node | null = null;
  /** The part of design space that the screen shows. */
  readonly visible = { width: DESIGN.width as number, height: DESIGN.height as number };
  /** Shares of its height, at both ends, that lie under a notch or the phone's own bar. */
  readonly covered = { top: 0, bottom: 0 };
  /** What is left between them: both edges, from the middle of the screen upwards, and the height. */
  get free(): { top: number; bottom: number; height: number } {
    const { height } = this.visible;
    const [top, bottom] = [height * (0.5 - this.covered.top), height * (this.covered.bottom - 0.5)];
    return { top, bottom, height: top - bottom };
  }
  /** Seconds of this frame, before and after the game speed. */
  realDelta = 0;
  delta = 0;
  speed = 1;
  /** Steps after updates and tweens and before drawing. */
  readonly systems: ((dt: number) => void)[] = [];
  draw: (() => void) | null = null;
  /** Draws what will soon be seen while the page has nothing else to do. */
  prepare: ((sight: Sight) => void) | null = null;
  /** Fetches and prepares what the first screens do without; a scene calls it once nobody waits for them any more. */
  fetchRest: (() => void) | null = null;

  constructor() {
    this.root.live = true;
  }

  /** Replaces the running scene; the old one ends first. */
  run(scene: Node): void {
    this.scene?.destroy();
    this.scene = scene;
    this.root.insert(scene, 0);
  }

  resize(width: number, height: number): void {
    const scale = Math.min(width / DESIGN.width, height / DESIGN.height);
    this.visible.width = width / scale;
    this.visible.height = height / scale;
    this.root.emit('resize');
  }

  /** One frame of so many real seconds. */
  frame(seconds: number): void {
    this.realDelta = seconds < 0 ? 0 : seconds > STALL ? NOMINAL_FRAME : seconds;
    this.delta = this.realDelta * this.speed;
    const dt = this.delta;
    this.#start();
    updating.step((component) => take(component, 'update', dt));
    gameTime.advance(dt);
    calm.pass(this.realDelta, dt);
    advanceTweens(dt);
    if (calm.isDue) this.#drift();
    for (const system of this.systems) system(dt);
    if (this.draw) this.draw();
    else {
      for (let i = 0; i < changed.count; i++) changed.items[i].changes = 0;
      changed.clear();
    }
  }

  /** The app went to the background, or came back. */
  hide(): void {
    this.root.emit('app-hide');
  }
  show(): void {
    this.root.emit('app-show');
  }

  #start(): void {
    // Components that come to life meanwhile join the end of the same list.
    for (let i = 0; i < starting.length; i++) {
      const component = starting[i];
      if (component.life.started || !component.life.on) continue;
      component.life.started = true;
      run(component, 'start');
    }
    starting.length = 0;
  }

  #drift(): void {
    calm.isStepping = true;
    drifting.step((component) => {
      if (!component.isEndless || !isCovered(component.node)) take(component, 'drift', calm.delta);
    });
    calm.isStepping = false;
  }
}

function take(component: Component, step: 'update' | 'drift', dt: number): void {
  if (!component.life.started) return;
  try {
    component[step](dt);
  } catch (error) {
    report(error);
  }
}

export const engine = new Engine();

/** Test and tool helper: frames of 1/60 s until the time has passed; wall time goes along. */
export function play(seconds: number, frame = NOMINAL_FRAME): void {
  for (let left = seconds; left > 1e-9; left -= frame) {
    wallTime.advance(Math.min(frame, left));
    engine.frame(Math.min(frame, left));
  }
}
