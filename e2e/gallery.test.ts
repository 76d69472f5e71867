import { expect, test } from 'vitest';
import { inBrowser, photograph } from './browser';
import { Hand } from './hand';

/** `PREFABS=onhook PICTURES=shots npm test -- gallery` saves screenshots of prefabs with "onhook" in their path. */
const { PREFABS = '' } = process.env;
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
  test('show without a fault, each as its feature opens it', async () => {
    const faults: Record<string, string[]> = {};
    const pages = await Promise.all(
      Array.from({ length: HANDS }, (_, i) => open(`?play=hand${i}&level=100&stage=60`, { width: 540, height: 960 })),
    );
    // A phone with a notch and a bar of its own; the height between them is the least that phones have.
    for (const page of pages) {
      await page.addStyleTag({ content: 'html { --covered-top: 60px; --covered-bottom: 40px }' });
      const resized = page.evaluate("new Promise((done) => addEventListener('resize', () => done(), { once: true }))");
      await page.setViewportSize({ width: 540, height: 1060 });
      await resized;
    }
    const hands = pages.map((page) => new Hand(page));
    await hands[0].control('nameAll', ...NAMES);
    const samples = await hands[0].ask<string[]>('samples', 'sampleNames');
    const fileOf = (name: string) => prefabs.get(name) ?? name;
    const names = [...new Set([...prefabs.keys(), ...samples])].filter((name) => fileOf(name).includes(PREFABS));
    expect(names, `no prefab's file has "${PREFABS}" in it`).not.toEqual([]);
    // Names are taken from the end: the screens of the login come last, because they close the connection.
    const isLogin = (name: string) => fileOf(name).startsWith('/src/channel/');
    names.sort((a, b) => Number(isLogin(b)) - Number(isLogin(a)));
    const look = async (hand: Hand) => {
      for (let name = names.pop(); name; name = names.pop()) {
        const found = await hand.run<string[]>('gallerypage', `show('${name}')`);
        if (found.length) faults[name] = found;
        await photograph(hand.page, name);
      }
    };
    await Promise.all(hands.map(look));
    expect(faults).toEqual({});
  });
});
