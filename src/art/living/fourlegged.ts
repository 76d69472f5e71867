import { eyes, mouth } from './face';
import type { Figures } from './figure';
import { at, ball, filled, flat, INK, join, line, oval, part, type Shape, shade, tube } from './pens';

/** Legs that hang from a hip at 0; the far ones are darker. */
export function legs(colour: string, width: number, paw = ''): { leg: Shape[]; farleg: Shape[] } {
  const half = width / 2;
  const d = `M${-half} -6H${half}L${half + 3} 48Q${half + 3} 54 ${half - 3} 54H${3 - half}Q${-half - 4} 54 ${-half - 2} 48Z`;
  const leg = (tone: string) => [
    part(d, tone, { width: 6, dx: 6, dy: 0, marks: paw ? [flat('M-30 39H30V59H-30Z', paw)] : [] }),
  ];
  return { leg: leg(colour), farleg: leg(shade(colour, 0.4)) };
}

/** A back with a pale belly. */
export const torso = (main: string, pale: string) =>
  part('M-76 -60Q-80 -104 -30 -104H30Q66 -104 64 -62Q60 -34 20 -36H-40Q-72 -34 -76 -60Z', main, {
    marks: [flat('M-60 -40Q0 -56 60 -44V-20H-60Z', pale)],
  });

/** A head with pointed ears. */
export const EARED =
  'M-16 -96Q-22 -130 -12 -170Q12 -160 26 -138H50Q66 -160 90 -168Q96 -130 90 -98Q84 -76 40 -62Q-4 -74 -16 -96Z';

