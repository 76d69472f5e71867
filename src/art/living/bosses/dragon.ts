import { eyes } from '../face';
import type { Figure } from '../figure';
import { filled, flat, INK, light, line, oval, part, shade, tube } from '../pens';

export const dragon: Figure = {
  name: '寒潭蛟君',
  plan: 'serpent',
  coat: ['#3f8fd0', '#d8f1ff', '#27579c'],
  rage: 0xa8f0ff,
  joints: { tail: [90, -40], coil: [10, -14], neck: [-46, -116], head: [0, -206] },
  draw([main, pale, gem]) {
    const horn = '#f4d98a';
    const whiskers = 'M122 -186Q150 -170 146 -126M70 -160Q62 -134 84 -116';
    return {
      tail: [
        tube('M96 -40Q150 -60 134 -106', main, 26),
        part('M134 -96Q106 -120 116 -158Q130 -146 138 -160Q148 -146 160 -152Q164 -116 140 -96Z', gem),
      ],
      coil: [
        tube('M-70 -42Q20 -14 96 -40Q130 -80 70 -96Q0 -104 -50 -126', main, 60),
        flat('M-40 -74Q30 -92 92 -70Q30 -44 -40 -74Z', shade(main)),
        line('M-56 -30Q20 -6 92 -28', pale, 13),
        line('M-20 -24v10M10 -18v10M40 -19v9M70 -24v9', main),
        flat(oval(18, -72, 40), '#bff4ff', 0.35),
        filled(oval(18, -72, 25), '#eafcff'),
        flat(oval(10, -66, 13), '#9fdcf5'),
        flat(oval(26, -82, 6), '#fff'),
      ],
      neck: [
        part('M-96 -150L-140 -176L-108 -184L-136 -228L-92 -214L-92 -256L-50 -220L-40 -150Z', gem),
        tube('M-40 -108Q-92 -150 -52 -196Q-30 -216 -4 -220', main, 56),
        line('M-40 -112Q-66 -146 -38 -176', pale, 15),
      ],
      head: [
        tube('M-14 -256Q-30 -300 -64 -312M-34 -292L-20 -322', horn, 13),
        tube('M46 -260Q54 -304 88 -320M60 -296L40 -324', horn, 13),
        part('M-40 -180L-76 -186L-50 -204L-84 -228L-46 -232L-58 -268L-18 -254L20 -200L-10 -164Z', gem),
        part(
          'M-42 -214Q-46 -272 22 -274Q76 -274 88 -236Q134 -236 134 -200Q128 -172 84 -172Q60 -156 10 -160Q-36 -166 -42 -214Z',
          main,
          {
            marks: [
              flat('M-40 -194Q40 -200 140 -194V-150H-40Z', pale),
              flat(oval(-16, -246, 9, 6) + oval(8, -256, 8, 5), light(main, 0.5)),
            ],
          },
        ),
        eyes(30, -222, { radius: 22, gap: 66, white: '#ffe07a', browWidth: 11 }),
        flat(oval(112, -216, 6, 5), INK),
        filled('M22 -184Q80 -178 130 -192Q122 -158 80 -160Q36 -158 22 -184Z', '#5a2438'),
        filled('M50 -182L57 -164L66 -181ZM92 -183L100 -166L108 -186Z', '#fff6e2', 4),
        line(whiskers, INK, 11),
        line(whiskers, horn, 4.5),
      ],
    };
  },
};
