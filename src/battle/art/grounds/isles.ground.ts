import { pine } from '#art/lands/isles';
import { oval, round, stroke } from '#art/lands/pens';
import { path } from '#art/paint';
import type { Ground } from './ground';
import { about, blob, causeway, cloud, cracks, crossing, fill, leaf, pool, rings, scroll, slab, stream } from './pens';

const BROOK = ['#c3d9cb', '#7fb3bf', '#8cc3d2'] as const;
/** Joints of flagstones, laid like bricks; the last row goes on in the tile below. */
const flags = [-1, 0, 1, 2, 3].map(
  (i) => `M0 ${128 * i + 64}H512M${i % 2 ? 64 : 192} ${128 * i + 64}v128M${i % 2 ? 320 : 448} ${128 * i + 64}v128`,
);
const white = fill('#eaf3ea', 0.62);

/** Clouds carved into the floor. */
const relief = () =>
  oval(210, 140, 204, 134, fill('#a9cbbf')) +
  oval(210, 140, 186, 120, fill('#93bab1')) +
  rings(210, 140, [196, 148], '#cfe0cc', 5) +
  stroke(scroll(212, 140, 0.8), '#d3e4d0', 9);

/** A pond in the sunken floor; clouds are mirrored in it. */
const pond = () =>
  pool(210, 138, 196, 116, BROOK, 6) +
  path(cloud(160, 170, 1), white) +
  path(cloud(276, 128, 0.8), white) +
  stroke(cracks(392, 170, 13, 4, 3), '#7ba59f', 4);

/** The shadow of a pine, and fallen leaves. */
const shade = () =>
  `<g opacity=".4">${[
    [126, 104, 84],
    [250, 84, 92],
    [312, 164, 80],
    [176, 186, 86],
  ]
    .map(([x, y, r]) => path(blob(x, y, r, r * 0.5, r, 0.34), fill('#4f857b')))
    .join('')}${stroke('M410 262Q300 200 220 130M250 150L180 190M230 136L140 110', '#4f857b', 14)}</g>` +
  about(30, [214, 136], [170, 104], 5, (x, y, roll) => leaf(x, y, 6 + 3 * roll(), 360 * roll(), fill('#dfb9ae', 0.8)));

/** An unfinished board game. */
const game = () => {
  const lines = [-28, -14, 0, 14, 28].map((at) => `M${at} -28V28M-28 ${at}H28`);
  const men = (paint: string, ...places: (readonly [x: number, y: number])[]) =>
    places.map(([x, y]) => oval(14 * x, 14 * y, 6, 6, fill(paint))).join('');
  return (
    oval(72, 62, 64, 32, fill('#6d9c95', 0.6)) +
    '<g transform="translate(70 50) scale(1.3 .8) rotate(-14)">' +
    path('M-38 -32H38V44H-38Z', fill('#8f9f86')) +
    path('M-38 -38H38V38H-38Z', fill('#d8dcbc')) +
    stroke(lines.join(''), '#a3ab8c', 2) +
    men('#567a78', [-1, 0], [0, 1], [1, 1], [-1, -1]) +
    men('#f4f7ea', [0, 0], [1, 0], [-2, 1], [1, -1]) +
    '</g>'
  );
};

/** A terrace of the immortals above the clouds. */
export default {
  ...{ plain: '#83b4aa', light: '#91bfb2', dark: '#77a8a1', edge: ['#a9cdcf', '#eef6ee'], dusk: 0x1d5672, many: 13 },
  floor: stroke(flags.join(''), '#76a09b', 3, 'stroke-opacity=".55"'),
  litter: (x, y, roll) =>
    roll() > 0.5 ? leaf(x, y, 6 + 3 * roll(), 360 * roll(), fill('#e2b9ae', 0.8)) : slab(x, y, 256, '#a5cdbf'),
  way: () =>
    causeway(
      '#78a29b',
      '#aeccbe',
      4,
      (x, y) => stroke(`M16 ${y - 64}h92`, '#8db3a9', 4) + stroke(scroll(x, y, 0.28), '#8db3a9', 4),
    ),
  water: () => stream(BROOK, 4, (x, y, roll) => path(cloud(x, y + 8, 0.5 + 0.2 * roll()), white)),
  bridge: () => crossing('#dfe2cf', '#a9b9ab', '#b8695a', '#e2a58f'),
  places: [
    { width: 420, height: 280, draw: relief },
    { width: 420, height: 270, draw: pond },
    { width: 420, height: 270, draw: shade },
  ],
  things: [
    { width: 140, height: 100, draw: game },
    { width: 190, height: 70, draw: () => path(cloud(92, 52, 1.05), fill('#f2f8f0', 0.5)) },
    {
      ...{ width: 110, height: 84 },
      draw: () =>
        oval(55, 58, 40, 22, fill('#7fa59d')) +
        oval(55, 46, 38, 22, fill('#c9dccb')) +
        rings(55, 46, [26, 12], '#9dbfb1', 4),
    },
  ],
  border: (roll) => pine(0, round(10 * (1 + 0.4 * roll())) / 10) + path(cloud(30, 298, 1), fill('#f4faf4')),
} satisfies Ground;
