import { lantern, lily, soul } from '#art/lands/ferry';
import { oval, round, stroke } from '#art/lands/pens';
import { box, path } from '#art/paint';
import type { Ground } from './ground';
import { about, blob, crossing, fill, pool, shine, stone, stream, trail } from './pens';

const BROOK = ['#6a5474', '#8d7eb0', '#7e70a5'] as const;
/** Paler than on the idle map, so that red warnings and bullets stand out. */
const flower = (x: number, y: number, s: number) => `<g opacity=".5">${lily(x, y, s)}</g>`;
/** A paper boat with a light for the dead. */
const boat = (x: number, y: number, s: number) =>
  oval(x, y + 2, 34 * s, 15 * s, fill('#8fd8d0', 0.16)) +
  path(
    `M${x - 17 * s} ${y - 6 * s}L${x + 17 * s} ${y - 6 * s}L${x + 9 * s} ${y + 6 * s}H${x - 9 * s}Z`,
    fill('#b9a4b4'),
  ) +
  path(`M${x - 6 * s} ${y - 6 * s}L${x} ${y - 19 * s}L${x + 6 * s} ${y - 6 * s}Z`, fill('#d2e6dc'));

const meadow = () =>
  path(blob(210, 150, 196, 112, 7), fill('#775b75', 0.6)) +
  about(26, [210, 160], [170, 84], 11, (x, y, roll) => flower(x, y, 1 + 0.4 * roll()));

const inlet = () =>
  pool(220, 140, 210, 124, BROOK, 13) +
  stroke('M96 110h70M250 96h80M150 196h92M300 176h60', '#b98a9a', 3.4, 'stroke-opacity=".5"') +
  boat(140, 148, 1.1) +
  boat(286, 138, 0.9) +
  boat(226, 190, 1.2);

/** The floor of a shrine, with a light. */
const shrine = () =>
  path('M60 96L350 78L378 206L40 226Z', fill('#5a4460', 0.6)) +
  path('M64 84L346 66L372 192L44 212Z', fill('#9b8098')) +
  stroke('M58 126L354 108M50 170L364 150M138 80L122 206M212 76L208 202M282 70L294 196', '#7a6080', 4) +
  shine('soul', '#8ff0e0', 0.5) +
  oval(210, 138, 150, 96, 'fill="url(#soul)"') +
  [
    [64, 92],
    [346, 74],
    [372, 200],
    [44, 220],
  ]
    .map(([x, y]) => oval(x, y, 20, 12, fill('#5d4564')) + oval(x, y - 7, 18, 11, fill('#a98a9e')))
    .join('');

/** The bank of the river between the worlds. */
export default {
  ...{ plain: '#8b6f8a', light: '#987c95', dark: '#7f647f', edge: ['#2a1d3c', '#543a5e'], dusk: 0x24123c, many: 8 },
  litter: (x, y, roll) => (roll() > 0.6 ? flower(x, y, 0.8) : stone(x, y, 9 + 6 * roll(), fill('#9a7f98', 0.7))),
  way: () => trail('#64496a', '#a3869f', 22, (x, y, _, roll) => stone(x, y, 15 + 10 * roll(), fill('#bda3b4', 0.55))),
  water: () =>
    stream(BROOK, 3, (x, y, roll) => boat(x, y, 0.9 + 0.3 * roll())) +
    stroke('M50 126h60M230 106h70M400 130h56', '#c492a0', 3.4, 'stroke-opacity=".45"'),
  bridge: () => crossing('#94768e', '#6b5270', '#4c3654', '#bf9fb2'),
  places: [
    { width: 420, height: 280, draw: meadow },
    { width: 440, height: 280, draw: inlet },
    { width: 420, height: 260, draw: shrine },
  ],
  things: [
    {
      ...{ width: 150, height: 130 },
      draw: () =>
        shine('soul', '#8ff0e0', 0.42) +
        oval(75, 80, 74, 44, 'fill="url(#soul)"') +
        box(60, 58, 30, 34, 5, fill('#a9d6cf')) +
        stroke('M58 57h34M60 93h30M75 60v32', '#5d4564', 5) +
        stroke('M66 54q9 -20 18 0', '#5d4564', 4),
    },
    { width: 140, height: 80, draw: () => [24, 50, 78, 106].map((x, i) => flower(x, 72 - 8 * (i % 2), 1.2)).join('') },
    { width: 120, height: 70, draw: () => stone(50, 40, 36, fill('#6b5270')) + stone(48, 34, 30, fill('#a3889f')) },
  ],
  border: (roll) =>
    `<defs>${soul}</defs>${lantern(0, round(96 + 30 * roll()), roll() > 0.5 ? 1 : -1)}` +
    [-40, -20, 34, 54].map((x) => lily(x, 294, 1)).join(''),
} satisfies Ground;
