import { box, disc, fall, glow, path } from '../paint';
import type { Land } from './land';
import { along, bank, edge, floating, mist, oval, ridge, rolls, roof, round, stroke } from './pens';

const GROUND = 290;

/** A drum on its side, painted with the thunder's sign. */
export const drum = (x: number, y: number, r: number) =>
  box(x - r * 1.16, y - r * 0.9, r * 2.32, r * 1.8, r * 0.3, 'fill="#8f3a40"') +
  disc(x, y, r, 'fill="#f3e2ba" stroke="#c9483a" stroke-width="6"') +
  stroke(
    `M${x} ${y}q${r * 0.3} ${-r * 0.3} ${r * 0.4} ${r * 0.06}q0 ${r * 0.44} ${-r * 0.42} ${r * 0.4}q${-r * 0.52} ${-r * 0.06} ${-r * 0.46} ${-r * 0.52}q${r * 0.08} ${-r * 0.5} ${r * 0.6} ${-r * 0.46}`,
    '#4a3f7a',
    r * 0.14,
  );

/** A tower on stilts, with a drum. */
function tower(x: number, s: number): string {
  const at = (dx: number, up: number) => `${round(x + dx * s)} ${round(GROUND - up * s)}`;
  return (
    stroke(
      `M${at(-58, -6)}L${at(-40, 78)}M${at(58, -6)}L${at(40, 78)}M${at(-54, 20)}L${at(44, 66)}M${at(54, 20)}L${at(-44, 66)}`,
      '#352c48',
      8 * s,
    ) +
    box(round(x - 66 * s), round(GROUND - 84 * s), 132 * s, 10 * s, 2, 'fill="#5a4a62"') +
    [-52, 44]
      .map((dx) => box(round(x + dx * s), round(GROUND - 160 * s), 8 * s, 80 * s, 0, 'fill="#a8484a"'))
      .join('') +
    drum(x, round(GROUND - 118 * s), 27 * s) +
    roof(x, round(GROUND - 160 * s), 134 * s, 30 * s, '#2c2a52', '#6a66a8') +
    stroke(`M${at(0, 190)}V${round(GROUND - 226 * s)}`, '#d9c26a', 4 * s) +
    disc(x, round(GROUND - 228 * s), 6 * s, 'fill="#ffe98a"')
  );
}

/** A tree that stands on its roots above the swamp. */
export function mangrove(x: number, size: number): string {
  const s = (share: number) => round(share * size);
  return (
    stroke(
      `M${x} ${GROUND - s(0.3)}q${s(0.05)} ${s(-0.2)} ${s(-0.02)} ${s(-0.44)}M${x} ${GROUND - s(0.3)}q${s(-0.14)} ${s(0.04)} ${s(-0.2)} ${s(0.32)}M${x} ${GROUND - s(0.3)}q${s(-0.03)} ${s(0.14)} ${s(-0.05)} ${s(0.32)}M${x} ${GROUND - s(0.3)}q${s(0.16)} ${s(0.04)} ${s(0.2)} ${s(0.32)}M${x} ${GROUND - s(0.5)}l${s(0.2)} ${s(-0.16)}M${x} ${GROUND - s(0.56)}l${s(-0.2)} ${s(-0.12)}`,
      '#33303f',
      s(0.07),
    ) +
    [
      [-0.26, 0.74, 0.24],
      [0.26, 0.78, 0.24],
      [0, 0.9, 0.3],
    ]
      .map(
        ([dx, up, r]) =>
          oval(x + dx * size, GROUND - up * size, r * size, r * 0.46 * size, 'fill="#4c6a6c"') +
          oval(x + dx * size - 4, GROUND - up * size - 4, r * 0.66 * size, r * 0.26 * size, 'fill="#6f9488"'),
      )
      .join('')
  );
}

const bolt = (x: number, y: number, s: number) => {
  const d = `M${x} ${y}l${-16 * s} ${40 * s}l${14 * s} ${4 * s}l${-22 * s} ${46 * s}l${12 * s} ${4 * s}l${-26 * s} ${56 * s}`;
  return stroke(d, '#b9a4ff', 12 * s, 'stroke-opacity=".4"') + stroke(d, '#fdf6ff', 4 * s);
};

const haze = glow('mist', 0.5, 0.5, 0.5, ['#c9bde6', 0, 0.7], ['#c9bde6', 0.5, 0.3], ['#c9bde6', 1, 0]);

