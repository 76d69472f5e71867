import { rolls } from '#art/lands/pens';
import { type Drawing, path } from '#art/paint';
import { addPictures } from '#art/picture';
import { grounds } from './grounds';
import type { Ground } from './grounds/ground';
import { BRIDGE, blob, planted, WATER, WAY } from './grounds/pens';

/** Width and height of a tile. Tiles lie side by side: only what all of them share may cross an edge. */
const SIZE = 512;

/** px by which the hedge at the upper edge lies further down, to leave room for the horizon. */
const BEYOND = 110;
/** Bushes along one edge of a tile. */
const BUSHES = 12;

const number = (value: number) => value.toFixed(1);

/** A patch that crosses an edge goes on at the opposite one, in all tiles alike, so that tiles fit together. */
function patches({ light, dark }: Ground): string {
  const roll = rolls(41);
  return Array.from({ length: 12 }, (_, i) => {
    const [x, y, wide, high] = [roll() * SIZE, roll() * SIZE, 50 + roll() * 90, 24 + roll() * 40];
    const places = [x, x - SIZE, x + SIZE].flatMap((left) => [y, y - SIZE, y + SIZE].map((top) => [left, top]));
    return places
      .filter(([left, top]) => left > -wide && left < SIZE + wide && top > -high && top < SIZE + high)
      .map(([left, top]) =>
        path(blob(left, top, wide, high, i + 1, 0.4), `fill="${i % 2 ? light : dark}" fill-opacity=".5"`),
      )
      .join('');
  }).join('');
}

const litter = ({ many, litter }: Ground, roll: () => number) =>
  Array.from({ length: many }, () =>
    litter(Math.round(20 + roll() * (SIZE - 40)), Math.round(24 + roll() * (SIZE - 40)), roll),
  ).join('');

/** Variant 0 of a tile is empty, the others have a landmark near the middle. */
function landmark(place: Drawing | undefined, roll: () => number): string {
  if (!place) return '';
  const [x, y] = [SIZE - place.width, SIZE - place.height].map((room) => Math.round(room / 2 + 50 * (roll() - 0.5)));
  return `<g transform="translate(${x} ${y})">${place.draw()}</g>`;
}

/** Two small things lie before each hedge: px from the left, by column, and from above, by line. */
const SPOTS = [
  [300, 420],
  [130, 380],
  [92, 212],
];
const remains = ({ things }: Ground, column: number, line: number) =>
  [0, 1]
    .map((i) => {
      const { width, height, draw } = things[(column + line + i) % things.length];
      const [x, y] = [SPOTS[column][i] - width / 2, SPOTS[line][line === 1 ? i : 1 - i] - height / 2];
      return `<g transform="translate(${x} ${y})">${draw()}</g>`;
    })
    .join('');

/** Turns px along an edge of the tile, and px inwards from it, into a point. */
type Place = (along: number, deep: number) => readonly [x: number, y: number];

/** Bushes or rocks along an edge, as deep as the strip where nobody can walk. */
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
  // The first and the last bush are the same in all tiles, so that neighbouring tiles fit together.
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

/** What stands on the hedge, from the furthest to the nearest. */
const row = ({ border }: Ground, roll: () => number, feet: readonly (readonly [x: number, y: number])[]) =>
  feet
    .map(([x, y]) => planted(Math.round(x + 30 * (roll() - 0.5)), Math.round(y + 16 * (roll() - 0.5)), border(roll)))
    .join('');

/** A post of the fence around a boss: a stake with a spell on it. */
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
 * A tile, such as `5-2`: first its place on the map, numbered like the keys of a telephone (5 is the middle), then its
 * variant.
 */
function tile(ground: Ground, key: number, variant: number): Drawing {
  const [column, line] = [(key - 1) % 3, Math.floor((key - 1) / 3)];
  return {
    width: SIZE,
    height: SIZE,
    draw() {
      const roll = rolls(97 * key + 1013 * variant + 7);
      const aside = (x: number) => [180, 330, 490].map((y) => [x, y] as const);
      return [
        `<rect width="${SIZE}" height="${SIZE}" fill="${ground.plain}"/>`,
        patches(ground),
        ground.floor ?? '',
        litter(ground, roll),
        key === 5 ? landmark(ground.places[variant - 1], roll) : remains(ground, column, line),
        column === 0 ? hedge(ground, roll, (along, deep) => [deep, along]) : '',
        column === 2 ? hedge(ground, roll, (along, deep) => [SIZE - deep, along]) : '',
        line === 0 ? hedge(ground, roll, (along, deep) => [along, deep + BEYOND]) : '',
        line === 2 ? hedge(ground, roll, (along, deep) => [along, SIZE - deep]) : '',
        column === 0 ? row(ground, roll, aside(66)) : '',
        column === 2 ? row(ground, roll, aside(SIZE - 66)) : '',
        line === 2
          ? row(
              ground,
              roll,
              [128, 384].map((x) => [x, SIZE - 16] as const),
            )
          : '',
      ].join('');
    },
  };
}

/** Pictures of a land: tiles, `way`, `water`, `bridge`, and small things such as `thing-2`. */
function groundDrawing(name: string): Drawing | undefined {
  if (name === 'post') return post;
  const [, land, part, number] = /^(\w+)\/(\w+)(?:-(\d))?$/.exec(name) ?? [];
  const ground = grounds[land];
  if (!ground) return;
  switch (part) {
    case 'way':
      return { ...WAY, draw: ground.way };
    case 'water':
      return { ...WATER, draw: ground.water };
    case 'bridge':
      return { ...BRIDGE, draw: ground.bridge };
    case 'thing':
      return ground.things[Number(number)];
  }
  if (/^[1-9]$/.test(part)) return tile(ground, Number(part), Number(number));
}

// This file is loaded with the first battle.
addPictures((path) => (path.startsWith('ground/') ? groundDrawing(path.slice('ground/'.length)) : undefined));
