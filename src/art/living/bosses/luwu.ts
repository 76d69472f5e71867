import { eyes } from '../face';
import type { Figure } from '../figure';
import { at, filled, flat, INK, line, oval, part, shade } from '../pens';

/** A tiger with nine tails. */
export const luwu: Figure = {
  name: '昆仑陆吾',
  plan: 'fourlegged',
  coat: ['#fbf3df', '#e8a33c', '#3fb6a0'],
  rage: 0xffc46a,
  joints: {
    farhind: [-66, -104],
    farfore: [30, -104],
    hind: [-90, -98],
    fore: [56, -98],
    torso: [-8, -106],
    tail: [-88, -140],
    head: [34, -166],
  },
  draw([main, pale, gem]) {
    const snow = { dark: '#cdb89a' };
    const stripe = '#5a4a5e';
    const leg = (tone: string, dark: string) => [
      part('M-22 -14H24L20 68Q38 74 38 94Q36 98 30 98H-20Q-26 78 -18 58Z', tone, {
        dark,
        marks: [line('M-26 36L-2 42M30 20L6 28', stripe, 7), flat('M-40 80H50V104H-40Z', pale)],
      }),
      line('M10 96v-9M22 96v-9', INK, 4),
    ];
    const tail = part('M0 0Q-40 -36 -34 -92Q-30 -132 2 -152Q30 -120 30 -84Q30 -34 0 0Z', main, {
      ...snow,
      marks: [flat('M-50 -104Q0 -84 50 -104V-170H-50Z', pale), line('M-36 -62L-8 -54M34 -72L10 -62', stripe, 7)],
    });
    return {
      leg: leg(main, snow.dark),
      farleg: leg(shade(main, 0.3), shade(main, 0.45)),
      tail: [-112, -6, -94, -20, -76, -34, -62, -48]
        .map((turn) => at(-84, -136, tail, 0.86, turn))
        .concat(at(-84, -136, tail, 0.92, -55)),
      torso: [
        part('M-108 -118Q-112 -182 -40 -180H40Q94 -176 88 -108Q76 -66 20 -74H-60Q-100 -74 -108 -118Z', main, {
          ...snow,
          marks: [line('M-84 -190Q-76 -160 -86 -134M-54 -190Q-46 -160 -56 -140M-24 -190Q-18 -164 -26 -146', stripe, 9)],
        }),
      ],
      head: [
        part(
          'M-26 -120Q-58 -126 -50 -156Q-78 -176 -56 -200Q-72 -232 -38 -242Q-36 -276 0 -270Q24 -298 56 -276Q90 -298 114 -268Q148 -272 148 -238Q180 -228 166 -198Q188 -174 160 -154Q166 -124 134 -120Q118 -92 88 -106Q56 -82 26 -106Q-6 -92 -26 -120Z',
          pale,
          {
            marks: [
              line(
                'M-34 -150q-4 -14 8 -16M-32 -206q2 -14 14 -10M8 -250q8 -12 18 -2M94 -252q12 -8 16 4M140 -204q12 0 10 12M132 -146q12 2 8 14',
                shade(pale, 0.45),
                6,
              ),
            ],
          },
        ),
        part(
          'M-14 -184Q-20 -212 -12 -226Q-34 -250 -16 -268Q8 -272 18 -250Q56 -262 94 -250Q104 -272 128 -268Q146 -250 124 -226Q132 -212 126 -184Q118 -134 56 -122Q-6 -134 -14 -184Z',
          main,
          {
            ...snow,
            marks: [
              line('M38 -252H74M42 -238H70M56 -252V-224M38 -224H74', stripe, 6.5),
              line('M-22 -190L4 -184M-18 -166L8 -166M134 -190L108 -184M130 -166L104 -166', stripe, 7),
              flat(oval(-8, -256, 8) + oval(120, -256, 8), '#d99ab0'),
            ],
          },
        ),
        eyes(56, -196, { radius: 21, gap: 72, white: '#bff4e6', browWidth: 11 }),
        filled('M44 -174H68L56 -160Z', '#c8617a', 5),
        filled('M26 -154Q56 -144 88 -154Q84 -128 56 -126Q30 -128 26 -154Z', '#5a2438'),
        filled('M32 -152L39 -134L47 -149ZM66 -149L74 -134L81 -152Z', '#fff6e2', 4),
        part(
          'M22 -260Q6 -276 18 -290Q30 -300 38 -290Q40 -314 56 -330Q72 -314 74 -290Q82 -300 94 -290Q106 -276 90 -260Q56 -272 22 -260Z',
          '#ffd45e',
        ),
        filled(oval(56, -286, 10), gem, 5),
        filled(oval(56, -102, 17), gem, 5.5),
        flat(oval(61, -107, 5), '#fff'),
      ],
    };
  },
};
