import { flat, join, oval, part, type Shape } from '#art/living/pens';

const jade = { dark: '#2b8f86', dx: 6, dy: -4, width: 5 };

/** What beasts throw. */
export const beasts: Record<string, () => Shape> = {
  pestle: () =>
    join(
      part('M-11 -62Q0 -72 11 -62L15 10Q28 18 26 36Q22 54 0 54Q-22 54 -26 36Q-28 18 -15 10Z', '#8fe0cc', jade),
      flat('M-6 -54Q-2 -60 2 -56L4 4H-6Z', '#dcfff2'),
      flat(oval(-8, 32, 6, 10), '#dcfff2'),
    ),
};
