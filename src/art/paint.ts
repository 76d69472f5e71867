import { cosOf, sinOf } from '#engine/angles';
/** A picture of the interface: its size and how its inside is drawn. */
export interface Drawing {
  width: number;
  height: number;
  /** Left, top, right and bottom edges that keep their size when the picture is stretched. */
  slice?: [number, number, number, number];
  draw(): string;
}

export const colours = {
  ink: '#14202c',
  night: '#17324a',
  teal: '#3d7f86',
  jade: '#3fb6a0',
  gold: '#f0b04a',
  straw: '#ffe29a',
  cream: '#fff6e2',
  paper: '#fbf4e3',
  brown: '#4a3521',
  cinnabar: '#c8452f',
};

/** The dark line around a shape. */
export const ink = (width = 5): string => `stroke="${colours.ink}" stroke-width="${width}" stroke-linejoin="round"`;

export const qualities = [1, 2, 3, 4, 5, 6, 7, 8] as const;

/** One drawing for each variant of a family: `ui/star/1`, `ui/star/2` ... */
export function family<F extends string, V extends string | number>(
  folder: F,
  variants: readonly V[],
  draw: (variant: V) => Drawing,
) {
  return Object.fromEntries(variants.map((variant) => [`${folder}/${variant}`, draw(variant)])) as Record<
    `${F}/${V}`,
    Drawing
  >;
}

export type Stop = string | [colour: string, offset: number, opacity?: number];

const stops = (list: Stop[]) =>
  list
    .map((stop, i) => {
      const [colour, offset, opacity = 1] = typeof stop === 'string' ? [stop, i / (list.length - 1)] : stop;
      return `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`;
    })
    .join('');

/** A gradient from top to bottom; fill with `url(#id)`. */
export const fall = (id: string, ...list: Stop[]) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops(list)}</linearGradient>`;

/** A gradient from left to right. */
export const drift = (id: string, ...list: Stop[]) => `<linearGradient id="${id}">${stops(list)}</linearGradient>`;

/** A gradient from a point outwards; `x`, `y` and `radius` are shares of the shape's size. */
export const glow = (id: string, x: number, y: number, radius: number, ...list: Stop[]) =>
  `<radialGradient id="${id}" cx="${x}" cy="${y}" r="${radius}">${stops(list)}</radialGradient>`;

export const box = (x: number, y: number, width: number, height: number, radius: number, paint: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" ${paint}/>`;

export const disc = (x: number, y: number, radius: number, paint: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" ${paint}/>`;

export const path = (d: string, paint: string) => `<path d="${d}" ${paint}/>`;

/** A soft shadow around a box, in thin layers: filters are slow on phones. */
export const shadow = (x: number, y: number, width: number, height: number, radius: number, soft: number, dark = 0.3) =>
  Array.from({ length: soft }, (_, i) =>
    box(
      x - i,
      y - i,
      width + 2 * i,
      height + 2 * i,
      radius + i,
      `fill="#0a1018" fill-opacity="${fade(i, soft, dark)}"`,
    ),
  ).join('');

// The layers overlap: each only adds the difference to the next larger one.
const fade = (i: number, soft: number, dark: number) =>
  (dark * ((1 - i / soft) ** 2 - (1 - (i + 1) / soft) ** 2)).toFixed(4);

/** A point on a ring, at an angle in degrees counter-clockwise from the right. */
export const onRing = (x: number, y: number, radius: number, degrees: number): string => {
  return `${(x + cosOf(degrees) * radius).toFixed(1)} ${(y - sinOf(degrees) * radius).toFixed(1)}`;
};

/** Numbers in 0..1 that are the same on every run. */
export function dice(seed: number) {
  let state = seed;
  return () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
}