/** The thunder marsh and its drums. */
export const storm: Land = {
  sky: ['#12122c', '#2a2a55', '#4f4c82', '#8a7eaa', '#cdb4bf'],
  depth: [
    ['#565f86', 0],
    ['#38406a', 0.16],
    ['#23294a', 0.42],
    ['#181d36', 1],
  ],
  air: '#8a80ae',
  orb: {
    at: [120, 400],
    glow: '#b9a4ff',
    draw: () => {
      const veil = (y: number, x: number, colour: string) =>
        path(`M${x} ${y}q60 -16 110 -2t116 -2q-50 20 -106 14t-120 -10Z`, `fill="${colour}"`);
      return (
        disc(140, 140, 92, 'fill="#e4dcff"') +
        disc(116, 112, 16, 'fill="#a59cd6" fill-opacity=".4"') +
        disc(172, 156, 22, 'fill="#a59cd6" fill-opacity=".3"') +
        veil(112, 22, '#5d5a94') +
        veil(152, 46, '#46437c') +
        veil(190, 14, '#5d5a94')
      );
    },
  },
  far: () => {
    const roll = rolls(6);
    const cloud = (x: number, y: number, r: number) => oval(x, y, r, r * 0.3, 'fill="#45437a" fill-opacity=".75"');
    return (
      `<defs>${haze}${fall('far', ['#4a4a7c', 0], ['#9d8fb4', 1, 0.3])}${fall('mid', ['#38385f', 0], ['#7c7299', 1, 0.4])}</defs>` +
      bolt(330, 52, 1.1) +
      bolt(790, 66, 0.8) +
      along(2, 960, 9, (x) => cloud(x, 36 + roll() * 30, 84 + roll() * 40), 130) +
      path(
        ridge({ seed: 61, width: 960, foot: 320, height: 180, peaks: 5, slim: 0.8, rough: 0.06 }),
        'fill="url(#far)"',
      ) +
      path(ridge({ seed: 18, width: 960, foot: 320, height: 90, peaks: 9, slim: 0.9 }), 'fill="url(#mid)"') +
      mist(960, 500, 300, 480, 44, 0.9)
    );
  },
  near: () =>
    `<defs>${haze}</defs>${mist(1200, 420, 250, 480, 50, 0.8)}` +
    mangrove(60, 150) +
    tower(250, 1) +
    mangrove(440, 110) +
    mangrove(540, 170) +
    tower(740, 0.72) +
    mangrove(900, 140) +
    tower(1010, 0.56) +
    mangrove(1130, 120) +
    along(3, 1200, 22, (x, roll) =>
      stroke(`M${x} ${GROUND + 4}q3 -16 ${round(4 + roll() * 4)} ${round(-26 - roll() * 12)}`, '#5a7270', 3.4),
    ),
  road: () =>
    // Planks over the marsh
    `<defs>${fall('plank', ['#a08aa0', 0], ['#7d6a86', 0.5], ['#54486a', 1])}${fall('lip', '#3c3558', '#2a2644')}</defs>` +
    path(`${edge(960, 16, 1.5, 3)}V128H0Z`, 'fill="url(#plank)"') +
    stroke(edge(960, 16, 1.5, 3), '#e2d4e6', 3, 'stroke-opacity=".7"') +
    stroke(
      Array.from({ length: 24 }, (_, i) => `M${i * 40 + 14} 18l${-10} 102`).join(''),
      '#473d5c',
      3,
      'stroke-opacity=".75"',
    ) +
    along(
      9,
      960,
      20,
      (x, roll) =>
        stroke(`M${x} ${round(34 + roll() * 70)}h${round(10 + roll() * 12)}`, '#c9b8cf', 2.4, 'stroke-opacity=".45"'),
      20,
    ) +
    path(bank(960, 118, 1, 3, 13), 'fill="url(#lip)"') +
    [100, 340, 580, 820]
      .map((x) => box(x, 112, 16, 22, 3, 'fill="#2e2846"') + oval(x + 8, 112, 8, 4, 'fill="#6a5c80"'))
      .join(''),
  water: () =>
    // Rings of the rain
    floating(
      33,
      22,
      230,
      (x, y, size, opacity) =>
        oval(
          x,
          y,
          size * 1.7,
          size * 0.6,
          `fill="none" stroke="#c9c4f0" stroke-width="2.4" stroke-opacity="${round(opacity * 0.55)}"`,
        ) +
        oval(
          x,
          y,
          size * 0.8,
          size * 0.28,
          `fill="none" stroke="#c9c4f0" stroke-width="2" stroke-opacity="${round(opacity * 0.5)}"`,
        ),
    ) +
    floating(12, 12, 200, (x, y, size, opacity) =>
      oval(x, y, size * 1.5, size * 0.5, `fill="#5f8a82" fill-opacity="${round(opacity * 0.7)}"`),
    ),
  weather: [
    {
      picture: 'effect/rain',
      count: 30,
      life: 0.9,
      scale: [0.7, 1.2],
      tints: [0xd4d0ff],
      at: [160, 560],
      reach: [470, 240],
      way: [-170, -680],
      alpha: 0.5,
    },
  ],
};
