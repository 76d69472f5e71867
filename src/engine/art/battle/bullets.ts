import { colours, type Drawing, disc, path } from '../paint';

const ink = (width = 4) => `stroke="${colours.ink}" stroke-width="${width}" stroke-linejoin="round"`;

/** Pictures of what skills throw, `bullet/<name>`; blades point up. White ones take their school's colour. */
export const bullets: Record<string, Drawing> = {
  /** A short sword with a jade hilt. */
  sword: {
    width: 44,
    height: 92,
    draw: () =>
      path('M22 3Q36 24 32 60H12Q8 24 22 3Z', `fill="#79e6c8" ${ink()}`) +
      path('M22 9Q30 27 28 57H19Q16 27 22 9Z', 'fill="#f4fffb"') +
      path('M4 58H40V67H4Z', `fill="#3fb6a0" ${ink(3.5)}`) +
      path('M17 67H27V88H17Z', `fill="#fff6e2" ${ink(3.5)}`),
  },
  /** A spike of ice. */
  shard: {
    width: 36,
    height: 56,
    draw: () =>
      path('M18 3L32 42Q18 54 4 42Z', `fill="#6dbdf2" ${ink(3.5)}`) + path('M18 9L25 40L12 42Z', 'fill="#e9fbff"'),
  },
  /** A ball for whatever has no picture of its own. */
  ball: {
    width: 64,
    height: 64,
    draw: () =>
      disc(32, 32, 27, `fill="#fff" ${ink(5)}`) +
      disc(32, 32, 17, 'fill="#fff"') +
      path('M18 25Q22 15 33 14', 'fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round"'),
  },
  /** What a blade leaves behind it. */
  gleam: {
    width: 24,
    height: 88,
    draw: () => path('M12 2Q24 44 12 86Q0 44 12 2Z', 'fill="#fff"'),
  },
};
