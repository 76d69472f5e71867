import type { Figure } from '../figure';
import { at, ball, filled, flat, INK, join, line, mirror, oval, part, shade, tube } from '../pens';

export const general: Figure = {
  name: '白骨将军',
  plan: 'twolegged',
  coat: ['#f3ead2', '#6d4a86', '#f0b04a'],
  rage: 0xa6f09a,
  joints: {
    farhip: [-28, -64],
    hip: [30, -64],
    torso: [4, -50],
    back: [4, -140],
    fararm: [-58, -150],
    arm: [64, -150],
    head: [4, -172],
  },
  draw([bone, main, gem]) {
    const red = '#c8452f';
    const flag = (x: number, turn: number, colour: string) => {
      const cloth = part('M2 -172L66 -150L52 -132L64 -112L2 -96Z', colour, {
        width: 6,
        marks: [line('M6 -162L60 -144M6 -106L58 -118', gem)],
      });
      const pole = join(line('M0 0V-176', INK, 12), line('M0 0V-174', gem, 4.5));
      return at(x, -150, join(pole, cloth, filled(oval(24, -134, 9), gem, 4)), 1, turn);
    };
    const cloth = '#a8456a';
    const leg = (tone: string) => [part('M-18 -8H18L26 48Q34 64 24 64H-10Q-22 64 -18 48Z', tone)];
    const socket = (side: -1 | 1) =>
      at(
        8 + side * 30,
        -214,
        join(
          flat(
            side < 0 ? 'M-21 -16L21 2Q22 22 0 22Q-22 20 -21 -16Z' : 'M21 -16L-21 2Q-22 22 0 22Q22 20 21 -16Z',
            '#2a1f3a',
          ),
          flat(oval(2, 7, 8), '#ffb347'),
          flat(oval(3, 6, 4), '#fff0b8'),
        ),
      );
    return {
      leg: leg('#3f3358'),
      farleg: leg(shade('#3f3358', 0.25)),
      back: [
        mirror(join(flag(30, 38, shade(cloth, 0.15)), flag(24, 13, shade(cloth, 0.15)))),
        flag(38, 34, cloth),
        flag(32, 10, cloth),
      ],
      fararm: [tube('M-54 -150Q-92 -134 -84 -96', bone, 13), ball(-58, -156, 28, 24, gem)],
      torso: [
        part('M-52 -168L-66 -46Q4 -20 74 -46L60 -168Z', main, {
          dx: 14,
          marks: [
            line(
              'M-70 -66Q4 -42 80 -66M-66 -88Q4 -66 76 -88M-40 -110V-40M-10 -104V-30M22 -104V-30M52 -110V-40',
              shade(main, 0.55),
            ),
          ],
        }),
        part('M-62 -118H70L68 -98H-60Z', red, { width: 6 }),
        filled(oval(4, -108, 19), gem),
        line('M-8 -110H16M4 -118V-98', '#7a4a1c'),
        filled('M-26 -150Q4 -138 34 -150L30 -132Q4 -122 -22 -132Z', bone, 5),
      ],
      head: [
        part(
          'M-62 -226Q-64 -286 4 -286Q74 -286 72 -224Q70 -196 48 -190L46 -168Q4 -158 -34 -168L-38 -190Q-60 -196 -62 -226Z',
          bone,
          { dark: '#c9b59a' },
        ),
        socket(-1),
        socket(1),
        flat('M2 -192L9 -180H16L9 -196Z', '#2a1f3a'),
        line('M-18 -172V-182M-2 -170V-180M14 -170V-180M30 -172V-182'),
        part('M-72 -242Q-66 -306 4 -310Q78 -306 82 -242Q4 -266 -72 -242Z', main, {
          marks: [line('M-74 -252Q4 -276 84 -252', gem, 9)],
        }),
        part('M-8 -306Q-14 -330 5 -346Q24 -330 18 -306Z', red, { width: 6 }),
        filled(oval(5, -274, 13), '#bfeee0', 5.5),
      ],
      arm: [
        line('M104 2V-236', INK, 18),
        line('M104 0V-234', '#7a4a3a', 8),
        part('M96 -236Q92 -300 122 -330Q156 -290 136 -250Q150 -250 152 -238Q130 -222 96 -230Z', '#dff0f4', {
          dark: '#8fa9bd',
        }),
        flat('M94 -228H114L120 -196L104 -210L90 -196Z', red),
        tube('M62 -150Q100 -146 100 -112', bone, 13),
        ball(66, -156, 28, 24, gem),
        ball(103, -112, 15, 14, bone),
      ],
    };
  },
};
