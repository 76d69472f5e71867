import type { Shape } from '#art/living/pens';
import { flat, join, line, oval } from '#art/living/pens';
import type { Drawing } from '#art/paint';
import { addPictures } from '#art/picture';

/** White shapes, tinted in the colour of the skill's school. */
const plain: Record<string, () => Shape> = {
  /** For bullets without a picture of their own. */
  ball: () => join(flat(oval(0, 0, 27), '#fff'), line(oval(0, 0, 27))),
  /** The trail of a blade. */
  gleam: () => flat('M0 -42Q12 0 0 42Q-12 0 0 -42Z', '#fff'),
  /** The trail behind a bullet that points up. */
  tail: () => flat('M-9 -60Q0 -72 9 -60Q6 20 0 72Q-6 20 -9 -60Z', '#fff'),
  dot: () => flat(oval(0, 0, 8), '#fff'),
  cloud: () =>
    flat(
      'M-48 14Q-64 -8 -40 -20Q-36 -46 -8 -40Q14 -58 32 -36Q60 -34 54 -8Q66 16 40 24Q20 42 -4 30Q-34 40 -48 14Z',
      '#fff',
    ),
};

const files = import.meta.glob<Record<string, typeof plain>>('/src/battle/skills/*/drawings.ts', { eager: true });
const shapes: typeof plain = Object.assign({}, plain, ...Object.values(files).flatMap(Object.values));

/** Pictures of bullets, `bullet/<name>`: flying ones point up, areas have a radius of 128. */
function bulletDrawing(path: string): Drawing | undefined {
  const shape = path.startsWith('bullet/') && shapes[path.slice('bullet/'.length)]?.();
  if (!shape) return;
  const [left, top, right, bottom] = shape.box();
  const [width, height] = [2 * Math.ceil(Math.max(-left, right)), 2 * Math.ceil(Math.max(-top, bottom))];
  return { width, height, draw: () => `<g transform="translate(${width / 2} ${height / 2})">${shape.svg}</g>` };
}

addPictures(bulletDrawing);
