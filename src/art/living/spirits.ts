import { eyes, mouth } from './face';
import type { Figures } from './figure';
import { filled, flat, INK, line, oval, part, shade, tube } from './pens';

export const spirits = {
  wisp: {
    name: '磷火',
    plan: 'spirit',
    coat: ['#5f9cff', '#d6f0ff', '#3d6fd6'],
    draw: ([main, pale, gem]) => ({
      tail: [part('M-14 -44Q-8 -18 -34 -4Q8 -2 24 -40Z', gem, { width: 6 })],
      body: [
        part(
          'M2 -198Q18 -168 42 -152Q52 -166 48 -184Q84 -146 76 -90Q70 -34 6 -30Q-60 -34 -66 -92Q-70 -126 -48 -150Q-46 -132 -34 -126Q-14 -154 2 -198Z',
          main,
          {
            dark: gem,
            marks: [
              flat(
                'M8 -146Q22 -122 44 -116Q60 -100 54 -74Q44 -44 6 -42Q-36 -46 -42 -80Q-42 -98 -32 -108Q-20 -100 -14 -104Q4 -120 8 -146Z',
                pale,
              ),
            ],
          },
        ),
        eyes(6, -86, { radius: 17, gap: 56, white: '#1b2a66', pupil: '#e9fbff', brow: false }),
        flat('M-8 -60Q6 -48 20 -60Q18 -46 6 -46Q-6 -46 -8 -60Z', '#1b2a66'),
      ],
    }),
  },
  mask: {
    name: '傩面',
    plan: 'spirit',
    coat: ['#f0b83e', '#5a4472', '#3f8f86'],
    draw([main, pale, gem]) {
      const feathers = [-1, 1].flatMap((side) => {
        const d = `M${side * 26} -164Q${side * 40} -214 ${side * 74} -206Q${side * 100} -196 ${side * 96} -160`;
        return [line(d, INK, 17), line(d, '#e8dcc0', 8), line(d, '#8a4a3a', 8, '5 15')];
      });
      return {
        tail: [
          part(
            'M-46 -110Q-60 -50 -80 -20Q-60 -26 -48 -10Q-34 -34 -20 -8Q-4 -32 10 -4Q22 -32 38 -10Q50 -30 72 -18Q58 -56 54 -110Z',
            pale,
          ),
          line('M-30 -50Q-34 -36 -42 -28M8 -44V-28M40 -50Q42 -38 48 -32', shade(pale, 0.5)),
        ],
        crown: feathers,
        body: [
          part('M-58 -128Q-60 -178 4 -178Q68 -178 66 -128Q60 -66 4 -46Q-52 -66 -58 -128Z', main, {
            marks: [
              flat('M-66 -118Q-32 -104 -24 -80Q-30 -56 -40 -50H-66ZM74 -118Q40 -104 32 -80Q38 -56 48 -50H74Z', gem),
              flat('M-30 -182H38V-158H-30Z', '#c8452f'),
            ],
          }),
          filled(oval(4, -164, 11), '#bfeee0', 5),
          eyes(4, -122, { radius: 17, gap: 56, white: '#fff' }),
          part('M-6 -114L-12 -92Q4 -84 20 -92L14 -114Z', main, { width: 5, dx: 4, dy: 0 }),
          mouth(4, -79, 20, { open: 15, tusks: true }),
        ],
      };
    },
  },
  vase: {
    name: '青花瓶灵',
    plan: 'spirit',
    coat: ['#b9a8ea', '#f3f7f6', '#2f62b8'],
    draw: ([main, pale, gem]) => ({
      crown: [
        part('M-18 -96Q-66 -112 -58 -152Q-48 -190 2 -192Q56 -190 62 -150Q66 -112 26 -96Z', main, {
          marks: [flat(oval(20, -160, 30, 20), '#d8cdf8')],
        }),
        tube('M-48 -126Q-80 -120 -84 -144M54 -124Q86 -118 90 -144', main, 13, 6),
        eyes(4, -150, { radius: 16, gap: 44, white: '#fff' }),
        mouth(5, -126, 12, { teeth: 1 }),
      ],
      body: [
        part('M-28 -104H36L30 -86Q64 -70 60 -40Q54 -4 34 -2H-26Q-48 -4 -52 -40Q-56 -70 -22 -86Z', pale, {
          dark: '#b4c6d6',
          marks: [
            line('M-60 -72Q4 -56 70 -72M-50 -14Q4 -4 60 -14', gem, 6),
            line(
              'M-36 -40Q-20 -60 -6 -40Q4 -24 14 -40Q28 -60 44 -38M-24 -34Q-18 -44 -12 -36M26 -34Q32 -46 38 -34',
              gem,
              5.5,
            ),
          ],
        }),
        part('M-34 -110H42V-96H-34Z', pale, { width: 6, dark: '#b4c6d6' }),
      ],
    }),
  },
} satisfies Figures;
