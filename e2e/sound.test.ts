import { expect, test } from 'vitest';
import { inBrowser } from './browser';
import { Hand, inPage } from './hand';

const BEEP = "{ seconds: 0.1, notes: [{ tone: 'wood', at: 0, seconds: 0.1, pitch: 880, volume: 0.1 }] }";

inBrowser('sounds', ({ open }) => {
  test('are heard from the first touch on; what a phone call drowned stays unheard', async () => {
    const page = await open();
    const hand = new Hand(page);
    const begin = () =>
      page.evaluate(
        `${inPage('src/engine/sounds/audio', `speaker.start(${BEEP}, { volume: 1, loop: false })`)}.then((beep) => {
          globalThis.beep = beep;
          return beep.playing;
        })`,
      );

    expect(await begin()).toBe(false);
    await page.mouse.click(4, 4);
    await expect.poll(begin).toBe(true);
    await expect.poll(() => page.evaluate('beep.playing')).toBe(false);
    await hand.ask('engine/engine', 'engine.hide()');
    await expect.poll(begin).toBe(false);
    await hand.ask('engine/engine', 'engine.show()');
    await expect.poll(begin).toBe(true);
  });
});
