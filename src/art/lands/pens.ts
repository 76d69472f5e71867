import { type Land, peaksOf } from '../land';
import { dice, path } from '../paint';

// Helpers for drawing lands. Their strips repeat sideways, so lines end at the height where they begin.

const ROUND = 2 * Math.PI;

/** Random numbers from a seed, without the first ones: those are too similar for neighbouring seeds. */
export function rolls(seed: number): () => number {
  const roll = dice(seed * 7919);
  for (let i = 0; i < 5; i++) roll();
  return roll;
}

export const oval = (x: number, y: number, rx: number, ry: number, paint: string) =>
  `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}" ${paint}/>`;

export const stroke = (d: string, colour: string, width: number, more = '') =>
  path(
    d,
    `fill="none" stroke="${colour}" stroke-width="${round(width)}" stroke-linecap="round" stroke-linejoin="round"${more && ` ${more}`}`,
  );

export const round = (value: number) => +value.toFixed(1);

/** The line of a ground, from the left end to the right one. */
export function edge(width: number, y: number, rise: number, seed: number): string {
  const at = (x: number) =>
    y + rise * Math.sin((ROUND * 4 * x) / width + seed) + (rise / 2) * Math.sin((ROUND * 11 * x) / width + 2 * seed);
  return Array.from({ length: width / 20 + 1 }, (_, i) => `${i ? 'L' : 'M'}${i * 20} ${round(at(i * 20))}`).join('');
}

/** The edge of a shore, which hangs over the water. */
export const bank = (width: number, y: number, rise: number, seed: number, thick = 10) =>
  `${edge(width, y, rise, seed)}${edge(width, y + thick, rise * 0.6, seed + 2)
    .slice(1)
    .split('L')
    .reverse()
    .map((point) => `L${point}`)
    .join('')}Z`;

interface Ridge extends Land {
  /** How uneven the line is, as a share of the height. */
  rough?: number;
}

/** The outline of a mountain range, closed along its foot. */
export function ridge(land: Ridge): string {
  const { seed, width, foot, height, slim = 1.5, rough = 0.03 } = land;
  const roll = rolls(seed);
  const tops = peaksOf(land, roll);
  const steps = Math.round(width / 8);
  const noise = Array.from({ length: steps }, () => roll() - 0.5);
  const points = Array.from({ length: steps + 1 }, (_, i) => {
    const x = (i / steps) * width;
    const rise = tops.reduce((highest, top) => {
      const way = Math.abs(x - top.x);
      const near = 1 - Math.min(way, width - way) / top.reach;
      return near > 0 ? Math.max(highest, top.rise * near ** slim) : highest;
    }, 0);
    const uneven = noise[i % steps] + noise[(i + 1) % steps] + noise[(i + 2) % steps];
    return `L${round(x)} ${round(foot - rise - uneven * height * rough)}`;
  });
  return `M0 ${foot}${points.join('')}V${foot}Z`;
}

/** Draws `count` things along a strip, each in its own section and none across the ends. */
export function along(
  seed: number,
  width: number,
  count: number,
  draw: (x: number, roll: () => number) => string,
  margin = 24,
): string {
  const roll = rolls(seed);
  const each = (width - 2 * margin) / count;
  return Array.from({ length: count }, (_, i) => draw(round(margin + (i + roll()) * each), roll)).join('');
}

/** A cloud of mist that may hang over both ends of its strip. */
export function mist(width: number, x: number, y: number, rx: number, ry: number, opacity: number): string {
  const paint = `fill="url(#mist)" fill-opacity="${opacity}"`;
  return [x - width, x, x + width]
    .filter((at) => at + rx > 0 && at - rx < width)
    .map((at) => oval(at, y, rx, ry, paint))
    .join('');
}

/** Three blades of grass. */
export const tuft = (x: number, y: number, size: number) =>
  `M${x} ${round(y)}q${round(-size * 0.1)} ${round(-size * 0.6)} ${round(-size * 0.55)} ${round(-size * 0.8)}M${x} ${round(y)}v${-size}M${x} ${round(y)}q${round(size * 0.1)} ${round(-size * 0.55)} ${round(size * 0.55)} ${round(-size * 0.75)}`;

/** Flat leaves, floes or pebbles on water, fewer and paler towards the depth. */
export function floating(
  seed: number,
  count: number,
  depth: number,
  draw: (x: number, y: number, size: number, opacity: number, roll: () => number) => string,
): string {
  return along(
    seed,
    960,
    count,
    (x, roll) => {
      const far = roll() ** 1.7;
      return draw(x, round(24 + far * depth), round(5 + 7 * roll() + 10 * far), round(0.8 - far * 0.6), roll);
    },
    30,
  );
}

/** A curved roof, its eaves at `y`. */
export function roof(x: number, y: number, width: number, height: number, tile: string, lit: string): string {
  const [a, b] = [x - width / 2, x + width / 2];
  const ribs = Math.round(width / 13);
  const rib = (i: number) =>
    `M${round(a + 22 + ((width - 44) * i) / ribs)} ${y - height + 3}L${round(a + (width * i) / ribs)} ${y + 4}`;
  return (
    path(
      `M${a - 22} ${y - 7}Q${a + 4} ${y - 3} ${a + 22} ${y - height}H${b - 22}Q${b - 4} ${y - 3} ${b + 22} ${y - 7}Q${b + 14} ${y + 7} ${b + 2} ${y + 7}H${a - 2}Q${a - 14} ${y + 7} ${a - 22} ${y - 7}Z`,
      `fill="${tile}"`,
    ) +
    stroke(Array.from({ length: ribs - 1 }, (_, i) => rib(i + 1)).join(''), lit, 2, 'stroke-opacity=".55"') +
    stroke(
      `M${a + 12} ${y - height - 5}Q${a + 18} ${y - height} ${a + 26} ${y - height}H${b - 26}Q${b - 18} ${y - height} ${b - 12} ${y - height - 5}`,
      lit,
      5.5,
    )
  );
}
