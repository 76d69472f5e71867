import { colours, type Drawing, path } from './paint';

const NUMBER = /[-+]?(?:\d+\.?\d*|\.\d+)/g;
/** The two flags of an arc may stand without a space. */
const ARC = /(?:[-+]?[\d.]+[\s,]*){3}?[01][\s,]*[01][\s,]*([-+]?(?:\d+\.?\d*|\.\d+))[\s,]*([-+]?(?:\d+\.?\d*|\.\d+))/g;

/** The closed lines of a shape, each a path of its own: filled one by one they leave no holes. */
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
export const solid = (shape: string, paint: string) =>
  contours(shape)
    .map((line) => path(line, paint))
    .join('');

/** Large and shaded, for heroes and beasts that fill half a screen. */
export const portrait = (shape: string, colour: string): Drawing => ({
  width: 480,
  height: 480,
  draw: () =>
    `<defs><linearGradient id="light" x1="0" y1="0" x2=".35" y2="1"><stop stop-color="#fff" stop-opacity=".6"/><stop offset=".42" stop-color="#fff" stop-opacity="0"/><stop offset=".6" stop-color="#17324a" stop-opacity="0"/><stop offset="1" stop-color="#17324a" stop-opacity=".5"/></linearGradient></defs>` +
    '<g transform="translate(20 20) scale(.859)">' +
    solid(shape, `fill="${colours.ink}" stroke="${colours.ink}" stroke-width="20" stroke-linejoin="round"`) +
    path(shape, `fill="${colour}"`) +
    path(shape, 'fill="url(#light)"') +
    '</g>',
});

/** White and bare, for lights that take their colour later. */
export const bare = (shape: string): Drawing => ({
  width: 320,
  height: 320,
  draw: () => `<g transform="scale(.625)">${path(shape, 'fill="#fff"')}</g>`,
});
