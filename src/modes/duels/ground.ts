import { stamp } from '#art/icon';
import { mountains } from '#art/land';
import { oval, round, stroke } from '#art/lands/pens';
import { box, type Drawing, dice, disc, drift, fall, glow, path, type Stop } from '#art/paint';

/** A round stage of stone: middle of its surface, half its width and depth, and how high it stands. */
const stage = (y: number, rx: number, ry: number, high: number) => {
  const side = `M${480 - rx} ${y}A${rx} ${ry} 0 0 0 ${480 + rx} ${y}v${high}A${rx} ${ry} 0 0 1 ${480 - rx} ${y + high}Z`;
  const posts = Array.from({ length: 15 }, (_, i) => {
    const angle = ((i + 0.5) / 15) * Math.PI;
    const [x, at] = [480 - Math.cos(angle) * rx, y + Math.sin(angle) * ry];
    return `M${round(x)} ${round(at + 8)}v${high - 12}`;
  }).join('');
  return (
    oval(480, y + high + 12, rx + 26, ry + 10, 'fill="#140d1e" fill-opacity=".45"') +
    path(side, 'fill="url(#side)"') +
    stroke(posts, '#f0b04a', 5, 'stroke-opacity=".35"') +
    stroke(
      `M${480 - rx} ${y + high - 4}A${rx} ${ry} 0 0 0 ${480 + rx} ${y + high - 4}`,
      '#f0b04a',
      5,
      'stroke-opacity=".7"',
    ) +
    oval(480, y, rx, ry, 'fill="url(#top)" stroke="#ffe0a6" stroke-width="5"') +
    oval(480, y, rx * 0.86, ry * 0.84, 'fill="none" stroke="#c98a5a" stroke-width="4"') +
    oval(480, y, rx * 0.82, ry * 0.79, 'fill="none" stroke="#c98a5a" stroke-width="1.6"')
  );
};

/** A long flag on its pole. */
const flag = (x: number, foot: number, size: number, side: 1 | -1, sign: string) => {
  const top = foot - 430 * size;
  const [a, b] = [x + 8 * side, x + 96 * size * side];
  const cloth = `M${a} ${top + 26}H${b}V${top + 250 * size}L${(a + b) / 2} ${top + 220 * size}L${a} ${top + 250 * size}Z`;
  return (
    oval(x, foot, 34 * size, 8 * size, 'fill="#140d1e" fill-opacity=".45"') +
    box(x - 5, top, 10, foot - top, 4, 'fill="#6b3a34"') +
    box(x - 5, top, 4, foot - top, 2, 'fill="#a4624a"') +
    disc(x, top, 10, 'fill="#ffd98a"') +
    box(Math.min(x, b) - 2, top + 18, Math.abs(b - x) + 6, 8, 4, 'fill="#a4624a"') +
    path(cloth, 'fill="url(#cloth)"') +
    stroke(
      `M${a + 9 * side} ${top + 34}V${top + 226 * size}M${b - 9 * side} ${top + 34}V${top + 226 * size}`,
      '#ffd98a',
      3,
      'stroke-opacity=".7"',
    ) +
    stamp(sign, (a + b) / 2 - 30 * size, top + 76 * size, 60 * size, 'fill="#ffe29a"')
  );
};

const drum = (x: number, foot: number, size: number) =>
  oval(x, foot, 60 * size, 12 * size, 'fill="#140d1e" fill-opacity=".45"') +
  stroke(
    `M${x - 34 * size} ${foot}l14 ${-60 * size}M${x + 34 * size} ${foot}l-14 ${-60 * size}`,
    '#6b3a34',
    11 * size,
  ) +
  disc(x, foot - 76 * size, 54 * size, 'fill="#a93527" stroke="#5a1f1c" stroke-width="4"') +
  disc(x, foot - 76 * size, 41 * size, 'fill="#f6e2b8" stroke="#d9a24a" stroke-width="5"') +
  stamp('icon/yin-yang', x - 22 * size, foot - 98 * size, 44 * size, 'fill="#c98a5a"');

