import { at, ball, flat, join, line, oval, part, type Shape, tube } from '#art/living/pens';

const stone = { dx: 10, dy: -8, width: 5 };

export const earth: Record<string, () => Shape> = {
  boulder: () =>
    join(
      ball(0, 0, 52, 52, '#b09a80', { ...stone, dark: '#6e5a50' }),
      line('M-34 -22Q-8 -40 22 -28M-40 10Q-6 -8 38 8M-20 34Q6 22 30 30', '#6e5a50', 5),
      line('M10 -14L20 -4L14 6', '#5a4a44', 4),
    ),
  stalagmite: () =>
    join(
      flat('M-44 34Q-20 22 0 24Q24 22 46 34Q24 46 0 44Q-22 46 -44 34Z', '#14202c', 0.45),
      part('M-26 34L-20 4L-10 10L2 -58L14 -8L20 -16L28 34Q0 42 -26 34Z', '#c08a52', { ...stone, dark: '#7a5236' }),
      line('M2 -40L-2 6M18 -2V24', '#7a5236', 3.5),
    ),
  /** The ground breaks in a ring. */
  cracks: () =>
    join(
      flat(oval(0, 0, 126), '#c98f4e', 0.35),
      line(oval(0, 0, 120), '#8a5a34', 12),
      line(oval(0, 0, 118), '#f0c98a', 5),
      ...Array.from({ length: 9 }, (_, i) =>
        at(0, 0, line('M0 -34L8 -58L-6 -78L4 -112M-6 -78L-20 -94', '#5a3a26', 6), 1, 40 * i + (i % 3) * 7),
      ),
    ),
  stonelet: () => part('M-12 -6L-2 -14L12 -8L13 6L0 13L-12 8Z', '#c9a06a', { dx: 4, dy: -4, width: 3.5 }),
  shell: () =>
    join(
      part('M0 -40L35 -20V20L0 40L-35 20V-20Z', '#8fa860', { ...stone, dark: '#4f6a42' }),
      part('M0 -20L17 -10V10L0 20L-17 10V-10Z', '#d8c070', { dx: 5, dy: -5, width: 4 }),
      line('M0 -20V-36M17 -10L31 -18M17 10L31 18M0 20V36M-17 10L-31 18M-17 -10L-31 -18', '#4f6a42', 4),
    ),
  /** An open hand that pushes upwards. */
  palm: () =>
    join(
      ...[
        [-38, -28, -62],
        [-14, -40, -94],
        [12, -40, -98],
        [37, -30, -80],
      ].map(([x, from, to]) => tube(`M${x} ${from}L${x * 1.08} ${to}`, '#ffd45e', 21, 5)),
      tube('M-44 26Q-78 10 -84 -20', '#ffd45e', 21, 5),
      part('M-50 -34Q0 -54 50 -34Q60 16 40 56Q0 78 -38 56Q-62 20 -50 -34Z', '#ffd45e', { ...stone, dark: '#d98a26' }),
      line('M-26 -8Q4 -20 30 -6M-24 14Q4 30 26 14', '#d98a26', 5),
    ),
  /** Golden, with a ring of petals. */
  goldshield: () =>
    join(
      ball(0, 0, 36, 36, '#f0b04a', { width: 4.5 }),
      ...Array.from({ length: 8 }, (_, i) => at(0, 0, flat('M0 -10Q9 -20 0 -30Q-9 -20 0 -10Z', '#fff3b8'), 1, 45 * i)),
      ball(0, 0, 9, 9, '#e8623a', { dx: 3, dy: -3, width: 3 }),
    ),
  sandrings: () =>
    join(
      flat(oval(0, 0, 126), '#d8b070', 0.6),
      ...[112, 88, 64, 40, 18].map((reach, i) =>
        at(
          0,
          0,
          line(`M${reach} 0A${reach} ${reach} 0 1 1 ${reach * 0.3} ${-reach * 0.95}`, i % 2 ? '#fff0c8' : '#9a7440', 7),
          1,
          73 * i,
        ),
      ),
    ),
  rock: () =>
    join(
      part('M-34 -14L-12 -36L20 -32L40 -2L22 32L-18 34L-40 10Z', '#a88a68', { ...stone, dark: '#6a5242' }),
      line('M-12 -36L-2 -8L40 -2M-2 -8L-18 34M-2 -8L-34 -14', '#6a5242', 3.5),
    ),
  /** A crest that cuts through the ground to the right. */
  fin: () =>
    join(
      part('M-40 26Q-44 8 -24 6Q-6 -4 16 4Q42 6 40 26Q20 38 0 34Q-22 38 -40 26Z', '#b07c46', {
        ...stone,
        dark: '#6a4a30',
      }),
      part('M-24 14Q-26 -26 10 -48Q6 -30 18 -22Q14 -8 26 -2Q22 10 24 14Q0 22 -24 14Z', '#e8a85a', {
        ...stone,
        dark: '#a8602e',
        dx: 8,
      }),
      line('M-10 8Q-8 -14 6 -28M4 10Q6 -4 14 -10', '#a8602e', 4),
    ),
  mound: () =>
    part('M-30 8Q-34 -14 -12 -20Q4 -30 18 -18Q36 -10 30 10Q14 24 -4 20Q-22 24 -30 8Z', '#b07c46', {
      dx: 6,
      dy: -8,
      width: 4,
      dark: '#6a4a30',
    }),
};
