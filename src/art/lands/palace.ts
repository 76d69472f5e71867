import { box, disc, fall, glow, path } from '../paint';
import type { Land } from './land';
import { along, bank, edge, floating, mist, oval, ridge, roof, round, stroke } from './pens';

const GROUND = 290;
const GOLD = ['#b8742c', '#f7cf6e'] as const;

/** A hall of heaven: red pillars, two golden roofs. */
function hall(x: number, s: number): string {
  const at = (dx: number) => round(x + dx * s);
  const low = round(GROUND - 96 * s);
  return (
    box(at(-104), round(GROUND - 20 * s), 208 * s, 26 * s, 0, 'fill="#f3e6cc"') +
    box(at(-96), low, 192 * s, 78 * s, 0, 'fill="#a8362f"') +
    [-92, -54, -16, 22, 60]
      .map(
        (dx) =>
          box(at(dx), low + 12 * s, 28 * s, 62 * s, 2, 'fill="#ffdf94"') +
          stroke(
            `M${at(dx + 14)} ${round(low + 12 * s)}v${62 * s}M${at(dx)} ${round(low + 38 * s)}h${28 * s}`,
            '#a8362f',
            3 * s,
          ),
      )
      .join('') +
    [-100, -62, -24, 14, 52, 90].map((dx) => box(at(dx), low, 9 * s, 80 * s, 0, 'fill="#d95a42"')).join('') +
    box(at(-98), low - 6 * s, 196 * s, 12 * s, 0, 'fill="#2f8f8a"') +
    box(at(-52), round(low - 66 * s), 104 * s, 34 * s, 0, 'fill="#c8503c"') +
    roof(x, low, 228 * s, 36 * s, ...GOLD) +
    roof(x, round(low - 60 * s), 140 * s, 34 * s, ...GOLD)
  );
}

/** A pillar with a golden dragon around it. */
export const pillar = (x: number, high: number) =>
  box(x - 15, GROUND - high, 30, high + 6, 3, 'fill="#fdf4e0"') +
  box(x - 15, GROUND - high, 11, high + 6, 3, 'fill="#dcc9b0"') +
  stroke(
    Array.from({ length: Math.floor(high / 34) }, (_, i) => `M${x - 15} ${GROUND - 20 - i * 34}q15 -4 30 -18`).join(''),
    '#e0a03c',
    6,
  ) +
  box(x - 21, GROUND - high - 8, 42, 10, 3, 'fill="#f0b04a"') +
  disc(x, GROUND - high - 18, 12, 'fill="#7fe3cb" stroke="#f7cf6e" stroke-width="4"');

const cloud = (x: number, y: number, s: number) =>
  path(
    `M${round(x - 60 * s)} ${y}q${-6 * s} ${-20 * s} ${18 * s} ${-20 * s}q${8 * s} ${-22 * s} ${34 * s} ${-14 * s}q${18 * s} ${-14 * s} ${34 * s} ${4 * s}q${26 * s} ${-2 * s} ${24 * s} ${30 * s}Z`,
    'fill="#fff6e0"',
  ) +
  stroke(
    `M${round(x - 26 * s)} ${round(y - 10 * s)}q${4 * s} ${-12 * s} ${16 * s} ${-8 * s}q${8 * s} ${6 * s} 0 ${12 * s}`,
    '#f0c08a',
    3.4 * s,
  );

export const lotus = (x: number, y: number, s: number, opacity: number) =>
  `<g opacity="${opacity}" transform="translate(${x} ${y}) scale(${round(s)})">${oval(0, 3, 20, 5, 'fill="#4fa08a"')}` +
  [-46, 46, -22, 22, 0]
    .map((turn) =>
      path('M0 0Q-6 -8 0 -18Q6 -8 0 0Z', `fill="${turn ? '#ffb4c4' : '#ffe0e6'}" transform="rotate(${turn})"`),
    )
    .join('') +
  '</g>';

const haze = glow('mist', 0.5, 0.5, 0.5, ['#fff2cc', 0, 0.9], ['#fff2cc', 0.5, 0.42], ['#fff2cc', 1, 0]);

