import { crystals, ice } from '#art/lands/abyss';
import { oval, round, stroke } from '#art/lands/pens';
import { path } from '#art/paint';
import type { Ground } from './ground';
import { blob, cracks, crossing, fill, planted, pool, shine, stream, trail } from './pens';

const BROOK = ['#86bfce', '#5799b2', '#4889a4'] as const;
const crystal = (x: number, y: number, size: number, seed: number) =>
  `<defs>${ice}</defs>${planted(x, y, crystals(0, size, seed))}`;

/** A frost pattern on the ice. */
const flower = (x: number, y: number, size: number) => {
  const arm = `M0 0V${-size}M0 ${-0.45 * size}l${-0.26 * size} ${-0.24 * size}M0 ${-0.45 * size}l${0.26 * size} ${-0.24 * size}M0 ${-0.74 * size}l${-0.16 * size} ${-0.16 * size}M0 ${-0.74 * size}l${0.16 * size} ${-0.16 * size}`;
  const arms = [0, 60, 120, 180, 240, 300].map(
    (turn) => `<g transform="rotate(${turn})">${stroke(arm, '#a7d8e2', 4, 'stroke-opacity=".75"')}</g>`,
  );
  return `<g transform="translate(${x} ${y}) scale(1 .62)">${arms.join('')}</g>`;
};

/** A creature asleep under the ice. */
const sleeper = () =>
  pool(230, 140, 222, 128, BROOK, 8) +
  path(
    'M70 150Q130 70 250 96Q330 112 372 150L430 112Q414 152 432 196L370 166Q300 214 190 204Q104 194 70 150Z',
    fill('#36718e', 0.8),
  ) +
  path('M190 100Q216 56 270 58Q250 84 262 100ZM200 202Q216 236 262 238Q246 216 254 206Z', fill('#36718e', 0.8)) +
  stroke('M150 112q-22 34 0 74M210 112q60 8 120 38', '#5490a8', 5) +
  stroke('M86 106q50 -44 120 -52M290 224q70 -12 104 -46', '#b6e2ea', 7, 'stroke-opacity=".45"');

/** Northern lights that shine on the ice. */
const lights = () =>
  shine('green', '#a4f0d0', 0.36) +
  [
    [130, 90, 126, 42],
    [250, 140, 166, 46],
    [190, 200, 140, 40],
  ]
    .map(([x, y, wide, high]) => oval(x, y, wide, high, 'fill="url(#green)"'))
    .join('') +
  stroke(cracks(214, 140, 44, 13, 6), '#a7d8e2', 4, 'stroke-opacity=".6"');

/** The abyss of black ice. */
export default {
  ...{
    plain: '#5b99b0',
    light: '#69a6bb',
    dark: '#4f8ca5',
    edge: ['#1d4a68', '#5aa3ba'],
    isSharp: true,
    dusk: 0x0c2c50,
  },
  many: 7,
  litter: (x, y, roll) => stroke(`M${x - 14} ${y}l12 ${round(-8 * roll())}l16 6`, '#8cc3d2', 3, 'stroke-opacity=".6"'),
  way: () =>
    trail('#4a869f', '#80bccb', 12, (x, y, side, roll) =>
      stroke(
        `M${x - 16} ${y}l14 ${round(10 * roll() - 5)}l18 ${round(6 * side)}`,
        '#b4e0e8',
        3.4,
        'stroke-opacity=".7"',
      ),
    ),
  water: () =>
    stream(BROOK, 9, (x, y, roll) =>
      path(`M${x - 20} ${y}l14 -9l22 2l8 9l-18 8Z`, fill('#8ac5d6', 0.5 + 0.3 * roll())),
    ),
  bridge: () => crossing('#9bd0dc', '#68a5b9', '#3f7f9c', '#d9f4f8'),
  places: [
    { width: 460, height: 280, draw: sleeper },
    { width: 420, height: 270, draw: lights },
    {
      ...{ width: 420, height: 270 },
      draw: () =>
        path(blob(210, 150, 190, 104, 7), fill('#4a86a0', 0.5)) +
        flower(126, 128, 74) +
        flower(290, 116, 62) +
        flower(226, 204, 52),
    },
  ],
  things: [
    { width: 130, height: 90, draw: () => flower(65, 45, 56) },
    { width: 190, height: 120, draw: () => stroke(cracks(95, 60, 22, 5, 6), '#a7d8e2', 4, 'stroke-opacity=".7"') },
    { width: 130, height: 80, draw: () => crystal(44, 70, 50, 6) + crystal(94, 72, 38, 9) },
  ],
  border: (roll) => `<defs>${ice}</defs>${crystals(0, round(96 + 50 * roll()), Math.ceil(30 * roll()))}`,
} satisfies Ground;
