import { dice } from './paint';

export interface Land {
  seed: number;
  width: number;
  /** The foot of the mountains and how far the highest rises above it. */
  foot: number;
  height: number;
  peaks: number;
  /** 1 makes cones, more makes slim towers with wide feet. */
  slim?: number;
}

/** The peaks of a range, each in its own section of the width. */
export const peaksOf = ({ width, height, peaks }: Land, roll: () => number) =>
  Array.from({ length: peaks }, (_, i) => ({
    x: ((i + 0.15 + roll() * 0.7) / peaks) * width,
    rise: height * (0.42 + 0.58 * roll()),
    reach: (width / peaks) * (0.75 + roll() * 0.6),
  }));

/** The outline of a mountain range, closed along its foot, with the small breaks of a brush line. */
export function mountains(land: Land): string {
  const { seed, width, foot, height, slim = 1.5 } = land;
  const roll = dice(seed);
  for (let i = 0; i < 5; i++) roll();
  const tops = peaksOf(land, roll);
  const step = Math.max(3, Math.round(width / 137));
  let d = `M0 ${foot}`;
  let rough = 0;
  for (let x = 0; x <= width + step; x += step) {
    rough = rough * 0.72 + (roll() - 0.5) * height * 0.045;
    let rise = 0;
    for (const top of tops) {
      const near = 1 - Math.abs(x - top.x) / top.reach;
      if (near > 0) rise = Math.max(rise, top.rise * near ** slim);
    }
    d += `L${x} ${(foot - rise - rough * (0.3 + rise / height)).toFixed(1)}`;
  }
  return `${d}V${foot}Z`;
}

/** The height of a long soft hill at each x. */
export function hill(seed: number, top: number): (x: number) => number {
  const roll = dice(seed);
  for (let i = 0; i < 5; i++) roll();
  const [a, b] = [roll() * 6, roll() * 6];
  return (x) => Math.round(top + 34 * Math.sin(x / 210 + a) + 12 * Math.sin(x / 83 + b));
}

export function slope(width: number, foot: number, at: (x: number) => number): string {
  const points = Array.from({ length: width / 16 + 1 }, (_, i) => `L${i * 16} ${at(i * 16)}`);
  return `M0 ${foot}${points.join('')}V${foot}Z`;
}
