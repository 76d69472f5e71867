import { eyes, mouth } from './face';
import type { Figures } from './figure';
import { filled, flat, INK, line, oval, part, shade } from './pens';

/** One wing is drawn: the other is its mirror image. */
export const flyers = {
  bat: {
    name: '洞蝠',
    plan: 'flyer',
    coat: ['#8b62cc', '#d9bff2', '#e9a6c8'],
    draw: ([main, pale, gem]) => ({
      wing: [
        part('M20 -96Q50 -150 100 -146Q92 -122 98 -96Q82 -102 74 -80Q60 -90 48 -66Q36 -74 20 -62Z', shade(main, 0.22), {
          marks: [line('M26 -90Q60 -120 96 -142M30 -84L74 -84', main, 5)],
        }),
      ],
      body: [
        part(
          'M-44 -82Q-58 -130 -44 -172Q-26 -156 -14 -134Q4 -140 20 -134Q32 -158 52 -172Q62 -126 48 -82Q40 -42 2 -40Q-36 -42 -44 -82Z',
          main,
          {
            marks: [
              flat(oval(4, -52, 30, 24), pale),
              flat('M-42 -156Q-44 -134 -36 -124L-20 -134ZM48 -156Q50 -134 42 -124L24 -134Z', gem),
            ],
          },
        ),
        eyes(4, -98, { radius: 17, gap: 44, white: '#ffe48a' }),
        mouth(5, -70, 15),
      ],
    }),
  },
  kite: {
    name: '沙燕纸鸢',
    plan: 'flyer',
    coat: ['#fbeecb', '#3d4f8c', '#d8452f'],
    draw: ([main, pale, gem]) => ({
      wing: [
        part('M10 -116Q60 -136 106 -122Q100 -96 66 -86Q40 -80 14 -76Z', main, {
          dark: '#d8bd92',
          width: 6,
          marks: [
            flat('M60 -140H112V-90Q80 -92 60 -140Z', pale),
            flat(oval(46, -104, 10), gem),
            flat(oval(84, -112, 6), '#ffd45e'),
          ],
        }),
      ],
      tail: [
        part('M-12 -70Q-20 -40 -56 -8Q-26 -10 4 -44Q34 -10 64 -8Q28 -40 20 -70Z', pale, {
          width: 6,
          marks: [line('M-8 -64Q-14 -40 -40 -18M16 -64Q22 -40 48 -18', gem, 5)],
        }),
      ],
      body: [
        part('M-34 -128Q-32 -168 4 -168Q40 -168 42 -128Q40 -76 4 -50Q-32 -76 -34 -128Z', main, {
          dark: '#d8bd92',
          width: 6,
          marks: [
            flat('M4 -100Q26 -96 34 -80L4 -40L-26 -80Q-18 -96 4 -100Z', pale),
            flat(oval(4, -80, 9), gem),
            flat('M-20 -170H28L4 -150Z', gem),
          ],
        }),
        eyes(5, -130, { gap: 38, white: '#fff' }),
        filled('M-4 -116H14L5 -102Z', '#f0b04a', 4.5),
      ],
    }),
  },
  moth: {
    name: '灯蛾',
    plan: 'flyer',
    coat: ['#e58aa6', '#fff0dc', '#5a3350'],
    draw: ([main, pale, gem]) => ({
      wing: [
        part('M10 -96Q40 -170 98 -154Q112 -112 78 -88Q92 -54 60 -36Q26 -40 10 -78Z', main, {
          marks: [
            flat(oval(66, -116, 17) + oval(56, -60, 9), gem),
            flat(oval(68, -118, 9), '#ffd45e'),
            line('M96 -150Q108 -112 76 -90', pale, 9),
          ],
        }),
      ],
      body: [
        line('M-8 -134Q-14 -166 -40 -172M14 -134Q22 -166 48 -172', INK, 12),
        line('M-8 -134Q-14 -166 -40 -172M14 -134Q22 -166 48 -172', pale, 5),
        part('M-20 -70Q-18 -22 4 -18Q26 -22 26 -70Z', gem, {
          marks: [line('M-20 -54H30M-20 -38H30', '#8d5a78', 6)],
        }),
        part(
          'M-36 -104Q-40 -142 4 -142Q48 -142 44 -104Q50 -92 38 -84Q30 -70 18 -74Q4 -62 -10 -74Q-24 -70 -30 -84Q-42 -90 -36 -104Z',
          pale,
          { dark: '#d9b9b0' },
        ),
        eyes(6, -110, { radius: 16, gap: 40, white: '#ffd45e', mood: 'sad' }),
      ],
    }),
  },
  crow: {
    name: '火鸦',
    plan: 'flyer',
    coat: ['#3b3350', '#f2713a', '#ffd45e'],
    draw: ([main, pale, gem]) => ({
      wing: [
        part(
          'M14 -108Q50 -156 106 -150Q94 -136 102 -122Q88 -118 92 -100Q76 -100 74 -82Q56 -88 48 -70Q30 -72 14 -66Z',
          main,
          { marks: [flat('M112 -160Q60 -120 112 -84ZM84 -112Q52 -88 60 -60H100Z', pale)] },
        ),
      ],
      tail: [
        part('M-14 -70Q-40 -52 -34 -22Q-22 -34 -16 -30Q-20 -10 4 4Q6 -12 16 -18Q26 -14 30 -24Q44 -48 24 -72Z', pale, {
          width: 6,
          marks: [flat('M-8 -66Q-20 -40 2 -16Q24 -36 18 -68Z', gem)],
        }),
      ],
      body: [
        line('M-2 -150Q-14 -168 -4 -186M8 -152Q10 -172 26 -180', INK, 15),
        line('M-2 -150Q-14 -168 -4 -186M8 -152Q10 -172 26 -180', pale, 6),
        part('M-44 -104Q-46 -154 4 -154Q54 -154 52 -104Q50 -52 4 -48Q-42 -52 -44 -104Z', main),
        eyes(6, -110, { radius: 17, gap: 44, white: gem, brow: pale, browWidth: 9 }),
        part('M-8 -98Q6 -106 22 -98Q20 -76 6 -64Q-6 -78 -8 -98Z', gem, { width: 5, dx: 5, dy: -3 }),
      ],
    }),
  },
} satisfies Figures;
