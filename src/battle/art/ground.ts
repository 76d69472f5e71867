import { rolls } from '#art/lands/pens';
import { type Drawing, path } from '#art/paint';
import { type Ground, grounds } from './grounds';

/** Of a tile; they lie side by side, so nothing may cross an edge but what does so in all of them. */
const SIZE = 512;

/** The upper edge leaves room for what lies beyond it. */
const BEYOND = 110;
/** Along an edge. */
const BUSHES = 12;
/** The first tiles of a place hold nothing but litter. */
const EMPTY = 3;

const number = (value: number) => value.toFixed(1);

function patches({ light, dark }: Ground, roll: () => number): string {
  return Array.from({ length: 15 }, (_, i) => {
    const [wide, high] = [36 + roll() * 84, 16 + roll() * 32];
    const x = wide + roll() * (SIZE - 2 * wide);
    const y = high + roll() * (SIZE - 2 * high);
    return `<ellipse cx="${number(x)}" cy="${number(y)}" rx="${number(wide)}" ry="${number(high)}" fill="${i % 2 ? light : dark}" fill-opacity=".7"/>`;
  }).join('');
}

const litter = ({ many, litter }: Ground, roll: () => number) =>
  Array.from({ length: many }, () => litter(20 + roll() * (SIZE - 40), 24 + roll() * (SIZE - 40), roll)).join('');

/** Places on both sides of an edge of the tile: along it, and from it inwards. */
type Place = (along: number, deep: number) => readonly [x: number, y: number];

/** Bushes or rocks along an edge, as deep as nobody walks; behind them it is dark. */
function hedge({ edge: [body, lit], isSharp }: Ground, roll: () => number, place: Place): string {
  const lump = (along: number, deep: number, radius: number, paint: string, more = '') => {
    const [x, y] = place(along, deep);
    if (!isSharp) return `<circle cx="${number(x)}" cy="${number(y)}" r="${number(radius)}" fill="${paint}" ${more}/>`;
    const [wide, high] = [number(0.8 * radius), number(1.2 * radius)];
    return path(
      `M${number(x)} ${number(y)}m-${wide} 0l${wide} -${high}l${wide} ${high}l-${wide} ${high}Z`,
      `fill="${paint}" ${more}`,
    );
  };
  const [x, y] = place(0, -BEYOND);
  const [right, low] = place(SIZE, 96);
  const wood = `M${x} ${y}H${right}V${low}H${x}Z`;
  let [shade, bodies, lights] = ['', path(wood, `fill="${body}"`), ''];
  // Neighbours meet in the same bush.
  for (let i = 0; i <= BUSHES; i++) {
    const along = (SIZE / BUSHES) * i;
    const isEdge = i % BUSHES === 0;
    const deep = 96 + (isEdge ? 0 : (roll() - 0.5) * 34);
    const radius = isEdge ? 34 : 28 + roll() * 18;
    shade += lump(along, deep + 12, radius, '#14202c', 'fill-opacity=".2"');
    bodies += lump(along, deep, radius, body);
    if (!isEdge) lights += lump(along + 4, deep - 4, radius * (0.45 + 0.2 * roll()), lit, 'fill-opacity=".55"');
  }
  for (let i = 0; i < 9; i++) {
    lights += lump(30 + roll() * (SIZE - 60), 20 + roll() * 50, 10 + roll() * 16, lit, 'fill-opacity=".3"');
  }
  return shade + bodies + lights;
}

/** A post of the fence about a boss: a stake with a spell on it. */
const post: Drawing = {
  width: 60,
  height: 96,
  draw: () =>
    '<ellipse cx="30" cy="86" rx="24" ry="8" fill="#14202c" fill-opacity=".35"/>' +
    path(
      'M18 84V22L30 6L42 22V84Q30 92 18 84Z',
      'fill="#7a5a44" stroke="#14202c" stroke-width="5" stroke-linejoin="round"',
    ) +
    path('M30 10L42 22V84Q36 88 30 88Z', 'fill="#5c4136"') +
    path('M20 30H40V64L30 70L20 64Z', 'fill="#f6d68a" stroke="#14202c" stroke-width="3" stroke-linejoin="round"') +
    path(
      'M26 38H34M30 36V58M25 48H35M27 58H33',
      'fill="none" stroke="#c8452f" stroke-width="3" stroke-linecap="round"',
    ),
};

/**
 * A tile of the ground, `ground/village/5-2`: the first number is its place on the map, like a key of a telephone, the
 * second one tells tiles of a place apart.
 */
export function groundDrawing(name: string): Drawing | undefined {
  if (name === 'post') return post;
  const [, kind, key, variant] = /^(\w+)\/([1-9])-(\d)$/.exec(name) ?? [];
  const ground = grounds[kind];
  if (!ground) return;
  const [column, row] = [(Number(key) - 1) % 3, Math.floor((Number(key) - 1) / 3)];
  return {
    width: SIZE,
    height: SIZE,
    draw() {
      const roll = rolls(97 * Number(key) + 1013 * Number(variant) + 7);
      return [
        `<rect width="${SIZE}" height="${SIZE}" fill="${ground.plain}"/>`,
        patches(ground, roll),
        ground.floor ?? '',
        ground.marks[Number(variant) - EMPTY]?.(roll) ?? '',
        litter(ground, roll),
        column === 0 ? hedge(ground, roll, (along, deep) => [deep, along]) : '',
        column === 2 ? hedge(ground, roll, (along, deep) => [SIZE - deep, along]) : '',
        row === 0 ? hedge(ground, roll, (along, deep) => [along, deep + BEYOND]) : '',
        row === 2 ? hedge(ground, roll, (along, deep) => [along, SIZE - deep]) : '',
      ].join('');
    },
  };
}
