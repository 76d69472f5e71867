import { disc, fall, glow, path } from '../paint';
import type { Land } from './land';
import { along, bank, edge, floating, mist, oval, ridge, rolls, round, stroke } from './pens';

const GROUND = 292;

/** Crystals that grew together; the light falls from the left. */
export function crystals(x: number, size: number, seed: number): string {
  const roll = rolls(seed);
  const tips = [-0.52, 0.5, -0.28, 0.26, 0].map((dx, i) => ({
    foot: x + dx * size * 0.7,
    top: x + dx * size * 1.05,
    high: size * [0.42, 0.5, 0.72, 0.62, 1][i] * (0.9 + 0.2 * roll()),
    wide: size * (0.11 + 0.02 * i),
  }));
  return tips
    .map(({ foot, top, high, wide }) => {
      const shoulder = GROUND - high * 0.8;
      const lean = (top - foot) * 0.8;
      const body = `M${round(foot - wide)} ${GROUND + 6}L${round(foot + lean - wide)} ${round(shoulder)}L${round(top)} ${round(GROUND - high)}L${round(foot + lean + wide)} ${round(shoulder)}L${round(foot + wide)} ${GROUND + 6}Z`;
      const lit = `M${round(foot - wide)} ${GROUND + 6}L${round(foot + lean - wide)} ${round(shoulder)}L${round(top)} ${round(GROUND - high)}L${round(foot + lean - wide * 0.1)} ${round(shoulder + wide * 0.4)}L${round(foot - wide * 0.1)} ${GROUND + 6}Z`;
      return path(body, 'fill="url(#ice)"') + path(lit, 'fill="#dffbff" fill-opacity=".75"');
    })
    .join('');
}

/** A bridge of ice with icicles. */
const arch = (x: number) =>
  path(
    `M${x - 150} ${GROUND + 6}Q${x - 150} 132 ${x - 30} 112Q${x + 110} 96 ${x + 150} ${GROUND + 6}H${x + 96}Q${x + 84} 178 ${x + 6} 176Q${x - 86} 178 ${x - 92} ${GROUND + 6}Z`,
    'fill="url(#ice)"',
  ) +
  stroke(
    `M${x - 138} 232Q${x - 128} 146 ${x - 26} 124Q${x + 60} 112 ${x + 104} 160`,
    '#e6fdff',
    7,
    'stroke-opacity=".7"',
  ) +
  [-60, -28, 10, 46, 72]
    .map((dx, i) =>
      path(
        `M${x + dx - 7} ${178 + Math.abs(dx - 6) * 0.16}l7 ${[34, 52, 30, 44, 26][i]}l7 ${-[34, 52, 30, 44, 26][i]}Z`,
        'fill="#b9eef6"',
      ),
    )
    .join('');

/** Northern lights. */
function aurora(seed: number, y: number, high: number, colour: string): string {
  const roll = rolls(seed);
  const phase = roll() * 6;
  const at = (i: number) => y + 26 * Math.sin((i / 24) * 4 * Math.PI + phase) + 12 * Math.sin((i / 24) * 10 * Math.PI);
  return Array.from({ length: 24 }, (_, i) => {
    const x = i * 40;
    return path(
      `M${x} ${round(at(i))}L${x + 40} ${round(at(i + 1))}V${round(at(i + 1) - high)}L${x} ${round(at(i) - high)}Z`,
      `fill="url(#${colour})"`,
    );
  }).join('');
}

const haze = glow('mist', 0.5, 0.5, 0.5, ['#a9f0ee', 0, 0.6], ['#a9f0ee', 0.5, 0.26], ['#a9f0ee', 1, 0]);

/** The gradient that `crystals` needs. */
export const ice = fall('ice', '#9fe6f2', '#3f93b4', '#1f5c84');

