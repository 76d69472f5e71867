import { mkdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { inBrowser } from './browser';

const PICTURES = 'shots/gallery';

inBrowser('widgets and popups', ({ open }) => {
  test('show sample data without a fault, each with a picture to look at', { timeout: 400_000 }, async () => {
    mkdirSync(PICTURES, { recursive: true });
    const page = await open('?prefab=prefab/common/c_redpoint', { width: 540, height: 960 });
    const run = <T>(code: string) =>
      page.evaluate(`import('/e2e/gallerypage.ts').then((gallery) => ${code})`) as Promise<T>;
    const faults: Record<string, string[]> = {};
    for (const path of await run<string[]>('gallery.paths')) {
      const found = await run<string[]>(`gallery.show('${path}')`);
      if (found.length) faults[path] = found;
      await page.screenshot({ path: `${PICTURES}/${path.split('/').at(-1)}.png` });
    }
    expect(faults).toEqual({});
  });
});
