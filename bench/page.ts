// Runs in the page: times of frames, also until the graphics chip has finished.
import { Container, Sprite, Texture, WebGLRenderer } from 'pixi.js';
import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { node, part, sprite } from '#engine/prefab';
import { Renderer } from '#engine/render/renderer';
import { startHost } from '#engine/web/host';
import { startHorde } from './horde';
import { median } from './measure';

const nextFrame = () => new Promise(requestAnimationFrame);

/** Reading a pixel waits for everything that was drawn before. */
function finish(canvas: HTMLCanvasElement): void {
  const gl = canvas.getContext('webgl2')!;
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
}

/** The path of a sprite, for both scenes that are compared. */
class Course {
  x = (Math.random() - 0.5) * 700;
  y = (Math.random() - 0.5) * 1200;
  #vx = (Math.random() - 0.5) * 400;
  #vy = (Math.random() - 0.5) * 400;

  step(dt: number): void {
    this.x += this.#vx * dt;
    this.y += this.#vy * dt;
    if (Math.abs(this.x) > 350) this.#vx = -this.#vx;
    if (Math.abs(this.y) > 600) this.#vy = -this.#vy;
  }
}

class Mover extends Component {
  #course = new Course();
  override update(dt: number): void {
    const { node } = this;
    this.#course.step(dt);
    node.setPosition(this.#course.x, this.#course.y);
    node.angle += 90 * dt;
  }
}

const FIGURES = 200;
const BULLETS = 300;
const PICTURE = 'icon/item/two-coins';

function onEngine(): void {
  const thing = (size: number, ...children: ReturnType<typeof node>[]) =>
    sprite('', PICTURE, { size: [size, size], with: part(Mover) }, ...children);
  const figures = Array.from({ length: FIGURES }, () => thing(60, sprite('', PICTURE, { size: [20, 20] })));
  const bullets = Array.from({ length: BULLETS }, () => thing(24));
  engine.run(node('', { at: [360, 640] }, ...figures, ...bullets));
}

/** The same scene with PixiJS objects alone. */
async function bare({ width, height }: HTMLCanvasElement): Promise<{ canvas: HTMLCanvasElement; frame: () => void }> {
  const renderer = new WebGLRenderer();
  await renderer.init({ width, height, skipExtensionImports: true });
  const drawing = document.createElement('canvas');
  drawing.width = drawing.height = 48;
  const pen = drawing.getContext('2d')!;
  pen.fillStyle = '#fff6e2';
  pen.fillRect(4, 4, 40, 40);
  const texture = Texture.from(drawing);
  const world = new Container({ scale: width / 720, x: width / 2, y: height / 2 });
  const picture = (size: number) => new Sprite({ texture, anchor: 0.5, width: size, height: size });
  const things = Array.from({ length: FIGURES + BULLETS }, (_, i) => {
    const look = i < FIGURES ? new Container({ children: [picture(60), picture(20)] }) : picture(24);
    return { course: new Course(), look: world.addChild(look) };
  });
  const frame = () => {
    for (const { course, look } of things) {
      course.step(1 / 60);
      look.position.set(course.x, -course.y);
      look.angle -= 1.5;
    }
    renderer.render(world);
  };
  return { canvas: document.body.appendChild(renderer.canvas), frame };
}

/** Milliseconds of a full battle's frame. */
export interface Frames {
  /** Its script: the median, and the most in 95 of 100 frames. */
  script: number;
  slowest: number;
  /** Script and drawing. */
  whole: number;
}

/** Milliseconds for a frame of the same simple scene, on the engine and made of PixiJS objects alone. */
export interface Overhead {
  engine: number;
  bare: number;
}

const frame = engine.frame.bind(engine, 1 / 60);

async function begin(): Promise<void> {
  await startHost(new Renderer());
  await startHorde();
  // From here on the benchmark itself calls `frame`.
  engine.frame = () => {};
}

async function fullBattle(frames: number): Promise<Frames> {
  const canvas = document.querySelector('canvas')!;
  const scripts: number[] = [];
  const wholes: number[] = [];
  for (let i = -120; i < frames; i++) {
    await nextFrame();
    const from = performance.now();
    frame();
    const between = performance.now();
    finish(canvas);
    if (i < 0) continue;
    scripts.push(between - from);
    wholes.push(performance.now() - from);
  }
  return { script: median(scripts), slowest: scripts[Math.floor(0.95 * frames)], whole: median(wholes) };
}

async function overhead(frames: number): Promise<Overhead> {
  const canvas = document.querySelector('canvas')!;
  onEngine();
  const other = await bare(canvas);
  const runs = [
    { canvas, frame, times: [] as number[] },
    { ...other, times: [] as number[] },
  ];
  for (let i = -60; i < frames; i++) {
    await nextFrame();
    // In turn, so that a busy machine slows both.
    for (const run of i % 2 ? runs : [...runs].reverse()) {
      const from = performance.now();
      run.frame();
      finish(run.canvas);
      if (i >= 0) run.times.push(performance.now() - from);
    }
  }
  return { engine: median(runs[0].times), bare: median(runs[1].times) };
}

Object.assign(window, { begin, fullBattle, overhead });
