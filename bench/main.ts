import { findChromium } from '../tools/page.mjs';
import { popupOpening, battleStep as sceneStep } from './battle';
import { battleStep } from './battlestep';
import { drawing } from './draw';
import { startTime } from './start';
import { tableLoading } from './tables';

const line = (what: string, value: string) => console.log(`${what.padEnd(58)} ${value}`);

line('battle step, 200 foes, 300 bullets, no screen (at most 1 ms)', `${(await battleStep()).toFixed(3)} ms`);
line('scene step, 200 monsters, 500 bullets (at most 2 ms)', `${sceneStep().toFixed(3)} ms`);
line('popup of 100 nodes, without drawing (at most 2 ms)', `${popupOpening().toFixed(3)} ms`);
line('all tables, against plain parsing (at most 4 times)', `${(await tableLoading()).toFixed(1)} times`);
if (!findChromium()) console.log('Left out what needs a browser: no Chromium on the path or in the setting CHROMIUM.');
else {
  line('drawing a battle, against bare PixiJS (at most 1.3 times)', `${(await drawing()).toFixed(2)} times`);
  line('from the page to the main scene, with a login', `${(await startTime()).toFixed(1)} s`);
}
