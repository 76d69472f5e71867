import { type Drawing, dice, path } from '../paint';

/** Of a tile; they lie side by side, so nothing may cross an edge but the plain colour. */
const SIZE = 512;

/** Along an edge. */
const BUSHES = 12;

interface Land {
  plain: string;
  /** Lighter and darker patches, stones, grass. */
  light: string;
  dark: string;
  stone: string;
  grass: string;
  /** What closes the ground off: its body and its lit side. */
  hedge: readonly [string, string];
}

/** By chapter. One hue, little contrast: everything that counts stands out. */
const lands: Record<string, Land> = {
  village: {
    plain: '#5b7d74',
    light: '#628479',
    dark: '#53736c',
    stone: '#6b8d82',
    grass: '#466860',
    hedge: ['#2c4c4b', '#3d6660'],
  },
};

const number = (value: number) => value.toFixed(1);

function patches(land: Land, roll: () => number): string {
  return Array.from({ length: 15 }, (_, i) => {
    const [wide, high] = [36 + roll() * 84, 16 + roll() * 32];
    const x = wide + roll() * (SIZE - 2 * wide);
    const y = high + roll() * (SIZE - 2 * high);
    return `<ellipse cx="${number(x)}" cy="${number(y)}" rx="${number(wide)}" ry="${number(high)}" fill="${i % 2 ? land.light : land.dark}" fill-opacity=".7"/>`;
  }).join('');
}

function stones(land: Land, roll: () => number): string {
  const [x, y] = [110 + roll() * 240, 90 + roll() * 300];
  return Array.from({ length: 5 }, () => {
    const at = `${number(x + (roll() - 0.5) * 130)} ${number(y + (roll() - 0.5) * 90)}`;
    const wide = number(16 + roll() * 14);
    return path(`M${at}l${wide} -8l${wide} 4l6 10l-22 9l-26 -3Z`, `fill="${land.stone}" fill-opacity=".75"`);
  }).join('');
}

function grass(land: Land, roll: () => number): string {
  const blades = Array.from({ length: 13 }, () => {
    const [x, y] = [16 + roll() * (SIZE - 32), 20 + roll() * (SIZE - 28)];
    const foot = `M${number(x)} ${number(y)}`;
    return `${foot}q-1 -6 -6 -9${foot}v-12${foot}q1 -6 6 -8`;
  });
  return path(blades.join(''), `fill="none" stroke="${land.grass}" stroke-width="2.4" stroke-linecap="round"`);
}

/** Places on both sides of an edge of the tile: along it, and from it inwards. */
type Place = (along: number, deep: number) => readonly [x: number, y: number];

/** Bushes along an edge, as deep as nobody walks; behind them it is dark. */
function hedge([body, lit]: Land['hedge'], roll: () => number, place: Place): string {
  const disc = (along: number, deep: number, radius: number, paint: string, more = '') => {
    const [x, y] = place(along, deep);
    return `<circle cx="${number(x)}" cy="${number(y)}" r="${number(radius)}" fill="${paint}" ${more}/>`;
  };
  const [x, y] = place(0, 0);
  const [right, low] = place(SIZE, 96);
  const wood = `M${x} ${y}H${right}V${low}H${x}Z`;
  let [shade, bodies, lights] = ['', path(wood, `fill="${body}"`), ''];
  // Neighbours meet in the same bush.
  for (let i = 0; i <= BUSHES; i++) {
    const along = (SIZE / BUSHES) * i;
    const isEdge = i % BUSHES === 0;
    const deep = 96 + (isEdge ? 0 : (roll() - 0.5) * 34);
    const radius = isEdge ? 34 : 28 + roll() * 18;
    shade += disc(along, deep + 12, radius, '#20393c', 'fill-opacity=".28"');
    bodies += disc(along, deep, radius, body);
    if (!isEdge) lights += disc(along + 4, deep - 4, radius * (0.45 + 0.2 * roll()), lit, 'fill-opacity=".55"');
  }
  for (let i = 0; i < 9; i++) {
    lights += disc(30 + roll() * (SIZE - 60), 20 + roll() * 50, 10 + roll() * 16, lit, 'fill-opacity=".3"');
  }
  return shade + bodies + lights;
}

/**
 * A tile of the ground, `ground/village/5-2`: the first number is its place on the map, like a key of a telephone, the
 * second one tells tiles of a place apart.
 */
export function groundDrawing(name: string): Drawing | undefined {
  const [, kind, key, variant] = /^(\w+)\/([1-9])-(\d)$/.exec(name) ?? [];
  const land = lands[kind];
  if (!land) return;
  const [column, row] = [(Number(key) - 1) % 3, Math.floor((Number(key) - 1) / 3)];
  return {
    width: SIZE,
    height: SIZE,
    draw() {
      const roll = dice(97 * Number(key) + 1013 * Number(variant) + 7);
      for (let i = 0; i < 5; i++) roll();
      return [
        `<rect width="${SIZE}" height="${SIZE}" fill="${land.plain}"/>`,
        patches(land, roll),
        Number(variant) % 2 ? stones(land, roll) : '',
        grass(land, roll),
        column === 0 ? hedge(land.hedge, roll, (along, deep) => [deep, along]) : '',
        column === 2 ? hedge(land.hedge, roll, (along, deep) => [SIZE - deep, along]) : '',
        row === 0 ? hedge(land.hedge, roll, (along, deep) => [along, deep]) : '',
        row === 2 ? hedge(land.hedge, roll, (along, deep) => [along, SIZE - deep]) : '',
      ].join('');
    },
  };
}
