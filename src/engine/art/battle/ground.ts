import { type Drawing, dice, path } from '../paint';

/** Of a tile; they lie side by side, so nothing may cross an edge but the plain colour. */
const SIZE = 512;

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

/** Bushes along an edge, as deep as nobody walks. */
function hedge([body, lit]: Land['hedge'], roll: () => number, place: (along: number, deep: number) => string): string {
  const bush = (along: number, deep: number, size: number, paint: string) =>
    `<circle ${place(along, deep)} r="${number(size)}" fill="${paint}"/>`;
  let [bodies, lights] = ['', ''];
  for (let row = 0; row < 3; row++) {
    for (let along = 0; along <= SIZE; along += 64) {
      // Neighbours meet in the same bush.
      const edge = along % SIZE === 0;
      const deep = 112 - row * 54 + (edge ? 0 : (roll() - 0.5) * 26);
      const size = edge ? 46 : 42 + roll() * 12;
      bodies += bush(along, deep, size, body);
      if (!edge) lights += bush(along - 6, deep + 4, size * 0.55, lit);
    }
  }
  return bodies + lights;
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
      const at = (x: number, y: number) => `cx="${number(x)}" cy="${number(y)}"`;
      return [
        `<rect width="${SIZE}" height="${SIZE}" fill="${land.plain}"/>`,
        patches(land, roll),
        Number(variant) % 2 ? stones(land, roll) : '',
        grass(land, roll),
        column === 0 ? hedge(land.hedge, roll, (along, deep) => at(deep, along)) : '',
        column === 2 ? hedge(land.hedge, roll, (along, deep) => at(SIZE - deep, along)) : '',
        row === 0 ? hedge(land.hedge, roll, (along, deep) => at(along, deep)) : '',
        row === 2 ? hedge(land.hedge, roll, (along, deep) => at(along, SIZE - deep)) : '',
      ].join('');
    },
  };
}
