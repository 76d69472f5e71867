import { oval, rolls, roof, round, stroke } from '#art/lands/pens';
import { box, type Drawing, disc, fall, glow, path } from '#art/paint';
import { ownPictures } from '#art/picture';
import { CITIES, ROADS } from '#modes/cruise/realm';

export const [WIDTH, HEIGHT] = [960, 1263];

interface Country {
  /** Meadows from the far end to the near one, and what lies in them. */
  ground: readonly [far: string, middle: string, near: string];
  fields: readonly [light: string, dark: string];
  road: string;
  water: readonly [shore: string, body: string, gleam: string];
  trees: readonly [dark: string, body: string, lit: string];
  peaks: readonly [lit: string, shade: string, top: string];
  clouds: string;
}

/** In the order of the main line's chapters. */
const countries: readonly Country[] = [
  {
    ...{ ground: ['#7fb892', '#9ccb96', '#8cc091'], fields: ['#a9d29a', '#86b98a'], road: '#f3e3b4' },
    ...{ water: ['#d9ecc0', '#4f9fb4', '#8fd0d6'], trees: ['#2f6a5c', '#4f9a6c', '#83c484'] },
    ...{ peaks: ['#5f9a92', '#3f7a80', '#f4fbf4'], clouds: '#e6f3ee' },
  },
  {
    ...{ ground: ['#c98f6c', '#dba873', '#cf9a6a'], fields: ['#e6bb82', '#bf8560'], road: '#fbe6b8' },
    ...{ water: ['#f0d3a0', '#5f8fa6', '#a9cbd0'], trees: ['#8a3f38', '#d0603c', '#f4a050'] },
    ...{ peaks: ['#a8707a', '#7d4f68', '#ffe9cc'], clouds: '#fdeada' },
  },
  {
    ...{ ground: ['#b4cbdc', '#d3e2ec', '#c3d6e4'], fields: ['#e8f1f6', '#a9c2d4'], road: '#f6ecd6' },
    ...{ water: ['#f2f9fc', '#5b8fc0', '#bfe0f0'], trees: ['#3f6480', '#6f9ab4', '#f2f8fc'] },
    ...{ peaks: ['#8fabc8', '#6282a8', '#ffffff'], clouds: '#f2f8fc' },
  },
  {
    ...{ ground: ['#8a4f48', '#a3604e', '#93564a'], fields: ['#b8745a', '#74403f'], road: '#f0c794' },
    ...{ water: ['#5a2a30', '#f0702c', '#ffd06a'], trees: ['#40202c', '#6d3a3c', '#c25a3c'] },
    ...{ peaks: ['#5c343e', '#3d2230', '#ff9a4a'], clouds: '#f4d2ba' },
  },
  {
    ...{ ground: ['#8b9068', '#a3a678', '#93986c'], fields: ['#b3b588', '#787e5c'], road: '#ece0b4' },
    ...{ water: ['#c3c298', '#5c7f84', '#9dbcb4'], trees: ['#3c4a3c', '#62704e', '#929a66'] },
    ...{ peaks: ['#6f7a72', '#505c60', '#dde0c0'], clouds: '#e4e8d6' },
  },
  {
    ...{ ground: ['#9fd0cc', '#bfe4d8', '#aed9d0'], fields: ['#d6f0e0', '#8fc2c2'], road: '#fff2cc' },
    ...{ water: ['#effaf2', '#69b4d2', '#d2f2f4'], trees: ['#4f8f94', '#e59aa8', '#ffc8cc'] },
    ...{ peaks: ['#7fb4bc', '#5a90a4', '#fffdf0'], clouds: '#ffffff' },
  },
  {
    ...{ ground: ['#2f6f8c', '#4389a0', '#377a94'], fields: ['#559cae', '#285f7c'], road: '#d2ecdf' },
    ...{ water: ['#7fc9cc', '#123c64', '#4fa6c4'], trees: ['#123a56', '#2fa29c', '#86e0cc'] },
    ...{ peaks: ['#4f8fb0', '#2c5f88', '#d6fbf4'], clouds: '#bfe6ea' },
  },
  {
    ...{ ground: ['#6d6a94', '#8480a8', '#77739c'], fields: ['#9894ba', '#5d5a84'], road: '#ebdcc4' },
    ...{ water: ['#a8a6c8', '#454a7c', '#b2bcf0'], trees: ['#36365c', '#59648a', '#93a2b8'] },
    ...{ peaks: ['#5a587c', '#3e3c60', '#f3e9ff'], clouds: '#d8d4e8' },
  },
  {
    ...{ ground: ['#7d4d70', '#96607f', '#865476'], fields: ['#aa7490', '#6a3f64'], road: '#f4d2ac' },
    ...{ water: ['#b47c94', '#3c2a58', '#c08ac0'], trees: ['#3c2040', '#a8344c', '#ea6a5c'] },
    ...{ peaks: ['#5e3a62', '#40284c', '#f6c0a0'], clouds: '#ecd0d8' },
  },
  {
    ...{ ground: ['#c7a2b0', '#e0bdb4', '#d0acb0'], fields: ['#f0d2bc', '#b48ea6'], road: '#fff0c8' },
    ...{ water: ['#ffe8d0', '#7a8ecc', '#dce4ff'], trees: ['#7a5a86', '#e0a05c', '#ffd88a'] },
    ...{ peaks: ['#a888b4', '#7c68a0', '#fff6dc'], clouds: '#fff2e4' },
  },
];

