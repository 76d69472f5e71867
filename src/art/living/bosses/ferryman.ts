import type { Figure } from '../figure';
import { at, ball, filled, flat, INK, join, line, oval, part, shade } from '../pens';

export const ferryman: Figure = {
  name: '幽冥渡者',
  plan: 'spirit',
  coat: ['#4d4a78', '#8ff0e0', '#c79a5a'],
  rage: 0x8ff0d0,
  joints: { body: [0, -150], tail: [0, -120], crown: [104, -130] },
  draw([main, pale, gem]) {
    const lamp = join(
      line('M0 -30V-14', INK, 6),
      flat(oval(0, 12, 40), pale, 0.28),
      part('M-17 -14H17L22 30H-22Z', '#2f3558', { width: 6, marks: [flat('M-12 -8H12L15 24H-15Z', pale)] }),
      flat('M0 20Q-12 14 -6 0Q-2 4 2 -8Q12 6 8 14Q6 20 0 20Z', '#fff'),
      line('M-24 32H24M-18 -16H18', INK, 8),
    );
    return {
      crown: [
        line('M88 -4L124 -250', INK, 21),
        line('M88 -4L124 -250', '#8a5a3a', 9),
        part('M108 -236L116 -322Q138 -346 158 -316L146 -232Q128 -220 108 -236Z', '#a8744a', {
          marks: [line('M136 -330L126 -230', shade('#a8744a', 0.45), 6), flat('M100 -350H170V-304H106Z', pale, 0.55)],
        }),
        line('M112 -178L152 -172V-160', INK, 7),
        at(152, -134, lamp),
      ],
      tail: [
        part(
          'M-72 -170Q-96 -80 -128 -30Q-96 -40 -84 -10Q-60 -44 -40 -4Q-20 -36 4 0Q26 -36 44 -6Q62 -42 86 -14Q92 -40 118 -34Q92 -90 72 -170Z',
          shade(main, 0.25),
          { dx: 14, marks: [line('M-56 -90Q-64 -58 -76 -40M-6 -80V-42M50 -90Q58 -60 68 -46', shade(main, 0.6), 7)] },
        ),
      ],
      body: [
        part('M-76 -214Q-104 -120 -88 -84Q0 -52 90 -84Q104 -120 76 -214Z', main, { dx: 16 }),
        filled('M-52 -222Q-50 -148 2 -142Q54 -148 54 -222Z', '#1b1f3a'),
        flat(
          'M-38 -198L-8 -186Q-10 -170 -24 -170Q-40 -174 -38 -198ZM44 -198L14 -186Q16 -170 30 -170Q46 -174 44 -198Z',
          pale,
        ),
        flat(oval(-20, -181, 4.5) + oval(27, -181, 4.5), '#fff'),
        part('M-122 -204Q-40 -296 0 -316Q42 -296 124 -204Q0 -242 -122 -204Z', gem, {
          dx: 14,
          marks: [line('M0 -316L-78 -208M0 -316L-28 -220M0 -316L28 -220M0 -316L80 -208', shade(gem, 0.4))],
        }),
        line('M-70 -126Q0 -88 72 -126', INK, 15),
        line('M-70 -126Q0 -88 72 -126', '#8a4a3a', 6),
        filled(oval(-40, -110, 12) + oval(0, -100, 14) + oval(40, -110, 12), '#f3ead2', 5),
        flat(
          oval(-4, -101, 3.4) +
            oval(5, -101, 3.4) +
            oval(-43, -110, 2.8) +
            oval(-36, -110, 2.8) +
            oval(37, -110, 2.8) +
            oval(44, -110, 2.8),
          INK,
        ),
        part('M58 -170Q104 -176 116 -148L98 -120Q70 -126 54 -140Z', main),
        ball(104, -138, 15, 14, '#f3ead2'),
      ],
    };
  },
};
