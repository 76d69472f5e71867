import { box, disc, fall, glow, path } from '../paint';
import type { Land } from './land';
import { along, bank, edge, floating, mist, oval, ridge, rolls, roof, round, stroke, tuft } from './pens';

interface House {
  x: number;
  width: number;
  height: number;
  roof: number;
  /** A smaller floor above. */
  upper?: boolean;
  far?: boolean;
}

const GROUND = 288;
const NEAR = { wall: '#c7d8c0', dim: '#8fb2a6', tile: '#1f4456', lit: '#3a6d7c', wood: '#5a4a42' };
const FAR = { wall: '#7fb0a4', dim: '#5f9590', tile: '#2f6870', lit: '#4a8487', wood: '#3d6f72' };

function floor(x: number, top: number, width: number, height: number, far: boolean): string {
  const { wall, dim, wood } = far ? FAR : NEAR;
  const left = x - width / 2;
  const windows = Math.max(1, Math.round(width / 46));
  const each = width / windows;
  const [wide, high] = [each * 0.56, height * 0.42];
  const panes = Array.from({ length: windows }, (_, i) => {
    const [a, b] = [round(left + i * each + each * 0.22), round(top + height * 0.34)];
    return (
      oval(a + wide / 2, b + high / 2, wide * 1.25, high * 1.3, 'fill="url(#lamp)" fill-opacity=".55"') +
      box(a, b, round(wide), round(high), 2, `fill="url(#pane)" stroke="${wood}" stroke-width="${far ? 2 : 3}"`) +
      stroke(`M${round(a + wide / 2)} ${b}v${round(high)}M${a} ${round(b + high / 2)}h${round(wide)}`, wood, 2)
    );
  });
  return (
    box(left, top, width, height, 0, `fill="${wall}"`) +
    box(left, top, width * 0.28, height, 0, `fill="${dim}" fill-opacity=".75"`) +
    box(left, top, width, 11, 0, `fill="${dim}"`) +
    panes.join('')
  );
}

export function house({ x, width, height, roof: rise, upper = false, far = false }: House): string {
  const colours = far ? FAR : NEAR;
  const low = GROUND - height;
  const high = Math.round(low - rise - height * 0.62);
  return (
    (upper ? floor(x, high, width * 0.66, height * 0.68, far) : '') +
    floor(x, low, width, height, far) +
    roof(x, low, width + 16, rise, colours.tile, colours.lit) +
    (upper ? roof(x, high, width * 0.66 + 14, rise * 0.9, colours.tile, colours.lit) : '')
  );
}

/** Lanterns on a rope between two poles. */
function lanterns(from: number, to: number, y: number, sag: number, count: number): string {
  const middle = (from + to) / 2;
  const lights = Array.from({ length: count }, (_, i) => {
    const t = (i + 0.5) / count;
    const x = round(from + (to - from) * t);
    const top = round(y + 4 * sag * t * (1 - t));
    return (
      disc(x, top + 14, 32, 'fill="url(#lamp)"') +
      oval(x, top + 14, 10.5, 12, 'fill="#f2713a"') +
      oval(x, top + 15, 5.5, 9, 'fill="#ffe29a"') +
      stroke(`M${x} ${top + 26}v9`, '#d8452f', 2.6)
    );
  });
  return stroke(`M${from} ${y}Q${middle} ${y + 2 * sag} ${to} ${y}`, '#23404c', 2.4) + lights.join('');
}

export function willow(x: number, size: number): string {
  const roll = rolls(21);
  const crown = (dx: number, dy: number, rx: number, colour: string) =>
    oval(x + dx * size, GROUND - dy * size, rx * size, rx * size * 0.62, `fill="${colour}"`);
  const branches = Array.from({ length: 34 }, (_, i) => {
    const t = (i + 0.5) / 34;
    const [a, b] = [x + (t - 0.5) * size * 1.5, GROUND - size * (0.72 + 0.42 * Math.sin(t * Math.PI))];
    const long = size * (0.34 + roll() * 0.4);
    const bend = (t - 0.5) * 26;
    const hang = `M${round(a)} ${round(b)}q${round(bend)} ${round(long * 0.3)} ${round(bend + roll() * 8 - 4)} ${round(long)}`;
    return stroke(hang, ['#2f6e66', '#35786c', '#5fa286'][i % 3], 5 + 2 * roll());
  });
  return (
    stroke(
      `M${x - 6} ${GROUND}q${size * 0.02} ${-size * 0.4} ${size * 0.06} ${-size * 0.86}M${x} ${GROUND - size * 0.5}q${size * 0.14} ${-size * 0.2} ${size * 0.3} ${-size * 0.4}M${x} ${GROUND - size * 0.6}q${-size * 0.14} ${-size * 0.14} ${-size * 0.3} ${-size * 0.3}`,
      '#28505a',
      size * 0.08,
    ) +
    crown(-0.34, 0.96, 0.36, '#2f6e66') +
    crown(0.36, 0.98, 0.36, '#2f6e66') +
    crown(0, 1.08, 0.46, '#35786c') +
    crown(0.1, 1.18, 0.3, '#4f937b') +
    branches.join('')
  );
}

