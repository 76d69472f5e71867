import { ball, filled, flat, join, line, oval, part, type Shape } from '#art/living/pens';
import { cosOf, sinOf } from '#engine/angles';

const ice = { dark: '#6dbdf2', dx: 7, dy: 0, width: 3.5 };

/** A spiral arm that winds inwards from the edge. */
function arm(turn: number): string {
  const points = Array.from({ length: 22 }, (_, i) => {
    const angle = turn + i * 17;
    const reach = 122 * (1 - i / 23) ** 0.9;
    return `${(reach * cosOf(angle)).toFixed(1)} ${(reach * sinOf(angle)).toFixed(1)}`;
  });
  return `M${points.join('L')}`;
}

export const water: Record<string, () => Shape> = {
  /** A spike of ice. */
  shard: () => part('M0 -25L14 14Q0 26 -14 14Z', '#e9fbff', ice),
  icicle: () =>
    join(
      part('M0 -46L12 -14L9 34L0 40L-9 34L-12 -14Z', '#e9fbff', { ...ice, width: 4 }),
      line('M0 -40V36', '#6dbdf2', 2.5),
    ),
  hail: () =>
    join(
      part('M-28 -18Q-22 -32 2 -32Q26 -32 30 -14L30 14Q24 32 0 32Q-26 32 -30 12Z', '#d8f4ff', {
        ...{ dark: '#6dbdf2', dx: 9, dy: -7, width: 4.5 },
      }),
      line('M-12 -18L2 -4L-6 14M2 -4L18 -10', '#fff', 4),
    ),
  iceplate: () =>
    join(
      part('M-120 20L-84 -62L-20 -116L60 -100L118 -36L104 52L40 112L-50 106Z', '#bfe9ff', {
        ...{ dark: '#7fc4ee', dx: 12, dy: -8, width: 5 },
      }),
      line('M-70 40L-10 -6L50 -60M-10 -6L20 70M-10 -6L-50 -60M50 -60L84 -20', '#fff', 6),
    ),
  /** It rolls upwards. */
  wave: () =>
    join(
      part('M-104 44Q-108 -14 -58 -40Q0 -66 58 -40Q108 -14 104 44Q64 4 0 2Q-64 4 -104 44Z', '#4fb8d8', {
        ...{ dark: '#2a7fa8', dx: 0, dy: -14, width: 5 },
      }),
      line('M-80 4Q-40 -22 0 -24Q40 -22 80 4', '#9fe4f2', 5),
      filled(
        'M-100 20Q-112 -8 -88 -16Q-88 -40 -62 -38Q-50 -60 -26 -50Q0 -70 26 -50Q50 -60 62 -38Q88 -40 88 -16Q112 -8 100 20Q86 -6 68 -14Q36 -34 0 -34Q-36 -34 -68 -14Q-86 -6 -100 20Z',
        '#fff',
        4,
      ),
    ),
  whirl: () =>
    join(
      flat(oval(0, 0, 126), '#1f5f9a', 0.55),
      ...[0, 120, 240].map((turn) => line(arm(turn), '#2f86c8', 20)),
      ...[0, 120, 240].map((turn) => line(arm(turn), '#9fe0ff', 8)),
    ),
  /** A storm, seen from above. */
  gust: () =>
    join(
      flat(oval(0, 0, 126), '#cfe6da', 0.22),
      ...[40, 160, 280].map((turn) => line(arm(turn), '#7f9f98', 14)),
      ...[40, 160, 280].map((turn) => line(arm(turn), '#eefff6', 7)),
    ),
  mirror: () =>
    join(
      ball(0, 0, 33, 33, '#4f9fd0', { width: 4.5 }),
      ball(0, 0, 23, 23, '#d8f6ff', { dark: '#8fd0f0', dx: 7, dy: -7, width: 3 }),
      line('M-11 5L6 -12M-3 12L12 -3', '#fff', 4),
    ),
  pearl: () =>
    join(
      ball(0, 0, 24, 24, '#9fe8ff', { dark: '#3f9fd8', dx: 6, dy: -8, width: 4.5 }),
      line('M-14 -4Q-12 -15 -2 -16', '#fff', 5),
      flat('M6 12a4 4 0 1 0 1 0Z', '#fff'),
    ),
};