/** The abyss of black ice, under northern lights. */
export const abyss: Land = {
  sky: ['#050a20', '#0b1f45', '#154a70', '#2f8096', '#7fcdc8'],
  depth: [
    ['#1f6078', 0],
    ['#123e5a', 0.16],
    ['#0c2740', 0.42],
    ['#0a1a30', 1],
  ],
  air: '#4f9fb0',
  orb: {
    at: [-200, 440],
    glow: '#b9fff0',
    draw: () => disc(140, 140, 34, 'fill="#eafffa"') + disc(150, 132, 7, 'fill="#9fd8d8" fill-opacity=".5"'),
  },
  far: () =>
    `<defs>${haze}${fall('green', ['#7dffd0', 0, 0], ['#7dffd0', 0.75, 0.42], ['#7dffd0', 1, 0])}${fall('violet', ['#b48aff', 0, 0], ['#b48aff', 0.8, 0.34], ['#b48aff', 1, 0])}` +
    `${fall('far', ['#2a6a88', 0], ['#64b0b8', 1, 0.3])}${fall('mid', ['#184a6a', 0], ['#3f8ba0', 1, 0.5])}</defs>` +
    aurora(3, 150, 110, 'green') +
    aurora(8, 200, 130, 'violet') +
    path(
      ridge({ seed: 26, width: 960, foot: 320, height: 220, peaks: 12, slim: 1.7, rough: 0.05 }),
      'fill="url(#far)"',
    ) +
    path(
      ridge({ seed: 47, width: 960, foot: 320, height: 130, peaks: 17, slim: 1.3, rough: 0.06 }),
      'fill="url(#mid)"',
    ) +
    mist(960, 480, 300, 480, 40, 0.9),
  near: () =>
    `<defs>${haze}${ice}</defs>${mist(1200, 560, 256, 500, 46, 0.8)}` +
    crystals(70, 150, 2) +
    arch(320) +
    crystals(560, 96, 5) +
    crystals(700, 190, 3) +
    crystals(880, 80, 9) +
    crystals(1070, 168, 7),
  road: () =>
    `<defs>${fall('floor', ['#a9e6ee', 0], ['#5fb0c8', 0.45], ['#2a6c90', 1])}${fall('lip', '#1f5f86', '#123f62')}</defs>` +
    path(`${edge(960, 16, 3, 1)}V128H0Z`, 'fill="url(#floor)"') +
    stroke(edge(960, 16, 3, 1), '#f0ffff', 4, 'stroke-opacity=".8"') +
    along(
      5,
      960,
      12,
      (x, roll) => {
        const y = round(40 + roll() * 60);
        return stroke(
          `M${x - 26} ${y}l22 8l14 -7l24 10M${x - 4} ${y + 8}l-8 12`,
          '#e6fdff',
          2.6,
          'stroke-opacity=".65"',
        );
      },
      44,
    ) +
    along(
      14,
      960,
      10,
      (x, roll) => oval(x, 36 + roll() * 66, 22 + roll() * 22, 4, 'fill="#fff" fill-opacity=".28"'),
      50,
    ) +
    path(bank(960, 120, 4, 2, 12), 'fill="url(#lip)"') +
    stroke(edge(960, 119, 4, 2), '#dffbff', 4),
  water: () =>
    floating(9, 17, 230, (x, y, size, opacity, roll) => {
      const wide = size * (2 + roll());
      const floe = `M${round(x - wide)} ${y}l${round(wide * 0.5)} ${round(-size * 0.5)}h${round(wide)}l${round(wide * 0.5)} ${round(size * 0.4)}l${round(-wide * 0.6)} ${round(size * 0.6)}h${round(-wide * 0.8)}Z`;
      return (
        path(floe, `fill="#0b2b48" fill-opacity="${round(opacity * 0.7)}" transform="translate(0 5)"`) +
        path(floe, `fill="#8fd6e6" fill-opacity="${round(opacity * 0.75)}"`)
      );
    }),
  weather: [
    {
      picture: 'effect/spark',
      count: 14,
      life: 5,
      scale: [0.14, 0.34],
      tints: [0xffffff, 0xb9fff0],
      at: [40, 260],
      reach: [420, 260],
      way: [-70, -60],
      sway: 14,
    },
    {
      picture: 'effect/glow',
      count: 10,
      life: 9,
      scale: [0.05, 0.1],
      tints: [0xe6fdff],
      at: [60, 420],
      reach: [440, 180],
      way: [-120, -400],
      sway: 20,
    },
  ],
};
