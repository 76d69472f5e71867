import { mkdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { inBrowser } from './browser';

const PICTURES = 'shots/samples';
/** From here on, texts that the table lacks are noted. */
const WATCH = `import('/src/data/clientdb.ts').then(({ clientdb: { instance } }) => {
  globalThis.missing = [];
  const find = instance.getTextByID;
  instance.getTextByID = (id, ...values) => {
    const text = find.call(instance, id, ...values);
    if (id > 0 && text === String(id)) missing.push(id);
    return text;
  };
})`;

inBrowser('widgets and popups', ({ open }) => {
  test('show sample data with all their texts', { timeout: 400_000 }, async () => {
    mkdirSync(PICTURES, { recursive: true });
    const page = await open('?prefab=prefab/common/flytip', { width: 720, height: 1280 });
    await page.evaluate(WATCH);
    const paths = (await page.evaluate(
      `import('/src/samples.ts').then((all) => Object.keys(all.samples))`,
    )) as string[];
    for (const path of paths) {
      await page.evaluate(`import('/src/samples.ts').then((all) => all.showSample('${path}'))`);
      await page.waitForTimeout(800);
      await page.screenshot({ path: `${PICTURES}/${path.split('/').at(-1)}.png` });
      expect(await page.evaluate('missing'), path).toEqual([]);
    }
  });
});
