import { expect, test } from 'vitest';
import { inBrowser } from './browser';
import { Hand } from './hand';

inBrowser('the hero', ({ open }) => {
  test('grows from the first minute on, and is as strong after a new login', { timeout: 400_000 }, async () => {
    const page = await open('?play=hero');
    const hand = new Hand(page);
    const power = async () => Number((await hand.find('text_power')).text);
    const sum = () =>
      page.evaluate<number>(
        `import('/src/heroes/hero/petmanager.ts').then((module) => module.petmanager.instance.getTeamFightPoint())`,
      );
    const before = await power();

    // A step ends the first stage's last level; its breakthroughs wait.
    await hand.press('btn_500');
    await hand.press('btn_3200');
    await hand.press('btn_lv_1');
    await hand.press('btn_break');
    await expect.poll(() => hand.look('node_power'), { timeout: 60_000 }).toBe(null);
    await hand.press('btn_return');
    await hand.press('btn_5500');
    const grown = await sum();
    expect(grown).toBeGreaterThan(before);
    await expect.poll(power, { timeout: 60_000 }).toBe(grown);

    await page.reload();
    await page.waitForSelector('canvas[data-shown]', { state: 'attached' });
    await expect.poll(power, { timeout: 60_000 }).toBe(grown);
  });
});