/** The audience: heads against the light, some with a lantern. */
function crowd(y: number, colour: string, seed: number): string {
  const roll = dice(seed);
  const paint = `fill="${colour}"`;
  return Array.from({ length: 15 }, (_, i) => {
    const [x, top, size] = [i * 72 - 24 + roll() * 26, y + roll() * 26, 30 + roll() * 7];
    const girl = roll() > 0.5;
    const buns = girl
      ? disc(round(x - size * 0.72), round(top - size * 0.8), 12, paint) +
        disc(round(x + size * 0.72), round(top - size * 0.8), 12, paint)
      : disc(round(x), round(top - size * 1.18), 13, paint);
    const light =
      i % 5 === 2
        ? disc(round(x + 48), round(top - 84), 56, 'fill="url(#lamp)"') +
          stroke(`M${round(x + 48)} ${round(top - 70)}V${round(top + 90)}`, colour, 5) +
          oval(x + 48, top - 84, 13, 15, 'fill="#f2713a"') +
          oval(x + 48, top - 83, 7, 11, 'fill="#ffe29a"')
        : '';
    const body = `M${round(x - size * 1.5)} 1640Q${round(x - size * 1.4)} ${round(top + size * 0.9)} ${round(x)} ${round(top + size * 0.8)}Q${round(x + size * 1.4)} ${round(top + size * 0.9)} ${round(x + size * 1.5)} 1640Z`;
    return `${light}${buns}${disc(round(x), round(top), round(size), paint)}${path(body, paint)}`;
  }).join('');
}

/** What differs from ground to ground; gradients run from top to bottom. */
interface Look {
  sky: Stop[];
  /** The sun or the moon behind, and the light around it. */
  light: { disc: [string, string]; halo: [string, string] };
  far: Stop[];
  near: Stop[];
  land: Stop[];
  /** The stages' colours: the surface from its middle outwards, the side from its edge inwards. */
  stone: [string, string, string];
  side: [string, string, string];
  flags: { cloth: [string, string, string]; sign: string };
  /** The audience's colours: the rear rows and the front rows. */
  crowd: [string, string];
}

/** Two round stages in front of the rising or setting light: rivals stand behind, the player in front. */
const ground = (look: Look): Drawing => ({
  width: 960,
  height: 1600,
  draw: () => {
    const { light, stone, flags, crowd: heads } = look;
    const [edge, side, middle] = look.side;
    const range = (seed: number, foot: number, height: number, peaks: number, paint: string) =>
      path(mountains({ seed, width: 960, foot, height, peaks, slim: 1.8 }), `fill="url(#${paint})"`);
    return (
      `<defs>${fall('sky', ...look.sky)}${fall('far', ...look.far)}${fall('near', ...look.near)}${fall('land', ...look.land)}` +
      `${drift('side', edge, side, middle, side, edge)}${glow('top', 0.5, 0.35, 0.7, ...stone)}${drift('cloth', ...flags.cloth)}` +
      `${glow('lamp', 0.5, 0.5, 0.5, ['#ffd27a', 0, 0.7], ['#ffb347', 0.4, 0.25], ['#ffb347', 1, 0])}` +
      `${glow('halo', 0.5, 0.5, 0.5, [light.halo[0], 0.25, 0.75], [light.halo[1], 0.5, 0.3], [light.halo[1], 1, 0])}` +
      `${glow('sun', 0.5, 0.4, 0.6, ...light.disc)}</defs>` +
      box(0, 0, 960, 710, 0, 'fill="url(#sky)"') +
      disc(480, 500, 420, 'fill="url(#halo)"') +
      disc(480, 500, 172, 'fill="url(#sun)"') +
      range(41, 700, 300, 6, 'far') +
      range(19, 710, 180, 7, 'near') +
      box(0, 668, 960, 932, 0, 'fill="url(#land)"') +
      flag(182, 752, 0.92, 1, flags.sign) +
      flag(778, 752, 0.92, -1, flags.sign) +
      stage(764, 430, 64, 50) +
      drum(140, 1006, 0.8) +
      drum(820, 1006, 0.8) +
      stage(1216, 470, 96, 60) +
      crowd(1438, heads[0], 57) +
      crowd(1494, heads[1], 83)
    );
  },
});