/** The gate of heaven, at sunrise. */
export const palace: Land = {
  sky: ['#34407e', '#7568a8', '#d98f96', '#ffcb88', '#fff2c4'],
  depth: [
    ['#6f9cbc', 0],
    ['#3f6c94', 0.16],
    ['#25496f', 0.42],
    ['#1a3352', 1],
  ],
  air: '#f0c09a',
  orb: {
    at: [130, 350],
    glow: '#ffe08a',
    draw: () => {
      const ray = (i: number) =>
        `<path d="M136 ${i % 2 ? 16 : 4}L140 0L144 ${i % 2 ? 16 : 4}L142 30H138Z" fill="#ffe9a8" transform="rotate(${i * 15} 140 140)"/>`;
      return `<defs>${glow('sun', 0.5, 0.5, 0.6, '#fffdf0', '#ffeaa6')}</defs>${Array.from({ length: 24 }, (_, i) => ray(i)).join('')}${disc(140, 140, 98, 'fill="url(#sun)"')}`;
    },
  },
  far: () =>
    `<defs>${haze}${fall('far', ['#c98aa0', 0], ['#ffd8a0', 1, 0.3])}${fall('mid', ['#e0a08c', 0], ['#ffe2ac', 1, 0.4])}</defs>` +
    path(ridge({ seed: 52, width: 960, foot: 320, height: 260, peaks: 5, slim: 1.8 }), 'fill="url(#far)"') +
    path(ridge({ seed: 9, width: 960, foot: 320, height: 140, peaks: 8, slim: 1.5 }), 'fill="url(#mid)"') +
    cloud(160, 270, 1.5) +
    cloud(520, 292, 1.9) +
    cloud(840, 262, 1.4) +
    mist(960, 480, 304, 480, 40, 1),
  near: () =>
    `<defs>${haze}</defs>${mist(1200, 500, 256, 500, 46, 0.9)}` +
    cloud(440, 296, 1.3) +
    hall(460, 0.62) +
    hall(960, 0.7) +
    pillar(60, 176) +
    hall(240, 1) +
    pillar(410, 176) +
    cloud(560, 298, 1.4) +
    pillar(690, 150) +
    cloud(790, 298, 1.6) +
    pillar(1120, 164),
  road: () =>
    `<defs>${fall('jade', ['#fff6e0', 0], ['#f0dcb8', 0.45], ['#cda987', 1])}${fall('lip', '#c98a4a', '#8f5f52')}</defs>` +
    path(`${edge(960, 16, 1, 2)}V128H0Z`, 'fill="url(#jade)"') +
    stroke(edge(960, 16, 1, 2), '#fff', 4) +
    stroke('M0 40H960M0 96H960', '#e0a85a', 3, 'stroke-opacity=".8"') +
    along(
      1,
      960,
      8,
      (x) =>
        stroke(
          `M${x - 30} 76h40q12 0 12 -10q0 -9 -9 -9q-8 0 -8 7M${x - 12} 76q-10 -14 -22 -6`,
          '#dca45e',
          4,
          'stroke-opacity=".75"',
        ),
      40,
    ) +
    path(bank(960, 120, 1, 3), 'fill="url(#lip)"') +
    stroke('M0 119H960', '#ffe6a8', 4),
  water: () =>
    floating(7, 15, 220, (x, y, size, opacity) => lotus(x, y, size / 12, opacity)) +
    floating(29, 14, 220, (x, y, size, opacity) =>
      stroke(
        `M${round(x - size * 1.7)} ${y}h${round(size * 3.4)}`,
        '#ffe6b4',
        2.6,
        `stroke-opacity="${round(opacity * 0.5)}"`,
      ),
    ),
  weather: [
    {
      picture: 'effect/spark',
      count: 14,
      life: 6,
      scale: [0.18, 0.42],
      tints: [0xfff0b0, 0xffffff],
      at: [40, 60],
      reach: [420, 90],
      way: [-80, 360],
      sway: 30,
    },
    {
      picture: 'effect/petal',
      count: 7,
      life: 9,
      scale: [0.4, 0.8],
      tints: [0xffc2d0, 0xffffff],
      at: [160, 350],
      reach: [440, 130],
      way: [-260, -330],
      sway: 46,
      spin: 300,
    },
  ],
};
