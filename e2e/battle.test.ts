import { expect, test } from 'vitest';
import type { Sight } from './battlepage';
import { inBrowser, photograph } from './browser';
import { Hand } from './hand';

/** Seconds of the battle between two pictures, and the most that a stage takes. */
const STEP = 10;
const LONGEST = 400;

inBrowser('in battle', ({ open }) => {
  test('a new player wins the first stage, from the idle map to its rewards and back', async () => {
    const page = await open('?play=bo');
    const hand = new Hand(page);
    const look = (name: string) => expect.poll(() => hand.look(name));

    await hand.press('node_battle');
    await hand.find('gatherview');
    await hand.find('role_model');
    const sights: Sight[] = [];
    for (let time = 0; time < LONGEST && !sights.at(-1)?.isOver; time += STEP) {
      sights.push(await hand.fight(STEP));
      await photograph(page, `battle/${String(time + STEP).padStart(3, '0')}`);
    }
    expect(sights.at(-1)).toMatchObject({ isOver: true });
    expect(sights[1].level).toBeGreaterThan(0);

    await hand.find('gameover');
    await look('gameover/goods').not.toBe(null);
    await hand.pass(1);
    await photograph(page, 'battle/result');
    expect((await hand.find('text_map')).text).toBe('普通  第1章  第1关');
    await page.mouse.click(4, 250);
    await hand.find('onhookview');
    await hand.find('leveluptip');
    await hand.pass(1);
    await photograph(page, 'battle/home');
  });
});
