import { along, oval, rolls, round, stroke } from '#art/lands/pens';
import { glow, path } from '#art/paint';

// Shapes that grounds are drawn with. They have no outlines: those belong to figures, drops and jars.

export type Roll = () => number;

/** Sizes of the pieces that make up ways (upwards) and waters (across). Transparent pixels cost time, too. */
export const WAY = { width: 188, height: 512 };
export const WATER = { width: 512, height: 230 };
export const BRIDGE = { width: 240, height: 270 };

export const fill = (colour: string, opacity = 1) => `fill="${colour}" fill-opacity="${opacity}"`;

/** Draws `count` things at random places around a point. */
export const about = (
  count: number,
  [x, y]: readonly [number, number],
  [wide, high]: readonly [number, number],
  seed: number,
  draw: (x: number, y: number, roll: Roll) => string,
) => {
  const roll = rolls(seed);
  return Array.from({ length: count }, () => {
    const [turn, way] = [2 * Math.PI * roll(), Math.sqrt(roll())];
    return draw(round(x + wide * way * Math.cos(turn)), round(y + high * way * Math.sin(turn)), roll);
  }).join('');
};

/** A patch with an uneven edge. */
export function blob(x: number, y: number, rx: number, ry: number, seed: number, uneven = 0.22): string {
  const roll = rolls(seed);
  const points = Array.from({ length: 11 }, (_, i) => {
    const [turn, way] = [(2 * Math.PI * i) / 11, 1 - uneven * roll()];
    return [x + rx * way * Math.cos(turn), y + ry * way * Math.sin(turn)] as const;
  });
  const between = (i: number) => {
    const [a, b] = [points[i % 11], points[(i + 1) % 11]];
    return `${round((a[0] + b[0]) / 2)} ${round((a[1] + b[1]) / 2)}`;
  };
  const curves = points.map((_, i) => {
    const [cx, cy] = points[(i + 1) % 11];
    return `Q${round(cx)} ${round(cy)} ${between(i + 1)}`;
  });
  return `M${between(0)}${curves.join('')}Z`;
}

/** Light that lies on the ground. */
export const shine = (id: string, colour: string, strength: number) =>
  `<defs>${glow(id, 0.5, 0.5, 0.5, [colour, 0, strength], [colour, 0.45, strength * 0.45], [colour, 1, 0])}</defs>`;

export const leaf = (x: number, y: number, size: number, turn: number, paint: string) =>
  path(
    `M0 ${-size}Q${round(size * 0.7)} 0 0 ${size}Q${round(-size * 0.7)} 0 0 ${-size}Z`,
    `${paint} transform="translate(${x} ${y}) scale(1 .75) rotate(${round(turn)})"`,
  );

/** A flat stone, worn round. */
export const stone = (x: number, y: number, size: number, paint: string) =>
  path(blob(x, y, size, size * 0.56, Math.round(x + 3 * y), 0.3), paint);

/** The flagstone under a point, lighter than the others; flagstones are 128 high, the first begins at 64. */
export function slab(x: number, y: number, wide: number, colour: string): string {
  const row = Math.min(2, Math.max(0, Math.floor((y - 64) / 128)));
  // Long flagstones are laid like bricks.
  const off = wide > 128 && row % 2 === 0 ? 192 : 64;
  const left = off + wide * Math.max(0, Math.min(Math.floor((x - off) / wide), wide > 128 ? 0 : 2));
  return path(`M${left + 4} ${68 + 128 * row}h${wide - 8}v120h${8 - wide}Z`, fill(colour, 0.18));
}

/** Puts a drawing from the idle map with its foot at a point; there its foot is at 0, 290. */
export const planted = (x: number, y: number, thing: string, size = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size}) translate(0 -290)">${thing}</g>`;

/** A jagged line from a point outwards. */
function crack(x: number, y: number, way: number, step: number, roll: Roll): string {
  let [a, b] = [x, y];
  const points = Array.from({ length: 4 }, () => {
    const turn = way + (roll() - 0.5) * 1.5;
    a += step * Math.cos(turn);
    b += 0.64 * step * Math.sin(turn);
    return `L${round(a)} ${round(b)}`;
  });
  return `M${round(x)} ${round(y)}${points.join('')}`;
}
export function cracks(x: number, y: number, step: number, seed: number, arms = 5): string {
  const roll = rolls(seed);
  return Array.from({ length: arms }, (_, i) => crack(x, y, (2 * Math.PI * i) / arms, step, roll)).join('');
}

/** Outlines of clouds: `scroll` as carved in stone, `cloud` as in the sky. */
export const scroll = (x: number, y: number, s: number) =>
  `M${round(x - 110 * s)} ${round(y + 26 * s)}h${206 * s}a${30 * s} ${26 * s} 0 1 0 ${-30 * s} ${-34 * s}a${44 * s} ${40 * s} 0 0 0 ${-84 * s} ${-8 * s}a${34 * s} ${30 * s} 0 0 0 ${-56 * s} ${26 * s}a${18 * s} ${16 * s} 0 1 0 ${22 * s} ${-14 * s}`;
export const cloud = (x: number, y: number, s: number) =>
  `M${round(x - 70 * s)} ${y}q${-8 * s} ${-18 * s} ${14 * s} ${-20 * s}q${4 * s} ${-24 * s} ${32 * s} ${-20 * s}q${16 * s} ${-20 * s} ${38 * s} ${-4 * s}q${26 * s} ${-8 * s} ${32 * s} ${14 * s}q${26 * s} ${2 * s} ${22 * s} ${30 * s}Z`;

