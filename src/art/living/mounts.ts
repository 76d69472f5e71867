import { beasts } from './beasts';
import { friend } from './face';
import type { Figures } from './figure';
import { legs, torso } from './fourlegged';
import { filled, flat, INK, line, oval, part, type Shape, tube } from './pens';

/** A horse's head with a pale muzzle. */
const muzzle = (main: string, pale: string): Shape[] => [
  part('M-6 -108Q-8 -158 39 -160Q86 -158 84 -108Q82 -54 39 -50Q-2 -54 -6 -108Z', main, {
    marks: [flat('M-10 -76Q40 -100 90 -76V-40H-10Z', pale)],
  }),
  friend(40, -108, 46),
  flat(oval(32, -72, 3.5, 4.5) + oval(50, -72, 3.5, 4.5), INK),
  line('M32 -61Q41 -55 50 -61', INK, 4),
];

/** What the hero rides, by the codes of the fashions. */
export const mounts = {
  donkey: {
    name: '小毛驴',
    plan: 'fourlegged',
    coat: ['#a2958f', '#f6ead6', '#574a4d'],
    draw: ([main, pale, gem]) => ({
      ...legs(main, 18, gem),
      tail: [
        tube('M-68 -86Q-94 -84 -96 -58', main, 8, 5),
        filled('M-102 -62Q-96 -70 -88 -62L-92 -36Q-106 -40 -102 -62Z', gem),
      ],
      torso: [torso(main, pale)],
      head: [
        part('M8 -142Q-18 -194 0 -210Q28 -196 30 -148ZM50 -148Q54 -196 80 -210Q98 -194 72 -142Z', main, {
          marks: [flat('M14 -150Q-4 -186 4 -200Q20 -186 24 -152ZM56 -152Q60 -186 76 -200Q84 -186 66 -150Z', pale)],
        }),
        ...muzzle(main, pale),
        part('M22 -160L30 -178L40 -164L50 -180L58 -160Q52 -140 40 -134Q28 -140 22 -160Z', gem, { width: 6 }),
      ],
    }),
  },
  deer: { ...beasts.animal_007, name: '青莲灵驹', coat: ['#8fb8ea', '#f2f8ff', '#fff0c8'] },
  unicorn: {
    name: '赤霄灵驹',
    plan: 'fourlegged',
    coat: ['#e8634c', '#ffe9d2', '#ffd45e'],
    draw: ([main, pale, gem]) => ({
      ...legs(main, 18, gem),
      tail: [part('M-60 -92Q-104 -118 -116 -78Q-120 -50 -104 -34Q-102 -58 -86 -58Q-88 -76 -58 -70Z', gem)],
      torso: [torso(main, pale)],
      head: [
        part('M36 -156Q-10 -176 -30 -140Q-48 -104 -34 -62Q-22 -76 -12 -70Q-10 -84 6 -88L30 -140Z', gem),
        part('M2 -138Q-10 -168 6 -178Q24 -166 28 -148ZM54 -150Q62 -168 78 -178Q90 -166 78 -138Z', main, { width: 6 }),
        ...muzzle(main, pale),
        part('M32 -146L42 -212L54 -146Q42 -138 32 -146Z', pale, {
          width: 6,
          marks: [line('M30 -160L56 -168M34 -180L54 -188', gem, 5)],
        }),
      ],
    }),
  },
  'sea-turtle': { ...beasts.animal_002, name: '玄冥灵驹', coat: ['#5a6fb0', '#dfe9ff', '#86c9d8'] },
  tiger: { ...beasts.animal_006, name: '紫电灵驹', coat: ['#a988e6', '#fbf3ff', '#54398c'] },
  'double-dragon': { ...beasts.animal_005, name: '太初灵驹', coat: ['#f0b84e', '#fff6da', '#d9583f'] },
} satisfies Figures;
