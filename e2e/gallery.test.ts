import { mkdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { inBrowser } from './browser';

/** `PREFABS=onhook PICTURES=shots npm test -- gallery`: those whose path has that part, with pictures to look at. */
const { PREFABS = '', PICTURES } = process.env;
const HANDS = 4;

// The battle's foes, fires and maps are records.
const prefabs = Object.keys(
  import.meta.glob(['/assets/*/prefab/**/*.ts', '!**/*.test.ts', '!/assets/res/prefab/gather/{enemy,fire,map}/*.ts']),
).map((file) => file.replace(/^\/assets\/\w+\/|\.ts$/g, ''));

inBrowser('prefabs', ({ open }) => {
  test('show without a fault, each as its feature opens it', { timeout: 600_000 }, async () => {
    if (PICTURES) mkdirSync(PICTURES, { recursive: true });
    const faults: Record<string, string[]> = {};
    const pages = await Promise.all(
      Array.from({ length: HANDS }, (_, i) => open(`?play=hand${i}&level=60&stage=30`, { width: 540, height: 960 })),
    );
    const samples = await pages[0].evaluate<string[]>(`import('/src/samples.ts').then((module) => module.samplePaths)`);
    const paths = [...new Set([...prefabs, ...samples])].filter((path) => path.includes(PREFABS));
    const look = async (page: (typeof pages)[number]) => {
      for (let path = paths.pop(); path; path = paths.pop()) {
        const found = await page.evaluate<string[]>(
          `import('/e2e/gallerypage.ts').then(({ show }) => show('${path}'))`,
        );
        if (found.length) faults[path] = found;
        if (PICTURES) await page.screenshot({ path: `${PICTURES}/${path.split('/').at(-1)}.png` });
      }
    };
    await Promise.all(pages.map(look));
    expect(faults).toEqual({});
  });
});