export const rings = (x: number, y: number, radii: readonly number[], colour: string, width: number) =>
  radii
    .map((radius) => oval(x, y, radius, radius * 0.62, `fill="none" stroke="${colour}" stroke-width="${width}"`))
    .join('');

// --- the way and the water

/** x of the way's middle where two pieces meet, mirrored or not. */
const JOINT = 62;
const swing = (y: number) => JOINT + 32 * (1 - Math.cos((2 * Math.PI * y) / WAY.height));
const lane = Array.from({ length: 18 }, (_, i) => `${i ? 'L' : 'M'}${round(swing(32 * i - 16))} ${32 * i - 16}`).join(
  '',
);
/** Worn patches along the margins. */
const worn = (wide: number, paint: string) => {
  const roll = rolls(wide);
  return Array.from({ length: 11 }, (_, i) => {
    const [y, side] = [56 + 40 * i, (i % 2 ? wide : -wide) * (0.5 + 0.3 * roll())];
    return oval(swing(y) + side, y, 24 + 8 * roll(), 34 + 12 * roll(), paint);
  }).join('');
};

/** A trodden way: its margin, its ground, and what lies on it (`side` from -1 to 1). */
export function trail(
  margin: string,
  ground: string,
  count: number,
  draw: (x: number, y: number, side: number, roll: Roll) => string,
): string {
  const roll = rolls(count);
  const things = Array.from({ length: count }, (_, i) => {
    // Left and right in turn, so that they don't overlap.
    const [y, side] = [round(18 + ((i + 0.5) / count) * 476), (i % 2 ? 1 : -1) * (0.15 + 0.7 * roll())];
    return draw(round(swing(y) + 34 * side), y, side, roll);
  });
  const edge = `<g opacity=".5">${stroke(lane, margin, 100)}${worn(48, fill(margin))}</g>`;
  return edge + stroke(lane, ground, 82) + worn(38, fill(ground)) + things.join('');
}

/** A way that masons or carpenters laid: straight, with a border. */
export const causeway = (border: string, ground: string, count: number, draw: (x: number, y: number) => string) =>
  path('M8 0H116V512H8Z', fill(border)) +
  path('M16 0H108V512H16Z', fill(ground)) +
  Array.from({ length: count }, (_, i) => draw(JOINT, round(((i + 0.5) / count) * 512))).join('');

/** y of the middle of the water. */
const current = (x: number) => {
  const turn = (2 * Math.PI * x) / WATER.width;
  return WATER.height / 2 + 20 * Math.sin(turn) + 6 * Math.sin(3 * turn);
};
const flow = (shift: number) =>
  Array.from({ length: 19 }, (_, i) => {
    const x = 32 * i - 32;
    return `${i ? 'L' : 'M'}${x} ${round(current(x) + shift)}`;
  }).join('');
/** Draws `count` things in the water. */
const afloat = (count: number, draw: (x: number, y: number, roll: Roll) => string) =>
  along(count, WATER.width, count, (x, roll) => draw(x, round(current(x) + 8 + 76 * (roll() - 0.5)), roll), 30);

type Water = readonly [bank: string, shallow: string, deep: string];

/** Stones on the bed, seen through the water: fighters wade through it. */
const bed = (colour: string) => (x: number, y: number, roll: Roll) => stone(x, y, 9 + 13 * roll(), fill(colour, 0.6));

/** A water between its banks, and what is in it. */
export const stream = ([bank, shallow, deep]: Water, ...things: Parameters<typeof afloat>) =>
  stroke(flow(0), bank, 172, 'stroke-opacity=".6"') +
  stroke(flow(2), shallow, 146) +
  stroke(flow(8), deep, 118) +
  afloat(19, bed(shallow)) +
  afloat(...things);

/** Boards or slabs over the water, a rail on both sides. */
export function crossing(board: string, joint: string, rail: string, lit: string): string {
  const boards = Array.from({ length: 13 }, (_, i) => `M64 ${38 + 16 * i}H176`).join('');
  const side = (x: number, way: number) =>
    stroke(`M${x} 24q${10 * way} 111 0 222`, rail, 13) +
    stroke(`M${x - 2} 24q${10 * way} 111 0 222`, lit, 4, 'stroke-opacity=".7"') +
    [24, 98, 172, 246].map((y) => oval(x + (y === 24 || y === 246 ? 0 : 4 * way), y, 11, 9, fill(rail))).join('') +
    [24, 98, 172, 246]
      .map((y) => oval(x + (y === 24 || y === 246 ? 0 : 4 * way), y - 3, 7, 5, fill(lit, 0.8)))
      .join('');
  return (
    path('M70 40H196V246H70Z', fill('#14202c', 0.18)) +
    path('M62 20Q50 135 62 250H178Q190 135 178 20Z', fill(board)) +
    stroke(boards, joint, 3, 'stroke-opacity=".6"') +
    side(60, -1) +
    side(180, 1)
  );
}

/** A still water with its shore. */
export const pool = (x: number, y: number, rx: number, ry: number, [bank, shallow, deep]: Water, seed = 5) =>
  path(blob(x, y, rx, ry, seed, 0.16), fill(bank, 0.7)) +
  path(blob(x, y + 3, rx * 0.92, ry * 0.88, seed, 0.16), fill(shallow)) +
  path(blob(x, y + 9, rx * 0.82, ry * 0.74, seed, 0.16), fill(deep)) +
  about(14, [x, y + 9], [rx * 0.66, ry * 0.56], seed, bed(shallow));
