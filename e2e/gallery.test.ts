import { mkdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { inBrowser } from './browser';
import { Hand } from './hand';

/** `PREFABS=onhook PICTURES=shots npm test -- gallery`: those of files with that part, with pictures to look at. */
const { PREFABS = '', PICTURES } = process.env;
const HANDS = 4;
/** As wide as names of players and guilds can be. */
const NAMES = ['W'.repeat(18), 'W'.repeat(6)];

/** Files by the names of their prefabs. */
const prefabs = new Map(
  Object.keys(import.meta.glob('/src/*/**/*.prefab.ts')).map((file) => [
    file.replace(/^.*\/|\.prefab\.ts$/g, ''),
    file,
  ]),
);

inBrowser('prefabs', ({ open }) => {
  test('show without a fault, each as its feature opens it', { timeout: 600_000 }, async () => {
    if (PICTURES) mkdirSync(PICTURES, { recursive: true });
    const faults: Record<string, string[]> = {};
    const pages = await Promise.all(
      Array.from({ length: HANDS }, (_, i) => open(`?play=hand${i}&level=100&stage=60`, { width: 540, height: 960 })),
    );
    // A phone with a notch and a bar of its own; between them it is as low as any.
    for (const page of pages) {
      await page.addStyleTag({ content: 'html { --covered-top: 60px; --covered-bottom: 40px }' });
      await page.setViewportSize({ width: 540, height: 1060 });
    }
    await new Hand(pages[0]).control('nameAll', ...NAMES);
    const samples = await pages[0].evaluate<string[]>(`import('/src/samples.ts').then((module) => module.sampleNames)`);
    const fileOf = (name: string) => prefabs.get(name) ?? name;
    const names = [...new Set([...prefabs.keys(), ...samples])].filter((name) => fileOf(name).includes(PREFABS));
    // Taken from the end: the screens of the login close the link.
    const isLogin = (name: string) => fileOf(name).startsWith('/src/channel/');
    names.sort((a, b) => Number(isLogin(b)) - Number(isLogin(a)));
    const look = async (page: (typeof pages)[number]) => {
      for (let name = names.pop(); name; name = names.pop()) {
        const found = await page.evaluate<string[]>(
          `import('/e2e/gallerypage.ts').then(({ show }) => show('${name}'))`,
        );
        if (found.length) faults[name] = found;
        if (PICTURES) await page.screenshot({ path: `${PICTURES}/${name}.png` });
      }
    };
    await Promise.all(pages.map(look));
    expect(faults).toEqual({});
  });
});
