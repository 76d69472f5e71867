import type { Browser, BrowserContext, Page } from 'playwright-core';
import { startServers } from '#server/main';
import { startBrowser } from '../tools/page.mjs';
import { serveBuild } from './built';
import { Eye } from './eye';
import { median } from './measure';
import { slowLine } from './slowline';

/** The player's name, and the places to tap on a page of 360 by 640. */
const PLAYER = 'max';
const SPOTS = {
  name: [180, 320],
  password: [180, 366],
  start: [180, 465],
  /** Closes popups, and does nothing on the idle map. */
  aside: [180, 104],
  fight: [184, 520],
  team: [108, 612],
  trials: [322, 612],
} as const;
/** Spots that are light on one screen only: login (its paper), main scene (first icon of the lower bar), battle. */
const PAPER = [60, 340] as const;
const BAR = [22, 582] as const;
const PAUSE = [318, 30] as const;

/** Seconds that a player looks around before the first tap. */
const LOOK = 10;
/** Seconds without a large change after which a screen counts as complete. */
const CALM = 1;

const now = () => Date.now() / 1000;

/** The time when the page first showed something. */
async function shows(eye: Eye): Promise<number> {
  while (eye.isBlank) await eye.next(1);
  return eye.time;
}

/** The time when a place became light. */
async function stands(eye: Eye, spot: readonly [number, number]): Promise<number> {
  while (!eye.isLight(spot)) await eye.next(1);
  return eye.time;
}

/** The player looks around and closes what opens by itself. */
async function rest(page: Page, eye: Eye): Promise<void> {
  await page.waitForTimeout(1000 * LOOK);
  for (let calm = 0; calm < 3; await page.waitForTimeout(500)) {
    calm = eye.isLight(BAR) ? calm + 1 : 0;
    if (!calm) await page.mouse.click(...SPOTS.aside);
  }
}

export interface Opening {
  /** Seconds from the tap until the screen is complete. */
  picture: number;
  /** Seconds of the longest pause in between. */
  pause: number;
}

/** Runs in the page: keeps the milliseconds of its longest pause from now on. */
const watchPauses = () => {
  window.pause = 0;
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) window.pause = Math.max(window.pause, duration);
  }).observe({ type: 'longtask' });
};
declare global {
  interface Window {
    pause: number;
  }
}

/** What a player waits for, in seconds. */
export interface Start {
  /** Compressed KB that had arrived when the main scene showed. */
  kilobytes: number;
  picture: number;
  login: number;
  /** Until the main scene, for a player who types as fast as a program, and on his next visit. */
  home: number;
  again: number;
  team: Opening;
  trials: Opening;
  battle: number;
}

/** A page on a phone four times slower than this machine. */
async function phone(context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  const chrome = await context.newCDPSession(page);
  await chrome.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return page;
}

/** From the page's load to the main scene. */
async function enter(page: Page, url: string, isKnown: boolean) {
  const eye = await Eye.on(page);
  const from = now();
  await page.goto(url, { waitUntil: 'commit' });
  const picture = (await shows(eye)) - from;
  const login = (await stands(eye, PAPER)) - from;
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
  const home = (await stands(eye, BAR)) - from;
  return { eye, picture, login, home };
}

/** Taps, and waits until nothing large has changed for a while. */
async function open(page: Page, eye: Eye, spot: readonly [number, number]): Promise<Opening> {
  await page.evaluate(watchPauses);
  let before = eye.picture;
  const tapped = now();
  let last = tapped;
  await page.mouse.click(...spot);
  while (now() - last < CALM) {
    await eye.next(CALM);
    const others = eye.picture.filter((value, i) => Math.abs(value - before[i]) > 50).length;
    if (others > before.length / 20) last = eye.time;
    before = eye.picture;
  }
  return { picture: last - tapped, pause: (await page.evaluate(() => window.pause)) / 1000 };
}

/** Two visits on a device that has never seen the game, and the first opening of the largest screens. */
async function visit(browser: Browser, url: string): Promise<Start> {
  const line = await slowLine();
  const context = await browser.newContext({ viewport: { width: 360, height: 640 }, proxy: line.proxy });
  const page = await phone(context);
  const { eye, ...first } = await enter(page, url, false);
  const kilobytes = line.bytes / 1024;
  await rest(page, eye);
  const trials = await open(page, eye, SPOTS.trials);
  const team = await open(page, eye, SPOTS.team);
  await page.close();

  const next = await phone(context);
  const { eye: other, home: again } = await enter(next, url, true);
  await rest(next, other);
  const from = now();
  await next.mouse.click(...SPOTS.fight);
  const battle = (await stands(other, PAUSE)) - from;
  await context.close();
  line.close();
  return { kilobytes, ...first, again, team, trials, battle };
}

/** Times to get into the built client: the medians of five new players. */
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
