import { box, disc, fall, glow, path } from '../paint';
import type { Land } from './land';
import { along, bank, edge, floating, mist, oval, roof, round, stroke } from './pens';

const GROUND = 290;

/** A bank of cloud, flat below. */
const cloud = (x: number, y: number, s: number, paint: string) =>
  path(
    `M${round(x - 70 * s)} ${y}q${-8 * s} ${-18 * s} ${14 * s} ${-20 * s}q${4 * s} ${-24 * s} ${32 * s} ${-20 * s}q${16 * s} ${-20 * s} ${38 * s} ${-4 * s}q${26 * s} ${-8 * s} ${32 * s} ${14 * s}q${26 * s} ${2 * s} ${22 * s} ${30 * s}Z`,
    paint,
  );

/** A cloud drawn with one brush line. */
const scroll = (x: number, y: number, s: number, colour: string) =>
  stroke(
    `M${x - 46 * s} ${y}h${78 * s}q${14 * s} 0 ${14 * s} ${-12 * s}q0 ${-11 * s} ${-11 * s} ${-11 * s}q${-9 * s} 0 ${-9 * s} ${8 * s}`,
    colour,
    4.5 * s,
  );

/** Rock that floats, with a pavilion on it. */
function isle(x: number, y: number, s: number): string {
  return (
    path(
      `M${x - 62 * s} ${y}H${x + 62 * s}L${x + 34 * s} ${y + 30 * s}L${x + 14 * s} ${y + 36 * s}L${x - 4 * s} ${y + 66 * s}L${x - 20 * s} ${y + 34 * s}L${x - 44 * s} ${y + 26 * s}Z`,
      'fill="#8fb6bd"',
    ) +
    path(
      `M${x} ${y}H${x + 62 * s}L${x + 34 * s} ${y + 30 * s}L${x + 14 * s} ${y + 36 * s}L${x - 4 * s} ${y + 66 * s}Z`,
      'fill="#b4d2cf"',
    ) +
    oval(x, y, 63 * s, 9 * s, 'fill="#a8cf9f"') +
    box(x - 18 * s, y - 34 * s, 36 * s, 34 * s, 0, 'fill="#f2e6cf"') +
    roof(x, round(y - 32 * s), 44 * s, 18 * s, '#5f9fa6', '#9fd0cc')
  );
}

/** An open pavilion with red pillars. */
function pavilion(x: number): string {
  const pillars = [-92, -34, 34, 92].map(
    (dx) => box(x + dx - 6, 158, 12, 108, 2, 'fill="#c8503c"') + box(x + dx - 9, 258, 18, 10, 2, 'fill="#f6ecd6"'),
  );
  const steps = [0, 1, 2].map((i) =>
    box(x - 128 - i * 12, 266 + i * 9, 256 + i * 24, 10, 2, `fill="${['#fdf8ea', '#e9e6d4', '#cfd8cc'][i]}"`),
  );
  return (
    box(x - 104, 150, 208, 16, 2, 'fill="#e8b45a"') +
    pillars.join('') +
    steps.join('') +
    stroke(`M${x - 88} 232H${x - 40}M${x + 40} 232H${x + 88}M${x - 64} 232v26M${x + 64} 232v26`, '#c8503c', 5) +
    roof(x, 152, 236, 38, '#2f7f86', '#7fc4bd') +
    roof(x, 106, 140, 34, '#2f7f86', '#7fc4bd') +
    disc(x, 64, 8, 'fill="#f0b04a"')
  );
}

export const pine = (x: number, s: number) =>
  stroke(
    `M${x} ${GROUND}q${-10 * s} ${-50 * s} ${12 * s} ${-84 * s}M${x - 2 * s} ${GROUND - 46 * s}l${-26 * s} ${-18 * s}`,
    '#6b5a4a',
    9 * s,
  ) +
  [
    [12, 92, 40],
    [-30, 70, 32],
    [36, 70, 30],
  ]
    .map(
      ([dx, dy, r]) =>
        oval(x + dx * s, GROUND - dy * s, r * s, r * 0.42 * s, 'fill="#3f8f7c"') +
        oval(x + (dx + 5) * s, GROUND - (dy + 5) * s, r * 0.7 * s, r * 0.24 * s, 'fill="#7cc2a0"'),
    )
    .join('');

