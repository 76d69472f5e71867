import type { Browser } from 'playwright-core';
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

export interface Start {
  /** Packed bytes that had arrived by the first picture. */
  kilobytes: number;
  /** Seconds from the page's load to the first picture, to the login's last request, to its own letters. */
  picture: number;
  login: number;
  letters: number;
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
  await page.waitForFunction('[...document.fonts].filter((font) => font.status === "loaded").length >= 3');
  const letters = passed();
  await page.close();
  return { kilobytes, picture, login, letters };
}

/** How a new player gets into the built client: the median of five visits. */
export async function start(): Promise<Start> {
  const servers = await startServers();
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
    };
  } finally {
    await browser.close();
    site.close();
    await servers.close();
  }
}
