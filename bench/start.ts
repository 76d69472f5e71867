import type { Browser, BrowserContext, Page } from 'playwright-core';
import { startServers } from '#server/main';
import { startBrowser } from '../tools/page.mjs';
import { serveBuild } from './built';
import { median } from './measure';

/** Who plays, and what a thumb finds on a page of 360 by 640. */
const PLAYER = 'max';
const SPOTS = {
  name: [180, 320],
  password: [180, 366],
  start: [180, 465],
  /** Closes what has opened by itself, and does nothing on the idle map. */
  aside: [180, 104],
  fight: [184, 520],
  team: [108, 612],
  trials: [322, 612],
} as const;
/** What only the login, the main scene and the battle have light: paper, the first icon of the lower bar, the button that pauses. */
const PAPER = [60, 340] as const;
const BAR = [22, 582] as const;
const PAUSE = [318, 30] as const;

/** Seconds that a player looks around before the first tap. */
const LOOK = 10;

/** Runs in the page: whether a spot is light. */
const isLight = ([x, y]: readonly [number, number]) =>
  new Promise<boolean>((done) => {
    const eye = new OffscreenCanvas(32, 32).getContext('2d', { willReadFrequently: true })!;
    const look = () => {
      const canvas = document.querySelector('canvas');
      if (canvas) eye.drawImage(canvas, -x, -y);
      const { data } = eye.getImageData(0, 0, 32, 32);
      // The canvas can be read in a frame that draws it, after the drawing; in any other it is black.
      if (canvas && !data[2]) setTimeout(() => requestAnimationFrame(look));
      else done(data.filter((value, i) => i % 4 === 2 && value > 190).length > 100);
    };
    look();
  });

/** Looking takes its time too. */
async function stands(page: Page, spot: readonly [number, number]): Promise<void> {
  while (!(await page.evaluate(isLight, spot))) await page.waitForTimeout(100);
}

/** The player looks around and closes what opens by itself. */
async function rest(page: Page): Promise<void> {
  await page.waitForTimeout(1000 * LOOK);
  for (let calm = 0; calm < 3; await page.waitForTimeout(500)) {
    calm = (await page.evaluate(isLight, BAR)) ? calm + 1 : 0;
    if (!calm) await page.mouse.click(...SPOTS.aside);
  }
}

export interface Opening {
  /** Seconds from the tap until the picture stands. */
  picture: number;
  /** The longest that nothing moved on the way. */
  pause: number;
}

/** Runs in the page: follows what the next tap changes, until nothing large does for a while. */
const change = () =>
  new Promise<Opening>((done) => {
    const [wide, high] = [36, 64];
    const eye = new OffscreenCanvas(wide, high).getContext('2d', { willReadFrequently: true })!;
    let [tapped, last, pause] = [0, 0, 0];
    let before = new Uint8ClampedArray(4 * wide * high);
    addEventListener('pointerdown', ({ timeStamp }) => (tapped = last = timeStamp), { once: true, capture: true });
    new PerformanceObserver((list) => {
      for (const { startTime, duration } of list.getEntries())
        if (tapped && startTime + duration > tapped) pause = Math.max(pause, duration);
    }).observe({ type: 'longtask' });
    const look = () => {
      eye.clearRect(0, 0, wide, high);
      eye.drawImage(document.querySelector('canvas')!, 0, 0, wide, high);
      const { data } = eye.getImageData(0, 0, wide, high);
      const now = performance.now();
      // Black: nothing has changed, so nothing was drawn.
      if (data[2]) {
        const other = data.filter((value, i) => Math.abs(value - before[i]) > 50).length;
        if (other > data.length / 20) last = now;
        before = data;
      }
      if (tapped && now - last > 1000) done({ picture: (last - tapped) / 1000, pause: pause / 1000 });
      else setTimeout(() => requestAnimationFrame(look), data[2] ? 50 : 0);
    };
    look();
  });

