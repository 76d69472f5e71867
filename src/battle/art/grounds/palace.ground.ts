import { lotus, pillar } from '#art/lands/palace';
import { oval, round, stroke } from '#art/lands/pens';
import { box, path } from '#art/paint';
import type { Ground } from './ground';
import { about, causeway, cloud, crossing, fill, leaf, rings, scroll, shine, slab, stream } from './pens';

const slabs = [64, 192, 320, 448].map((at) => `M${at} 0V512M0 ${at}H512`).join('');
const GOLD = '#d3a765';

/** The sun, laid into the terrace. */
const sun = () =>
  oval(215, 145, 210, 140, fill('#cbb69a')) +
  rings(215, 145, [200, 150], GOLD, 5) +
  Array.from({ length: 24 }, (_, i) => {
    const [turn, half] = [(i / 24) * 2 * Math.PI, Math.PI / 30];
    const at = (way: number, angle: number) =>
      `${round(215 + way * Math.cos(angle))} ${round(145 + 0.64 * way * Math.sin(angle))}`;
    return path(`M${at(92, turn - half)}L${at(i % 2 ? 128 : 142, turn)}L${at(92, turn + half)}Z`, fill(GOLD, 0.8));
  }).join('') +
  oval(215, 145, 84, 54, fill('#d9bd8c')) +
  rings(215, 145, [84, 64], '#b98f58', 4);

/** A basin in the shape of a flower. */
const basin = () => {
  const leaves = (grow: number, paint: string) =>
    [
      [-70, 0],
      [70, 0],
      [0, -42],
      [0, 42],
    ]
      .map(([dx, dy]) => oval(210 + dx, 140 + dy, 96 + grow, 62 + grow * 0.7, paint))
      .join('');
  return (
    leaves(24, fill('#9c8878')) +
    leaves(18, fill('#e2d3b8')) +
    leaves(2, fill('#8fb0b8')) +
    leaves(-10, fill('#7ba3b0')) +
    about(7, [210, 146], [110, 62], 3, (x, y, roll) => lotus(x, y, 0.8 + 0.4 * roll(), 0.75))
  );
};

/** Clouds come up over the steps. */
const clouds = () =>
  shine('mist', '#fff6e0', 0.5) +
  oval(215, 140, 212, 120, 'fill="url(#mist)"') +
  path(cloud(130, 130, 1.15) + cloud(290, 180, 1.3), fill('#fbf1dc', 0.5)) +
  stroke(`M92 112q4 -14 20 -10q10 8 0 16M250 160q4 -14 20 -10q10 8 0 16`, '#dcb98c', 5, 'stroke-opacity=".8"');

const rail = (x: number) =>
  path(`M${x + 30} 78l34 10h-60Z`, fill('#8f7c74', 0.4)) +
  box(x, 34, 42, 44, 4, fill('#d6c5aa')) +
  box(x + 6, 50, 30, 20, 3, fill('#bda98e')) +
  oval(x + 21, 28, 9, 9, fill('#f0e4cc'));

/** The terraces of heaven, at sunrise. */
export default {
  ...{ plain: '#b8a391', light: '#c4b09c', dark: '#ab9686', edge: ['#5a4f74', '#9f7a58'], dusk: 0x3a2c5c, many: 10 },
  floor: stroke(slabs, '#a18c7d', 4, 'stroke-opacity=".6"'),
  litter: (x, y, roll) =>
    roll() > 0.5 ? leaf(x, y, 6 + 3 * roll(), 360 * roll(), fill('#e0b3a6', 0.8)) : slab(x, y, 128, '#d2bfa6'),
  way: () =>
    causeway(
      GOLD,
      '#cdbba0',
      4,
      (x, y) => stroke(scroll(x, y, 0.3), '#b9986c', 4) + stroke(`M16 ${y - 64}h92`, GOLD, 4),
    ),
  water: () =>
    stream(['#e0d0b4', '#9cbcc4', '#86adb9'], 6, (x, y, roll) => lotus(x, y, round(7 + 4 * roll()) / 10, 0.8)),
  bridge: () => crossing('#e3d6bd', '#bda98e', '#b08a5a', '#f6ead2'),
  places: [
    { width: 430, height: 290, draw: sun },
    { width: 420, height: 280, draw: basin },
    { width: 430, height: 270, draw: clouds },
  ],
  things: [
    // A broken rail
    { width: 170, height: 90, draw: () => rail(14) + rail(64) + rail(114) + box(8, 36, 154, 9, 4, fill('#f0e4cc')) },
    { width: 200, height: 80, draw: () => path(cloud(96, 60, 1.15), fill('#fbf1dc', 0.5)) },
    { width: 150, height: 90, draw: () => stroke(scroll(76, 44, 0.55), GOLD, 6) },
  ],
  border: (roll) => pillar(0, round(100 + 20 * roll())) + path(cloud(16, 298, 1), fill('#fff3dc')),
} satisfies Ground;
