import { colours, type Drawing, path } from './paint';

const NUMBER = /[-+]?(?:\d+\.?\d*|\.\d+)/g;
/** The two flags of an arc may stand without a space. */
const ARC = /(?:[-+]?[\d.]+[\s,]*){3}?[01][\s,]*[01][\s,]*([-+]?(?:\d+\.?\d*|\.\d+))[\s,]*([-+]?(?:\d+\.?\d*|\.\d+))/g;

/** Splits a shape into its closed lines: filled one by one they leave no holes. */
function contours(shape: string): string[] {
  const out: string[] = [];
  let [x, y, startX, startY] = [0, 0, 0, 0];
  for (const [, command, values] of shape.matchAll(/([a-z])([^a-z]*)/gi)) {
    const kind = command.toLowerCase();
    const relative = command === kind;
    const go = (dx: number, dy: number) => {
      x = relative ? x + dx : dx;
      y = relative ? y + dy : dy;
    };
    if (kind === 'z') {
      [x, y] = [startX, startY];
      out[out.length - 1] += 'z';
      continue;
    }
    if (kind === 'a') for (const [, dx, dy] of values.matchAll(ARC)) go(Number(dx), Number(dy));
    const list = kind === 'a' ? [] : (values.match(NUMBER) ?? []).map(Number);
    if (kind === 'h') for (const dx of list) go(dx, relative ? 0 : y);
    else if (kind === 'v') for (const dy of list) go(relative ? 0 : x, dy);
    else {
      const step = { c: 6, s: 4, q: 4 }[kind] ?? 2;
      for (let i = step; i <= list.length; i += step) {
        go(list[i - 2], list[i - 1]);
        if (kind !== 'm' || i > 2) continue;
        [startX, startY] = [x, y];
        out.push(`M${x} ${y}`);
      }
    }
    if (kind !== 'm') out[out.length - 1] += command + values;
    else if (list.length > 2) out[out.length - 1] += (relative ? 'l' : 'L') + list.slice(2).join(' ');
  }
  return out;
}

/** The shape with its holes filled. */
const solid = (shape: string, paint: string) =>
  contours(shape)
    .map((line) => path(line, paint))
    .join('');

export type Tones = readonly [light: string, body: string, shade: string];

/** Light that falls on a shape of the icon set from the upper left; fill with `url(#light)`. */
export const daylight = ([light, body, shade]: Tones): string =>
  '<linearGradient id="light" gradientUnits="userSpaceOnUse" x1="120" y1="20" x2="370" y2="500">' +
  `<stop stop-color="${light}"/><stop offset=".5" stop-color="${body}"/><stop offset=".75" stop-color="${body}"/><stop offset="1" stop-color="${shade}"/></linearGradient>`;

/** The shape with a dark outline, also in its gaps, and shaded edges. */
export const carved = (shape: string, tones: Tones, line: number): string =>
  `<defs>${daylight(tones)}<clipPath id="cut">${path(shape, '')}</clipPath></defs>` +
  solid(shape, `fill="${colours.ink}" stroke="${colours.ink}" stroke-width="${line}" stroke-linejoin="round"`) +
  path(shape, `fill="${tones[2]}"`) +
  `<g clip-path="url(#cut)">${path(shape, 'fill="url(#light)" transform="translate(-13 -17)"')}</g>`;

/** A large icon, which fills half a screen. */
export const portrait = (shape: string, tones: Tones): Drawing => ({
  width: 480,
  height: 480,
  draw: () => `<g transform="translate(20 20) scale(.859)">${carved(shape, tones, 20)}</g>`,
});

/** A plain white icon, for lights that are tinted later. */
export const bare = (shape: string): Drawing => ({
  width: 320,
  height: 320,
  draw: () => `<g transform="scale(.625)">${path(shape, 'fill="#fff"')}</g>`,
});
