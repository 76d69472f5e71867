import { eyes, friend, mouth } from './face';
import type { Figures } from './figure';
import { at, filled, flat, INK, line, oval, part, type Shape, shade, tube } from './pens';

/** Short legs that hang from a hip at 0. */
const legs = (colour: string): { leg: Shape[]; farleg: Shape[] } => {
  const d = 'M-14 -6H14L20 32Q22 40 16 40H-10Q-18 40 -16 32Z';
  return { leg: [part(d, colour, { width: 6 })], farleg: [part(d, shade(colour, 0.3), { width: 6 })] };
};

export const twolegged = {
  imp: {
    name: '独角山魈',
    plan: 'twolegged',
    coat: ['#5f8a63', '#f2dcb0', '#d9ac55'],
    draw: ([main, pale, gem]) => ({
      ...legs(main),
      fararm: [tube('M-36 -80Q-70 -66 -66 -34', main, 17)],
      torso: [
        part('M-38 -92Q-46 -40 -42 -28H42Q46 -44 40 -92Z', main, { marks: [flat(oval(4, -56, 24, 28), pale)] }),
        part('M-46 -44L48 -44L40 -18L24 -28L10 -14L-6 -28L-22 -14L-44 -22Z', '#d9a13c', {
          width: 6,
          marks: [flat('M-30 -50L-22 -10L-14 -50ZM2 -50L10 -10L18 -50ZM30 -50L36 -20L42 -50Z', '#5a3b2a')],
        }),
      ],
      arm: [
        at(
          78,
          -66,
          part('M-9 38L-18 -62Q-14 -84 4 -84Q24 -84 22 -60L9 38Z', '#8a5a3a', {
            marks: [flat(oval(-6, -58, 5) + oval(10, -44, 5) + oval(0, -26, 4), '#5a3522')],
          }),
          1,
          14,
        ),
        tube('M38 -80Q62 -70 74 -52', main, 17),
      ],
      head: [
        part(
          'M-34 -100L-70 -58L-50 -60L-42 -42L-24 -56L-8 -38L8 -54L26 -38L38 -56L56 -44L58 -62L76 -62L42 -100Z',
          gem,
          {
            width: 6,
            marks: [line('M-40 -86L-52 -64M-18 -84L-24 -62M6 -84L8 -60M30 -84L38 -62', '#8f6a2c', 4)],
          },
        ),
        part(
          'M-52 -122Q-82 -142 -76 -160Q-56 -160 -44 -146Q-28 -172 4 -172Q38 -172 52 -146Q64 -160 84 -160Q88 -140 60 -122Q56 -78 4 -78Q-48 -78 -52 -122Z',
          main,
          {
            marks: [
              flat(
                'M-36 -116Q-38 -146 -10 -146Q4 -146 6 -136Q10 -146 24 -146Q50 -144 46 -116Q42 -84 4 -84Q-32 -84 -36 -116Z',
                pale,
              ),
            ],
          },
        ),
        eyes(6, -118),
        mouth(6, -96, 20, { tusks: true }),
        part('M-8 -168Q-4 -196 22 -204Q18 -186 24 -168Z', '#fff0d8', { width: 6 }),
      ],
    }),
  },
  jumper: {
    name: '跳尸',
    plan: 'stiff',
    coat: ['#40508c', '#bfe0cf', '#ffd45e'],
    draw([main, pale, gem]) {
      const arm = (y: number, colour: string) => [
        tube(`M10 ${y}H66`, colour, 22, 6),
        part(`M70 ${y - 12}Q98 ${y - 14} 96 ${y}Q98 ${y + 12} 70 ${y + 12}Z`, pale, { width: 6 }),
      ];
      return {
        ...legs('#2c3358'),
        fararm: arm(-92, shade(main, 0.25)),
        torso: [
          part('M-34 -94L-48 -20Q0 -8 50 -20L36 -94Z', main, {
            marks: [
              line('M2 -94V-10', gem, 7),
              line('M-52 -24Q0 -12 54 -24', '#c8452f', 8),
              flat(oval(0, -56, 17), '#e9c06a'),
              flat(oval(0, -56, 9), main),
            ],
          }),
        ],
        arm: arm(-72, main),
        head: [
          part('M-50 -122Q-52 -160 4 -160Q58 -160 58 -120Q56 -78 4 -76Q-46 -78 -50 -122Z', pale),
          eyes(7, -112, { radius: 13, gap: 68, white: '#fff', browWidth: 7 }),
          line('M-20 -92L-12 -88M26 -88L34 -92'),
          part(
            'M-62 -138Q4 -124 70 -138Q68 -156 54 -158Q46 -184 4 -188Q-38 -184 -46 -158Q-62 -156 -62 -138Z',
            '#2f3a68',
            {
              marks: [line('M-46 -160Q2 -148 48 -160', '#c8452f', 8)],
            },
          ),
          filled(oval(2, -194, 9), '#c8452f', 5),
          part('M-8 -152H22L20 -84H-6Z', gem, { width: 5.5, dx: 4, dy: 0 }),
          line('M7 -142V-96M-1 -130H15M0 -114H14', '#c8452f'),
        ],
      };
    },
  },
  clay: {
    name: '陶俑兵',
    plan: 'twolegged',
    coat: ['#cf7d55', '#7a4236', '#5f7f86'],
    draw: ([main, pale, gem]) => ({
      ...legs('#8c5040'),
      fararm: [tube('M-36 -82Q-62 -66 -54 -40', main, 17)],
      torso: [
        part('M-38 -92L-46 -24H48L40 -92Z', gem, {
          marks: [line('M-50 -74H50M-50 -56H50M-50 -38H50M-24 -92V-20M2 -92V-20M28 -92V-20', shade(gem, 0.55), 4.5)],
        }),
        part('M-44 -42H46V-30H-44Z', main, { width: 5 }),
      ],
      arm: [
        line('M74 0V-158', INK, 17),
        line('M74 -2V-156', '#8a5a3a', 7),
        part('M74 -204L90 -166L74 -150L58 -166Z', '#dfe7e4', { width: 6 }),
        flat('M64 -150H84L80 -126L74 -138L68 -126Z', '#c8452f'),
        tube('M38 -82Q62 -80 72 -62', main, 17),
      ],
      head: [
        part('M-40 -126Q-42 -164 4 -164Q50 -164 48 -124Q46 -82 4 -80Q-36 -82 -40 -126Z', main, {
          marks: [flat('M-44 -134Q4 -150 54 -134V-180H-44Z', pale), line('M30 -166L22 -148L34 -138L28 -124', pale, 4)],
        }),
        eyes(8, -116, { radius: 14 }),
        line('M-6 -92Q4 -98 8 -94Q12 -98 24 -92', pale, 7),
        part('M-22 -160Q-26 -186 0 -190Q22 -188 18 -160Z', pale, { width: 6 }),
        part('M-26 -166H22V-156H-26Z', '#c8452f', { width: 5 }),
      ],
    }),
  },
  skeleton: {
    name: '骷髅卒',
    plan: 'twolegged',
    coat: ['#f3ead2', '#8c5a48', '#8f9bb0'],
    draw: ([main, pale, gem]) => ({
      ...legs(main),
      fararm: [tube('M-32 -82Q-62 -70 -58 -40', main, 10, 6), filled(oval(-58, -36, 9), main, 5.5)],
      torso: [
        part('M-34 -94Q-42 -60 -30 -30H34Q46 -60 38 -94Z', '#4a4560', {
          marks: [line('M2 -94V-30M-26 -80Q2 -70 30 -80M-28 -64Q2 -54 32 -64M-26 -48Q2 -38 30 -48', main, 7.5)],
        }),
        part('M-40 -40H44L38 -16L20 -26L2 -14L-16 -26L-36 -16Z', pale, { width: 6 }),
      ],
      arm: [
        part('M66 -50L72 -128L82 -146L92 -128L84 -50Z', '#c9d2d6', {
          width: 6,
          marks: [flat('M88 -120L78 -108L90 -98ZM66 -84L78 -76L68 -68Z', '#9a6a4a')],
        }),
        filled('M56 -56H96V-46H56Z', pale, 5),
        tube('M36 -82Q62 -70 74 -44', main, 10, 6),
        filled(oval(76, -40, 10), main, 5.5),
      ],
      head: [
        part(
          'M-48 -124Q-50 -166 4 -166Q58 -166 56 -124Q56 -102 40 -98L38 -78Q4 -70 -28 -78L-30 -98Q-46 -102 -48 -124Z',
          main,
          { dark: '#c9b59a' },
        ),
        eyes(7, -118, { radius: 16, gap: 48, white: '#2a1f3a', pupil: '#ffb347', brow: false }),
        flat('M4 -102L9 -94H15L11 -104Z', '#2a1f3a'),
        line('M-14 -80V-88M0 -78V-87M14 -78V-87M28 -80V-88', INK, 4.5),
        at(
          4,
          -140,
          part('M-56 2Q-58 -48 2 -50Q62 -48 62 2Q4 -16 -56 2Z', gem, {
            marks: [
              line('M-60 -8Q4 -26 66 -8', shade(gem, 0.45), 7),
              line('M26 -46L18 -30L30 -22', shade(gem, 0.6), 4.5),
            ],
          }),
          1,
          -11,
        ),
        part('M-16 -186Q-38 -206 -26 -224Q-10 -214 2 -192Z', '#c8452f', { width: 6 }),
      ],
    }),
  },
  /** The merchant, who doesn't fight. */
  peddler: {
    name: '狸掌柜',
    plan: 'twolegged',
    coat: ['#a9754f', '#fbe8c6', '#3d8f8c'],
    draw: ([main, pale, gem]) => ({
      ...legs('#6b4636'),
      back: [
        line('M-66 -10V-190M-10 -190V-30', INK, 15),
        line('M-66 -12V-188', '#d9a860', 6),
        part('M-96 -150H0V-26H-90Z', '#c98d4a', {
          marks: [line('M-100 -122H6M-100 -92H6M-100 -62H6M-74 -154V-20M-46 -154V-20M-18 -154V-20', '#8f5a2c', 4)],
        }),
        tube('M-98 -166H2', '#c8452f', 24),
        line('M-80 -176V-156M-18 -176V-156', '#ffd98a', 6),
        tube('M-84 -194H-14', '#5f8fb0', 18),
        line('M-100 -118L-116 -104', INK, 7),
        part('M-132 -104H-104Q-96 -84 -106 -62H-130Q-140 -84 -132 -104Z', '#ffcf6a', {
          width: 6,
          marks: [line('M-136 -92H-100M-138 -78H-98', '#e58a3a', 4)],
        }),
        line('M-118 -58V-44', '#c8452f', 6),
      ],
      fararm: [tube('M-34 -78Q-56 -58 -40 -42', shade(gem, 0.15), 19)],
      torso: [
        part('M-42 -90Q-60 -40 -46 -22Q4 -10 52 -22Q64 -44 44 -92Z', gem, {
          marks: [
            flat(oval(8, -46, 30, 28), pale),
            line('M-24 -94L10 -70L44 -96', '#f6d58c', 8),
            line('M-60 -34Q4 -20 66 -34', '#c8452f', 10),
          ],
        }),
      ],
      arm: [
        line('M72 -56L104 -130', INK, 13),
        line('M72 -56L104 -130', '#8a5a3a', 5),
        line('M104 -130V-112', INK, 5),
        part('M84 -112H124Q136 -86 124 -60H84Q72 -86 84 -112Z', '#e2553a', {
          width: 6,
          marks: [
            flat(oval(104, -86, 18, 22), '#ffc861', 0.75),
            line('M92 -114Q84 -86 92 -58M116 -114Q124 -86 116 -58', '#a5301f', 3.5),
          ],
        }),
        filled('M90 -118H118V-110H90ZM90 -62H118V-54H90Z', '#ffd98a', 4.5),
        line('M104 -52V-34', '#ffd98a', 6),
        tube('M46 -72Q62 -68 74 -54', gem, 18),
      ],
      head: [
        part('M-46 -140Q-54 -172 -34 -172Q-18 -168 -14 -150ZM54 -140Q62 -172 42 -172Q26 -168 22 -150Z', main, {
          width: 6,
        }),
        part('M-56 -112Q-56 -160 4 -160Q64 -160 64 -112L76 -96L60 -88Q44 -70 4 -70Q-36 -70 -52 -88L-68 -96Z', main, {
          marks: [
            flat('M-70 -92Q-20 -120 6 -104Q32 -120 80 -92V-60H-70Z', pale),
            flat(
              'M-44 -118Q-30 -138 -6 -120Q-6 -98 -26 -94Q-46 -98 -44 -118ZM56 -118Q42 -138 18 -120Q18 -98 38 -94Q58 -98 56 -118Z',
              '#5b3a2e',
            ),
          ],
        }),
        flat(oval(-18, -110, 13, 17) + oval(30, -110, 13, 17), '#fff6e2'),
        friend(6, -110, 48),
        flat(oval(6, -94, 8, 5.5), INK),
        line('M-6 -84q6 7 12 0q6 7 12 0', INK, 4),
        part('M-86 -134Q-20 -196 4 -206Q28 -196 94 -134Q4 -112 -86 -134Z', '#e9c06a', {
          marks: [
            line(
              'M4 -206V-118M-14 -200Q-30 -160 -46 -126M22 -200Q38 -160 54 -126M-70 -140Q4 -154 78 -140',
              '#b98438',
              4,
            ),
          ],
        }),
      ],
    }),
  },
} satisfies Figures;
