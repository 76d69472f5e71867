import { eyes } from './face';
import type { Figures } from './figure';
import { ball, filled, flat, INK, leaf, line, oval, part, type Shape, tube } from './pens';

/** The body of a snake in three parts, which move one after another. */
export const coils = (colour: string): Record<'tail' | 'coil' | 'neck', Shape[]> => ({
  tail: [tube('M-92 -40Q-96 -14 -62 -16Q-10 -18 30 -20', colour, 18.7)],
  coil: [tube('M-40 -20Q20 -2 62 -22Q84 -44 40 -54Q-10 -60 -30 -78', colour, 34)],
  neck: [tube('M-22 -62Q-50 -92 -20 -112Q0 -122 12 -128', colour, 32.3)],
});

export const serpents = {
  viper: {
    name: '竹节蛇',
    plan: 'serpent',
    coat: ['#a9cf45', '#f0f4b8', '#4f8f3f'],
    draw([main, pale, gem]) {
      const { tail, coil, neck } = coils(main);
      return {
        tail,
        coil: [...coil, line('M-6 -16L-2 -2M44 -42L50 -64M28 -28L34 -12', gem, 6)],
        neck: [...neck, line('M-44 -84L-26 -92', gem, 6)],
        head: [
          leaf(-6, -138, 52, 16, -62, gem),
          leaf(0, -150, 50, 15, -22, gem),
          part('M-24 -124Q-30 -166 16 -170Q54 -170 76 -134Q82 -106 42 -104Q-10 -100 -24 -124Z', main, {
            marks: [flat('M-20 -118Q30 -126 82 -122V-96H-20Z', pale)],
          }),
          eyes(26, -140, { white: '#ffe07a' }),
          line('M10 -114Q44 -108 74 -124'),
          filled('M30 -112L35 -96L41 -112ZM54 -115L60 -100L64 -118Z', '#fff6e2', 3.5),
          line('M76 -120Q92 -116 96 -104M84 -116L98 -120', '#c8452f'),
        ],
      };
    },
  },
  centipede: {
    name: '百足',
    plan: 'serpent',
    coat: ['#9c4a5a', '#f0a24a', '#ffe07a'],
    draw([main, pale, gem]) {
      const joints = [
        -84, -26, -62, -18, -36, -22, -8, -18, 22, -20, 50, -28, 62, -50, 40, -70, 10, -76, -18, -88, -26, -112,
      ];
      const rings = (from: number, to: number) => {
        const shapes: Shape[] = [];
        const each = (draw: (x: number, y: number, i: number) => void) => {
          for (let i = from; i < to; i++) draw(joints[2 * i], joints[2 * i + 1], i);
        };
        each((x, y, i) => {
          const d =
            i < 6
              ? `M${x - 4} ${y + 22}L${x} ${y}L${x + 5} ${y - 22}`
              : `M${x + 18} ${y + 10}L${x} ${y}L${x - 20} ${y - 8}`;
          shapes.push(line(d, INK, 11), line(d, pale, 4.5));
        });
        each((x, y, i) => {
          shapes.push(ball(x, y, 14 + i * 0.8, 13 + i * 0.8, main, { width: 6, dx: 5, dy: -5 }));
        });
        return shapes;
      };
      const feelers = 'M-4 -158Q-16 -188 -44 -186M26 -158Q42 -190 70 -184';
      return {
        tail: rings(0, 4),
        coil: rings(3, 8),
        neck: rings(7, 11),
        head: [
          line(feelers, INK, 13),
          line(feelers, pale, 5),
          part('M-38 -132Q-38 -168 10 -170Q58 -168 58 -130Q54 -98 10 -96Q-34 -98 -38 -132Z', main),
          filled('M-8 -106Q-24 -92 -6 -76Q0 -86 8 -100ZM32 -106Q48 -92 28 -76Q22 -86 14 -100Z', pale, 5.5),
          eyes(12, -132, { radius: 17, gap: 46, white: gem }),
        ],
      };
    },
  },
  jiao: {
    name: '寒潭小蛟',
    plan: 'serpent',
    coat: ['#7fc6ee', '#eaf8ff', '#3f78b8'],
    draw([main, pale, gem]) {
      const { tail, coil, neck } = coils(main);
      const horn = '#f4dfa4';
      const whiskers = 'M72 -108Q92 -96 98 -74M46 -102Q44 -86 56 -72';
      return {
        tail: [part('M-86 -40L-104 -66L-82 -62L-72 -82L-66 -34Z', gem, { width: 6 }), ...tail],
        coil: [...coil, line('M8 -20Q30 -14 52 -22', pale, 7)],
        neck: [
          part('M-52 -92L-84 -108L-62 -118L-84 -142L-50 -138L-20 -104Z', gem, { width: 6 }),
          ...neck,
          line('M-40 -96Q-48 -84 -30 -72', pale, 7),
        ],
        head: [
          tube('M0 -152Q-10 -178 -26 -188M-6 -172L8 -186', horn, 9, 5),
          tube('M34 -154Q40 -180 56 -190M42 -174L28 -188', horn, 9, 5),
          part('M-26 -126Q-30 -164 18 -166Q56 -164 62 -138Q90 -136 86 -112Q78 -98 42 -100Q-16 -98 -26 -126Z', main, {
            marks: [flat('M-20 -114Q30 -120 92 -116V-90H-20Z', pale)],
          }),
          eyes(22, -136),
          flat(oval(74, -124, 4), INK),
          line('M28 -110Q56 -106 80 -114'),
          line(whiskers, INK, 8),
          line(whiskers, horn, 3.5),
        ],
      };
    },
  },
} satisfies Figures;
