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
/** After more seconds than this (a breakpoint, a hidden tab) the next frame counts as an ordinary one. */
const STALL = 1;

/** The running scene and the frame loop. It needs no screen: the web page or a test calls `frame`. */
class Engine {
  readonly root = new Node('engine');
  scene: Node | null = null;
  /** The part of design space that the screen shows. */
  readonly visible = { width: DESIGN.width as number, height: DESIGN.height as number };
  /** How much of the visible height a notch and the phone's own bar cover at the two ends; 0 to 1. */
  readonly covered = { top: 0, bottom: 0 };
  /** The uncovered part between them; `top` and `bottom` are measured upwards from the middle of the screen. */
  get free(): { top: number; bottom: number; height: number } {
    const { height } = this.visible;
    const [top, bottom] = [height * (0.5 - this.covered.top), height * (this.covered.bottom - 0.5)];
    return { top, bottom, height: top - bottom };
  }
  /** Length of this frame in seconds: real time, and game time, which is multiplied by `speed`. */
  realDelta = 0;
  delta = 0;
  speed = 1;
  /** Called in each frame after updates and tweens, before drawing. */
  readonly systems: ((dt: number) => void)[] = [];
  draw: (() => void) | null = null;
  /** Draws pictures and letters in advance, while the page is idle. */
  prepare: ((sight: Sight) => void) | null = null;
  /** Fetches and prepares what the first screens don't need; the main scene calls it once it shows. */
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

  /** `seconds`: real time since the last frame. */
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
    // A `start` may add more components to the list: they start in the same frame.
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

/** For tests and tools: lets time pass in frames of 1/60 s, wall time too. */
export function play(seconds: number, frame = NOMINAL_FRAME): void {
  for (let left = seconds; left > 1e-9; left -= frame) {
    wallTime.advance(Math.min(frame, left));
    engine.frame(Math.min(frame, left));
  }
}
