import { oval, round, stroke, tuft } from '#art/lands/pens';
import { house, lights, willow } from '#art/lands/village';
import { box, path } from '#art/paint';
import type { Ground } from './ground';
import { about, blob, crossing, fill, pool, shine, stone, stream, trail } from './pens';

const BROOK = ['#487f72', '#5a9c9d', '#468b95'] as const;
/** A lily's leaf with its notch. */
const pad = (x: number, y: number, size: number, colour = '#79b58a') =>
  path(
    `M${x} ${y}L${round(x + size)} ${round(y - size * 0.2)}A${round(size)} ${round(size * 0.52)} 0 1 0 ${round(x + size * 0.9)} ${round(y + size * 0.24)}Z`,
    fill(colour, 0.85),
  );
const blades = (x: number, y: number, size: number) => stroke(tuft(x, y, size), '#3d7468', 3);

/** A pond that mirrors the moon. */
const pond = () =>
  pool(220, 145, 210, 132, BROOK) +
  shine('moon', '#f7efcb', 0.5) +
  oval(250, 140, 96, 58, 'fill="url(#moon)"') +
  oval(250, 140, 44, 27, fill('#d5dfbc', 0.6)) +
  stroke('M196 146h64M232 156h70M214 132h34', '#4b8c92', 4) +
  about(9, [130, 170], [66, 44], 4, (x, y, roll) => pad(x, y, 13 + 9 * roll())) +
  about(5, [330, 196], [44, 24], 9, (x, y, roll) => pad(x, y, 11 + 8 * roll(), '#6aa884')) +
  [36, 50, 66, 376, 392].map((x, i) => blades(x, 96 + 9 * i, 30)).join('');

/** Rice terraces. */
const field = () =>
  [
    [190, 70, 170, 52],
    [230, 150, 190, 58],
    [180, 232, 160, 46],
  ]
    .map(([x, y, wide, high], i) => {
      const rows = [-0.5, -0.1, 0.3].flatMap((row) =>
        Array.from({ length: 9 }, (_, k) => tuft(round(x + wide * (0.19 * k - 0.76)), round(y + high * row + 12), 13)),
      );
      return (
        path(blob(x, y, wide, high, 20 + i, 0.12), fill('#7fae90')) +
        path(blob(x, y + 4, wide * 0.93, high * 0.84, 20 + i, 0.12), fill('#4c8c90')) +
        stroke(rows.join(''), '#8cc596', 3)
      );
    })
    .join('');

/** A yard with a well, in lamplight. */
const yard = () =>
  shine('lamp', '#ffd27a', 0.46) +
  path(blob(200, 150, 176, 118, 3), fill('#76a591', 0.75)) +
  about(22, [200, 150], [150, 96], 8, (x, y, roll) => stone(x, y, 17 + 8 * roll(), fill('#9cc2a4', 0.55))) +
  oval(200, 150, 196, 140, 'fill="url(#lamp)"') +
  oval(206, 166, 58, 34, fill('#3e7470', 0.5)) +
  oval(200, 156, 54, 34, fill('#8fb3a2')) +
  oval(200, 148, 54, 34, fill('#aecab5')) +
  oval(200, 149, 37, 22, fill('#356b78')) +
  stroke('M172 152q28 16 56 0', '#8fc0b8', 3);

const lantern = () =>
  shine('lamp', '#ffcf74', 0.6) +
  oval(70, 84, 70, 50, 'fill="url(#lamp)"') +
  box(62, 62, 16, 30, 2, fill('#7f9f93')) +
  path('M50 92H90L84 84H56Z', fill('#6b8d83')) +
  box(54, 40, 32, 24, 3, fill('#8fae9f')) +
  box(61, 44, 18, 17, 2, fill('#ffdc92')) +
  path('M42 42Q58 38 70 24Q82 38 98 42L92 47H48Z', fill('#4a7f80'));

/** A village among its ponds, under a great moon. */
export default {
  ...{ plain: '#5b9080', light: '#68a08c', dark: '#4f8376', edge: ['#2b5a58', '#3f786b'], dusk: 0x0e2b42, many: 12 },
  litter: (x, y, roll) =>
    roll() > 0.3 ? stroke(tuft(x, y, 13), '#437a6c', 2.6) : oval(x, y, 4, 3, fill('#cfe0b4', 0.55)),
  way: () => trail('#4f8376', '#78a890', 26, (x, y, _, roll) => stone(x, y, 15 + 9 * roll(), fill('#a5c8a8', 0.6))),
  water: () =>
    stream(BROOK, 15, (x, y, roll) => pad(x, y, 9 + 9 * roll())) +
    stroke('M96 128h44M104 138h28M356 112h50M366 122h30', '#ffc777', 3.4, 'stroke-opacity=".45"'),
  bridge: () => crossing('#a08d74', '#75675a', '#5d6f68', '#a9bfa6'),
  places: [
    { width: 440, height: 290, draw: pond },
    { width: 430, height: 290, draw: field },
    { width: 400, height: 300, draw: yard },
  ],
  things: [
    { width: 140, height: 136, draw: lantern },
    {
      ...{ width: 130, height: 70 },
      draw: () => [20, 44, 64, 88, 108].map((x, i) => blades(x, 54 + (i % 2) * 10, 26 + 5 * (i % 3))).join(''),
    },
    {
      ...{ width: 120, height: 70 },
      draw: () => stone(46, 42, 32, fill('#7fa898')) + stone(84, 50, 22, fill('#8fb6a2')) + blades(20, 60, 22),
    },
  ],
  border: (roll) =>
    roll() > 0.45
      ? `<defs>${lights}</defs>${house({ x: 0, width: 96, height: 44, roof: 30, far: roll() > 0.5 })}`
      : willow(0, 96),
} satisfies Ground;
