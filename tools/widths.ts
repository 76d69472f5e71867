// Measures our fonts for text layout without a screen: node tools/run.mjs tools/widths.ts
import { readFileSync, writeFileSync } from 'node:fs';
import { fontFiles, fontFolder, punctuation } from './fonts';
import { startBrowser } from './page.mjs';

const characters = '字' + Array.from({ length: 95 }, (_, i) => String.fromCharCode(i + 32)).join('') + punctuation;

const browser = await startBrowser();
const page = await browser.newPage();
for (const { family, weight, file } of fontFiles) {
  const data = readFileSync(`${fontFolder}/${file}`).toString('base64');
  await page.evaluate(
    async ({ family, weight, data }) => {
      document.fonts.add(await new FontFace(family, `url(data:font/ttf;base64,${data})`, { weight }).load());
    },
    { family, weight, data },
  );
}
const measured: Record<string, Record<string, number>> = {};
for (const { family, weight } of fontFiles) {
  const widths = await page.evaluate(
    ({ family, weight, characters }) => {
      const context = document.createElement('canvas').getContext('2d')!;
      // What the title font lacks is drawn in the text font.
      context.font = `${weight} 1000px "${family}", "Tornwake Text"`;
      return [...characters].map((character) => Math.round(context.measureText(character).width));
    },
    { family, weight, characters },
  );
  // Most characters are as wide as a Chinese one: only the others are listed.
  const listed = [...characters].map((character, i) => [character, widths[i]] as const);
  measured[`${family} ${weight}`] = {
    字: widths[0],
    ...Object.fromEntries(listed.slice(1).filter(([, width]) => width !== widths[0])),
  };
}
await browser.close();
writeFileSync('src/engine/text/widths.json', `${JSON.stringify(measured, null, 2)}\n`);