// --- the buildings of all countries

type Tone = readonly [tile: string, lit: string];
const [TEAL, RED, GOLD, BLUE]: Tone[] = [
  ['#24566a', '#6fb6ae'],
  ['#a33a2c', '#f09a72'],
  ['#b9772a', '#ffdf8a'],
  ['#33507f', '#8fb4e0'],
];

/** A house with lit windows, its foot at `y`. */
const house = (x: number, y: number, wide: number, high: number, [tile, lit]: Tone) =>
  box(x - wide / 2, y - high, wide, high, 0, 'fill="#f2e6c6"') +
  box(x - wide / 2, y - high, round(wide * 0.3), high, 0, 'fill="#cdbb94"') +
  [-0.22, 0.06, 0.32]
    .map((at) => box(round(x + at * wide - 4), round(y - high * 0.66), 9, round(high * 0.42), 1, 'fill="#ffb85a"'))
    .join('') +
  roof(x, y - high, wide + 12, Math.round(wide * 0.26), tile, lit);

const wall = (x: number, y: number, wide: number) => {
  const teeth = Array.from(
    { length: Math.floor(wide / 18) },
    (_, i) => `M${x - wide / 2 + i * 18} ${y - 34}h10v-9h-10Z`,
  );
  return (
    box(x - wide / 2, y - 34, wide, 34, 0, 'fill="#b5a78c"') +
    path(teeth.join(''), 'fill="#b5a78c"') +
    box(x - wide / 2, y - 12, wide, 12, 0, 'fill="#8f8068"') +
    path(`M${x - 15} ${y}V${y - 20}Q${x} ${y - 34} ${x + 15} ${y - 20}V${y}Z`, 'fill="#4a3a34"')
  );
};

/** Each city has an outline of its own: pagoda, fortress, palace, harbour, market, temple. */
const cities: readonly ((x: number, y: number) => string)[] = [
  (x, y) =>
    house(x - 46, y, 56, 30, TEAL) +
    house(x + 48, y + 6, 52, 28, TEAL) +
    house(x, y, 70, 34, RED) +
    house(x, y - 52, 50, 28, RED) +
    house(x, y - 94, 34, 22, RED),
  (x, y) => house(x, y - 32, 74, 34, BLUE) + house(x, y - 84, 46, 24, BLUE) + wall(x, y + 6, 172),
  (x, y) =>
    house(x - 54, y, 54, 30, GOLD) +
    house(x + 54, y, 54, 30, GOLD) +
    house(x, y + 6, 92, 42, GOLD) +
    house(x, y - 60, 62, 30, GOLD),
  (x, y) =>
    house(x - 20, y - 8, 66, 32, BLUE) +
    house(x + 42, y, 50, 26, TEAL) +
    path(`M${x - 104} ${y + 30}h70l-14 20h-44Z`, 'fill="#7a4a30"') +
    path(`M${x - 70} ${y + 28}v-62q34 18 28 50Z`, 'fill="#fff6e2"') +
    path(`M${x - 74} ${y + 28}v-56q-20 22 -18 46Z`, 'fill="#e2d2ac"'),
  (x, y) =>
    house(x - 42, y - 10, 58, 30, TEAL) + house(x + 44, y - 14, 56, 30, RED) + house(x + 2, y + 12, 64, 32, TEAL),
  (x, y) =>
    [-46, -16, 16, 46].map((dx) => box(x + dx - 5, y - 46, 10, 48, 0, 'fill="#c8452f"')).join('') +
    box(x - 66, y, 132, 10, 2, 'fill="#d8ccb0"') +
    roof(x, y - 44, 120, 38, TEAL[0], TEAL[1]) +
    disc(x, y - 92, 8, 'fill="#ffd45e"'),
];

/** How far the houses stand behind their square, px. */
const BEHIND = 14;

const peak = (x: number, y: number, size: number, [lit, shade, top]: Country['peaks']) => {
  const summit = round(y - size * 1.15);
  const at = (across: number, down: number) => `${round(x + size * across)} ${round(y - size * down)}`;
  return (
    path(`M${x - size} ${y}L${x} ${summit}L${x + size} ${y}Z`, `fill="${lit}"`) +
    path(`M${x} ${summit}L${x + size} ${y}H${round(x + size * 0.2)}L${at(-0.1, 0.5)}Z`, `fill="${shade}"`) +
    path(`M${x} ${summit}L${at(0.3, 0.8)}L${at(0.06, 0.7)}L${at(-0.1, 0.84)}L${at(-0.28, 0.82)}Z`, `fill="${top}"`)
  );
};

