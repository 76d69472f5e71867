import { type Drawing, disc, path } from '#art/paint';

/** Radius at which shapes on the ground are drawn. */
export const REACH = 128;
const EDGE = 8;
const SIZE = 2 * (REACH + EDGE);
const MIDDLE = SIZE / 2;

const shape = (draw: () => string): Drawing => ({ width: SIZE, height: SIZE, draw });

/** The outline of a sector that opens to the right. */
function fan(arc: number, radius: number): string {
  const half = (arc * Math.PI) / 360;
  const [x, y] = [Math.cos(half) * radius, Math.sin(half) * radius];
  return `M${MIDDLE} ${MIDDLE}L${(MIDDLE + x).toFixed(1)} ${(MIDDLE - y).toFixed(1)}A${radius} ${radius} 0 ${arc > 180 ? 1 : 0} 1 ${(MIDDLE + x).toFixed(1)} ${(MIDDLE + y).toFixed(1)}Z`;
}

const edge = 'fill="none" stroke="#fff" stroke-width="7" stroke-linejoin="round"';
const body = 'fill="#fff"';
const thin = (width: number) => `fill="none" stroke="#fff" stroke-width="${width}" stroke-opacity=".4"`;

/** Where something large breaks out of the ground. */
const chasm: Drawing = {
  width: 320,
  height: 190,
  draw: () =>
    path(
      'M8 70L62 74L48 40L88 52L104 12L130 44L176 34L206 4L212 46L262 36L252 68L314 86L268 104L300 146L236 138L222 180L186 150L132 156L100 186L92 146L36 150L58 116L4 108L46 94Z',
      'fill="#2a1018" fill-opacity=".85"',
    ) +
    path(
      'M70 92L84 66L112 72L130 54L172 52L200 64L236 62L246 92L228 122L190 128L154 138L108 130L76 118Z',
      'fill="#ff8a4a" stroke="#c8452f" stroke-width="9" stroke-linejoin="round"',
    ) +
    path('M84 98L104 82L138 68L176 66L212 78L230 98L210 114L158 126L104 118Z', 'fill="#1c0a14"'),
};

/**
 * White shapes to be tinted: `mark/circle`, `mark/circleedge`, `mark/fan90`, `mark/fanedge90`, `mark/box`, and
 * `mark/wave`, whose thin lines suit a large radius. `mark/chasm` has colours of its own.
 */
export function markDrawing(name: string): Drawing | undefined {
  if (name === 'circle') return shape(() => disc(MIDDLE, MIDDLE, REACH, body));
  if (name === 'circleedge') return shape(() => disc(MIDDLE, MIDDLE, REACH, edge));
  if (name === 'wave') {
    return shape(() => [9, 5, 2].map((width) => disc(MIDDLE, MIDDLE, REACH - 4, thin(width))).join(''));
  }
  if (name === 'chasm') return chasm;
  if (name === 'box') return { width: 16, height: 16, draw: () => path('M0 0H16V16H0Z', body) };
  const [, lined, arc] = /^fan(edge)?(\d+)$/.exec(name) ?? [];
  return arc ? shape(() => path(fan(Number(arc), REACH), lined ? edge : body)) : undefined;
}

/** Ink that a fallen foe leaves, white to be tinted. */
export const splashes = [
  'M30 78Q8 74 16 54Q6 36 28 34Q32 14 52 24Q72 10 82 32Q102 34 94 54Q104 74 82 80Q70 98 54 86Q38 94 30 78ZM8 22a7 7 0 1 0 1 0ZM98 92a6 6 0 1 0 1 0ZM104 20a4 4 0 1 0 1 0Z',
  'M22 62Q12 44 32 40Q36 20 56 28Q70 8 82 28Q106 30 92 52Q104 70 84 74Q78 94 60 80Q36 94 22 62ZM14 88a8 8 0 1 0 1 0ZM100 12a7 7 0 1 0 1 0ZM46 100a5 5 0 1 0 1 0Z',
  'M36 76Q14 80 20 58Q8 40 30 36Q40 12 58 30Q80 16 84 40Q100 52 84 64Q84 88 62 78Q48 96 36 76ZM6 62a5 5 0 1 0 1 0ZM94 86a9 9 0 1 0 1 0ZM28 10a6 6 0 1 0 1 0Z',
].map((d): Drawing => ({ width: 112, height: 112, draw: () => path(d, body) }));