const haze = glow('mist', 0.5, 0.5, 0.5, ['#ffffff', 0, 0.9], ['#ffffff', 0.5, 0.45], ['#ffffff', 1, 0]);

/** A terrace of the immortals above the clouds. */
export const isles: Land = {
  sky: ['#25608f', '#4f9cc0', '#97d2d8', '#def0d6', '#fff2cc'],
  depth: [
    ['#8fcfd4', 0],
    ['#4f97ac', 0.16],
    ['#27617f', 0.42],
    ['#1b4563', 1],
  ],
  air: '#b6dcd8',
  orb: {
    at: [140, 396],
    glow: '#fff6cf',
    draw: () =>
      disc(140, 140, 92, 'fill="#fffbe6"') +
      disc(140, 140, 108, 'fill="none" stroke="#fffbe6" stroke-opacity=".5" stroke-width="4"'),
  },
  far: () =>
    `<defs>${haze}</defs>${isle(190, 130, 1.2)}${isle(610, 70, 0.8)}${isle(830, 176, 1)}` +
    [
      [90, 250, 1.4],
      [330, 270, 1.8],
      [560, 236, 1.3],
      [800, 284, 1.8],
    ]
      .map(([x, y, s]) => cloud(x, y, s, 'fill="#fff" fill-opacity=".75"'))
      .join('') +
    mist(960, 480, 300, 480, 46, 1),
  near: () =>
    `<defs>${haze}</defs>${mist(1200, 300, 262, 460, 44, 0.9)}` +
    cloud(440, 296, 1.5, 'fill="#fff" fill-opacity=".9"') +
    cloud(980, 298, 2, 'fill="#fff" fill-opacity=".9"') +
    pine(48, 1.2) +
    pavilion(240) +
    pine(452, 0.9) +
    cloud(640, 298, 1.7, 'fill="#fff"') +
    pine(800, 1.3) +
    scroll(600, 282, 0.9, '#a9dcda') +
    scroll(960, 280, 1.1, '#a9dcda') +
    pine(1130, 0.8),
  road: () =>
    `<defs>${fall('jade', ['#f6f4e2', 0], ['#d3e4d6', 0.5], ['#9fc6c4', 1])}${fall('lip', '#79b0b4', '#4f8fa0')}</defs>` +
    path(`${edge(960, 16, 1, 5)}V128H0Z`, 'fill="url(#jade)"') +
    stroke(edge(960, 16, 1, 5), '#fff', 4) +
    stroke(
      along(1, 960, 16, (x) => `M${x} 22L${x - 26} 118`, 10) + 'M0 44H960M0 78H960',
      '#8fb9b6',
      2,
      'stroke-opacity=".5"',
    ) +
    path(bank(960, 120, 1.5, 4), 'fill="url(#lip)"') +
    stroke('M0 119H960', '#fffdf0', 4),
  water: () =>
    // A sea of clouds
    [46, 30, 14]
      .map(
        (y, row) =>
          along(
            row + 3,
            960,
            12,
            (x, roll) =>
              oval(
                x,
                y - 8 * roll(),
                52 + 26 * roll(),
                22 - 4 * row,
                `fill="${['#a5d6dc', '#cdebea', '#ffffff'][row]}"`,
              ),
            60,
          ) +
          oval(0, y, 76, 20 - 4 * row, `fill="${['#a5d6dc', '#cdebea', '#ffffff'][row]}"`) +
          oval(960, y, 76, 20 - 4 * row, `fill="${['#a5d6dc', '#cdebea', '#ffffff'][row]}"`),
      )
      .join('') +
    floating(22, 12, 210, (x, y, size, opacity) =>
      scroll(Math.min(900, Math.max(60, x)), y, size / 14, '#dff5f0').replace(
        'stroke-linecap',
        `stroke-opacity="${round(opacity * 0.45)}" stroke-linecap`,
      ),
    ),
  weather: [
    {
      picture: 'effect/petal',
      count: 9,
      life: 9,
      scale: [0.4, 0.8],
      tints: [0xffffff, 0xffd6e0],
      at: [160, 350],
      reach: [440, 140],
      way: [-280, -330],
      sway: 50,
      spin: 300,
    },
    {
      picture: 'effect/spark',
      count: 6,
      life: 4,
      scale: [0.2, 0.4],
      tints: [0xfff6cf],
      at: [0, 250],
      reach: [360, 200],
      way: [0, 20],
    },
  ],
};
