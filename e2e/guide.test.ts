import { expect, test } from 'vitest';
import guide from '../assets/res/config/guide.json';
import { inBrowser, photograph } from './browser';
import { Hand } from './hand';

/** Looks without the guide's hand after which an open popup is closed, and after which the test gives up. */
const [QUIET, LOST] = [16, 100];
/** The first pick of a skill; from then on a program plays the battles. */
const PICK = 10003;
const MAIN = guide.slice(2).flatMap(([ID, kind]) => (kind === 1 ? [ID] : []));

inBrowser('the tutorial', ({ open }) => {
  test('leads whoever follows its hand through two battles to the end', async () => {
    const page = await open('?play=pan', { width: 720, height: 1280 });
    const hand = new Hand(page);
    const ask = (what: string) =>
      hand.ask<number | undefined>('main/guide/guidemanager', `guidemanager.instance.${what}`);
    await ask('isOn = true');
    await ask('setUp()');

    const steps: number[] = [];
    for (let quiet = 0; quiet < LOST; quiet++) {
      const spot = (await hand.look('guideEntity/node_rect')) ?? (await hand.look('guideEntity'));
      const step = await ask('getCurCfgData()?.ID');
      if (!step) break;
      if (spot) {
        if (steps.at(-1) !== step) {
          steps.push(step);
          await photograph(page, `guide/${step}`);
        }
        await page.mouse.click(spot.x, spot.y);
        quiet = 0;
      } else if ((await hand.look('gatherview')) && !(await hand.look('gameover'))) {
        if (step > PICK) await hand.fight(10);
        quiet = 0;
      } else if (quiet % QUIET === QUIET - 1 && (await hand.look('mask'))) await page.mouse.click(4, 250);
      await hand.pass(0.8);
    }
    expect(steps).toEqual(MAIN);
    expect(await ask('isFinished()')).toBe(true);
  });
});
