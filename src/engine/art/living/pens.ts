import { colours } from '#engine/art/paint';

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

/** The side away from the light: a third of the way into the night. */
export const shade = (colour: string, share = 0.32) => mix(colour, NIGHT, share);
export const light = (colour: string, share = 0.35) => mix(colour, colours.cream, share);

type Point = readonly [x: number, y: number];
export type Box = readonly [left: number, top: number, right: number, bottom: number];

/** Something drawn, and the room that it takes. */
export interface Shape {
  readonly svg: string;
  readonly box: Box;
}

const around = (points: readonly Point[], room = 0): Box => {
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  return [Math.min(...xs) - room, Math.min(...ys) - room, Math.max(...xs) + room, Math.max(...ys) + room];
};

const corners = ([left, top, right, bottom]: Box): Point[] => [
  [left, top],
  [right, top],
  [right, bottom],
  [left, bottom],
];

/** One above the other, the first at the bottom. */
export const join = (...shapes: Shape[]): Shape => ({
  svg: shapes.map(({ svg }) => svg).join(''),
  box: around(shapes.flatMap(({ box }) => corners(box))),
});

/** Numbers that a command of a path takes at a time; the last two are its goal. */
const LENGTHS: Record<string, number> = { h: 1, v: 1, q: 4, c: 6 };

const between = (points: readonly Point[], share: number): Point => {
  if (points.length === 1) return points[0];
  const closer = points.slice(1).map(([x, y], i): Point => {
    const [fromX, fromY] = points[i];
    return [fromX + (x - fromX) * share, fromY + (y - fromY) * share];
  });
  return between(closer, share);
};

/** The room of a path with a line of that width; curves are followed in small steps. */
function extent(d: string, width: number): Box {
  const points: Point[] = [];
  let at: Point = [0, 0];
  for (const [, command, values] of d.matchAll(/([a-y])([^a-z]*)/gi)) {
    const kind = command.toLowerCase();
    const numbers = (values.match(/-?\d*\.?\d+/g) ?? []).map(Number);
    const length = LENGTHS[kind] ?? 2;
    for (let i = 0; i < numbers.length; i += length) {
      const [x, y] = command === kind ? at : [0, 0];
      const bend = [at];
      if (kind === 'h') bend.push([x + numbers[i], at[1]]);
      else if (kind === 'v') bend.push([at[0], y + numbers[i]]);
      else for (let j = i; j < i + length; j += 2) bend.push([x + numbers[j], y + numbers[j + 1]]);
      if (bend.length > 2) for (let step = 1; step < 12; step++) points.push(between(bend, step / 12));
      at = bend[bend.length - 1];
      points.push(at);
    }
  }
  return around(points, width / 2 + 1);
}

const round = 'stroke-linejoin="round" stroke-linecap="round"';

/** Colour without a line. */
export const flat = (d: string, colour: string, opacity = 1): Shape => ({
  svg: `<path d="${d}" fill="${colour}"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''}/>`,
  box: extent(d, 0),
});

export const line = (d: string, colour: string = INK, width = 5, dashes = ''): Shape => ({
  svg: `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" ${round}${dashes && ` stroke-dasharray="${dashes}"`}/>`,
  box: extent(d, width),
});

/** One colour and its line: eyes, teeth, buttons. */
export const filled = (d: string, colour: string, width = 6): Shape => ({
  svg: `<path d="${d}" fill="${colour}" stroke="${INK}" stroke-width="${width}" ${round}/>`,
  box: extent(d, width),
});

interface Tones {
  /** Width of the line. */
  width?: number;
  /** How far the light has come from the upper right. */
  dx?: number;
  dy?: number;
  dark?: string;
  /** Patterns that end at the line. */
  marks?: Shape[];
}

let parts = 0;

/** What bodies are made of: filled with its shade, the colour laid over it towards the light, its line on top. */
export function part(d: string, colour: string, { width = 7, dx = 11, dy = -7, dark, marks = [] }: Tones = {}): Shape {
  const id = `part${parts++}`;
  return {
    svg:
      `<clipPath id="${id}"><path d="${d}"/></clipPath><path d="${d}" fill="${dark ?? shade(colour)}"/>` +
      `<g clip-path="url(#${id})"><path d="${d}" fill="${colour}" transform="translate(${dx} ${dy})"/>${join(...marks).svg}</g>` +
      line(d, INK, width).svg,
    box: extent(d, width),
  };
}

/** A limb, neck or tail: one thick line with a lit side. */
export function tube(d: string, colour: string, width: number, ink = 7): Shape {
  const lit = at(width * 0.15, width * -0.1, line(d, colour, width * 0.62));
  return join(line(d, INK, width + ink * 2), line(d, shade(colour), width), lit);
}

export function at(x: number, y: number, shape: Shape, scale = 1, turn = 0): Shape {
  const cos = Math.cos((turn * Math.PI) / 180) * scale;
  const sin = Math.sin((turn * Math.PI) / 180) * scale;
  const moved = corners(shape.box).map(([a, b]): Point => [x + a * cos - b * sin, y + a * sin + b * cos]);
  return {
    svg: `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${shape.svg}</g>`,
    box: around(moved),
  };
}

export const mirror = ({ svg, box: [left, top, right, bottom] }: Shape): Shape => ({
  svg: `<g transform="scale(-1 1)">${svg}</g>`,
  box: [-right, top, -left, bottom],
});

/** How far the handles of a quarter of a circle reach. */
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
