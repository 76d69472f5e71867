import { expect, test } from 'vitest';
import { inBrowser } from './browser';
import { inPage } from './hand';

// Red, green and blue, each 0, 8 or f; the background is 000.
const cases: Record<string, string[]> = {
  order: ['0f0', 'f00', '0f0', 'f00', '0f0', '800', '000'],
  turning: ['00f', '000', '00f'],
  clips: ['f00', '000', '000', 'f00', 'f00'],
  hidden: ['f00', '000', 'f00', '0f0', '0f0', '000'],
  beneath: ['f00', '00f', '0f0', 'false', '0f0', '0f0', '00f', '0f0', 'false', '0f0', '0f0', '0f0', 'true'],
  effects: ['fff', 'f88'],
  firstSight: ['000', '0f0', 'fff'],
  siblings: ['888', '8f8'],
  lengths: ['several', 'short'],
  letters: ['drawn 3', 'drawn 0', 'drawn 1', 'f00'],
  crowded: ['f00', '0f0', 'f00', '0f0', '00f', '00f', 'given back'],
  broken: ['0f0', 'cannot decode picture "broken"', 'cannot decode picture "tests/torn"'],
  lostChip: ['0f0', '0f0'],
  turnedPhone: ['f00', '0f0', 'f00', '0f0'],
  hastyTurn: ['5 px'],
};

inBrowser('the drawing floor', ({ empty }) => {
  test('shows the stage as its nodes say', async () => {
    const page = await empty();
    for (const name in cases) {
      const seen = await page.evaluate(inPage('e2e/drawingpage', `${name}()`));
      expect(seen, name).toEqual(cases[name]);
    }
  });
});