const lamp = glow('lamp', 0.5, 0.5, 0.5, ['#ffd27a', 0, 0.75], ['#ffb347', 0.4, 0.28], ['#ffb347', 1, 0]);
/** The gradients that `house` and lanterns need for their light. */
export const lights = `${lamp}${fall('pane', '#fff0b0', '#ffb85a')}`;
const haze = glow('mist', 0.5, 0.5, 0.5, ['#e6f2d6', 0, 0.75], ['#e6f2d6', 0.5, 0.32], ['#e6f2d6', 1, 0]);

/** A village by a pond, under a great moon. */
export const village: Land = {
  sky: ['#10233f', '#17415c', '#2c7078', '#7db7a4', '#cfe0b4'],
  depth: [
    ['#2c6c70', 0],
    ['#1d4d5a', 0.16],
    ['#15384a', 0.42],
    ['#102b3b', 1],
  ],
  air: '#7ab8a8',
  orb: {
    at: [126, 364],
    glow: '#f7efcb',
    draw: () =>
      `<defs>${glow('moon', 0.42, 0.36, 0.75, '#fffbea', '#f3e7bd')}</defs>${disc(140, 140, 122, 'fill="url(#moon)"')}` +
      disc(106, 108, 20, 'fill="#3f8188" fill-opacity=".1"') +
      disc(174, 88, 13, 'fill="#3f8188" fill-opacity=".1"') +
      disc(166, 188, 26, 'fill="#3f8188" fill-opacity=".07"'),
  },
  far: () =>
    `<defs>${haze}${fall('far', ['#3f8188', 0, 0.85], ['#6fae9f', 1, 0.2])}${fall('mid', ['#2c6a73', 0, 0.95], ['#5a9d92', 1, 0.35])}</defs>` +
    path(ridge({ seed: 33, width: 960, foot: 320, height: 270, peaks: 6, slim: 1.9 }), 'fill="url(#far)"') +
    path(ridge({ seed: 12, width: 960, foot: 320, height: 130, peaks: 8, slim: 1.6 }), 'fill="url(#mid)"') +
    mist(960, 260, 270, 400, 50, 0.8),
  near: () =>
    `<defs>${haze}${lights}${fall('hill', '#4b9285', '#3a7d78')}</defs>` +
    mist(1200, 760, 236, 420, 52, 0.9) +
    path(`${edge(1200, 276, 7, 2)}V300H0Z`, 'fill="url(#hill)"') +
    house({ x: 316, width: 104, height: 46, roof: 30, upper: true, far: true }) +
    house({ x: 452, width: 76, height: 36, roof: 24, far: true }) +
    house({ x: 900, width: 96, height: 40, roof: 26, far: true }) +
    house({ x: 1020, width: 84, height: 52, roof: 28, upper: true, far: true }) +
    house({ x: 130, width: 170, height: 62, roof: 40, upper: true }) +
    house({ x: 730, width: 186, height: 58, roof: 40 }) +
    willow(578, 104) +
    lanterns(218, 520, 188, 17, 5) +
    lanterns(826, 1140, 200, 15, 5) +
    path(
      along(4, 1200, 30, (x, roll) => tuft(x, GROUND - 2 + roll() * 6, 16)),
      'fill="none" stroke="#4f8f76" stroke-width="3" stroke-linecap="round"',
    ),
  road: () =>
    `<defs>${fall('bank', ['#79b293', 0], ['#62a088', 0.45], ['#3f7f76', 1])}${fall('lip', '#2f6d68', '#1d4f58')}</defs>` +
    path(`${edge(960, 16, 3, 1)}V128H0Z`, 'fill="url(#bank)"') +
    stroke(edge(960, 16, 3, 1), '#d5ebb8', 2.6, 'stroke-opacity=".55"') +
    along(
      9,
      960,
      26,
      (x, roll) => {
        const [y, wide] = [52 + roll() * 40, 14 + roll() * 15];
        return path(
          `M${x} ${round(y)}l${round(wide * 0.4)} -6h${round(wide)}l${round(wide * 0.4)} 6l${round(-wide * 0.5)} 6h${round(-wide)}Z`,
          'fill="#c9dcb4" fill-opacity=".3"',
        );
      },
      40,
    ) +
    path(bank(960, 120, 4, 4), 'fill="url(#lip)"') +
    path(
      along(31, 960, 34, (x, roll) => tuft(x, 122 + roll() * 8, 17)),
      'fill="none" stroke="#2c6a60" stroke-width="3" stroke-linecap="round"',
    ),
  water: () =>
    [110, 330, 640, 860]
      .map((x) =>
        stroke(
          [0, 1, 2, 3].map((i) => `M${x - 14 + i * 3} ${26 + i * 11}h${28 - i * 5}`).join(''),
          '#ffb85a',
          3,
          'stroke-opacity=".3"',
        ),
      )
      .join('') +
    floating(77, 64, 230, (x, y, size, opacity, roll) => {
      const paint = `fill="${['#63b183', '#4d9b78', '#86c98f'][Math.floor(roll() * 3)]}" fill-opacity="${opacity}"`;
      return (
        oval(x, y, size, size * 0.42, paint) + oval(x + size * 1.3, y + size * 0.3, size * 0.6, size * 0.26, paint)
      );
    }),
  weather: [
    // Fireflies
    {
      picture: 'effect/glow',
      count: 9,
      life: 6,
      scale: [0.1, 0.16],
      tints: [0xfff3a0, 0xd8ff9a],
      at: [0, 60],
      reach: [380, 50],
      way: [-60, 70],
      sway: 30,
    },
  ],
};
