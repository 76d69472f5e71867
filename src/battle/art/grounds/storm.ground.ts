import { oval, round, stroke } from '#art/lands/pens';
import { drum, mangrove } from '#art/lands/storm';
import { path } from '#art/paint';
import type { Ground } from './ground';
import { about, blob, causeway, crossing, fill, pool, stream } from './pens';

const BROOK = ['#605f78', '#7f87b2', '#6f78a7'] as const;
const reed = (x: number, y: number, size: number) =>
  stroke(
    `M${x} ${y}q3 ${round(-size * 0.6)} 7 ${-size}M${x + 9} ${y}q0 ${round(-size * 0.4)} -5 ${round(-size * 0.7)}`,
    '#55706e',
    4,
  );
/** A raindrop's rings on water. */
const drop = (x: number, y: number, size: number) =>
  oval(x, y, size, size * 0.42, 'fill="none" stroke="#b3b0dc" stroke-width="3" stroke-opacity=".6"') +
  oval(x, y, size * 0.45, size * 0.18, 'fill="none" stroke="#b3b0dc" stroke-width="2.4" stroke-opacity=".6"');

const mere = () =>
  pool(215, 140, 206, 126, BROOK, 10) +
  about(8, [215, 150], [130, 66], 6, (x, y, roll) => drop(x, y, 18 + 16 * roll())) +
  [34, 52, 70, 360, 378, 396].map((x, i) => reed(x, 120 + 14 * (i % 3), 44)).join('');

/** A drum that fell from its tower. */
const fallen = () =>
  stroke('M40 210L250 60M90 232L310 86M86 178L134 208M150 132L200 164M214 86L264 118', '#544a66', 15) +
  stroke('M40 206L250 56M90 228L310 82', '#8a7c98', 5) +
  `<g transform="translate(286 168) rotate(18) scale(1 .82)">${path('M-84 -50H84V66H-84Z', fill('#5a4a62', 0.4))}${drum(0, 0, 62)}${path('M-72 -56H72V56H-72Z', fill('#7b7191', 0.55))}</g>`;

/** Roots of a mangrove that lightning struck. */
const roots = () =>
  path(blob(205, 140, 186, 110, 12), fill('#655d7c', 0.6)) +
  stroke(
    'M200 140Q150 96 70 96M196 146Q130 160 66 206M206 150Q196 210 220 252M220 146Q290 170 340 226M224 138Q300 120 356 138M214 130Q250 70 300 46M200 130Q176 70 140 40',
    '#4d465c',
    17,
  ) +
  stroke('M200 134Q150 92 74 92M224 132Q300 114 352 132M206 146Q192 200 214 246', '#8f84a0', 5) +
  oval(210, 140, 46, 30, fill('#5a5168')) +
  oval(210, 134, 42, 26, fill('#a193ae'));

/** The thunder marsh, with ways of planks. */
export default {
  ...{ plain: '#7a7196', light: '#867da1', dark: '#6e6589', edge: ['#34355a', '#5d6a88'], dusk: 0x1a1a42, many: 9 },
  litter: (x, y, roll) => (roll() > 0.5 ? reed(x, y, 20) : oval(x, y, 18 + 10 * roll(), 6, fill('#8f92bd', 0.45))),
  way: () =>
    causeway('#5d5478', '#998aa8', 16, (x, y) => {
      const off = ((y * 7) % 11) - 5;
      return stroke(`M${x - 52 + off} ${y}h104`, '#6b5f82', 4) + oval(x - 36 + 2 * off, y + 15, 4, 3, fill('#6b5f82'));
    }),
  water: () => stream(BROOK, 6, (x, y, roll) => drop(x, y, 14 + 14 * roll())),
  bridge: () => crossing('#b3a3b8', '#7b6e8c', '#4a4160', '#c9bccf'),
  places: [
    { width: 430, height: 280, draw: mere },
    { width: 400, height: 270, draw: fallen },
    { width: 420, height: 280, draw: roots },
  ],
  things: [
    { width: 120, height: 80, draw: () => [16, 36, 54, 74, 94].map((x, i) => reed(x, 70 - 6 * (i % 2), 46)).join('') },
    {
      width: 170,
      height: 90,
      draw: () => path(blob(84, 44, 78, 36, 5), fill('#636c9b')) + drop(70, 44, 26) + drop(116, 50, 16),
    },
    // Stranded planks
    {
      ...{ width: 160, height: 90 },
      draw: () =>
        stroke('M22 34L126 20M40 66L146 58', '#5d5478', 20, 'stroke-opacity=".6"') +
        stroke('M22 30L126 16M40 62L146 54', '#998aa8', 15) +
        stroke('M30 30L104 20M58 61L132 55', '#7d7092', 3),
    },
  ],
  border: (roll) => mangrove(0, round(124 + 30 * roll())),
} satisfies Ground;
