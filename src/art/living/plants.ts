import { eyes, mouth } from './face';
import type { Figures } from './figure';
import { filled, flat, leaf, line, oval, part, type Shape, shade, tube } from './pens';

const roots = (colour: string): Shape[] => [
  tube('M-20 -30Q-46 -22 -58 -4', colour, 13, 5),
  tube('M22 -30Q48 -22 62 -4', colour, 13, 5),
  tube('M0 -26Q2 -14 6 -3', colour, 13, 5),
];

export const plants = {
  lingzhi: {
    name: '灵芝精',
    plan: 'plant',
    coat: ['#b5475a', '#f7e6cf', '#f2b25a'],
    draw: ([main, pale, gem]) => ({
      roots: roots(shade(pale, 0.2)),
      body: [
        part('M40 -70Q54 -92 86 -88Q104 -78 94 -64Q74 -52 42 -54Z', main, {
          width: 6,
          marks: [line('M44 -60Q80 -54 100 -72', gem, 7)],
        }),
        part('M-34 -104Q-46 -40 -38 -26Q4 -10 46 -26Q54 -44 42 -104Z', pale, { dark: '#cfae9f' }),
        eyes(6, -64, { radius: 17, gap: 46 }),
        mouth(8, -37, 13, { teeth: 1 }),
      ],
      crown: [
        part(
          'M-98 -112Q-104 -146 -70 -152Q-60 -182 -26 -176Q4 -196 34 -176Q70 -182 78 -152Q110 -146 104 -112Q84 -92 58 -100Q30 -84 4 -94Q-24 -84 -52 -100Q-82 -92 -98 -112Z',
          main,
          {
            marks: [
              line('M-104 -112Q-82 -100 -52 -108Q-24 -92 4 -102Q30 -92 58 -108Q84 -100 108 -112', gem, 13),
              line(
                'M-66 -130Q-56 -150 -36 -142Q-28 -132 -38 -126M74 -130Q64 -150 44 -142Q36 -132 46 -126M-10 -144Q4 -164 18 -144',
                '#ffd9a0',
                6,
              ),
            ],
          },
        ),
      ],
    }),
  },
  ginseng: {
    name: '人参娃',
    plan: 'plant',
    coat: ['#e9bd7c', '#5d9a48', '#d8372c'],
    draw: ([main, pale, gem]) => ({
      roots: roots('#c9985a'),
      arms: [
        tube('M-40 -70Q-76 -66 -84 -96M-72 -74L-90 -70', main, 11, 5),
        tube('M46 -70Q80 -66 88 -98M76 -76L94 -72', main, 11, 5),
      ],
      body: [
        part('M-44 -90Q-40 -134 4 -134Q48 -134 52 -90Q54 -26 4 -20Q-48 -26 -44 -90Z', main),
        line('M-40 -46Q-26 -40 -14 -44M20 -34Q34 -36 44 -48', '#a9743f', 4.5),
        eyes(6, -86, { radius: 16 }),
        mouth(7, -58, 16, { open: 15, teeth: 1 }),
      ],
      crown: [
        leaf(-6, -124, 66, 24, -72, pale),
        leaf(12, -124, 66, 24, 72, pale),
        leaf(-4, -126, 62, 22, -34, pale),
        leaf(12, -126, 62, 22, 34, pale),
        filled(oval(-10, -150, 12) + oval(16, -150, 12), gem, 5.5),
        filled(oval(3, -170, 13), gem, 5.5),
        flat(oval(7, -174, 3.5), '#fff'),
      ],
    }),
  },
  shoot: {
    name: '笋将',
    plan: 'plant',
    coat: ['#6f7a3c', '#efe3a8', '#7fb043'],
    draw: ([main, pale, gem]) => ({
      roots: roots('#c8b070'),
      arms: [leaf(-40, -60, 56, 15, -72, gem), leaf(46, -60, 56, 15, 66, gem)],
      body: [
        part('M4 -202Q-30 -150 -48 -84Q-58 -34 -46 -22Q4 -6 54 -22Q66 -36 56 -84Q38 -150 4 -202Z', pale, {
          marks: [
            flat('M-70 -30Q-20 -40 4 -8Q30 -40 80 -30V10H-70Z', shade(main, 0.25)),
            flat('M-70 -100Q-30 -116 4 -146Q40 -116 80 -100V-220H-70Z', main),
            flat('M-40 -146Q-10 -158 4 -182Q20 -158 50 -146V-220H-40Z', shade(main, 0.3)),
          ],
        }),
        line(
          'M-46 -96Q-22 -112 4 -146Q30 -112 54 -96M-28 -144Q-8 -156 4 -182Q16 -156 34 -146M-52 -36Q-18 -38 4 -10Q28 -38 58 -36',
        ),
        eyes(6, -78, { radius: 17, gap: 44 }),
        mouth(7, -50, 15, { tusks: true }),
      ],
    }),
  },
} satisfies Figures;
