import { at, ball, filled, flat, join, leaf, line, oval, part, type Shape } from '#art/living/pens';

const turned = (count: number, shape: (i: number) => Shape, from = 0) =>
  join(...Array.from({ length: count }, (_, i) => at(0, 0, shape(i), 1, from + (360 / count) * i)));

export const wood: Record<string, () => Shape> = {
  willowleaf: () =>
    join(
      part('M0 -40Q15 -8 0 40Q-15 -8 0 -40Z', '#8fdc7a', { dark: '#2f8f6a', dx: 7, dy: 0, width: 4 }),
      line('M0 -26V30', '#2f8f6a', 2.5),
    ),
  /** A ring of tendrils on the ground. */
  vines: () =>
    turned(7, () =>
      join(
        line('M16 0C54 -44 104 -26 108 14C110 40 80 46 74 26', '#14202c', 15),
        line('M16 0C54 -44 104 -26 108 14C110 40 80 46 74 26', '#2f7a4a', 9),
        line('M22 -4C56 -40 100 -24 105 10', '#5fb36a', 3.5),
        at(66, -30, leaf(0, 0, 36, 16, -20, '#8fcf5a')),
        at(104, -4, leaf(0, 0, 32, 15, 62, '#b9ec72')),
      ),
    ),
  bud: () =>
    join(
      at(0, 12, leaf(0, 0, 40, 18, -74, '#5fb36a')),
      at(0, 12, leaf(0, 0, 40, 18, 74, '#5fb36a')),
      ball(0, -4, 23, 26, '#f7a3c0', { dark: '#c9527e', dx: 7, dy: -5, width: 4.5 }),
      line('M-12 -22Q-2 -4 -8 18M12 -22Q2 -4 8 18', '#c9527e', 3),
      filled('M-22 8Q-14 2 -8 12Q0 2 8 12Q14 2 22 8Q16 30 0 30Q-16 30 -22 8Z', '#3f9a5a', 4),
    ),
  seed: () => ball(0, 0, 9, 13, '#ffd98a', { dark: '#c9527e', dx: 4, dy: 0, width: 3.5 }),
  bee: () =>
    join(
      filled('M-8 -6Q-46 -34 -44 -4Q-40 16 -8 6ZM8 -6Q46 -34 44 -4Q40 16 8 6Z', '#e9fbff', 3.5),
      ball(0, 8, 21, 27, '#ffd045', { dark: '#d98a26', dx: 6, dy: -4, width: 4.5 }),
      line('M-18 2Q0 8 18 2M-18 16Q0 22 18 16', '#4a3521', 7),
      filled('M-4 34L0 46L4 34Z', '#4a3521', 2.5),
      ball(0, -20, 15, 12, '#4a3521', { width: 4 }),
      flat(oval(-7, -24, 4) + oval(7, -24, 4), '#fff'),
    ),
  lotus: () => {
    const petal = (colour: string, dark: string, reach: number, wide: number) =>
      part(`M0 -20Q${wide} ${-reach * 0.6} 0 ${-reach}Q${-wide} ${-reach * 0.6} 0 -20Z`, colour, {
        ...{ dark, dx: 10, dy: 0, width: 5 },
      });
    return join(
      turned(8, () => petal('#7fe0c4', '#2f8f86', 126, 46)),
      turned(8, () => petal('#c9f7e4', '#5fc4ac', 94, 38), 22.5),
      turned(6, () => petal('#fff6fa', '#f0b0c8', 62, 28)),
      ball(0, 0, 17, 17, '#ffe07a', { dark: '#e0a030', dx: 4, dy: -4, width: 4.5 }),
    );
  },
  /** A knot of lightning. */
  flare: () =>
    join(
      filled('M0 -24L6 -7L24 0L6 7L0 24L-6 7L-24 0L-6 -7Z', '#e6fffb', 3.5),
      flat('M0 -12L3 -3L12 0L3 3L0 12L-3 3L-12 0L-3 -3Z', '#fff'),
    ),
};
