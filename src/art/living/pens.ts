import { colours } from '#art/paint';
import { cosOf, sinOf } from '#engine/angles';

export const INK = colours.ink;
const NIGHT = '#1d2450';

function mix(a: string, b: string, share: number): string {
  const channel = (i: number) => {
    const [from, to] = [a, b].map((colour) => Number.parseInt(colour.slice(i, i + 2), 16));
    return Math.round(from + (to - from) * share)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${[1, 3, 5].map(channel).join('')}`;
}

/** The colour of the side away from the light. */
export const shade = (colour: string, share = 0.32) => mix(colour, NIGHT, share);
export const light = (colour: string, share = 0.35) => mix(colour, colours.cream, share);

export type Box = readonly [left: number, top: number, right: number, bottom: number];

/** Something drawn, and the room that it takes. */
export interface Shape {
  readonly svg: string;
  box(): Box;
}

const around = (boxes: readonly Box[]): Box => [
  Math.min(...boxes.map(([left]) => left)),
  Math.min(...boxes.map(([, top]) => top)),
  Math.max(...boxes.map(([, , right]) => right)),
  Math.max(...boxes.map(([, , , bottom]) => bottom)),
];

/** One above the other, the first at the bottom. */
export const join = (...shapes: Shape[]): Shape => ({
  svg: shapes.map(({ svg }) => svg).join(''),
  box: () => around(shapes.map((shape) => shape.box())),
});

/** How many numbers a path command takes at a time; 2 if it isn't listed. */
const LENGTHS: Record<string, number> = { h: 1, v: 1, q: 4, c: 6 };

/** One coordinate of a point on a Bézier curve with one or two control points. */
function along([a, b, c, d]: readonly number[], t: number): number {
  const s = 1 - t;
  return d === undefined
    ? s * s * a + 2 * s * t * b + t * t * c
    : s * s * s * a + 3 * s * s * t * b + 3 * s * t * t * c + t * t * t * d;
}

/** The box around a path with a line of this width; curves are followed in small steps. */
function extent(d: string, width: number): Box {
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
  const reach = (x: number, y: number) => {
    if (x < left) left = x;
    if (x > right) right = x;
    if (y < top) top = y;
    if (y > bottom) bottom = y;
  };
  let [x, y] = [0, 0];
  for (const [, command, values] of d.matchAll(/([a-y])([^a-z]*)/gi)) {
    const kind = command.toLowerCase();
    const numbers = (values.match(/-?\d*\.?\d+/g) ?? []).map(Number);
    const length = LENGTHS[kind] ?? 2;
    for (let i = 0; i < numbers.length; i += length) {
      const [fromX, fromY] = command === kind ? [x, y] : [0, 0];
      const [xs, ys] = [[x], [y]];
      if (kind === 'h') x = fromX + numbers[i];
      else if (kind === 'v') y = fromY + numbers[i];
      else {
        for (let at = i; at < i + length; at += 2) {
          xs.push(fromX + numbers[at]);
          ys.push(fromY + numbers[at + 1]);
        }
        x = xs[xs.length - 1];
        y = ys[ys.length - 1];
      }
      if (xs.length > 2) for (let step = 1; step < 12; step++) reach(along(xs, step / 12), along(ys, step / 12));
      reach(x, y);
    }
  }
  const half = width / 2 + 1;
  return [left - half, top - half, right + half, bottom + half];
}

const round = 'stroke-linejoin="round" stroke-linecap="round"';

/** A shape in one colour, without an outline. */
export const flat = (d: string, colour: string, opacity = 1): Shape => ({
  svg: `<path d="${d}" fill="${colour}"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''}/>`,
  box: () => extent(d, 0),
});

export const line = (d: string, colour: string = INK, width = 5, dashes = ''): Shape => ({
  svg: `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" ${round}${dashes && ` stroke-dasharray="${dashes}"`}/>`,
  box: () => extent(d, width),
});

/** A shape in one colour with an outline: eyes, teeth, buttons. */
export const filled = (d: string, colour: string, width = 6): Shape => ({
  svg: `<path d="${d}" fill="${colour}" stroke="${INK}" stroke-width="${width}" ${round}/>`,
  box: () => extent(d, width),
});

interface Tones {
  /** Width of the line. */
  width?: number;
  /** How far the colour is shifted over its shade, towards the light at the upper right. */
  dx?: number;
  dy?: number;
  dark?: string;
  /** Patterns, cut off at the outline. */
  marks?: Shape[];
}

let parts = 0;

/** A piece of a body: filled with its shade, the colour shifted over it towards the light, the outline on top. */
export function part(d: string, colour: string, { width = 7, dx = 11, dy = -7, dark, marks = [] }: Tones = {}): Shape {
  const id = `part${parts++}`;
  return {
    svg:
      `<clipPath id="${id}"><path d="${d}"/></clipPath><path d="${d}" fill="${dark ?? shade(colour)}"/>` +
      `<g clip-path="url(#${id})"><path d="${d}" fill="${colour}" transform="translate(${dx} ${dy})"/>${join(...marks).svg}</g>` +
      line(d, INK, width).svg,
    box: () => extent(d, width),
  };
}

/** A limb, neck or tail: one thick line with a lit side. */
export function tube(d: string, colour: string, width: number, ink = 7): Shape {
  const lit = at(width * 0.15, width * -0.1, line(d, colour, width * 0.62));
  return join(line(d, INK, width + ink * 2), line(d, shade(colour), width), lit);
}

export function at(x: number, y: number, shape: Shape, scale = 1, turn = 0): Shape {
  const cos = cosOf(turn) * scale;
  const sin = sinOf(turn) * scale;
  return {
    svg: `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${shape.svg}</g>`,
    box() {
      const [left, top, right, bottom] = shape.box();
      const corners = [left, right].flatMap((a) => [top, bottom].map((b) => [a * cos - b * sin, a * sin + b * cos]));
      return around(corners.map(([a, b]): Box => [x + a, y + b, x + a, y + b]));
    },
  };
}

export const mirror = (shape: Shape): Shape => ({
  svg: `<g transform="scale(-1 1)">${shape.svg}</g>`,
  box() {
    const [left, top, right, bottom] = shape.box();
    return [-right, top, -left, bottom];
  },
});

/** Distance of the control points for a quarter of a circle, as a share of its radius. */
const ARC = 0.5523;

export function oval(x: number, y: number, rx: number, ry = rx): string {
  const [a, b] = [rx * ARC, ry * ARC];
  const bends = [
    [0, -b, rx - a, -ry, rx, -ry],
    [a, 0, rx, ry - b, rx, ry],
    [0, b, a - rx, ry, -rx, ry],
    [-a, 0, -rx, b - ry, -rx, -ry],
  ];
  const short = (values: number[]) => values.map((value) => +value.toFixed(1)).join(' ');
  return `M${short([x - rx, y])}${bends.map((bend) => `c${short(bend)}`).join('')}Z`;
}

export const ball = (x: number, y: number, rx: number, ry: number, colour: string, tones?: Tones) =>
  part(oval(x, y, rx, ry), colour, tones);

export const leaf = (x: number, y: number, length: number, width: number, turn: number, colour: string) =>
  at(
    x,
    y,
    join(
      part(`M0 0Q${-width} ${-length * 0.5} 0 ${-length}Q${width} ${-length * 0.5} 0 0Z`, colour, {
        width: 6,
        dx: 6,
        dy: 0,
      }),
      line(`M0 -6V${-length * 0.7}`, shade(colour, 0.45), 3.5),
    ),
    1,
    turn,
  );
