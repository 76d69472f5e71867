import { expect, test } from 'vitest';
import type { Sight } from './battlepage';
import { inBrowser } from './browser';
import { Hand } from './hand';

/** Seconds of the battle between two looks, and seconds within which the skill must be offered. */
const STEP = 10;
const LONGEST = 400;

inBrowser('magic instruments', ({ open }) => {
  test('another instrument in the plan: its skill is offered in the next stage', async () => {
    const page = await open('?play=smith&level=10&stage=3');
    const hand = new Hand(page);
    await hand.comeHome();
    await hand.press('btn_4800');
    // Activates new instruments; a popup comes for each.
    await hand.press('btn_lvup');
    await hand.press('faqiupstarmoretips/btn_close');
    for (let quiet = 0; quiet < 5; quiet++) {
      if (await hand.look('faqiupstaronetips')) {
        await page.mouse.click(180, 620);
        quiet = 0;
      }
      await hand.pass(0.2);
    }
    await hand.press('node_faqi_1/slot_3/icon');
    await hand.press('btn_down');
    await hand.press('node_faqi_1/slot_3/img_show_add');
    const [skill] = (await hand.find('faqichoosetips/txt_desc')).text!.split('：');
    await hand.press('btn_choose');
    await hand.find('node_faqi_1/slot_3/icon');

    await hand.press('btn_5500');
    await hand.press('node_battle');
    await hand.find('gatherview');
    await hand.find('role_model');
    let sight: Sight | undefined;
    for (let time = 0; time < LONGEST && !sight?.offered.includes(skill); time += STEP) {
      sight = await hand.fight(STEP);
    }
    expect(sight?.offered).toContain(skill);
  });
});
