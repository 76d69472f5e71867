import { maple } from '#art/lands/autumn';
import { oval, rolls, round, stroke } from '#art/lands/pens';
import { path } from '#art/paint';
import type { Ground } from './ground';
import { about, blob, crossing, fill, leaf, type Roll, rings, stone, stream, trail } from './pens';

const LEAVES = ['#c9683c', '#dc9a4c', '#a9503f', '#e3b062'];
const fallen = (x: number, y: number, roll: Roll, opacity = 0.75) =>
  leaf(x, y, 7 + 5 * roll(), 360 * roll(), fill(LEAVES[Math.floor(4 * roll())], opacity));

/** A crown of scallops, as maples have them, from above. */
function crown(x: number, y: number, r: number, paint: string): string {
  const roll = rolls(r);
  const scallops = Array.from({ length: 11 }, (_, i) => {
    const turn = (i / 11) * 2 * Math.PI + roll();
    return oval(x + r * 0.8 * Math.cos(turn), y + r * 0.5 * Math.sin(turn), r * 0.32, r * 0.23, paint);
  });
  return scallops.join('') + oval(x, y, r, r * 0.62, paint);
}

/** Fallen leaves, in the shape of a maple's crown. */
const carpet = () =>
  `<g opacity=".8">${crown(210, 150, 150, fill('#bf8649'))}${crown(160, 140, 96, fill('#cc9653'))}${crown(262, 156, 84, fill('#d09c57'))}${crown(216, 124, 62, fill('#dcae69'))}</g>` +
  about(70, [210, 150], [196, 132], 6, fallen);

/** A fallen gate with ribbons on it. */
const gate = () => {
  const beams = (paint: string, off: number) =>
    path(
      `M-96 -96H-76V112H-96ZM76 -96H96V112H76ZM-132 -112Q0 -96 132 -112V-92Q0 -78 -132 -92ZM-110 -62H110V-48H-110Z`,
      `${paint} transform="translate(${off} ${off})"`,
    );
  return (
    `<g transform="translate(200 142) rotate(24) scale(1.12 1)">${beams(fill('#5f3a3c', 0.35), 9)}${beams(fill('#8f5b4d'), 0)}` +
    stroke('M-132 -110Q0 -94 132 -110M-94 -90V110M78 -90V110M-108 -60H108', '#b58068', 5) +
    `${stroke('M-52 -48q8 22 -4 46M-18 -48q10 24 0 54M18 -48q-8 20 2 44M52 -48q8 26 -2 50', '#e6bd78', 7)}</g>` +
    about(26, [210, 150], [190, 110], 15, fallen)
  );
};

/** The stump and the roots of a large tree. */
const stump = () =>
  stroke(
    'M190 140Q120 120 50 146M200 150Q130 190 92 250M220 160Q250 210 238 262M240 140Q320 130 372 172M232 124Q290 70 346 66M190 124Q150 74 96 62',
    '#8a5c48',
    22,
  ) +
  stroke('M190 134Q120 114 54 140M236 134Q320 122 366 164M200 146Q130 184 96 242', '#a87658', 7) +
  oval(212, 142, 78, 52, fill('#7d5242')) +
  oval(212, 132, 76, 49, fill('#d2a676')) +
  rings(212, 132, [60, 44, 28, 12], '#a97d58', 4) +
  about(16, [212, 160], [180, 100], 31, fallen);

/** A ring of mushrooms. */
const ring = () =>
  path(blob(75, 54, 60, 34, 3), fill('#9d7a5e', 0.6)) +
  Array.from({ length: 9 }, (_, i) => {
    const [x, y] = [75 + 52 * Math.cos(0.7 * i), 50 + 28 * Math.sin(0.7 * i)].map(round);
    const cap = 8 + 3 * (i % 3);
    return (
      oval(x, y + 5, cap * 0.4, 6, fill('#ead9b8')) + oval(x, y, cap, cap * 0.6, fill(i % 2 ? '#e6d0a4' : '#d3b283'))
    );
  }).join('');

const branch = () =>
  stroke('M14 66Q70 58 152 26M66 58L54 28M98 48L128 62', '#8a5c48', 9) +
  stroke('M14 63Q70 55 152 24', '#a87658', 3) +
  about(16, [94, 42], [66, 34], 12, fallen);

/** An autumn wood in the evening sun. */
export default {
  ...{ plain: '#ae8c66', light: '#c09b6f', dark: '#9d7a5e', edge: ['#7a3f3a', '#c56a3e'], dusk: 0x3a2244, many: 22 },
  litter: (x, y, roll) => fallen(x, y, roll, 0.62),
  way: () =>
    trail('#94704f', '#cdac84', 20, (x, y, side, roll) =>
      Math.abs(side) > 0.4 ? fallen(x, y, roll) : stone(x, y, 12 + 7 * roll(), fill('#e0c39c', 0.5)),
    ),
  water: () =>
    stream(['#8f6c50', '#a98f85', '#937f83'], 17, (x, y, roll) => fallen(x, y, roll, 0.9)) +
    stroke('M60 120h60M210 138h70M380 112h64', '#ffd79c', 3.4, 'stroke-opacity=".5"'),
  bridge: () => crossing('#b9805c', '#8a5a46', '#8f4538', '#cf8a62'),
  places: [
    { width: 420, height: 300, draw: carpet },
    { width: 420, height: 270, draw: gate },
    { width: 420, height: 270, draw: stump },
  ],
  things: [
    {
      ...{ width: 150, height: 100 },
      draw: () => path(blob(75, 54, 58, 32, 8), fill('#c88e4e', 0.8)) + about(20, [75, 52], [64, 38], 3, fallen),
    },
    { width: 150, height: 100, draw: ring },
    { width: 170, height: 90, draw: branch },
  ],
  border: (roll) =>
    maple(
      0,
      round(118 + 26 * roll()),
      roll() > 0.5 ? ['#8f2f33', '#c9502f', '#e67f3c'] : ['#9a4a26', '#d6862f', '#edae4c'],
      Math.ceil(20 * roll()),
    ),
} satisfies Ground;
