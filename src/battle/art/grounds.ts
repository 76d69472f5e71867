import { oval, round, stroke, tuft } from '#art/lands/pens';
import { path } from '#art/paint';

type Roll = () => number;

/** A chapter's ground. One hue, little contrast: everything that counts stands out. */
export interface Ground {
  plain: string;
  /** Lighter and darker patches. */
  light: string;
  dark: string;
  /** What runs on from tile to tile, the same in all of them. */
  floor?: string;
  /** Small things anywhere; `x` and `y` keep them off the edges. */
  litter(x: number, y: number, roll: Roll): string;
  /** How much of it. */
  many: number;
  /** Where somebody was, or something is: in the middle of some tiles, at most 200 from it. */
  marks: readonly ((roll: Roll) => string)[];
  /** What closes the ground off, and its lit side; it may be sharp. */
  edge: readonly [body: string, lit: string];
  isSharp?: boolean;
}

const MIDDLE = 256;
const M = MIDDLE;

/** So many things about the middle of a tile. */
const about = (count: number, wide: number, high: number, roll: Roll, draw: (x: number, y: number) => string) =>
  Array.from({ length: count }, () => draw(M + (roll() - 0.5) * 2 * wide, M + (roll() - 0.5) * 2 * high)).join('');

const fill = (colour: string, opacity = 1) => `fill="${colour}" fill-opacity="${opacity}"`;

/** A still water, its shore, and what lies in it. */
const pool = (shore: string, water: string, gleam: string, things: string) =>
  oval(M, M, 176, 96, fill(shore, 0.8)) +
  oval(M, M + 5, 164, 86, fill(water)) +
  stroke(`M${M - 96} ${M - 34}q60 -22 128 -10M${M - 40} ${M + 52}q50 12 108 -6`, gleam, 4, 'stroke-opacity=".5"') +
  things;

const leaf = (x: number, y: number, size: number, turn: number, colour: string) =>
  path(
    `M0 ${-size}Q${size * 0.7} 0 0 ${size}Q${-size * 0.7} 0 0 ${-size}Z`,
    `${fill(colour, 0.8)} transform="translate(${round(x)} ${round(y)}) rotate(${round(turn)})"`,
  );

/** A line that breaks on its way. */
function crack(x: number, y: number, way: number, roll: Roll): string {
  let [a, b] = [x, y];
  const points = Array.from({ length: 4 }, () => {
    const turn = way + (roll() - 0.5) * 1.7;
    a += 34 * Math.cos(turn);
    b += 22 * Math.sin(turn);
    return `L${round(a)} ${round(b)}`;
  });
  return `M${round(x)} ${round(y)}${points.join('')}`;
}
const cracks = (colour: string, width: number, opacity: number, roll: Roll) =>
  stroke(
    [0, 1, 2, 3, 4].map((i) => crack(M, M, 1.26 * i, roll)).join(''),
    colour,
    width,
    `stroke-opacity="${opacity}"`,
  );

/** Flat stones on a bent way. */
const steps = (colour: string, count: number, roll: Roll) =>
  Array.from({ length: count }, (_, i) => {
    const t = i / (count - 1) - 0.5;
    return oval(
      M + 360 * t,
      M + 90 * Math.sin(4 * t) + roll() * 10,
      22 + 8 * roll(),
      13 + 3 * roll(),
      fill(colour, 0.8),
    );
  }).join('');

/** A stone that has fallen over, with its signs. */
const slab = (body: string, sign: string, turn: number) =>
  `<g transform="translate(${M} ${M}) rotate(${turn})">` +
  path('M-84 -26Q-60 -36 70 -32Q92 -30 92 0Q92 30 70 32L-20 28L-34 12L-50 30L-84 26Z', fill(body)) +
  `${stroke('M-4 -12V14M-18 0H12M30 -12H56M28 2H58M32 14H54', sign, 5)}</g>`;

const rings = (colour: string, radii: readonly number[], width = 4) =>
  radii
    .map((radius) =>
      oval(M, M, radius, radius * 0.62, `fill="none" stroke="${colour}" stroke-width="${width}" stroke-opacity=".7"`),
    )
    .join('');

/** A cloud as masons cut it. */
const scroll = (colour: string) =>
  stroke(
    `M${M - 110} ${M + 26}H${M + 96}a30 26 0 1 0 -30 -34a44 40 0 0 0 -84 -8a34 30 0 0 0 -56 26a18 16 0 1 0 22 -14M${M + 66} ${M - 8}a18 16 0 1 1 12 20`,
    colour,
    7,
    'stroke-opacity=".75"',
  );

