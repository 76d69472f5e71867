import { eyes } from '../face';
import type { Figure } from '../figure';
import { filled, flat, INK, line, oval, part, shade } from '../pens';

export const howler: Figure = {
  name: '啸月狼王',
  plan: 'fourlegged',
  coat: ['#6b7fb5', '#e6ecf7', '#ffd45e'],
  rage: 0xff9c8f,
  joints: {
    farhind: [-70, -108],
    farfore: [28, -108],
    hind: [-96, -100],
    fore: [54, -100],
    torso: [-8, -110],
    tail: [-90, -150],
    head: [30, -170],
  },
  draw([main, pale, gem]) {
    const leg = (tone: string) => [
      part('M-20 -12H22L18 70Q36 76 36 96Q34 100 28 100H-18Q-24 80 -16 60Z', tone, {
        marks: [flat('M-40 80H50V106H-40Z', pale)],
      }),
      line('M10 98v-9M22 98v-9', INK, 4),
    ];
    return {
      leg: leg(main),
      farleg: leg(shade(main, 0.45)),
      tail: [
        part(
          'M-86 -120Q-150 -120 -144 -190Q-150 -230 -112 -262Q-116 -230 -96 -226Q-104 -200 -82 -196Q-88 -170 -56 -150Z',
          main,
          { marks: [flat('M-160 -180Q-120 -200 -80 -190V-280H-160Z', pale)] },
        ),
      ],
      torso: [part('M-112 -120Q-116 -186 -40 -184H40Q96 -180 90 -110Q76 -66 20 -74H-60Q-104 -74 -112 -120Z', main)],
      head: [
        part(
          'M-40 -120L-66 -150L-40 -158L-70 -196L-34 -196L-50 -238L-10 -228L-8 -270L30 -246L56 -284L74 -246L112 -262L112 -220L140 -212L122 -180L144 -152L116 -146L120 -110L88 -118L76 -82L46 -104L14 -78L2 -110Z',
          '#3f4d82',
        ),
        part(
          'M-20 -180Q-28 -240 -16 -304Q20 -292 40 -258H72Q94 -292 128 -304Q136 -240 124 -184Q116 -140 54 -122Q-8 -138 -20 -180Z',
          main,
          {
            marks: [
              flat('M-30 -180Q20 -172 52 -200Q84 -172 136 -180Q120 -116 54 -116Q-16 -126 -30 -180Z', pale),
              flat('M-6 -284L20 -256L-2 -240ZM118 -284L92 -256L114 -240Z', '#d99ab0'),
            ],
          },
        ),
        eyes(53, -198, { radius: 22, gap: 72, white: '#ffe07a', browWidth: 11 }),
        filled('M40 -172H68L54 -156Z', INK, 5),
        filled('M20 -150Q54 -136 90 -150Q86 -116 54 -114Q24 -116 20 -150Z', '#5a2438'),
        filled('M28 -147L35 -128L43 -142ZM66 -142L74 -128L82 -147Z', '#fff6e2', 4),
        filled('M54 -236Q34 -238 34 -258Q34 -276 52 -280Q44 -262 54 -254Q62 -246 74 -250Q70 -236 54 -236Z', gem, 5.5),
        line('M10 -98Q52 -74 96 -100', INK, 13),
        line('M10 -98Q52 -74 96 -100', '#c8452f', 7),
        filled(oval(24, -82, 12) + oval(84, -82, 12) + oval(54, -74, 12), gem, 5),
      ],
    };
  },
};