/** The arena at dusk. */
export const dusk = ground({
  sky: [
    ['#1a1836', 0],
    ['#3d2c58', 0.3],
    ['#8e4a63', 0.62],
    ['#e98f62', 0.86],
    ['#ffd394', 1],
  ],
  light: { disc: ['#fffbe6', '#ffe3a8'], halo: ['#fff0c0', '#ffcf8a'] },
  far: [
    ['#8a4e6a', 0, 0.9],
    ['#e39a78', 1, 0.3],
  ],
  near: [
    ['#54345a', 0],
    ['#8d4d5f', 1, 0.8],
  ],
  land: ['#6a3f58', '#3c284a', '#1f1a34'],
  stone: ['#ffdba6', '#d99a72', '#a0636a'],
  side: ['#3b2440', '#8d5558', '#b0705c'],
  flags: { cloth: ['#8f2a2a', '#d8452f', '#a93527'], sign: 'icon/crossed-swords' },
  crowd: ['#2c1f45', '#1a1330'],
});

/** The break battle by the light of the moon. */
export const moonlight = ground({
  sky: [
    ['#0b1330', 0],
    ['#172c54', 0.35],
    ['#2f5b80', 0.7],
    ['#6fa9b0', 0.92],
    ['#b9dccf', 1],
  ],
  light: { disc: ['#ffffff', '#d9f0ee'], halo: ['#d6f2f2', '#8fd0d6'] },
  far: [
    ['#3c6684', 0, 0.9],
    ['#8fc0c0', 1, 0.3],
  ],
  near: [
    ['#1f3a5c', 0],
    ['#3d6a80', 1, 0.8],
  ],
  land: ['#2c4a68', '#1c3048', '#121e34'],
  stone: ['#d9ece4', '#8fb2b4', '#56798c'],
  side: ['#182a44', '#3d6076', '#5d8793'],
  flags: { cloth: ['#1c5a58', '#3fa794', '#2a7a70'], sign: 'icon/yin-yang' },
  crowd: ['#16263f', '#0d172a'],
});

/** The online battle in the morning. */
export const morning = ground({
  sky: [
    ['#2a5fa0', 0],
    ['#5b9cc9', 0.4],
    ['#a9d8de', 0.75],
    ['#fbeec4', 1],
  ],
  light: { disc: ['#fffdf0', '#fff0b8'], halo: ['#fffbe0', '#ffe9a6'] },
  far: [
    ['#7fa9c9', 0, 0.9],
    ['#cfe6de', 1, 0.4],
  ],
  near: [
    ['#4a7f9c', 0],
    ['#86b7b4', 1, 0.8],
  ],
  land: ['#5f8f86', '#3b6a70', '#24485a'],
  stone: ['#fff3d2', '#e3c48c', '#b08a5c'],
  side: ['#4a4038', '#94755a', '#bf9a70'],
  flags: { cloth: ['#9a6a1c', '#f0b04a', '#c98a2c'], sign: 'icon/laurel-crown' },
  crowd: ['#2b4f5c', '#1a3442'],
});

const [WIDTH, HEIGHT] = [676, 300];

/** The upper stage and what lies behind it, seen through a window with a gold frame; the left is dark for a text. */
export const windowOn = (place: Drawing): Drawing => ({
  width: WIDTH,
  height: HEIGHT,
  draw: () =>
    `<defs>${drift('veil', ['#0e1a2a', 0, 0.82], ['#0e1a2a', 0.36, 0.5], ['#0e1a2a', 0.62, 0])}` +
    `<clipPath id="pane">${box(3, 3, WIDTH - 6, HEIGHT - 6, 22, '')}</clipPath></defs>` +
    `<g clip-path="url(#pane)"><g transform="translate(-2 -276) scale(0.71)">${place.draw()}</g>` +
    `${box(0, 0, WIDTH, HEIGHT, 0, 'fill="url(#veil)"')}</g>` +
    box(3, 3, WIDTH - 6, HEIGHT - 6, 22, 'fill="none" stroke="#14202c" stroke-width="6"') +
    box(5, 5, WIDTH - 10, HEIGHT - 10, 20, 'fill="none" stroke="#e2b25c" stroke-width="3"'),
});
