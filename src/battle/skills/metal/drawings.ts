import { filled, flat, join, line, part, type Shape } from '#art/living/pens';

const steel = { dark: '#9fb4cc', dx: 6, dy: 0, width: 4 };

export const metal: Record<string, () => Shape> = {
  /** A short sword with a jade hilt. */
  sword: () =>
    join(
      part('M0 -44Q13 -24 9 14H-9Q-13 -24 0 -44Z', '#f4fffb', { dark: '#79e6c8', dx: 8, dy: 0, width: 4 }),
      filled('M-17 12H17V20H-17Z', '#3fb6a0', 3.5),
      filled('M-5 20H5V40H-5Z', '#fff6e2', 3.5),
    ),
  /** Slender, with a golden hilt. */
  slimsword: () =>
    join(
      part('M0 -62L8 -44L6 18H-6L-8 -44Z', '#f7fbff', steel),
      filled('M-17 22Q-14 14 0 16Q14 14 17 22L13 27H-13Z', '#f0b04a', 3.5),
      filled('M-4 27H4V46H-4Z', '#a8561f', 3.5),
      filled('M-5 46H5L0 54Z', '#f0b04a', 3),
    ),
  moonblade: () =>
    join(
      part('M-16 -48A50 50 0 1 1 -16 48A62 62 0 0 0 -16 -48Z', '#f7fbff', {
        dark: '#a9bbd6',
        dx: 8,
        dy: 0,
        width: 4.5,
      }),
      line('M6 -38A42 42 0 0 1 6 38', '#ffe29a', 4),
    ),
  /** A sector of 150 degrees that opens to the right. */
  widecut: () =>
    join(
      flat('M33 -124A128 128 0 0 1 33 124A168 168 0 0 0 33 -124Z', '#f0a02e'),
      flat('M42 -119A128 128 0 0 1 42 119A156 156 0 0 0 42 -119Z', '#ffe29a'),
      flat('M66 -104A128 128 0 0 1 66 104A146 146 0 0 0 66 -104Z', '#fff'),
    ),
  /** A wave of light, rolling upwards. */
  swordlight: () =>
    join(
      flat('M-124 46Q-84 -72 0 -84Q84 -72 124 46Q62 -18 0 -22Q-62 -18 -124 46Z', '#f0a02e'),
      flat('M-108 20Q-72 -68 0 -78Q72 -68 108 20Q56 -34 0 -38Q-56 -34 -108 20Z', '#ffe29a'),
      flat('M-86 -12Q-56 -62 0 -70Q56 -62 86 -12Q46 -46 0 -50Q-46 -46 -86 -12Z', '#fff'),
    ),
  arrow: () =>
    join(
      filled('M-3 -44H3V58H-3Z', '#c98a4d', 3.5),
      part('M0 -78L13 -42L0 -50L-13 -42Z', '#ffe9b0', { dark: '#f0b04a', dx: 6, dy: 0, width: 4 }),
      filled('M-3 40L-13 52V70L-3 60ZM3 40L13 52V70L3 60Z', '#fff6e2', 3.5),
    ),
  needle: () => part('M0 -34Q5 -14 3 30H-3Q-5 -14 0 -34Z', '#fff3b8', { dark: '#f0b04a', dx: 3, dy: 0, width: 3.5 }),
  /** Grown out of the ground. */
  stonesword: () =>
    join(
      flat('M-44 36Q-20 24 0 26Q20 24 44 36Q20 46 0 44Q-20 46 -44 36Z', '#14202c', 0.5),
      part('M0 -74L15 -50L12 34Q0 40 -12 34L-15 -50Z', '#a9d3cb', { dark: '#4f868a', dx: 10, dy: 0, width: 4.5 }),
      line('M0 -52V16', '#4f868a', 3),
      line('M-38 38L-22 32L-12 40L2 32L14 40L26 33L40 38', '#ffd45e', 5),
    ),
  /** It points down, because it falls. */
  goldsword: () =>
    join(
      part('M0 42L-10 22V-40H10V22Z', '#fff3b8', { dark: '#f0b04a', dx: 8, dy: 0, width: 4 }),
      filled('M-20 -48H20V-39H-20Z', '#f0a02e', 3.5),
      filled('M-4 -66H4V-48H-4Z', '#a8561f', 3.5),
    ),
};