export const fourlegged = {
  fox: {
    name: '三尾狐',
    plan: 'fourlegged',
    coat: ['#ee8a3a', '#fff0d8', '#c8452f'],
    draw([main, pale, gem]) {
      const tail = part('M0 0Q-46 -20 -36 -66Q-30 -90 -8 -98Q10 -66 14 -30Z', main, {
        marks: [flat('M-50 -62Q-20 -80 12 -62V-110H-50Z', pale)],
      });
      return {
        ...legs(main, 18, '#4a2f33'),
        tail: [-58, -28, 4].map((turn) => at(-58, -70, tail, 0.98, turn)),
        torso: [torso(main, pale)],
        head: [
          part(EARED, main, {
            marks: [
              flat('M-20 -96Q14 -92 38 -100Q64 -92 96 -98Q84 -50 40 -50Q-8 -56 -20 -96Z', pale),
              flat('M-6 -156L14 -138L-4 -130ZM82 -156L62 -138L82 -130Z', '#4a2f33'),
            ],
          }),
          eyes(40, -104, { gap: 48, mood: 'sly' }),
          flat(oval(42, -78, 7, 5), INK),
          flat('M40 -138Q34 -126 40 -118Q46 -126 40 -138Z', gem),
        ],
      };
    },
  },
  boar: {
    name: '鬃猪',
    plan: 'fourlegged',
    coat: ['#8a6350', '#e5a893', '#fff0d8'],
    draw: ([main, pale, gem]) => ({
      ...legs(main, 22, '#3a2a33'),
      tail: [tube('M-74 -78Q-94 -84 -88 -100', main, 8, 5)],
      torso: [
        part('M-84 -62Q-88 -118 -30 -120H30Q66 -114 64 -62Q60 -30 20 -30H-44Q-80 -30 -84 -62Z', main),
        part('M-66 -108L-60 -136L-44 -122L-34 -152L-16 -132L0 -164L14 -138L34 -166L44 -130L30 -92H-50Z', '#3f3040'),
      ],
      head: [
        part('M-12 -84Q-14 -126 36 -128Q90 -126 88 -80Q84 -36 40 -34Q-8 -38 -12 -84Z', main),
        part('M-10 -112Q-28 -128 -20 -144Q2 -142 12 -124ZM88 -110Q104 -128 96 -144Q76 -142 66 -124Z', main, {
          width: 6,
        }),
        eyes(40, -92, { radius: 14, gap: 50, white: '#ffe48a' }),
        ball(44, -58, 25, 17, pale),
        flat(oval(36, -58, 4, 6) + oval(53, -58, 4, 6), INK),
        filled('M8 -48Q-8 -56 -4 -80Q8 -66 22 -58ZM80 -48Q98 -56 94 -80Q80 -66 68 -58Z', gem, 5.5),
      ],
    }),
  },
  lion: {
    name: '守门石狮',
    plan: 'fourlegged',
    coat: ['#c3cdcb', '#5d7f8c', '#dd9c3c'],
    draw([main, pale, gem]) {
      const gold = '#f0b04a';
      const curl = (x: number, y: number) =>
        ball(x - 2, y, 18, 18, gem, {
          width: 6,
          marks: [line(`M${x - 8} ${y + 2}q0 -8 7 -8q8 0 6 8`, shade(gem, 0.55), 4.5)],
        });
      return {
        ...legs(main, 25),
        tail: [part('M-70 -70Q-104 -84 -96 -124Q-84 -112 -78 -128Q-66 -116 -58 -122Q-48 -96 -56 -74Z', gem)],
        torso: [torso(main, '#eef0e6')],
        head: [
          curl(-20, -84),
          curl(-22, -114),
          curl(-4, -142),
          curl(22, -158),
          curl(54, -158),
          curl(82, -142),
          curl(100, -114),
          curl(98, -84),
          part(
            'M-10 -100Q-8 -140 38 -140Q86 -140 88 -100Q98 -84 88 -64Q70 -46 38 -46Q6 -46 -10 -64Q-20 -84 -10 -100Z',
            main,
          ),
          filled('M-6 -76Q38 -62 84 -76Q82 -48 38 -46Q-2 -48 -6 -76Z', '#6b2a3a'),
          filled('M8 -72L14 -56L22 -69ZM56 -69L64 -56L70 -72Z', '#fff6e2', 3.5),
          filled(oval(40, -52, 9), gold, 4.5),
          eyes(38, -110, { radius: 16, gap: 50 }),
          part('M20 -92Q20 -102 39 -102Q58 -102 58 -92Q52 -80 39 -80Q26 -80 20 -92Z', pale, {
            width: 5.5,
            dx: 4,
            dy: -3,
          }),
          filled(oval(42, -34, 13), gold, 5.5),
          line('M42 -34V-25', INK, 4.5),
        ],
      };
    },
  },
  wolf: {
    name: '林狼',
    plan: 'fourlegged',
    coat: ['#7f93a8', '#eef3f2', '#4d6076'],
    draw: ([main, pale, gem]) => ({
      ...legs(main, 18, pale),
      tail: [
        part('M-60 -84Q-104 -84 -116 -46Q-108 -52 -104 -44Q-90 -30 -78 -40Q-72 -54 -52 -60Z', main, {
          marks: [flat('M-130 -66Q-100 -66 -84 -30H-130Z', pale)],
        }),
      ],
      torso: [torso(main, pale)],
      head: [
        part(
          'M-30 -74L-46 -88L-28 -96L-38 -116L-14 -116L20 -146L70 -146L96 -112L116 -108L104 -92L118 -78L94 -74L76 -54L40 -44L4 -52Z',
          gem,
        ),
        part(EARED, main, {
          marks: [
            flat('M-20 -92Q10 -84 26 -100L40 -92L54 -100Q72 -84 96 -92Q84 -50 40 -50Q-8 -56 -20 -92Z', pale),
            flat('M-6 -156L14 -138L-4 -130ZM82 -156L62 -138L82 -130Z', gem),
          ],
        }),
        eyes(40, -108, { gap: 48, white: '#ffe48a', brow: pale, browWidth: 9 }),
        flat('M30 -88H52L41 -76Z', INK),
        mouth(41, -68, 17),
      ],
    }),
  },
  hound: {
    name: '墓犬',
    plan: 'fourlegged',
    coat: ['#57506e', '#efe6d0', '#c08bff'],
    draw([main, pale, gem]) {
      const bone = (x: number) => line(`M${x} -94Q${x - 12} -70 ${x + 2} -48`, pale, 7);
      const flame = (x: number, y: number, scale: number) =>
        at(
          x,
          y,
          join(
            part('M0 0Q-26 -6 -22 -32Q-12 -26 -10 -34Q-6 -50 8 -60Q8 -44 20 -34Q28 -8 0 0Z', gem, { width: 6 }),
            flat('M2 -5Q-10 -8 -6 -20Q0 -16 4 -28Q14 -12 2 -5Z', '#f3e6ff'),
          ),
          scale,
        );
      return {
        ...legs(main, 16, pale),
        tail: [tube('M-70 -84Q-94 -92 -100 -112', pale, 8, 5), flame(-100, -108, 0.9)],
        torso: [
          flame(-42, -96, 0.9),
          flame(-8, -100, 1),
          part('M-76 -60Q-80 -104 -30 -104H30Q66 -104 64 -62Q60 -36 20 -44H-40Q-72 -40 -76 -60Z', main, {
            marks: [bone(-44), bone(-24), bone(-4)],
          }),
        ],
        head: [
          part(
            'M-14 -96Q-34 -124 -30 -160Q-6 -158 14 -138H60Q76 -158 100 -158Q104 -126 92 -98Q90 -70 62 -52H20Q-10 -70 -14 -96Z',
            main,
            {
              marks: [
                flat('M2 -104Q2 -132 40 -134Q78 -132 80 -104Q78 -84 62 -76V-40H18V-76Q4 -84 2 -104Z', pale),
                flat('M-18 -146L2 -132L-12 -118ZM90 -146L74 -132L88 -118Z', gem),
              ],
            },
          ),
          eyes(40, -108, { gap: 42, white: '#2a1f3a', pupil: gem, brow: INK }),
          flat('M34 -84L41 -94L48 -84Z', INK),
          mouth(41, -72, 17, { teeth: 3 }),
        ],
      };
    },
  },
} satisfies Figures;
