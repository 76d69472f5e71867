import { expect, test } from 'vitest';
import { strips } from './lands/land';
import { landDrawing } from './lands/lands';
import { addPictures, drawPicture, picturePaths } from './picture';

/** Every element is closed by its own name, and every fill that is referred to exists. */
function faults(svg: string): string[] {
  const found: string[] = [];
  const open: string[] = [];
  for (const [, close, name, self] of svg.matchAll(/<(\/?)([a-zA-Z]+)(?:\s+[\w-]+="[^"<]*")*\s*(\/?)>/g)) {
    if (close ? open.pop() !== name : !self && !open.push(name)) found.push(name);
  }
  if (svg.replace(/<\/?[a-zA-Z]+(?:\s+[\w-]+="[^"<]*")*\s*\/?>/g, '')) found.push('text outside of elements');
  for (const [, id] of svg.matchAll(/url\(#(\w+)\)/g)) if (!svg.includes(`id="${id}"`)) found.push(`#${id}`);
  if (/NaN|undefined|Infinity/.test(svg)) found.push('a number is missing');
  return [...found, ...open];
}

const own = import.meta.glob<Record<string, string>>(['/src/*/**/pictures.ts', '!/src/engine/**'], {
  eager: true,
  import: 'pictures',
});

test('every picture of the interface is sound SVG, and its edges fit into it', () => {
  for (const path of [...picturePaths, ...Object.values(own).flatMap(Object.values<string>)]) {
    const { svg, width, height, slice = [0, 0, 0, 0] } = drawPicture(path)!;
    expect(faults(svg), path).toEqual([]);
    expect(slice[0] + slice[2], path).toBeLessThan(width);
    expect(slice[1] + slice[3], path).toBeLessThan(height);
  }
});

test('so is every piece of the places, one for each chapter', () => {
  addPictures(landDrawing);
  const shown = new Set<string>();
  for (let chapter = 1; chapter <= 10; chapter++) {
    for (const part of ['sky', 'depth', 'orb', ...Object.keys(strips)]) {
      const { svg } = drawPicture(`land/${chapter}/${part}`)!;
      expect(faults(svg), `${chapter} ${part}`).toEqual([]);
      shown.add(svg);
    }
  }
  expect(shown.size).toBe(70);
});

test.each([
  ['icon/item/two-coins/spriteFrame', 'icon/two-coins'],
  ['icon/item/item_two-coins.png', 'icon/two-coins'],
  ['ui2/common3/common3_1005/spriteFrame', 'ui/ground/5'],
  ['common3_10010', 'ui/ground/8'],
  ['ui/common3/common3_100', 'ui/trade/1'],
  ['ui2/common/common_0218', 'ui/frame/7'],
  ['ui2/main/main_4003', 'plate/scroll-unfurled@5'],
])('%s shows %s', (path, same) => {
  expect(drawPicture(path)?.svg).toBe(drawPicture(same)?.svg);
  expect(drawPicture(path)?.svg).toContain('<path');
});

test('the face of a beast comes with the kit of all that lives', async () => {
  const picture = drawPicture('icon/animal/animal_002')!;
  expect(picture.svg).not.toContain('<path');
  const svg = await picture.whole();
  expect([faults(svg), svg.includes('<path')]).toEqual([[], true]);
});

test('a path that no rule knows has no picture', () => {
  expect(drawPicture('ui/ground/9')).toBeUndefined();
  expect(drawPicture('icon/item/no-such-drawing')).toBeUndefined();
  expect(drawPicture('')).toBeUndefined();
});
