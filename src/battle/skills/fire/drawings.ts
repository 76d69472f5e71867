import { at, ball, filled, flat, join, line, oval, part, type Shape } from '#art/living/pens';

const ember = { dark: '#b8321c', dx: 7, dy: -4, width: 4.5 };

const star = (points: number, far: number, near: number) =>
  `M${Array.from({ length: 2 * points }, (_, i) => {
    const angle = (i * Math.PI) / points;
    const reach = i % 2 ? near : far * (i % 4 ? 0.84 : 1);
    return `${(reach * Math.sin(angle)).toFixed(1)} ${(-reach * Math.cos(angle)).toFixed(1)}`;
  }).join('L')}Z`;

const tongue = 'M0 30Q-24 26 -22 2Q-20 -12 -10 -22Q-10 -8 -3 -8Q-4 -26 8 -40Q8 -20 17 -10Q26 8 17 22Q10 30 0 30Z';

export const fire: Record<string, () => Shape> = {
  fireball: () =>
    join(
      part(
        'M0 -27Q26 -25 26 1Q24 20 13 32Q14 46 8 58Q4 46 0 68Q-5 46 -11 56Q-13 44 -14 32Q-25 18 -26 1Q-26 -25 0 -27Z',
        '#f2713a',
        ember,
      ),
      flat('M0 -18Q17 -16 17 1Q16 14 6 24Q2 34 0 40Q-4 32 -8 24Q-17 12 -17 1Q-17 -16 0 -18Z', '#ffc64a'),
      flat(oval(1, -4, 9), '#fff6d2'),
    ),
  flame: () =>
    join(
      part(tongue, '#ff9a3a', { ...ember, width: 4 }),
      flat('M0 24Q-11 20 -9 8Q-3 9 1 -4Q12 6 9 17Q6 24 0 24Z', '#ffe89a'),
    ),
  blast: () =>
    join(
      filled(star(13, 126, 92), '#e8623a', 6),
      flat(star(13, 104, 74), '#ff9a3a'),
      flat(star(13, 78, 54), '#ffe07a'),
      flat(oval(0, 0, 36), '#fffbe8'),
    ),
  firebird: () =>
    join(
      line('M0 20Q-6 56 -20 84M0 20Q4 60 0 96M0 20Q8 56 22 82', '#14202c', 15),
      line('M0 20Q-6 56 -20 84M0 20Q4 60 0 96M0 20Q8 56 22 82', '#ffb84a', 8),
      part('M-8 0Q-34 -42 -88 -30Q-74 -18 -82 -4Q-66 -6 -64 12Q-48 4 -40 22Q-24 14 -8 22Z', '#f2713a', ember),
      part('M8 0Q34 -42 88 -30Q74 -18 82 -4Q66 -6 64 12Q48 4 40 22Q24 14 8 22Z', '#f2713a', ember),
      line('M-14 0Q-36 -24 -66 -22M14 0Q36 -24 66 -22', '#ffe07a', 4.5),
      part('M0 -40Q17 -24 13 16Q0 34 -13 16Q-17 -24 0 -40Z', '#ff9a3a', ember),
      filled('M-6 -36L0 -54L6 -36Z', '#ffe07a', 3.5),
      flat(oval(-5, -24, 2.6) + oval(5, -24, 2.6), '#14202c'),
    ),
  meteor: () =>
    join(
      at(
        0,
        -34,
        part('M-38 30Q-44 -12 -20 -40Q-18 -20 -8 -22Q-6 -52 14 -72Q12 -44 24 -34Q46 -6 38 30Z', '#f2713a', ember),
      ),
      at(0, -26, flat('M-22 24Q-26 -8 -10 -20Q-4 -12 4 -40Q10 -16 18 -10Q28 8 22 24Z', '#ffc64a')),
      part('M-34 -14L-10 -34L22 -28L38 0L22 30L-12 36L-38 12Z', '#8a5a4a', { dx: 9, dy: -8, width: 5 }),
      line('M-22 4L-4 -6L8 8L24 0M-4 -6L-10 -22M8 8L2 24', '#ffb04a', 4),
    ),
  crater: () =>
    join(
      flat(oval(0, 0, 124), '#2a1a1a', 0.5),
      line(oval(0, 0, 112), '#7a3a20', 14),
      line(
        'M-96 -20L-52 -8L-30 -34M84 -50L50 -22L56 10M-40 96L-22 52L10 60M70 74L40 44M-70 60L-46 34M10 -100L4 -58',
        '#ff9a3a',
        9,
      ),
      line('M-96 -20L-52 -8M84 -50L50 -22M-40 96L-22 52M10 -100L4 -58', '#ffe07a', 4),
    ),
  cracker: () =>
    join(
      line('M0 -24Q10 -34 4 -44', '#4a3521', 4),
      part('M-12 -26H12V28H-12Z', '#e2402c', { dark: '#9a2018', dx: 7, dy: 0, width: 4 }),
      filled('M-12 -20H12V-12H-12ZM-12 14H12V22H-12Z', '#ffd45e', 3),
      flat(star(6, 13, 5), '#fff3b8'),
    ),
  sunwheel: () =>
    join(
      filled(star(12, 54, 38), '#f0a02e', 4.5),
      ball(0, 0, 36, 36, '#e8502e', { dark: '#a82a1c', dx: 8, dy: -6, width: 4.5 }),
      line('M0 -22A22 22 0 0 1 22 0M0 22A22 22 0 0 1 -22 0', '#ffe07a', 6),
      flat(oval(0, 0, 8), '#ffe07a'),
    ),
};
