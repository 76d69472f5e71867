import { filled, flat, join, oval, part, type Shape } from '#art/living/pens';

const ember = { dark: '#8f1d10', dx: 4, dy: -3, width: 4 };

/** Bullets of foes: red, with a light middle. */
export const foes: Record<string, () => Shape> = {
  dread: () =>
    join(
      part(
        'M0 -19Q5 -12 13 -13Q12 -5 19 0Q12 5 13 13Q5 12 0 19Q-5 12 -13 13Q-12 5 -19 0Q-12 -5 -13 -13Q-5 -12 0 -19Z',
        '#ee3a1e',
        ember,
      ),
      flat(oval(0, 0, 8), '#ffd9a0'),
      flat(oval(0, 0, 4), '#fffbe8'),
    ),
  /** Points up, and has an eye. */
  seeker: () =>
    join(
      part('M0 -19Q17 -17 17 0Q16 13 7 18Q8 30 0 46Q-8 30 -7 18Q-16 13 -17 0Q-17 -17 0 -19Z', '#ee3a1e', ember),
      filled(oval(0, -3, 9), '#fff3d6', 3),
      flat(oval(0, -6, 4.5), '#14202c'),
    ),
};
