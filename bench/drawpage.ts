// Runs in the page: the same moving picture, once on the engine and once made of PixiJS objects alone.
import { Container, Sprite, Texture, WebGLRenderer } from 'pixi.js';
import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { node, part, sprite } from '#engine/prefab';
import { Renderer } from '#engine/render/renderer';
import { median } from './measure';

const MONSTERS = 200;
const BULLETS = 500;
const WIDTH = 360;
const HEIGHT = 640;

/** Both pictures move by the same steps. */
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
  course = new Course();
  override update(dt: number): void {
    const { course, node } = this;
    course.step(dt);
    node.setPosition(course.x, course.y);
    node.angle += 90 * dt;
  }
}

const canvas = () => document.body.appendChild(document.createElement('canvas'));

async function onEngine(): Promise<() => void> {
  const renderer = new Renderer();
  await renderer.start(canvas());
  renderer.resize(WIDTH, HEIGHT);
  renderer.sharpen();
  const picture = 'icon/item/two-coins';
  const thing = (name: string, size: number, ...children: ReturnType<typeof node>[]) =>
    sprite(name, picture, { size: [size, size], with: part(Mover) }, ...children);
  engine.run(
    node(
      'battle',
      { at: [360, 640] },
      ...Array.from({ length: MONSTERS }, () => thing('monster', 60, sprite('mark', picture, { size: [20, 20] }))),
      ...Array.from({ length: BULLETS }, () => thing('bullet', 24)),
    ),
  );
  return () => engine.frame(1 / 60);
}

async function bare(): Promise<() => void> {
  const renderer = new WebGLRenderer();
  await renderer.init({ canvas: canvas(), width: WIDTH, height: HEIGHT, skipExtensionImports: true });
  const drawing = document.createElement('canvas');
  drawing.width = drawing.height = 48;
  drawing.getContext('2d')!.fillRect(4, 4, 40, 40);
  const texture = Texture.from(drawing);
  const world = new Container({ scale: 0.5, x: WIDTH / 2, y: HEIGHT / 2 });
  const things: { course: Course; look: Container }[] = [];
  const picture = (size: number) => new Sprite({ texture, anchor: 0.5, width: size, height: size });
  for (let i = 0; i < MONSTERS + BULLETS; i++) {
    const look = i < MONSTERS ? new Container({ children: [picture(60), picture(20)] }) : picture(24);
    things.push({ course: new Course(), look: world.addChild(look) });
  }
  return () => {
    for (const { course, look } of things) {
      course.step(1 / 60);
      look.position.set(course.x, -course.y);
      look.angle -= 1.5;
    }
    renderer.render(world);
  };
}

const nextFrame = () => new Promise(requestAnimationFrame);

/** Median times of a frame, in milliseconds, taken in turn so that a busy machine slows both. */
export async function measure(frames: number): Promise<{ engine: number; bare: number }> {
  const runs = { engine: await onEngine(), bare: await bare() };
  const times = { engine: [] as number[], bare: [] as number[] };
  for (let i = -60; i < frames; i++) {
    await nextFrame();
    for (const name of i % 2 ? (['engine', 'bare'] as const) : (['bare', 'engine'] as const)) {
      const from = performance.now();
      runs[name]();
      if (i >= 0) times[name].push(performance.now() - from);
    }
  }
  return { engine: median(times.engine), bare: median(times.bare) };
}