/** What a player waits for, in seconds. */
export interface Start {
  /** Packed bytes that had arrived when the main scene stood. */
  kilobytes: number;
  picture: number;
  login: number;
  /** The main scene of a player who types as fast as a program, and his next visit. */
  home: number;
  again: number;
  team: Opening;
  trials: Opening;
  battle: number;
}

/** A page on a phone four times slower than this machine, with a slow 4G network. */
async function phone(context: BrowserContext): Promise<{ page: Page; bytes: () => number }> {
  const page = await context.newPage();
  const chrome = await context.newCDPSession(page);
  await chrome.send('Network.enable');
  const speed = { downloadThroughput: 1.6e6 / 8, uploadThroughput: 0.75e6 / 8 };
  await chrome.send('Network.emulateNetworkConditions', { offline: false, latency: 150, ...speed });
  await chrome.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  let bytes = 0;
  chrome.on('Network.dataReceived', (event) => {
    bytes += event.encodedDataLength;
  });
  return { page, bytes: () => bytes };
}

/** From the page's load to the main scene. */
async function enter(page: Page, url: string, isKnown: boolean) {
  const from = performance.now();
  const passed = () => (performance.now() - from) / 1000;
  await page.goto(url, { waitUntil: 'commit' });
  await stands(page, PAPER);
  const login = passed();
  const picture = await page.evaluate('performance.getEntriesByName("first-contentful-paint")[0].startTime / 1000');
  const [x, y] = isKnown ? SPOTS.password : SPOTS.name;
  await page.mouse.click(x, y);
  for (const _ of isKnown ? ['password'] : ['name', 'password']) {
    await page.keyboard.insertText(PLAYER);
    await page.keyboard.press('Enter');
  }
  let isLinked = false;
  page.once('websocket', () => {
    isLinked = true;
  });
  for (; !isLinked; await page.waitForTimeout(100)) await page.mouse.click(...SPOTS.start);
  await stands(page, BAR);
  return { picture: picture as number, login, home: passed() };
}

async function open(page: Page, spot: readonly [number, number]): Promise<Opening> {
  const opening = page.evaluate(change);
  await page.waitForTimeout(500);
  await page.mouse.click(...spot);
  return opening;
}

/** Two visits on a device that has never seen the game, and the first look at what is heavy. */
export async function visit(browser: Browser, url: string): Promise<Start> {
  const context = await browser.newContext({ viewport: { width: 360, height: 640 } });
  const { page, bytes } = await phone(context);
  const first = await enter(page, url, false);
  const kilobytes = bytes() / 1024;
  await rest(page);
  const trials = await open(page, SPOTS.trials);
  const team = await open(page, SPOTS.team);
  await page.close();

  const { page: next } = await phone(context);
  const { home: again } = await enter(next, url, true);
  await rest(next);
  const from = performance.now();
  await next.mouse.click(...SPOTS.fight);
  await stands(next, PAUSE);
  const battle = (performance.now() - from) / 1000;
  await context.close();
  return { kilobytes, ...first, again, team, trials, battle };
}

/** How somebody gets into the built client: the median of five new players. */
export async function start(): Promise<Start> {
  const servers = await startServers();
  servers.control.outfit(PLAYER, 30, 12);
  process.env.VITE_LOGIN_URL = servers.httpUrl;
  const site = await serveBuild('index.html');
  const browser = await startBrowser();
  try {
    const visits: Start[] = [];
    for (let i = 0; i < 5; i++) visits.push(await visit(browser, site.url));
    const middle = (of: (one: Start) => number) => median(visits.map(of));
    const opening = (name: 'team' | 'trials') => ({
      picture: middle((one) => one[name].picture),
      pause: middle((one) => one[name].pause),
    });
    return {
      kilobytes: middle((one) => one.kilobytes),
      picture: middle((one) => one.picture),
      login: middle((one) => one.login),
      home: middle((one) => one.home),
      again: middle((one) => one.again),
      team: opening('team'),
      trials: opening('trials'),
      battle: middle((one) => one.battle),
    };
  } finally {
    await browser.close();
    site.close();
    await servers.close();
  }
}
