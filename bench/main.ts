// Measures how fast the game feels: npm run bench [-- parts, by the names below]
import { findChromium } from '../tools/page.mjs';
import { battleStep } from './battlestep';
import { drawing } from './draw';
import { type Idle, idle } from './idle';
import { memory } from './memory';
import { popupOpening } from './popup';
import { type Opening, start } from './start';
import { tableLoading } from './tables';

const line = (what: string, value: string) => console.log(`${what.padEnd(66)} ${value}`);
const seconds = (time: number) => `${time.toFixed(1)} s`;

const withoutBrowser: Record<string, () => unknown> = {
  async step() {
    line('battle step, 200 foes, 300 bullets, no screen (at most 1 ms)', `${(await battleStep()).toFixed(3)} ms`);
  },
  popup() {
    line('popup of 100 nodes and 50 texts, no screen (at most 2 ms)', `${popupOpening().toFixed(3)} ms`);
  },
  async tables() {
    line('all tables at the login, against parsing (at most 4 times)', `${(await tableLoading()).toFixed(1)} times`);
  },
};

const inBrowser: Record<string, () => unknown> = {
  async frames() {
    const frame = await drawing();
    line('frame of a full battle, its script (at most 2.5 ms)', `${frame.script.toFixed(1)} ms`);
    line('95 of 100 of them, slowed four times (at most 8 ms)', `${frame.slowed.toFixed(1)} ms`);
    line('the same until it is drawn, by the processor', `${frame.whole.toFixed(1)} ms`);
    line('simple figures against bare PixiJS (at most 1.3 times)', `${(frame.engine / frame.bare).toFixed(2)} times`);
  },
  async idle() {
    const { map, popup } = await idle();
    const each = ({ pictures, work }: Idle) => `${pictures.toFixed(0)}, ${work.toFixed(0)} ms`;
    line('pictures a minute on the idle map (at most 1900), work for each', each(map));
    line('pictures a minute behind a still popup (at most 70)', popup.pictures.toFixed(0));
  },
  async start() {
    console.log('\nThe built client, for a new player on a phone four times slower than this machine, with slow 4G:');
    const { kilobytes, picture, login, home, again, trials, team, battle } = await start();
    const opening = ({ picture, pause }: Opening) => `${seconds(picture)}, ${(1000 * pause).toFixed(0)} ms`;
    line('first picture (at most 1.4 s)', seconds(picture));
    line('login (at most 2.5 s)', seconds(login));
    line('main scene (at most 5 s)', `${seconds(home)}, ${kilobytes.toFixed(0)} KB`);
    line('main scene at the second visit (at most 3 s)', seconds(again));
    line('first opening of 试炼, longest pause (at most 0.5 s, 200 ms)', opening(trials));
    line('first opening of 阵容, longest pause (at most 0.5 s, 200 ms)', opening(team));
    line('first battle, from the tap (at most 1 s)', seconds(battle));
  },
};

/** Takes minutes: runs only when it is named. */
const long: Record<string, () => unknown> = {
  async memory() {
    const { early, late } = await memory(30);
    line(
      'memory after an hour with 30 battles (at most 10 % more)',
      `${early.toFixed(0)} MB, then ${late.toFixed(0)} MB`,
    );
  },
};

const hasBrowser = !!findChromium();
const usual = { ...withoutBrowser, ...(hasBrowser ? inBrowser : {}) };
const asked = process.argv.slice(3);
console.log('The aims hold for a machine that does nothing else, with 8 cores and without a graphics chip.');
for (const name of asked.length ? asked : Object.keys(usual)) await { ...usual, ...long }[name]?.();
if (!hasBrowser) console.log('Left out what needs a browser: no Chromium on the path or in the setting CHROMIUM.');