const wood = (x: number, y: number, roll: () => number, [dark, body, lit]: Country['trees']) =>
  Array.from({ length: 7 }, () => {
    const [dx, dy, size] = [(roll() - 0.5) * 110, (roll() - 0.5) * 46, 15 + roll() * 9];
    return (
      oval(x + dx, y + dy + size * 0.5, size, size * 0.5, `fill="${dark}" fill-opacity=".45"`) +
      disc(round(x + dx), round(y + dy), round(size), `fill="${body}"`) +
      disc(round(x + dx + 3), round(y + dy - 4), round(size * 0.6), `fill="${lit}"`)
    );
  }).join('');

const RIVER = 'M-20 633Q120 593 190 683T330 923Q380 1043 560 1063T980 1123';
const roads = ROADS.map(([from, to, bend]) => `M${CITIES[from].join(' ')}Q${bend.join(' ')} ${CITIES[to].join(' ')}`);
const PEAKS = [
  [396, 583, 52],
  [350, 603, 66],
  [612, 803, 46],
  [640, 831, 62],
  [860, 723, 70],
  [90, 963, 72],
  [130, 413, 64],
  [700, 393, 56],
] as const;
const WOODS = [
  [600, 603],
  [390, 773],
  [590, 999],
  [110, 723],
  [820, 463],
  [300, 1063],
] as const;

/** A country seen from a cloud; its edges lie in mist. */
function country({ ground, fields, road, water, trees, peaks, clouds }: Country): string {
  const roll = rolls(8);
  const meadows = Array.from({ length: 16 }, () => {
    const [x, y] = [80 + roll() * 800, 363 + roll() * 780];
    const paint = `fill="${fields[roll() > 0.5 ? 0 : 1]}" fill-opacity=".55"`;
    return oval(x, y, 60 + roll() * 90, 26 + roll() * 34, paint);
  });
  const mist = Array.from({ length: 44 }, (_, i) => {
    const turn = (i / 44) * 2 * Math.PI;
    const paint = `fill="${clouds}" fill-opacity="${round(0.35 + roll() * 0.4)}"`;
    return oval(480 + Math.cos(turn) * 500, 773 + Math.sin(turn) * 560, 96 + roll() * 60, 56 + roll() * 40, paint);
  });
  return (
    `<defs>${fall('land', ...ground)}${fall('sky', '#17324a', ['#17324a', 1, 0])}${fall('depth', ['#17324a', 0, 0], '#17324a')}${glow('edge', 0.5, 0.5, 0.62, ['#17324a', 0.66, 0], ['#17324a', 0.9, 0.4], ['#17324a', 1, 0.8])}</defs>` +
    box(0, 0, WIDTH, HEIGHT, 0, 'fill="url(#land)"') +
    meadows.join('') +
    stroke(RIVER, water[0], 74) +
    stroke(RIVER, water[1], 56) +
    stroke(RIVER, water[2], 8, 'stroke-dasharray="40 60" stroke-opacity=".8"') +
    stroke(roads.join(''), '#3a4a3c', 24, 'stroke-opacity=".3"') +
    stroke(roads.join(''), road, 15) +
    PEAKS.map(([x, y, size]) => peak(x, y, size, peaks)).join('') +
    WOODS.map(([x, y]) => wood(x, y, roll, trees)).join('') +
    CITIES.map(
      ([x, y], i) => oval(x, y - 6, 108, 30, `fill="${road}" fill-opacity=".75"`) + cities[i](x, y - BEHIND),
    ).join('') +
    mist.join('') +
    box(0, 0, WIDTH, HEIGHT, 0, 'fill="url(#edge)"') +
    box(0, 0, WIDTH, 240, 0, 'fill="url(#sky)"') +
    box(0, HEIGHT - 160, WIDTH, 160, 0, 'fill="url(#depth)"')
  );
}

/** A step of light on the road. */
const step: Drawing = {
  width: 30,
  height: 20,
  draw: () =>
    oval(15, 11, 14, 8, 'fill="#14202c" fill-opacity=".4"') +
    oval(15, 9, 13, 7.5, 'fill="#b9772a"') +
    oval(15, 8, 12, 6.5, 'fill="#ffd45e"') +
    oval(13, 6.5, 7, 2.6, 'fill="#fff6d0"'),
};

const own: Record<string, string> = ownPictures('cruise', {
  step,
  ...Object.fromEntries(
    countries.map((one, i): [string, Drawing] => [
      `country${i + 1}`,
      { width: WIDTH, height: HEIGHT, draw: () => country(one) },
    ]),
  ),
});
export const pictures = own;

/** The picture of the country that lies in a chapter's land. */
export const countryOf = (chapter: number): string => own[`country${((chapter - 1) % countries.length) + 1}`];
