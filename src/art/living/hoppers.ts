import { eyes, mouth } from './face';
import type { Figures } from './figure';
import { at, ball, filled, flat, INK, join, line, oval, part, shade } from './pens';

export const hoppers = {
  ink: {
    name: '泼墨怪',
    plan: 'hopper',
    coat: ['#4b4f7c', '#8f96cf', '#c8452f'],
    draw([main, pale, gem]) {
      const brush = join(
        part('M-8 0L-7 -86H7L8 0Z', '#d8b25a', { width: 6, dx: 5, dy: 0 }),
        line('M0 -88Q-18 -96 -12 -108Q0 -112 2 -88', gem, 6),
        part('M-12 6L-10 -22H10L12 6Z', '#fff3dc', { width: 6 }),
      );
      return {
        crown: [at(30, -96, brush, 1, 20)],
        body: [
          flat(oval(-88, -92, 7) + oval(-74, -118, 5) + oval(92, -70, 6), INK),
          part(
            'M-60 -62Q-66 -92 -40 -96Q-30 -122 -4 -110Q14 -126 34 -108Q62 -108 60 -80Q84 -70 76 -44Q104 -30 98 -14Q84 0 62 -8Q48 6 30 -2Q10 8 -8 -2Q-30 8 -44 -6Q-78 4 -94 -12Q-98 -30 -72 -36Q-76 -54 -60 -62Z',
            main,
            { marks: [flat('M8 -104Q40 -104 48 -82Q30 -92 8 -92Z', pale)] },
          ),
          eyes(4, -66, { radius: 18, gap: 50 }),
          mouth(6, -38, 26, { open: 20, teeth: 3 }),
        ],
      };
    },
  },
  toad: {
    name: '衔钱蟾',
    plan: 'hopper',
    coat: ['#93b23c', '#eef0b4', '#ffd45e'],
    draw: ([main, pale, gem]) => ({
      feet: [
        ball(-66, -24, 28, 26, main),
        ball(70, -24, 28, 26, main),
        ball(-34, -9, 24, 11, shade(main, 0.12)),
        ball(40, -9, 25, 11, shade(main, 0.12)),
      ],
      body: [
        part(
          'M-80 -52Q-78 -90 -58 -100Q-62 -132 -36 -132Q-16 -132 -14 -112Q4 -116 24 -112Q26 -134 46 -134Q70 -132 66 -102Q86 -90 86 -52Q80 -12 4 -12Q-74 -12 -80 -52Z',
          main,
          {
            marks: [
              flat('M-54 -28Q4 -66 62 -28Q60 0 4 0Q-50 0 -54 -28Z', pale),
              flat(oval(-58, -74, 7) + oval(-46, -90, 5) + oval(70, -76, 7) + oval(4, -96, 6), shade(main, 0.35)),
            ],
          },
        ),
        eyes(5, -106, { radius: 17, gap: 80, white: '#ffe07a' }),
        line('M-50 -62Q4 -34 62 -62', INK, 6),
        filled(oval(8, -36, 21), gem, 5.5),
        filled('M2 -42H14V-30H2Z', '#a06a1c', 4),
      ],
    }),
  },
  bun: {
    name: '蒸笼包',
    plan: 'hopper',
    coat: ['#fff3dc', '#ff9d85', '#c98a4d'],
    draw: ([main, pale, gem]) => ({
      crown: [line('M-30 -152Q-44 -168 -30 -182M26 -156Q12 -172 28 -190', '#ffffff', 9)],
      body: [
        part(
          'M-76 -58Q-82 -112 -30 -128Q-8 -134 -2 -148Q8 -156 14 -146Q18 -134 36 -128Q90 -112 82 -58Q70 -36 4 -36Q-64 -36 -76 -58Z',
          main,
          { dark: '#dcbfb0' },
        ),
        line('M4 -146Q-24 -120 -46 -112M6 -144V-116M10 -146Q34 -122 54 -112', '#c9a393', 5),
        flat(oval(-40, -66, 11, 7) + oval(52, -66, 11, 7), pale),
        eyes(6, -86, { radius: 16, gap: 50, white: '#fff' }),
        mouth(8, -62, 10, { teeth: 1 }),
        part('M-86 -52Q4 -26 92 -52L84 -10Q4 12 -78 -10Z', gem, {
          marks: [line('M-90 -30Q4 -4 96 -30', shade(gem, 0.4), 6)],
        }),
        line('M-44 -40V-2M4 -34V4M52 -40V-2', shade(gem, 0.5), 4),
      ],
    }),
  },
} satisfies Figures;
