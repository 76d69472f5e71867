import fonts from 'virtual:fonts';
import { engine, type Sight } from '#engine/engine';
import type { FontLetters } from '#engine/text/textlayout';
import { wallTime } from '#engine/time/scheduler';
import { startEntry } from '#engine/web/entry';
import { Page } from '#engine/web/page';
import { startPointer } from '#engine/web/pointer';
import { startSound } from '#engine/web/sound';

/** What the page needs from the renderer. */
export interface Screen {
  start(canvas: HTMLCanvasElement): Promise<void>;
  /** Size of the canvas in pixels. */
  resize(width: number, height: number): void;
  /** The size has settled: pictures can be drawn for it. */
  sharpen(): void;
  /** Fonts are loaded; no text is drawn before the first call. `known`: the fonts that were there before. */
  rewrite(known?: readonly FontLetters[]): void;
  prepare(sight: Sight): void;
  /** The first screens are complete: pictures for later ones can be prepared. */
  warm(): void;
}

/** Most pixels of the screen per CSS pixel. Phones with little memory draw slowly; not all browsers tell it. */
const MOST_PIXELS = ((navigator as { deviceMemory?: number }).deviceMemory ?? 8) > 4 ? 3 : 2;

/** Milliseconds after which texts show in whatever font the device has. */
const FONT_PATIENCE = 3000;

/** Starts the engine on this page: canvas, fonts, frames, wall time, hiding and showing. */
export async function startHost(screen: Screen): Promise<void> {
  addEventListener('error', (event) => complain(event.message));
  addEventListener('unhandledrejection', (event) => complain(String(event.reason)));
  const canvas = document.createElement('canvas');
  canvas.style.cssText = 'display:block;width:100%;height:100%;outline:none';
  const first = fonts.filter(({ later }) => !later);
  const rest = fonts.filter(({ later }) => later);
  const letters = Promise.all(first.map(loadFont));
  try {
    await screen.start(canvas);
  } catch (error) {
    console.warn(error);
    complain('此浏览器无法使用 WebGL 绘图，请开启硬件加速或更换浏览器。This browser cannot draw with WebGL.');
    throw new Error('no WebGL');
  }
  fill(screen);
  screen.sharpen();
  document.body.append(canvas);
  const page = new Page(canvas);
  startPointer(page);
  startEntry(page);
  startSound();
  const settled = afterPause(() => screen.sharpen());
  addEventListener('resize', () => {
    fill(screen);
    settled();
  });
  // In a hidden tab no frames come, but wall time goes on.
  setInterval(passWallTime, 250);
  document.addEventListener('visibilitychange', () => (document.hidden ? engine.hide() : engine.show()));
  // The first frame comes without texts. They show as soon as the fonts are loaded, or with other fonts after a while.
  const patience = setTimeout(() => screen.rewrite(), FONT_PATIENCE);
  void letters.then(() => {
    clearTimeout(patience);
    screen.rewrite();
  });
  engine.prepare = (sight) => screen.prepare(sight);
  engine.fetchRest = () => {
    engine.fetchRest = null;
    void fetchInTurn(rest).then(() => screen.rewrite(first));
    screen.warm();
  };
  let last = performance.now();
  const frame = (now: number) => {
    requestAnimationFrame(frame);
    passWallTime();
    engine.frame((now - last) / 1000);
    last = now;
    drawn = true;
  };
  requestAnimationFrame(frame);
}

/** Once a frame is drawn, errors only go to the console. */
let drawn = false;

function complain(message: string): void {
  if (drawn || document.getElementById('fault')) return;
  const text = document.createElement('p');
  text.id = 'fault';
  text.textContent = message;
  document.body.append(text);
}

/** One after another, so that downloads that a player waits for aren't slowed down. */
async function fetchInTurn(list: typeof fonts): Promise<void> {
  for (const font of list) await loadFont(font);
}

async function loadFont({ family, weight, url }: (typeof fonts)[number]): Promise<void> {
  try {
    const font = new FontFace(family, `url(${url})`, { weight });
    document.fonts.add(font);
    await font.load();
  } catch {
    console.warn(`cannot load font "${family}" ${weight}`);
  }
}

function fill(screen: Screen): void {
  const style = getComputedStyle(document.documentElement);
  for (const end of ['top', 'bottom'] as const)
    engine.covered[end] = (Number.parseFloat(style.getPropertyValue(`--covered-${end}`)) || 0) / innerHeight;
  const pixels = Math.min(devicePixelRatio, MOST_PIXELS);
  screen.resize(Math.max(1, Math.round(innerWidth * pixels)), Math.max(1, Math.round(innerHeight * pixels)));
}

function afterPause(act: () => void): () => void {
  let timer = 0;
  return () => {
    clearTimeout(timer);
    timer = window.setTimeout(act, 250);
  };
}

/** By the device's date: `performance.now()` stands still while a phone sleeps. */
let wall = Date.now();

function passWallTime(): void {
  const now = Date.now();
  wallTime.advance(Math.max(0, now - wall) / 1000);
  wall = now;
}
