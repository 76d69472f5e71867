import { crag, heat, kiln } from '#art/lands/ember';
import { oval, round, stroke } from '#art/lands/pens';
import { path } from '#art/paint';
import type { Ground } from './ground';
import { about, blob, cracks, crossing, fill, shine, stone, stream, trail } from './pens';

/** Amber, not red: in battles red means danger. */
const [EMBER, GLOW] = ['#c98a4a', '#e3b268'];
const split = (d: string, width: number) =>
  stroke(d, '#5c3f43', width + 8) + stroke(d, EMBER, width, 'stroke-opacity=".75"') + stroke(d, GLOW, width / 3);
const rock = (x: number, y: number, s: number) =>
  path(
    `M${x - 40 * s} ${y}l${12 * s} ${-30 * s}l${24 * s} ${-14 * s}l${26 * s} ${12 * s}l${16 * s} ${32 * s}Z`,
    fill('#4d343c'),
  ) + path(`M${x - 4 * s} ${y - 44 * s}l${26 * s} ${12 * s}l${-8 * s} ${32 * s}h${-18 * s}Z`, fill('#69474a'));

/** A lake of lava under a broken crust. */
const lake = () =>
  shine('fire', '#e0a050', 0.36) +
  path(blob(220, 142, 200, 118, 11, 0.34), fill('#75504f')) +
  path(blob(220, 146, 184, 102, 11, 0.34), fill('#6d4c4d')) +
  split(cracks(216, 144, 36, 23, 6), 6) +
  oval(216, 144, 190, 112, 'fill="url(#fire)"');

/** The lowest ring of a burst kiln. */
const ruin = () =>
  shine('fire', '#e8a04c', 0.4) +
  path(blob(200, 146, 176, 108, 4), fill('#5d4044', 0.55)) +
  Array.from({ length: 15 }, (_, i) => {
    const turn = 0.5 + (i / 17) * 2 * Math.PI;
    return stone(
      round(200 + 124 * Math.cos(turn)),
      round(140 + 74 * Math.sin(turn)),
      27,
      fill(i % 2 ? '#84594f' : '#a07264'),
    );
  }).join('') +
  oval(200, 140, 92, 52, fill('#54383c')) +
  oval(200, 142, 96, 56, 'fill="url(#fire)"') +
  about(9, [200, 146], [66, 30], 2, (x, y, roll) => stone(x, y, 9 + 6 * roll(), fill('#8d6048')));

/** The valley of flames. */
export default {
  ...{
    plain: '#8f6560',
    light: '#9b7169',
    dark: '#815957',
    edge: ['#2e1d26', '#6a3a3a'],
    isSharp: true,
    dusk: 0x2c1020,
  },
  many: 10,
  litter: (x, y, roll) => stone(x, y, 8 + 7 * roll(), fill('#5f4147', 0.8)),
  way: () => trail('#744f50', '#ab8980', 18, (x, y, _, roll) => stone(x, y, 12 + 9 * roll(), fill('#bb9a8c', 0.5))),
  water: () =>
    stream(['#75504f', '#7f5a56', '#755251'], 6, (x, y, roll) =>
      split(`M${x - 30} ${y}l22 ${round(12 - 24 * roll())}l24 ${round(8 * roll())}l20 -9`, 5),
    ),
  bridge: () => crossing('#6f5254', '#4d363c', '#47323a', '#9c7468'),
  places: [
    { width: 440, height: 284, draw: lake },
    { width: 400, height: 280, draw: ruin },
    {
      width: 430,
      height: 270,
      draw: () => split(cracks(214, 134, 46, 17), 7) + rock(120, 92, 0.9) + rock(330, 214, 1.1),
    },
  ],
  things: [
    { width: 130, height: 80, draw: () => rock(56, 68, 1.1) + rock(98, 70, 0.6) },
    { width: 170, height: 100, draw: () => split('M16 60l34 -16l30 18l36 -24l38 10', 5) },
    { width: 120, height: 66, draw: () => path(blob(60, 34, 54, 26, 9), fill('#a08a84', 0.6)) },
  ],
  border: (roll) =>
    roll() > 0.7 ? `<defs>${heat}</defs>${kiln(0, 118)}` : crag(0, round(44 + 16 * roll()), round(90 + 50 * roll())),
} satisfies Ground;
