import { box, disc, fall, glow, path } from '../paint';
import type { Land } from './land';
import { along, bank, edge, floating, mist, oval, ridge, rolls, roof, round, stroke, tuft } from './pens';

const GROUND = 290;

/** A maple: a dark trunk under clouds of leaves. */
export function maple(x: number, size: number, leaves: readonly [string, string, string], seed: number): string {
  const roll = rolls(seed);
  const crowns = [
    [-0.36, 0.74, 0.3],
    [0.36, 0.78, 0.32],
    [0, 0.98, 0.36],
    [-0.2, 0.9, 0.28],
    [0.2, 0.66, 0.26],
  ].map(([dx, dy, r], i) => {
    const [a, b, radius] = [x + dx * size, GROUND - dy * size, r * size];
    const paint = `fill="${leaves[i > 2 ? 2 : i === 2 ? 1 : 0]}"`;
    const scallops = Array.from({ length: 9 }, (_, k) => {
      const angle = (k / 9) * 2 * Math.PI + roll();
      const [dx, dy] = [Math.cos(angle) * radius * 0.8, Math.sin(angle) * radius * 0.56];
      return disc(round(a + dx), round(b + dy), round(radius * 0.34), paint);
    });
    return oval(a, b, radius, radius * 0.72, paint) + scallops.join('');
  });
  return (
    stroke(
      `M${x} ${GROUND + 4}q${-size * 0.04} ${-size * 0.4} 0 ${-size * 0.74}M${x} ${GROUND - size * 0.4}l${size * 0.26} ${-size * 0.3}M${x} ${GROUND - size * 0.34}l${-size * 0.28} ${-size * 0.32}`,
      '#4a2a3a',
      round(size * 0.09),
    ) + crowns.join('')
  );
}

/** A gate with ribbons on its beam. */
function gate(x: number): string {
  const wood = 'fill="#a33b30"';
  const ribbons = [-74, -50, -26, 0, 26, 50, 74].map((dx, i) =>
    stroke(`M${x + dx} 150q${i % 2 ? 6 : -6} 18 0 ${30 + (i % 3) * 9}`, i % 2 ? '#ffd27a' : '#e85b43', 6),
  );
  return (
    [-92, 76]
      .map(
        (dx) => box(x + dx, 116, 16, GROUND - 112, 2, wood) + box(x + dx - 5, GROUND - 14, 26, 18, 3, 'fill="#5b4450"'),
      )
      .join('') +
    box(x - 104, 138, 208, 12, 2, wood) +
    box(x - 20, 112, 40, 28, 3, 'fill="#3a2433" stroke="#f0b04a" stroke-width="3"') +
    roof(x, 110, 226, 30, '#43283c', '#8a5560') +
    ribbons.join('')
  );
}

const goose = (x: number, y: number, s: number) =>
  `M${x - 12 * s} ${y - 5 * s}q${7 * s} ${-3 * s} ${12 * s} ${5 * s}q${5 * s} ${-8 * s} ${12 * s} ${-5 * s}`;

const reed = (x: number, y: number, size: number) =>
  stroke(
    `M${x} ${y}q2 ${-size * 0.6} ${size * 0.14} ${-size}M${x + 7} ${y}q0 ${-size * 0.4} ${-size * 0.1} ${-size * 0.72}`,
    '#6b4a4c',
    3,
  ) + stroke(`M${round(x + size * 0.13)} ${round(y - size * 0.8)}l2 ${round(-size * 0.24)}`, '#d9a05e', 8);

const haze = glow('mist', 0.5, 0.5, 0.5, ['#ffe3b0', 0, 0.8], ['#ffe3b0', 0.5, 0.34], ['#ffe3b0', 1, 0]);