const grass = (colour: string, size: number) => (x: number, y: number) => stroke(tuft(x, y, size), colour, 2.4);
const grid = (step: number) =>
  Array.from({ length: 512 / step }, (_, i) => `M${i * step + step / 2} 0V512M0 ${i * step + step / 2}H512`).join('');

/** By the place of the chapter. */
export const grounds: Record<string, Ground> = {
  village: {
    ...{ plain: '#5b7d74', light: '#628479', dark: '#53736c', edge: ['#2c4c4b', '#3d6660'], many: 13 },
    litter: grass('#466860', 12),
    marks: [
      (roll) =>
        pool(
          '#4d6f67',
          '#47707a',
          '#7fa7a8',
          about(9, 110, 46, roll, (x, y) => oval(x, y, 12 + 8 * roll(), 7 + 4 * roll(), fill('#6c9b78', 0.9))),
        ),
      (roll) => steps('#72948a', 8, roll),
      (roll) => about(16, 120, 70, roll, (x, y) => oval(x, y, 5, 4, fill(roll() > 0.5 ? '#a9bf9a' : '#8fae96', 0.8))),
    ],
  },
  autumn: {
    ...{ plain: '#7b6a5e', light: '#847265', dark: '#716056', edge: ['#4a3540', '#7d4f4a'], many: 16 },
    litter: (x, y, roll) => leaf(x, y, 8 + 4 * roll(), 360 * roll(), roll() > 0.5 ? '#a5765a' : '#94805c'),
    marks: [
      (roll) =>
        about(46, 150, 80, roll, (x, y) =>
          leaf(x, y, 9 + 5 * roll(), 360 * roll(), roll() > 0.4 ? '#a5765a' : '#b08a5e'),
        ),
      () =>
        oval(M, M + 8, 74, 46, fill('#65544c')) +
        oval(M, M, 70, 43, fill('#97806a')) +
        rings('#7b6656', [54, 38, 22, 8]),
      (roll) => steps('#8d7d70', 7, roll),
    ],
  },
  frost: {
    ...{ plain: '#93a7b3', light: '#9eb1bb', dark: '#889da9', edge: ['#a9c4d8', '#d4e6f0'], many: 8 },
    litter: (x, y, roll) => oval(x, y, 9 + 6 * roll(), 4, fill('#64809a', 0.55)),
    marks: [
      (roll) => pool('#8eabc0', '#6b93b4', '#c6dfec', cracks('#b9d6e6', 3.5, 0.8, roll)),
      () => slab('#8fa6ba', '#647d95', -14),
      (roll) =>
        Array.from({ length: 9 }, (_, i) =>
          oval(M - 170 + 42 * i, M + (i % 2 ? 12 : -12) + 6 * roll(), 11, 6, fill('#617d97', 0.7)),
        ).join(''),
    ],
  },
  ember: {
    ...{ plain: '#7b5a54', light: '#86635b', dark: '#70504d', edge: ['#2e1d26', '#6a3430'], isSharp: true, many: 9 },
    litter: (x, y, roll) =>
      path(`M${round(x)} ${round(y)}l${round(8 + 8 * roll())} -5l9 4l4 7l-16 5Z`, fill('#4a343a', 0.9)),
    marks: [
      (roll) => cracks('#3f2b32', 13, 0.9, roll),
      (roll) =>
        oval(M, M, 130, 72, fill('#4c363b')) +
        oval(M, M + 8, 104, 54, fill('#6e4a41')) +
        about(9, 80, 36, roll, (x, y) => oval(x, y, 8, 5, fill('#94603f', 0.6))),
      (roll) => steps('#4d383d', 7, roll),
    ],
  },
  barrow: {
    ...{ plain: '#6f7454', light: '#797e5d', dark: '#666b4d', edge: ['#2b3530', '#566242'], many: 12 },
    litter: grass('#545a3c', 14),
    marks: [
      (roll) =>
        oval(M, M + 10, 128, 62, fill('#555a3f')) +
        oval(M, M - 6, 112, 54, fill('#838863')) +
        about(8, 90, 34, roll, grass('#686d4c', 15)),
      () => slab('#979c86', '#6a6f58', 10),
      (roll) =>
        about(
          9,
          130,
          70,
          roll,
          (x, y) =>
            oval(x, y, 12, 8, fill('#b3b394', 0.8)) +
            path(`M${round(x - 4)} ${round(y - 2.5)}h8v5h-8Z`, fill('#6f7454')),
        ),
    ],
  },
  isles: {
    ...{ plain: '#6d9797', light: '#759f9e', dark: '#668f90', edge: ['#b4d6d6', '#e2f2ee'], many: 7 },
    floor: stroke(grid(128), '#5f8889', 3, 'stroke-opacity=".55"'),
    litter: (x, y, roll) => leaf(x, y, 6 + 3 * roll(), 360 * roll(), '#c9a8a4'),
    marks: [
      () => scroll('#8db6b2'),
      () => rings('#88b0ad', [150, 132, 60], 5),
      (roll) => cracks('#557d80', 4, 0.7, roll),
    ],
  },
  abyss: {
    ...{ plain: '#528095', light: '#5c8a9e', dark: '#4a768b', edge: ['#1d3f59', '#4f93ac'], isSharp: true, many: 7 },
    litter: (x, y, roll) =>
      stroke(
        `M${round(x - 8)} ${round(y)}h16M${round(x)} ${round(y - 6)}v12`,
        '#6b97aa',
        2 + roll(),
        'stroke-opacity=".6"',
      ),
    marks: [
      (roll) => cracks('#7fb2c2', 4, 0.6, roll),
      (roll) =>
        pool(
          '#4b7389',
          '#2f5468',
          '#7fb2c2',
          about(10, 100, 40, roll, (x, y) => oval(x, y, 5 + 5 * roll(), 4, fill('#5f8fa3', 0.7))),
        ),
      () => rings('#74a3b5', [140, 112, 84, 56]),
    ],
  },
  storm: {
    ...{ plain: '#655f7b', light: '#6d6783', dark: '#5d5773', edge: ['#30304f', '#565c82'], many: 6 },
    floor: stroke(
      [64, 192, 320, 448].map((y, i) => `M0 ${y}H512M${i % 2 ? 130 : 380} ${y}v128`).join(''),
      '#514b67',
      4,
      'stroke-opacity=".7"',
    ),
    litter: (x, y, roll) => oval(x, y, 12 + 10 * roll(), 5, fill('#7a7796', 0.5)),
    marks: [
      (roll) =>
        pool(
          '#5c5773',
          '#4d5178',
          '#9a9cc0',
          about(3, 90, 30, roll, (x, y) => oval(x, y, 26, 13, 'fill="none" stroke="#8286ae" stroke-width="3"')),
        ),
      () => rings('#807a98', [120, 96, 30], 6),
      (roll) => about(7, 140, 80, roll, grass('#4c5a5e', 20)),
    ],
  },
  ferry: {
    ...{ plain: '#77647f', light: '#826e89', dark: '#6d5b76', edge: ['#211c38', '#493a64'], many: 9 },
    litter: grass('#483a54', 13),
    marks: [
      (roll) =>
        about(9, 130, 66, roll, (x, y) =>
          stroke(
            `M${round(x)} ${round(y + 22)}V${round(y)}M${round(x)} ${round(y)}q-16 -2 -18 -14M${round(x)} ${round(y)}q16 -2 18 -14M${round(x)} ${round(y)}q-6 -10 -8 -20M${round(x)} ${round(y)}q6 -10 8 -20`,
            '#8c5a78',
            3,
          ),
        ),
      (roll) =>
        pool(
          '#54445f',
          '#3c3558',
          '#8a7aa4',
          about(5, 90, 36, roll, (x, y) => oval(x, y, 15, 8, fill('#a08a6a', 0.7))),
        ),
      (roll) => steps('#8c7a94', 8, roll),
    ],
  },
  palace: {
    ...{ plain: '#857d8e', light: '#8d8596', dark: '#7d7586', edge: ['#4c4a6c', '#b79a7c'], many: 5 },
    floor: stroke(grid(128), '#736b7e', 4, 'stroke-opacity=".6"'),
    litter: (x, y, roll) => leaf(x, y, 6 + 3 * roll(), 360 * roll(), '#c2a184'),
    marks: [
      () => scroll('#a79a98'),
      () => rings('#a8998f', [160, 146, 100, 92, 30], 5),
      (roll) => cracks('#6a6275', 4, 0.7, roll),
    ],
  },
};
