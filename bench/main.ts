import { findChromium } from '../tools/page.mjs';
import { battleStep } from './battlestep';
import { drawing } from './draw';
import { popupOpening } from './popup';
import { start } from './start';
import { tableLoading } from './tables';

const line = (what: string, value: string) => console.log(`${what.padEnd(58)} ${value}`);

line('battle step, 200 foes, 300 bullets, no screen (at most 1 ms)', `${(await battleStep()).toFixed(3)} ms`);
line('popup of 100 nodes and 50 texts, no screen (at most 2 ms)', `${popupOpening().toFixed(3)} ms`);
line('all tables at the login, against parsing (at most 4 times)', `${(await tableLoading()).toFixed(1)} times`);
if (!findChromium()) console.log('Left out what needs a browser: no Chromium on the path or in the setting CHROMIUM.');
else {
  const frame = await drawing();
  line('frame of a full battle, its script (at most 2.5 ms)', `${frame.script.toFixed(1)} ms`);
  line('95 of 100 of them, slowed four times (at most 16.7 ms)', `${frame.slowed.toFixed(1)} ms`);
  line('the same until it is drawn, by the processor', `${frame.whole.toFixed(1)} ms`);
  line('simple figures against bare PixiJS (at most 1.3 times)', `${(frame.engine / frame.bare).toFixed(2)} times`);
  const { kilobytes, picture, login, letters, home } = await start();
  line('first picture of the built client, slow phone, slow 4G', `${picture.toFixed(1)} s, ${kilobytes.toFixed(0)} KB`);
  line('its login, and the letters there', `${login.toFixed(1)} s, ${letters.toFixed(1)} s`);
  line('its main scene (at most 6 s)', `${home.toFixed(1)} s`);
}