/** An autumn wood where the wild geese come down. */
export const autumn: Land = {
  sky: ['#2a2148', '#5f3a62', '#b9686a', '#f0a56c', '#fde0a4'],
  depth: [
    ['#8a5a62', 0],
    ['#523f5c', 0.16],
    ['#2f2c48', 0.42],
    ['#1d2038', 1],
  ],
  air: '#dc9a7c',
  orb: {
    at: [150, 300],
    glow: '#ffd591',
    draw: () =>
      `<defs>${glow('sun', 0.5, 0.4, 0.7, '#fff6d2', '#ffdf9a', '#ffc070')}</defs>${disc(140, 140, 118, 'fill="url(#sun)"')}`,
  },
  far: () =>
    `<defs>${haze}${fall('far', ['#a96673', 0, 0.9], ['#eab184', 1, 0.2])}${fall('mid', ['#7b4a63', 0], ['#d08c78', 1, 0.3])}</defs>` +
    stroke(
      [0, 1, 2, 3, 4, 5, 6].map((i) => goose(330 + Math.abs(i - 2) * 34 + i * 8, 40 + i * 17, 1.1)).join(''),
      '#5a3550',
      3.4,
    ) +
    path(ridge({ seed: 5, width: 960, foot: 320, height: 190, peaks: 5, slim: 1.1 }), 'fill="url(#far)"') +
    path(ridge({ seed: 29, width: 960, foot: 320, height: 110, peaks: 13, slim: 1 }), 'fill="url(#mid)"') +
    mist(960, 560, 280, 420, 46, 0.8),
  near: () =>
    `<defs>${haze}</defs>${mist(1200, 300, 240, 400, 50, 0.8)}` +
    maple(430, 104, ['#a8505a', '#c26a5e', '#d98a62'], 3) +
    maple(520, 88, ['#a8505a', '#b85d5c', '#d07e60'], 7) +
    maple(1000, 100, ['#a8505a', '#c26a5e', '#d98a62'], 11) +
    gate(250) +
    maple(76, 152, ['#8f2f33', '#d4552f', '#f08a3c'], 1) +
    maple(660, 138, ['#9a4a26', '#e08a2c', '#f7b54a'], 2) +
    maple(860, 160, ['#8f2f33', '#c9482f', '#ee7c3a'], 5) +
    maple(1130, 128, ['#9a4a26', '#e08a2c', '#f7b54a'], 9) +
    path(
      along(2, 1200, 26, (x, roll) => tuft(x, GROUND + roll() * 6, 15)),
      'fill="none" stroke="#8a5a4c" stroke-width="3" stroke-linecap="round"',
    ),
  road: () =>
    `<defs>${fall('earth', ['#d99a6a', 0], ['#b9775a', 0.45], ['#7e4f50', 1])}${fall('lip', '#6b4250', '#4a3148')}</defs>` +
    path(`${edge(960, 16, 3, 2)}V128H0Z`, 'fill="url(#earth)"') +
    stroke(edge(960, 16, 3, 2), '#ffe0a0', 2.6, 'stroke-opacity=".6"') +
    along(
      5,
      960,
      46,
      (x, roll) => {
        const [y, turn] = [30 + roll() * 78, Math.round(roll() * 180)];
        const colour = ['#e8703a', '#f7b54a', '#b23a34', '#8a4a48'][Math.floor(roll() * 4)];
        return path(
          'M-9 0Q0 -7 9 0Q0 7 -9 0Z',
          `fill="${colour}" fill-opacity=".75" transform="translate(${x} ${round(y)}) rotate(${turn}) scale(1 .7)"`,
        );
      },
      12,
    ) +
    path(bank(960, 120, 4, 3), 'fill="url(#lip)"') +
    along(13, 960, 11, (x, roll) => reed(x, 126, 26 + roll() * 12), 20),
  water: () =>
    [2, 3, 5]
      .map((seed) =>
        stroke(
          along(
            seed,
            960,
            4,
            (x, roll) => `M${x - 40} ${round(24 + seed * 26 + roll() * 30)}h${round(50 + roll() * 40)}`,
            60,
          ),
          '#ffcf94',
          3,
          `stroke-opacity="${0.34 - seed * 0.05}"`,
        ),
      )
      .join('') +
    floating(19, 30, 230, (x, y, size, opacity, roll) => {
      const colour = ['#e8703a', '#f7b54a', '#c9483a'][Math.floor(roll() * 3)];
      return path(
        `M${-size} 0Q0 ${-size * 0.8} ${size} 0Q0 ${size * 0.8} ${-size} 0Z`,
        `fill="${colour}" fill-opacity="${opacity}" transform="translate(${x} ${y}) scale(1 .5) rotate(${Math.round(roll() * 90)})"`,
      );
    }),
  weather: [
    {
      picture: 'effect/leaf',
      count: 14,
      life: 8,
      scale: [0.5, 0.95],
      tints: [0xf08a3c, 0xd4552f, 0xf7b54a],
      at: [160, 330],
      reach: [460, 160],
      way: [-260, -330],
      sway: 46,
      spin: 420,
    },
  ],
};
