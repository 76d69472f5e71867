import type { Browser, Page } from 'playwright-core';
import { startServers } from '#server/main';
import { startBrowser } from '../tools/page.mjs';
import { serveBuild } from './built';
import { median } from './measure';

/** Waits until the canvas shows more than its ground: it can be read in the frame that draws it, after the drawing. */
const DRAWN = `new Promise((done) => {
  const eye = new OffscreenCanvas(1, 1).getContext('2d');
  const look = () => {
    const canvas = document.querySelector('canvas');
    if (canvas) eye.drawImage(canvas, 0, 0, 1, 1);
    const [red, green, blue] = eye.getImageData(0, 0, 1, 1).data;
    if (red + green + blue && red !== 0x14) done();
    else setTimeout(() => requestAnimationFrame(look));
  };
  look();
})`;

/** The same for the first icon of the main scene's lower bar: no other screen has light lines there. */
const HOME = `new Promise((done) => {
  const eye = new OffscreenCanvas(32, 32).getContext('2d');
  const look = () => {
    eye.clearRect(0, 0, 32, 32);
    eye.drawImage(document.querySelector('canvas'), -22, -582);
    const { data } = eye.getImageData(0, 0, 32, 32);
    const light = data.filter((_, i) => i % 4 === 2 && data[i] > 190).length;
    if (light > 30) done();
    // Looking takes its time too.
    else setTimeout(() => requestAnimationFrame(look), data[3] ? 100 : 0);
  };
  look();
})`;

/** Who plays, and where the page has the entry for the name and the button that starts. */
const PLAYER = 'max';
const [ENTRY, GO] = [
  [180, 320],
  [180, 465],
] as const;

export interface Start {
  /** Packed bytes that had arrived by the first picture. */
  kilobytes: number;
  /**
   * Seconds from the page's load to the first picture, to the login's last request, to its own letters, and to the main
   * scene of a player who types as fast as a program.
   */
  picture: number;
  login: number;
  letters: number;
  home: number;
}

/** One visit with an empty cache, on a phone four times slower than this machine and a slow 4G network. */
export async function visit(browser: Browser, url: string): Promise<Start> {
  const page = await browser.newPage({ viewport: { width: 360, height: 640 } });
  const chrome = await page.context().newCDPSession(page);
  await chrome.send('Network.enable');
  const speed = { downloadThroughput: 1.6e6 / 8, uploadThroughput: 0.75e6 / 8 };
  await chrome.send('Network.emulateNetworkConditions', { offline: false, latency: 150, ...speed });
  await chrome.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  let bytes = 0;
  chrome.on('Network.dataReceived', (event) => {
    bytes += event.encodedDataLength;
  });
  // The login scene asks for the notices last.
  const notices = page.waitForRequest(/notices/);
  const from = performance.now();
  const passed = () => (performance.now() - from) / 1000;
  await page.goto(url, { waitUntil: 'commit' });
  await page.evaluate(DRAWN);
  const picture = passed();
  const kilobytes = bytes / 1024;
  await notices;
  const login = passed();
  const home = enter(page).then(passed);
  await page.waitForFunction('[...document.fonts].filter((font) => font.status === "loaded").length >= 3');
  const letters = passed();
  const visited = { kilobytes, picture, login, letters, home: await home };
  await page.close();
  return visited;
}

async function enter(page: Page): Promise<void> {
  await page.mouse.click(...ENTRY);
  for (let i = 0; i < 2; i++) {
    await page.keyboard.insertText(PLAYER);
    await page.keyboard.press('Enter');
  }
  let isLinked = false;
  page.once('websocket', () => {
    isLinked = true;
  });
  for (; !isLinked; await page.waitForTimeout(100)) await page.mouse.click(...GO);
  await page.evaluate(HOME);
}

/** How somebody gets into the built client for the first time on this device: the median of five visits. */
export async function start(): Promise<Start> {
  const servers = await startServers();
  servers.control.outfit(PLAYER, 30, 12);
  process.env.VITE_LOGIN_URL = servers.httpUrl;
  const site = await serveBuild('index.html');
  const browser = await startBrowser();
  try {
    const visits: Start[] = [];
    for (let i = 0; i < 5; i++) visits.push(await visit(browser, site.url));
    const middle = (name: keyof Start) => median(visits.map((one) => one[name]));
    return {
      kilobytes: middle('kilobytes'),
      picture: middle('picture'),
      login: middle('login'),
      letters: middle('letters'),
      home: middle('home'),
    };
  } finally {
    await browser.close();
    site.close();
    await servers.close();
  }
}
