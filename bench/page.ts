// Runs in the page: times of frames, each until the graphics chip has finished.
import { Container, Sprite, Texture, WebGLRenderer } from 'pixi.js';
import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { node, part, sprite } from '#engine/prefab';
import { Renderer } from '#engine/render/renderer';
import { startBattle, stepBattle } from './battle';
import { median } from './measure';

const WIDTH = 360;
const HEIGHT = 640;

const canvas = () => document.body.appendChild(document.createElement('canvas'));
const nextFrame = () => new Promise(requestAnimationFrame);

/** Reading a pixel waits for everything that was drawn before. */
function finish(canvas: HTMLCanvasElement): void {
  const gl = canvas.getContext('webgl2')!;
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
}

async function startEngine(): Promise<HTMLCanvasElement> {
  const screen = canvas();
  const renderer = new Renderer();
  await renderer.start(screen);
  renderer.resize(WIDTH, HEIGHT);
  renderer.sharpen();
  renderer.rewrite();
  return screen;
}

/** Both pictures of the comparison move by the same steps. */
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

function onEngine(): () => void {
  const thing = (size: number, ...children: ReturnType<typeof node>[]) =>
    sprite('', PICTURE, { size: [size, size], with: part(Mover) }, ...children);
  const figures = Array.from({ length: FIGURES }, () => thing(60, sprite('', PICTURE, { size: [20, 20] })));
  const bullets = Array.from({ length: BULLETS }, () => thing(24));
  engine.run(node('', { at: [360, 640] }, ...figures, ...bullets));
  return () => engine.frame(1 / 60);
}

async function bare(screen: HTMLCanvasElement): Promise<() => void> {
  const renderer = new WebGLRenderer();
  await renderer.init({ canvas: screen, width: WIDTH, height: HEIGHT, skipExtensionImports: true });
  const drawing = document.createElement('canvas');
  drawing.width = drawing.height = 48;
  const pen = drawing.getContext('2d')!;
  pen.fillStyle = '#fff6e2';
  pen.fillRect(4, 4, 40, 40);
  const texture = Texture.from(drawing);
  const world = new Container({ scale: 0.5, x: WIDTH / 2, y: HEIGHT / 2 });
  const picture = (size: number) => new Sprite({ texture, anchor: 0.5, width: size, height: size });
  const things = Array.from({ length: FIGURES + BULLETS }, (_, i) => {
    const look = i < FIGURES ? new Container({ children: [picture(60), picture(20)] }) : picture(24);
    return { course: new Course(), look: world.addChild(look) };
  });
  return () => {
    for (const { course, look } of things) {
      course.step(1 / 60);
      look.position.set(course.x, -course.y);
      look.angle -= 1.5;
    }
    renderer.render(world);
  };
}

export interface Frames {
  /** Milliseconds of a battle's frame: of its script, and to the end of the drawing. */
  script: number;
  whole: number;
  /** The same simple picture on the engine and made of PixiJS objects alone. */
  engine: number;
  bare: number;
}

async function measure(frames: number): Promise<Frames> {
  const [own, other] = [await startEngine(), canvas()];
  const times = { script: [] as number[], whole: [] as number[], engine: [] as number[], bare: [] as number[] };
  await startBattle();
  for (let i = -120; i < frames; i++) {
    await nextFrame();
    const from = performance.now();
    stepBattle();
    const between = performance.now();
    finish(own);
    if (i < 0) continue;
    times.script.push(between - from);
    times.whole.push(performance.now() - from);
  }
  const runs = { engine: onEngine(), bare: await bare(other) };
  for (let i = -60; i < frames; i++) {
    await nextFrame();
    // In turn, so that a busy machine slows both.
    for (const name of i % 2 ? (['engine', 'bare'] as const) : (['bare', 'engine'] as const)) {
      const from = performance.now();
      runs[name]();
      finish(name === 'engine' ? own : other);
      if (i >= 0) times[name].push(performance.now() - from);
    }
  }
  return {
    script: median(times.script),
    whole: median(times.whole),
    engine: median(times.engine),
    bare: median(times.bare),
  };
}

Object.assign(window, { measure, startEngine, startBattle, stepBattle });
