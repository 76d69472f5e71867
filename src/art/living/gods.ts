import { beasts } from './beasts';
import { friend } from './face';
import type { Figures } from './figure';
import { fourlegged, legs, torso } from './fourlegged';
import { mounts } from './mounts';
import { ball, filled, flat, INK, line, oval, part, tube } from './pens';
import { coils } from './serpents';

const smile = (x: number, y: number) => line(`M${x - 9} ${y}Q${x} ${y + 7} ${x + 9} ${y}`, INK, 4);

/** The twelve animals of the altar, by the picture names in their table. */
export const gods = {
  fengshen_p001: {
    name: '玄鼠',
    plan: 'fourlegged',
    coat: ['#7783b4', '#eceaf8', '#f2a8b8'],
    draw: ([main, pale, gem]) => ({
      ...legs(main, 17, gem),
      tail: [tube('M-66 -76Q-112 -84 -104 -124Q-96 -150 -76 -140', gem, 9, 5)],
      torso: [torso(main, pale)],
      head: [
        ...[-16, 94].map((x) => ball(x, -140, 30, 31, main, { marks: [flat(oval(x, -136, 18, 20), gem)] })),
        part('M-12 -104Q-10 -150 39 -150Q90 -150 90 -104Q86 -54 39 -50Q-8 -54 -12 -104Z', main, {
          marks: [flat('M-16 -76Q39 -104 94 -76V-40H-16Z', pale)],
        }),
        friend(39, -106, 50),
        filled('M32 -68H46V-54H32Z', '#fffdf4', 3.5),
        flat(oval(39, -82, 9, 7), '#d9637a'),
        line('M6 -78L-18 -84M6 -70L-16 -68M72 -78L96 -84M72 -70L94 -68', INK, 3),
      ],
    }),
  },
  fengshen_p002: {
    name: '青牛',
    plan: 'fourlegged',
    coat: ['#55aaa2', '#f6e4c6', '#f0b04a'],
    draw: ([main, pale, gem]) => ({
      ...legs(main, 25, '#2f4552'),
      tail: [
        tube('M-76 -84Q-104 -80 -100 -50', main, 8, 5),
        filled('M-108 -54Q-98 -62 -92 -52L-96 -26Q-114 -34 -108 -54Z', '#2f5f66'),
      ],
      torso: [
        part('M-84 -60Q-88 -118 -30 -118H30Q70 -114 68 -60Q62 -30 20 -30H-44Q-80 -30 -84 -60Z', main, {
          marks: [flat('M-70 -38Q0 -54 66 -42V-20H-70Z', pale)],
        }),
      ],
      head: [
        part('M8 -130Q-44 -134 -40 -184Q-22 -160 18 -160ZM70 -130Q122 -134 118 -184Q100 -160 60 -160Z', gem),
        part('M-2 -118Q-34 -126 -42 -106Q-28 -92 2 -98ZM80 -118Q112 -126 120 -106Q106 -92 76 -98Z', main, { width: 6 }),
        part('M-10 -104Q-12 -156 39 -156Q92 -156 88 -104Q84 -48 39 -44Q-6 -48 -10 -104Z', main),
        part('M8 -150Q16 -172 39 -170Q62 -172 70 -150Q60 -130 52 -142Q40 -122 28 -142Q18 -130 8 -150Z', '#2f5f66', {
          width: 6,
        }),
        friend(39, -108, 50),
        ball(39, -66, 33, 21, pale),
        flat(oval(27, -72, 4, 5) + oval(51, -72, 4, 5), INK),
        line('M30 -60Q39 -42 48 -60', INK, 13),
        line('M30 -60Q39 -42 48 -60', gem, 6),
      ],
    }),
  },
  fengshen_p003: {
    name: '白虎',
    plan: 'fourlegged',
    coat: ['#f7f8fd', '#f2a8b8', '#3c4a66'],
    draw([main, pale, gem]) {
      const snow = { dark: '#c3c8de' };
      const stripes = 'M-58 -110V-84M-38 -110V-78M-18 -110V-82';
      return {
        ...legs(main, 23, gem),
        tail: [tube('M-66 -80Q-104 -84 -100 -120Q-96 -142 -78 -138', main, 13, 6), line('M-84 -140L-76 -136', gem, 12)],
        torso: [
          part('M-80 -60Q-84 -108 -30 -108H30Q68 -106 66 -62Q60 -32 20 -34H-44Q-76 -32 -80 -60Z', main, {
            ...snow,
            marks: [line(stripes, gem, 8)],
          }),
        ],
        head: [
          ...[-8, 86].map((x) => ball(x, -148, 21, 21, main, { ...snow, marks: [flat(oval(x, -144, 11), pale)] })),
          part(
            'M-18 -100Q-14 -156 39 -156Q92 -156 96 -100Q104 -78 92 -70Q76 -44 39 -44Q2 -44 -14 -70Q-26 -78 -18 -100Z',
            main,
            {
              ...snow,
              marks: [
                line(
                  'M24 -144H54M28 -132H50M39 -150V-126M-30 -92L-6 -88M-26 -76L-6 -76M108 -92L84 -88M104 -76L84 -76',
                  gem,
                  6,
                ),
              ],
            },
          ),
          friend(39, -102, 50),
          flat('M28 -84H50L39 -72Z', '#c8617a'),
          line('M25 -66Q32 -58 39 -67Q46 -58 53 -66', INK, 4),
        ],
      };
    },
  },
  fengshen_p004: { ...beasts.animal_008, name: '玉兔', coat: ['#dff5ea', '#f3a9b4', '#3fb6a0'] },
  fengshen_p005: { ...beasts.animal_005, name: '苍龙', coat: ['#5a96dc', '#eef6ff', '#2f5fae'] },
  fengshen_p006: {
    name: '腾蛇',
    plan: 'serpent',
    coat: ['#74bf5e', '#f8f4c6', '#d8503a'],
    draw([main, pale, gem]) {
      const { tail, coil, neck } = coils(main);
      return {
        tail,
        coil: [...coil, line('M8 -20Q30 -14 52 -22', pale, 8)],
        neck: [...neck, line('M-40 -96Q-48 -84 -30 -72', pale, 8)],
        head: [
          line('M28 -98V-80M28 -82L18 -70M28 -82L38 -70', gem, 5),
          part('M-32 -126Q-38 -172 22 -174Q80 -172 84 -130Q80 -94 26 -94Q-26 -94 -32 -126Z', main, {
            marks: [flat('M-40 -114Q26 -100 94 -114V-80H-40Z', pale)],
          }),
          part('M26 -184Q12 -168 26 -150Q40 -168 26 -184Z', gem, { width: 5.5, dx: 4, dy: -3 }),
          friend(26, -130, 54),
          smile(27, -107),
        ],
      };
    },
  },
  fengshen_p007: { ...mounts.unicorn, name: '赤骥', coat: ['#e05f47', '#ffe9d2', '#5b3a52'] },
  fengshen_p008: {
    name: '金羊',
    plan: 'fourlegged',
    coat: ['#ffe3a0', '#fff4dc', '#c98a3c'],
    draw([main, pale, gem]) {
      const wool = { dark: '#e0ac5c' };
      const curls = 'M-66 -74q10 -14 20 0M-38 -90q10 -14 20 0M-34 -58q10 -14 20 0M-6 -74q10 -14 20 0';
      const horns = 'M12 -136Q-34 -152 -38 -114Q-36 -84 -12 -92M66 -136Q112 -152 116 -114Q114 -84 90 -92';
      return {
        ...legs(pale, 17, '#6b4a3a'),
        tail: [ball(-82, -86, 17, 15, main, wool)],
        torso: [
          part('M-84 -64Q-92 -112 -34 -114H30Q68 -110 66 -64Q60 -32 20 -32H-44Q-80 -32 -84 -64Z', main, {
            ...wool,
            marks: [line(curls, wool.dark, 5)],
          }),
        ],
        head: [
          part('M-2 -106Q-4 -150 39 -150Q82 -150 80 -106Q76 -50 39 -46Q2 -50 -2 -106Z', pale, { dark: '#dcbfa4' }),
          tube(horns, gem, 17),
          friend(39, -102, 44),
          flat(oval(39, -74, 8, 5.5), INK),
          smile(39, -65),
          part(
            'M4 -134Q-8 -150 10 -158Q14 -176 39 -170Q64 -176 68 -158Q86 -150 74 -134Q64 -122 54 -132Q39 -118 24 -132Q14 -122 4 -134Z',
            main,
            wool,
          ),
        ],
      };
    },
  },
  fengshen_p009: {
    name: '灵猿',
    plan: 'fourlegged',
    coat: ['#b9794a', '#ffe4c8', '#f0b04a'],
    draw: ([main, pale, gem]) => ({
      ...legs(main, 17, pale),
      tail: [tube('M-64 -76Q-110 -80 -106 -122Q-100 -152 -78 -142Q-66 -130 -80 -122', main, 11, 5)],
      torso: [torso(main, pale)],
      head: [
        ball(-14, -104, 20, 22, pale),
        ball(92, -104, 20, 22, pale),
        part(
          'M-12 -104Q-14 -146 14 -156Q24 -176 44 -170Q40 -164 50 -160Q92 -150 90 -104Q86 -50 39 -48Q-8 -50 -12 -104Z',
          main,
          {
            marks: [
              flat(
                'M2 -106Q2 -134 24 -134Q36 -134 39 -126Q42 -134 54 -134Q76 -134 76 -106Q84 -56 39 -54Q-6 -56 2 -106Z',
                pale,
              ),
            ],
          },
        ),
        line('M-8 -136Q39 -156 86 -136', INK, 16),
        line('M-8 -136Q39 -156 86 -136', gem, 8),
        friend(39, -104, 46),
        flat(oval(34, -82, 3, 2.5) + oval(44, -82, 3, 2.5), INK),
        line('M22 -70Q39 -56 56 -70', INK, 4),
      ],
    }),
  },
  fengshen_p010: {
    ...beasts.animal_004,
    name: '彩鸡',
    coat: ['#f7ead2', '#f0b04a', '#3fa08c'],
    draw(coat) {
      const { body, ...others } = beasts.animal_004.draw(coat);
      const comb = 'M-24 -146Q-38 -176 -16 -178Q-12 -198 6 -186Q24 -200 30 -178Q50 -176 34 -146Z';
      const wattle = 'M4 -76Q-6 -52 6 -48Q10 -54 14 -48Q28 -52 20 -76Z';
      return { ...others, body: [part(comb, '#e2503a'), ...body.slice(2), part(wattle, '#e2503a', { width: 5 })] };
    },
  },
  fengshen_p011: { ...beasts.animal_003, name: '天犬', coat: ['#e9b56c', '#fff8e8', '#b9763a'] },
  fengshen_p012: { ...fourlegged.boar, name: '铁豕', coat: ['#8d9bb0', '#f2bcae', '#fff0d8'] },
} satisfies Figures;
