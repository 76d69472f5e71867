import { afterAll, beforeAll, expect, test } from 'vitest';
import { serve } from '../tools/page.mjs';
import { inBrowser } from './browser';
import { Hand } from './hand';

inBrowser('the development server', ({ empty }) => {
  let site: Awaited<ReturnType<typeof serve>>;
  beforeAll(async () => {
    site = await serve('e2e');
  }, 120_000);
  afterAll(() => site?.close());

  test('leads straight into the game, as one who has come far', async () => {
    const page = await empty();
    // The first login gets no answer.
    await page.route('**/Account/Login*', (route) => route.fulfill({ json: null }), { times: 1 });
    await page.goto(`${site.url}?play=lin&level=20&stage=10`);
    const hand = new Hand(page);
    await hand.find('onhookview');
    expect(await hand.ask('main/player/playerdata', 'playerdata.instance.getLevel()')).toBe(20);
  });
});
