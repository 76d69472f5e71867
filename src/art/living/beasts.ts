import { legs as claws } from './crawlers';
import { friend } from './face';
import type { Figures } from './figure';
import { EARED, legs as paws, torso } from './fourlegged';
import { at, ball, filled, flat, INK, leaf, light, line, oval, part, shade, tube } from './pens';
import { coils } from './serpents';

const smile = (x: number, y: number) => line(`M${x - 8} ${y}q4 6 8 0q4 6 8 0`, INK, 4);

/** The beasts that follow the hero, by the codes of their table. */
export const beasts = {
  animal_001: {
    name: '灵狐',
    plan: 'fourlegged',
    coat: ['#fdf4e6', '#f3b6a0', '#3fb6a0'],
    draw([main, pale, gem]) {
      const snow = { dark: '#cdbfd0' };
      const tail = part('M0 0Q-46 -20 -36 -66Q-30 -90 -8 -98Q10 -66 14 -30Z', main, {
        ...snow,
        marks: [flat('M-50 -70Q-20 -84 12 -70V-110H-50Z', gem)],
      });
      return {
        ...paws(main, 18, gem),
        tail: [at(-58, -70, tail, 1.02, -52), at(-58, -70, tail, 1.08, -14)],
        torso: [torso(main, '#ffffff')],
        head: [
          part(EARED, main, {
            ...snow,
            marks: [flat('M-6 -156L14 -138L-4 -130ZM82 -156L62 -138L82 -130Z', pale)],
          }),
          friend(40, -102, 48),
          flat(oval(42, -84, 6, 4.5), INK),
          smile(42, -78),
          flat('M40 -144Q30 -130 40 -118Q50 -130 40 -144Z', gem),
        ],
      };
    },
  },
  animal_002: {
    name: '玄龟',
    plan: 'crawler',
    coat: ['#4f8f86', '#f2e3b4', '#8fc48a'],
    joints: { head: [40, -60] },
    draw: ([main, pale, gem]) => ({
      ...claws({ pairs: 2, colour: gem, high: 4, wide: 78, hip: -30, width: 22 }),
      tail: [tube('M-70 -34Q-92 -30 -100 -20', gem, 12, 6)],
      body: [
        part('M-82 -40Q-84 -136 -6 -138Q74 -136 72 -40Q30 -24 -6 -24Q-44 -24 -82 -40Z', main, {
          marks: [
            line(
              'M-6 -140V-112M-34 -100L-6 -112L22 -100V-72L-6 -60L-34 -72ZM-34 -100L-66 -116M22 -100L54 -116M-34 -72L-72 -58M22 -72L60 -58M-6 -60V-40',
              shade(main, 0.45),
              6,
            ),
            flat('M-60 -140Q-10 -116 50 -134V-150H-60Z', light(main, 0.4)),
          ],
        }),
        part('M-88 -46Q-6 -20 78 -46L76 -28Q-6 -4 -86 -28Z', pale, { width: 6 }),
      ],
      head: [
        part('M12 -80Q10 -132 60 -134Q112 -132 110 -78Q106 -36 60 -34Q14 -38 12 -80Z', gem),
        friend(64, -86),
        smile(65, -60),
      ],
    }),
  },
  animal_003: {
    name: '苍狼',
    plan: 'fourlegged',
    coat: ['#7f9cc4', '#f4f7fa', '#4d6796'],
    draw: ([main, pale, gem]) => ({
      ...paws(main, 19, pale),
      tail: [
        part('M-58 -84Q-116 -92 -112 -140Q-96 -134 -92 -146Q-66 -132 -50 -100Z', main, {
          marks: [flat('M-130 -118Q-100 -112 -80 -128V-160H-130Z', pale)],
        }),
      ],
      torso: [torso(main, pale)],
      head: [
        part(
          'M-24 -72L-34 -90L-18 -98L-24 -118L0 -118L38 -140L78 -118L102 -118L96 -98L112 -90L98 -72L78 -54L40 -46L4 -54Z',
          gem,
        ),
        part(EARED, main, {
          marks: [
            flat('M-20 -92Q14 -80 28 -108L40 -98L52 -108Q66 -80 98 -92Q84 -50 40 -50Q-8 -56 -20 -92Z', pale),
            flat('M-6 -156L14 -138L-4 -130ZM82 -156L62 -138L82 -130Z', '#e9b3c0'),
          ],
        }),
        friend(40, -104, 50),
        flat('M32 -88H50L41 -78Z', INK),
        smile(41, -74),
        filled('M28 -46H54L41 -26Z', '#c8452f', 5),
      ],
    }),
  },
  animal_004: {
    name: '赤凤',
    plan: 'flyer',
    coat: ['#e8563f', '#ffd45e', '#f79a3e'],
    draw: ([main, pale, gem]) => ({
      wing: [
        part(
          'M14 -110Q46 -162 108 -160Q98 -146 108 -132Q94 -128 98 -110Q82 -110 80 -92Q62 -96 54 -76Q34 -74 14 -72Z',
          main,
          {
            marks: [flat('M116 -170Q66 -130 70 -70H116Z', gem), flat('M120 -170Q94 -140 100 -90H120Z', pale)],
          },
        ),
      ],
      tail: [
        leaf(-4, -60, 74, 18, 214, gem),
        leaf(14, -60, 74, 18, 146, gem),
        leaf(4, -58, 82, 20, 180, main),
        filled(oval(4, 6, 9) + oval(-42, -6, 8) + oval(52, -6, 8), pale, 5),
      ],
      body: [
        line('M-4 -154Q-16 -176 -8 -190M6 -156Q6 -180 18 -194M16 -152Q30 -168 42 -172', INK, 14),
        line('M-4 -154Q-16 -176 -8 -190M6 -156Q6 -180 18 -194M16 -152Q30 -168 42 -172', pale, 5.5),
        part('M-46 -104Q-48 -158 4 -158Q56 -158 54 -104Q52 -48 4 -44Q-44 -48 -46 -104Z', main, {
          marks: [flat('M-30 -58Q4 -86 40 -58V-30H-30Z', pale)],
        }),
        friend(8, -112, 46, '#ffd45e'),
        part('M0 -100Q12 -106 24 -100Q24 -86 12 -78Q0 -86 0 -100Z', pale, { width: 5, dx: 4, dy: -3 }),
      ],
    }),
  },
  animal_005: {
    name: '青龙',
    plan: 'serpent',
    coat: ['#4fb69a', '#f6efc8', '#2f7f8c'],
    draw([main, pale, gem]) {
      const { tail, coil, neck } = coils(main);
      const horn = '#f4c96a';
      return {
        tail: [part('M-84 -40L-108 -60L-86 -62L-80 -84L-64 -38Z', gem, { width: 6 }), ...tail],
        coil: [...coil, line('M8 -20Q30 -14 52 -22', pale, 8)],
        neck: [
          part('M-50 -90L-82 -104L-62 -116L-82 -138L-50 -136L-20 -104Z', gem, { width: 6 }),
          ...neck,
          line('M-40 -96Q-48 -84 -30 -72', pale, 8),
        ],
        head: [
          tube('M-6 -156Q-14 -176 -28 -184', horn, 10, 5),
          tube('M40 -158Q46 -178 60 -186', horn, 10, 5),
          part('M-34 -126Q-38 -170 18 -172Q68 -170 74 -136Q96 -130 90 -110Q78 -94 34 -94Q-26 -96 -34 -126Z', main, {
            marks: [flat('M-30 -112Q30 -104 100 -118V-80H-30Z', pale)],
          }),
          friend(20, -134, 46),
          flat(oval(78, -122, 3.5), INK),
          smile(54, -108),
        ],
      };
    },
  },
  animal_006: {
    name: '山猫',
    plan: 'fourlegged',
    coat: ['#d9a468', '#fdf1dc', '#7a4a36'],
    draw: ([main, pale, gem]) => ({
      ...paws(main, 21, pale),
      tail: [
        part('M-62 -86Q-92 -88 -96 -118Q-82 -128 -68 -116Q-64 -106 -52 -100Z', main, {
          marks: [flat('M-110 -106Q-90 -100 -64 -116V-140H-110Z', gem)],
        }),
      ],
      torso: [
        torso(main, pale),
        flat(oval(-48, -86, 7, 5) + oval(-28, -78, 6, 5) + oval(-12, -90, 7, 5) + oval(-56, -68, 5, 4), gem),
      ],
      head: [
        line('M-10 -164L-15 -182M90 -164L95 -182', INK, 8),
        part(
          'M-16 -96Q-22 -130 -10 -168Q12 -162 26 -142H54Q68 -162 90 -168Q102 -130 96 -98L112 -84L92 -78Q76 -50 40 -50Q4 -50 -12 -78L-32 -84Z',
          main,
          {
            marks: [
              flat('M-40 -80Q10 -96 40 -80Q70 -96 120 -80V-40H-40Z', pale),
              flat('M-4 -154L14 -140L-2 -132ZM84 -154L66 -140L82 -132Z', gem),
              line('M32 -146V-128M40 -150V-130M48 -146V-128', gem, 5),
            ],
          },
        ),
        friend(40, -104, 48),
        flat('M33 -86H48L40.5 -78Z', '#c8617a'),
        smile(41, -74),
        line('M0 -80L-16 -76M0 -72L-14 -64M82 -80L98 -76M82 -72L96 -64', INK, 3),
      ],
    }),
  },
  animal_007: {
    name: '白鹿',
    plan: 'fourlegged',
    coat: ['#fbf3e4', '#f1c6a8', '#d9a24a'],
    draw([main, pale, gem]) {
      const snow = { dark: '#cfbfc0' };
      const antlers = 'M18 -152Q8 -176 -12 -186M10 -172L16 -196M60 -152Q70 -176 90 -186M68 -172L62 -196';
      return {
        ...paws(main, 15, '#8a6a55'),
        tail: [part('M-66 -92Q-92 -100 -90 -120Q-70 -122 -58 -100Z', main, snow)],
        torso: [
          part('M-76 -60Q-80 -104 -30 -104H30Q66 -104 64 -62Q60 -34 20 -36H-40Q-72 -34 -76 -60Z', main, {
            ...snow,
            marks: [flat(oval(-50, -88, 6) + oval(-30, -80, 5) + oval(-14, -90, 6) + oval(-56, -70, 4), pale)],
          }),
        ],
        head: [
          line(antlers, INK, 19),
          line(antlers, gem, 8),
          part('M-4 -128Q-34 -148 -42 -134Q-34 -112 -2 -112ZM82 -128Q112 -148 120 -134Q112 -112 80 -112Z', main, {
            ...snow,
            width: 6,
          }),
          part('M-6 -108Q-8 -158 39 -160Q86 -158 84 -108Q82 -60 39 -56Q-2 -60 -6 -108Z', main, {
            ...snow,
            marks: [flat('M8 -72Q40 -94 72 -72V-40H8Z', pale)],
          }),
          friend(40, -106, 46),
          flat(oval(41, -80, 8, 5.5), INK),
          smile(41, -72),
          filled('M39 -146L46 -136L39 -126L32 -136Z', '#3fb6a0', 4),
        ],
      };
    },
  },
  animal_008: {
    name: '灵兔',
    plan: 'hopper',
    coat: ['#fdf3f0', '#f3a9b4', '#7f9fe0'],
    joints: { crown: [8, -116] },
    draw([main, pale, gem]) {
      const snow = { dark: '#cfc0d6' };
      const ear = part('M-15 0Q-24 -60 -2 -84Q20 -60 15 0Z', main, {
        ...snow,
        marks: [flat(oval(1, -36, 7, 30), pale)],
      });
      return {
        crown: [at(-18, -118, ear, 1, -14), at(34, -118, ear, 1, 16)],
        feet: [ball(-30, -12, 26, 13, main, snow), ball(42, -12, 26, 13, main, snow)],
        body: [
          ball(-62, -38, 17, 16, main, snow),
          part('M-58 -52Q-56 -92 4 -92Q68 -92 68 -52Q66 -10 4 -10Q-54 -10 -58 -52Z', main, snow),
          part('M-50 -92Q-52 -140 8 -142Q70 -140 68 -92Q64 -50 8 -50Q-46 -50 -50 -92Z', main, snow),
          friend(12, -94, 48),
          flat('M6 -78H20L13 -71Z', '#d9637a'),
          smile(13, -68),
          part('M-26 -56Q8 -36 46 -56L42 -42Q8 -24 -22 -42Z', gem, { width: 5.5 }),
          filled(oval(10, -36, 9), '#ffd45e', 5),
        ],
      };
    },
  },
  panda: {
    name: '团团',
    plan: 'hopper',
    coat: ['#fffaf0', '#2b3444', '#d9583f'],
    joints: { crown: [8, -132] },
    draw([main, dark, gem]) {
      const snow = { dark: '#cfc8d6' };
      const patch = (x: number, turn: number) => at(x, -94, flat(oval(0, 0, 15, 20), dark), 1, turn);
      return {
        crown: [ball(-38, -136, 18, 17, dark), ball(56, -136, 18, 17, dark)],
        feet: [ball(-30, -12, 27, 14, dark), ball(44, -12, 27, 14, dark)],
        body: [
          part('M-58 -52Q-56 -92 4 -92Q68 -92 68 -52Q66 -8 4 -8Q-54 -8 -58 -52Z', main, {
            ...snow,
            marks: [flat('M-80 -70Q4 -30 90 -70V-110H-80Z', dark)],
          }),
          part('M-58 -94Q-60 -148 8 -150Q78 -148 76 -94Q70 -46 8 -46Q-52 -46 -58 -94Z', main, snow),
          patch(-16, 24),
          patch(40, -24),
          ...[-13, 39].flatMap((x) => [
            flat(oval(x, -96, 10, 13), '#ffffff'),
            flat(oval(x + 1, -95, 8, 11), INK),
            flat(oval(x + 4, -100, 3.6), '#ffffff'),
            flat(oval(x - 1, -90, 2.4), '#8fd9ff'),
          ]),
          flat(oval(12, -78, 7, 5), INK),
          smile(12, -70),
          flat(oval(-34, -74, 8, 5) + oval(58, -74, 8, 5), '#ff9d85', 0.65),
          part('M-30 -50Q8 -34 50 -50L46 -36Q8 -20 -26 -36Z', gem, { width: 5.5 }),
          ball(-48, -36, 15, 20, dark),
          ball(58, -36, 15, 20, dark),
        ],
      };
    },
  },
  animal_009: {
    name: '雷鹰',
    plan: 'flyer',
    coat: ['#5b6fb8', '#fdf6e4', '#ffd45e'],
    draw: ([main, pale, gem]) => ({
      wing: [
        part(
          'M14 -112Q54 -160 112 -150Q98 -138 104 -124Q90 -122 92 -104Q76 -106 72 -88Q54 -92 46 -74Q28 -74 14 -70Z',
          main,
          {
            marks: [
              flat('M120 -160Q76 -128 72 -60H120Z', shade(main, 0.4)),
              flat('M66 -134L48 -114H58L52 -98L70 -120H60Z', gem),
            ],
          },
        ),
      ],
      tail: [leaf(-6, -58, 58, 16, 202, main), leaf(14, -58, 58, 16, 158, main), leaf(4, -56, 62, 16, 180, pale)],
      body: [
        part(
          'M-46 -104Q-50 -146 -26 -158L-30 -178L-6 -164L6 -184L18 -164L38 -176L36 -156Q58 -144 54 -104Q52 -48 4 -44Q-44 -48 -46 -104Z',
          main,
          {
            marks: [
              flat('M-60 -92Q-30 -140 6 -122Q40 -140 70 -92V-80Q40 -60 4 -66Q-30 -60 -60 -80Z', pale),
              flat('M-26 -58Q4 -76 36 -58V-30H-26Z', pale),
            ],
          },
        ),
        friend(8, -108, 46),
        part('M-2 -96Q12 -104 26 -94Q26 -78 14 -68Q10 -82 -2 -96Z', gem, { width: 5, dx: 4, dy: -3 }),
        filled('M14 -158L-2 -140H7L2 -129L16 -147H7Z', gem, 4),
      ],
    }),
  },
} satisfies Figures;
