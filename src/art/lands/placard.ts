import { box, colours, type Drawing, disc, drift, fall, glow, shadow } from '../paint';
import { strips } from './land';
import { landOf } from './lands';
import { round } from './pens';

/** Height of a window that shows a land in full size; in lower ones it is smaller. */
const WHOLE = 400;
/** How far its strips reach down past the window's lower edge. */
const FEET = { far: 100, near: 100, road: -8 } as const;
/** How far each strip moves, as a share of the shift. */
const PACES = { far: 0.3, near: 1, road: 0 } as const;

/** Makes the ids of gradients unique: several drawings are in one picture. */
const scoped = (drawing: string, mark: string) =>
  drawing.replace(/id="([\w-]+)"/g, `id="${mark}$1"`).replace(/url\(#([\w-]+)\)/g, `url(#${mark}$1)`);

/**
 * A framed window into the place of a chapter: `placard/3-420/340x200` looks 420 to the right of where its strips begin.
 * Its lower part is dark, for names.
 */
export function placardDrawing(path: string): Drawing | undefined {
  const [, chapter, shift, width, height] = (/^placard\/(\d+)-(\d+)\/(\d+)x(\d+)$/.exec(path) ?? []).map(Number);
  return chapter ? { width, height, draw: () => draw(chapter, shift, width, height) } : undefined;
}

function draw(chapter: number, shift: number, width: number, height: number): string {
  const land = landOf(chapter);
  const scale = height / WHOLE;
  const [orbit, x, y] = [0.6 * height, width - 0.4 * height, 0.34 * height];
  const strip = (name: keyof typeof FEET) => {
    const [long, high] = strips[name].map((size) => size * scale);
    const [left, top] = [8 - shift * PACES[name] * scale, height - 4 - FEET[name] * scale - high];
    const one = scoped(land[name](), name);
    // The strip repeats where it ends.
    const places = left + long < width ? [left, left + long] : [left];
    return places
      .map((x) => `<g transform="translate(${round(x)} ${round(top)}) scale(${round(100 * scale) / 100})">${one}</g>`)
      .join('');
  };
  const inside = `x="10" y="9" width="${width - 20}" height="${height - 22}" rx="14"`;
  return (
    `<defs>${fall('air', ...land.sky)}${drift('rim', '#fff0bd', '#e3a245', '#a8702c')}` +
    `${fall('foot', ['#0c1824', 0, 0], ['#0c1824', 0.55, 0.62], ['#0c1824', 1, 0.92])}` +
    `${glow('halo', 0.5, 0.5, 0.5, [land.orb.glow, 0.2, 0.6], [land.orb.glow, 1, 0])}` +
    `<clipPath id="in"><rect ${inside}/></clipPath></defs>` +
    shadow(9, 10, width - 18, height - 20, 17, 7, 0.5) +
    box(4, 3, width - 8, height - 10, 19, `fill="${colours.ink}"`) +
    box(6, 5, width - 12, height - 14, 17, 'fill="url(#rim)"') +
    `<rect ${inside} fill="url(#air)"/><g clip-path="url(#in)">` +
    disc(x, y, orbit, 'fill="url(#halo)"') +
    `<g transform="translate(${round(x - orbit / 2)} ${round(y - orbit / 2)}) scale(${round((100 * orbit) / 280) / 100})">${scoped(land.orb.draw(), 'orb')}</g>` +
    strip('far') +
    strip('near') +
    strip('road') +
    box(0, round(height * 0.42), width, round(height * 0.58), 0, 'fill="url(#foot)"') +
    `</g><rect ${inside} fill="none" stroke="${colours.ink}" stroke-width="2.5"/>` +
    `<rect x="13" y="12" width="${width - 26}" height="${height - 28}" rx="11" fill="none" stroke="#fff6d8" stroke-opacity=".22" stroke-width="1.5"/>`
  );
}
