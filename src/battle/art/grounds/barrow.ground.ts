import { deadTree, stele } from '#art/lands/barrow';
import { oval, round, stroke, tuft } from '#art/lands/pens';
import { path } from '#art/paint';
import type { Ground } from './ground';
import { about, blob, crossing, fill, planted, stone, stream, trail } from './pens';

const BONE = '#bdbb98';
const blades = (x: number, y: number, size = 18) => stroke(tuft(x, y, size), '#596046', 3);
const grave = (x: number, y: number, size: number, lean: number) => planted(x, y, stele(0, 24, 62, lean), size);

/** The skeleton of something huge, with grass between its ribs. */
const ribs = () =>
  [0, 1, 2, 3, 4, 5]
    .map((i) => {
      const [x, long] = [70 + i * 54, 92 - 9 * Math.abs(i - 2)];
      const pair = `M${x} 140q${-34} ${-long * 0.5} ${18} ${-long}M${x} 146q${-34} ${long * 0.5} ${18} ${long}`;
      return stroke(pair, '#6f7458', 19) + stroke(pair, BONE, 11);
    })
    .join('') +
  stroke('M40 144H380', '#6f7458', 26, 'stroke-dasharray="16 26"') +
  stroke('M40 142H380', BONE, 18, 'stroke-dasharray="16 26"') +
  about(9, [210, 150], [180, 70], 5, (x, y) => blades(x, y));

/** A mound with gravestones. */
const mound = () =>
  path(blob(210, 160, 190, 104, 3, 0.14), fill('#636a4c', 0.7)) +
  path(blob(210, 146, 166, 84, 3, 0.14), fill('#8a9069')) +
  path(blob(200, 130, 110, 50, 5, 0.14), fill('#979d74')) +
  [80, 142, 280, 342].map((x, i) => grave(x, 226 - 20 * (i % 2), 0.8, [-8, 5, -4, 9][i])).join('') +
  about(10, [210, 130], [130, 56], 9, (x, y) => blades(x, y));

/** A former battlefield: flag, spears, shields. */
const field = () =>
  stroke('M60 214L330 60M120 60L300 226M210 236L376 190', '#5d5848', 9) +
  stroke('M60 212L330 58M120 58L300 224M210 234L376 188', '#8f8468', 4) +
  path('M330 60l26 -22l-8 32ZM300 226l28 18l-10 -32ZM376 190l32 -8l-28 -12Z', fill('#a9ac98')) +
  path('M150 166L232 118Q252 150 226 176L240 200Q196 190 172 206Z', fill('#8a5a56')) +
  path('M150 166L232 118Q238 128 238 138L160 184Z', fill('#a26e64')) +
  oval(96, 130, 40, 27, fill('#6d6a50')) +
  oval(96, 125, 38, 25, fill('#99916c')) +
  oval(96, 125, 13, 8, fill('#747154')) +
  about(9, [220, 150], [180, 90], 4, (x, y) => blades(x, y));

/** A burial ground. */
export default {
  ...{ plain: '#7d8361', light: '#898f6a', dark: '#707656', edge: ['#2b3530', '#566242'], dusk: 0x1b2a36, many: 14 },
  litter: (x, y) => blades(x, y, 14),
  way: () => trail('#6b7052', '#9c9c7c', 17, (x, y, _, roll) => stone(x, y, 13 + 9 * roll(), fill('#b3b394', 0.5))),
  water: () =>
    stream(['#666b50', '#82978a', '#6f867f'], 11, (x, y, roll) =>
      stroke(`M${x - 20} ${y}h${round(24 + 22 * roll())}`, '#a3b5a2', 3, 'stroke-opacity=".5"'),
    ),
  bridge: () => crossing('#8d856b', '#67624f', '#57584a', '#b3ae90'),
  places: [
    { width: 420, height: 290, draw: ribs },
    { width: 420, height: 270, draw: mound },
    { width: 430, height: 270, draw: field },
  ],
  things: [
    { width: 100, height: 90, draw: () => grave(50, 76, 0.95, -7) + blades(24, 82) },
    {
      ...{ width: 130, height: 70 },
      draw: () => stroke('M20 50L104 24M34 20L92 56', '#6f7458', 13) + stroke('M20 50L104 24M34 20L92 56', BONE, 8),
    },
    { width: 130, height: 64, draw: () => [24, 50, 78, 104].map((x, i) => blades(x, 52 - 6 * (i % 2), 26)).join('') },
  ],
  border: (roll) => (roll() > 0.5 ? deadTree(0, 130) : stele(0, 28, 88, round(12 * roll() - 6))),
} satisfies Ground;
