import { heroBust } from './heroes';
import { stamp } from './icon';
import { hill, mountains, slope } from './land';
import { box, type Drawing, dice, disc, fall, family, glow, path, type Stop } from './paint';

// Covers every shape of phone around the design's 720 by 1280 without being stretched.
const width = 960;
const height = 1600;

interface Mood {
  sky: string[];
  /** Far, middle and near mountains, and the ground. */
  land: [string, string, string, string];
  mist: string;
  moon: [x: number, y: number, radius: number, colour: string];
  stars: number;
  /** Where the far range stands. */
  horizon: number;
  /** A tower on the near hill. */
  tower?: [x: number, size: number];
}

const moods = {
  main: {
    sky: ['#132b47', '#1c425c', '#2f6a74', '#6aa19c'],
    land: ['#46828a', '#2d5d6a', '#204858', '#173341'],
    mist: '#cfe6da',
    moon: [660, 452, 92, '#f1ead0'],
    stars: 46,
    horizon: 800,
    tower: [690, 124],
  },
  login: {
    sky: ['#152440', '#34476a', '#8a6d7c', '#e0a77c', '#f3d2a0'],
    land: ['#9c7f83', '#5d6478', '#35506a', '#1a3348'],
    mist: '#ffe6c2',
    moon: [480, 690, 150, '#ffeec6'],
    stars: 34,
    horizon: 980,
    tower: [610, 190],
  },
  splash: {
    sky: ['#0c1a2b', '#14304a', '#2a5a66', '#5c9389'],
    land: ['#3c7577', '#28545f', '#1b3f4d', '#102733'],
    mist: '#c6e2d8',
    moon: [480, 346, 118, '#f3ecd2'],
    stars: 70,
    horizon: 1010,
  },
  battle: {
    sky: ['#26202f', '#5a3540', '#b5604a', '#eba765'],
    land: ['#a0594c', '#6b4146', '#43303c', '#261e29'],
    mist: '#ffd5a0',
    moon: [300, 500, 104, '#ffdca0'],
    stars: 0,
    horizon: 800,
  },
  role: {
    sky: ['#1b3d55', '#3d7f86', '#8cc2ae', '#dcebc9'],
    land: ['#86b8a6', '#568f8b', '#35706f', '#1c4650'],
    mist: '#f4f7e0',
    moon: [480, 430, 150, '#fdf8e2'],
    stars: 0,
    horizon: 640,
    tower: [716, 130],
  },
  /** The night behind the mountain of the realms. */
  realm: {
    sky: ['#0c1a2b', '#14304a', '#2a5a66', '#5c9389'],
    land: ['#3c7577', '#28545f', '#1b3f4d', '#102733'],
    mist: '#c6e2d8',
    moon: [648, 405, 141, '#f3ecd2'],
    stars: 90,
    horizon: 1060,
  },
} satisfies Record<string, Mood>;

/** Layered mountains in the manner of an ink painting: each range fades into mist at its foot. */
function landscape(mood: Mood, seed: number): string {
  const { sky, land, mist, moon, horizon, tower } = mood;
  const [moonX, moonY, radius, moonColour] = moon;
  const ground = hill(seed + 3, horizon + 370);
  const range = (layer: number, foot: number, rise: number, peaks: number, slim: number) =>
    path(
      mountains({ seed: seed * 7 + layer * 131, width, foot, height: rise, peaks, slim }),
      `fill="url(#land${layer})"`,
    );
  const veil = (x: number, y: number, rx: number, ry: number, opacity: number) =>
    `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="url(#mist)" fill-opacity="${opacity}"/>`;

  return (
    `<defs>${fall('sky', ...sky.map((colour, i): Stop => [colour, ((i / (sky.length - 1)) * (horizon + 150)) / height]))}${glow('mist', 0.5, 0.5, 0.5, [mist, 0, 0.6], [mist, 0.5, 0.28], [mist, 1, 0])}` +
    `${glow('halo', 0.5, 0.5, 0.5, [moonColour, 0.3, 0.42], [moonColour, 0.55, 0.14], [moonColour, 1, 0])}` +
    `${glow('moon', 0.42, 0.36, 0.75, '#fffbea', moonColour)}` +
    land
      .map((colour, i) =>
        fall(`land${i}`, [colour, 0, i ? 1 : 0.85], [colour, 0.45, i ? 0.92 : 0.6], [colour, 1, i > 2 ? 1 : 0.04]),
      )
      .join('') +
    `</defs>${box(0, 0, width, height, 0, 'fill="url(#sky)"')}` +
    stars(mood.stars, seed, horizon * 0.55) +
    disc(moonX, moonY, radius * 2.6, 'fill="url(#halo)"') +
    disc(moonX, moonY, radius, 'fill="url(#moon)"') +
    disc(moonX + radius * 0.28, moonY - radius * 0.2, radius * 0.2, `fill="${land[0]}" fill-opacity=".1"`) +
    disc(moonX - radius * 0.3, moonY + radius * 0.34, radius * 0.28, `fill="${land[0]}" fill-opacity=".09"`) +
    cloud(moonX - radius * 1.5, moonY + radius * 0.5, radius / 60, mist, 0.5) +
    cloud(moonX + radius * 0.35, moonY + radius * 0.85, radius / 85, mist, 0.36) +
    range(0, horizon + 130, 420, 5, 1.7) +
    veil(250, horizon + 60, 460, 90, 0.75) +
    range(1, horizon + 270, 380, 4, 1.9) +
    veil(760, horizon + 190, 520, 96, 0.8) +
    range(2, horizon + 420, 330, 5, 1.5) +
    veil(300, horizon + 345, 620, 84, 0.7) +
    (tower ? pagoda(tower, ground, land[3]) : '') +
    pines(seed, ground, land[3], tower) +
    path(slope(width, height, ground), 'fill="url(#land3)"')
  );
}

function stars(count: number, seed: number, depth: number): string {
  const roll = dice(seed * 1009);
  return Array.from({ length: count }, () =>
    disc(
      +(roll() * width).toFixed(0),
      +(roll() ** 1.4 * depth).toFixed(0),
      +(0.8 + roll() * 1.5).toFixed(1),
      `fill="#fff6da" fill-opacity="${(0.25 + roll() * 0.6).toFixed(2)}"`,
    ),
  ).join('');
}

/** A long scroll of cloud, drawn with one brush line. */
const cloud = (x: number, y: number, scale: number, colour: string, opacity: number) =>
  path(
    'M0 24H120Q134 24 134 14Q134 4 123 4Q116 4 115 11Q108 -6 90 -4Q76 -2 74 10Q66 2 56 6Q48 10 50 18Q40 14 34 20H12Q4 20 0 24Z',
    `fill="${colour}" fill-opacity="${opacity}" transform="translate(${x} ${y}) scale(${scale})"`,
  );

type Ground = (x: number) => number;

const pagoda = ([x, size]: [number, number], ground: Ground, colour: string) =>
  stamp('icon/pagoda', x, Math.round(ground(x + size / 2) - size * 0.92), size, `fill="${colour}"`);

function pines(seed: number, ground: Ground, colour: string, [from, wide]: [number, number] = [0, 0]): string {
  const roll = dice(seed * 733);
  return Array.from({ length: 12 }, (_, i) => {
    const size = 56 + Math.round(roll() * 78);
    const x = Math.round(i % 2 ? roll() * 300 - 30 : width - 290 + roll() * 260);
    // No trees in front of the tower.
    if (x + size * 0.7 > from && x + size * 0.3 < from + wide) return '';
    return stamp('icon/pine-tree', x, Math.round(ground(x + size / 2) - size * 0.88), size, `fill="${colour}"`);
  }).join('');
}

const names = Object.keys(moods) as (keyof typeof moods)[];
const views = family('ui/scene', names, (name) => ({
  width,
  height,
  draw: () => landscape(moods[name], names.indexOf(name) + 2),
}));

/** The part of a view around its moon, for windows 440 wide. */
const outlooks = family('ui/outlook', names, (name) => ({
  width: 440,
  height: 440,
  draw: () => {
    const [x, y] = moods[name].moon;
    return `<g transform="translate(${220 - x} ${220 - y})">${landscape(moods[name], names.indexOf(name) + 2)}</g>`;
  },
}));

/** Head of an activity's page: a view around its moon, with a hero: `ui2/activity/login_003_2`. */
export function bannerDrawing(place: string): Drawing | undefined {
  const [, mood = '', clothing = '', sex] = /activity\/([a-z]+)_(\d+)_([12])$/.exec(place) ?? [];
  if (!(mood in moods)) return;
  const name = mood as keyof typeof moods;
  const [x, y, radius] = moods[name].moon;
  // Puts the moon of each view at the same place, in the same size.
  const size = Math.max(1.25, 180 / radius);
  return {
    width,
    height: 480,
    draw: () =>
      `<g transform="translate(${610 - x * size} ${222 - y * size}) scale(${size})">${landscape(moods[name], names.indexOf(name) + 2)}</g>` +
      `<g transform="translate(516 166) scale(1.14)">${heroBust(clothing, sex === '2')}</g>`,
  };
}

/** Ground, light and dark patches, tufts. */
const soils = {
  grass: ['#6f9163', '#7d9f6c', '#64855a', '#4e6f48'],
  sand: ['#c0a06a', '#cdb07b', '#b2925d', '#93764a'],
  snow: ['#c4d3da', '#d6e2e6', '#b3c5cf', '#93a9b6'],
  stone: ['#5c6672', '#69747f', '#515b67', '#3f4853'],
  ember: ['#6b4640', '#7a524a', '#5d3b37', '#44292a'],
} as const;

/** Ground of the battlefield; it can be repeated on all sides. */
const tiles = family('ui/tile', Object.keys(soils) as (keyof typeof soils)[], (soil) => ({
  width: 512,
  height: 512,
  draw: () => {
    const [ground, light, dark, tuft] = soils[soil];
    const roll = dice(97);
    const around = (x: number, y: number, reach: number, draw: (x: number, y: number) => string) =>
      [-512, 0, 512]
        .flatMap((dx) => [-512, 0, 512].map((dy) => [x + dx, y + dy]))
        .filter(([a, b]) => a > -reach && a < 512 + reach && b > -reach && b < 512 + reach)
        .map(([a, b]) => draw(Math.round(a), Math.round(b)))
        .join('');
    const patches = Array.from({ length: 20 }, (_, i) => {
      const [rx, ry] = [26 + roll() * 62, 14 + roll() * 20];
      const paint = `fill="${i % 2 ? light : dark}" fill-opacity="${(0.35 + roll() * 0.4).toFixed(2)}"`;
      return around(
        roll() * 512,
        roll() * 512,
        90,
        (x, y) => `<ellipse cx="${x}" cy="${y}" rx="${rx.toFixed(0)}" ry="${ry.toFixed(0)}" ${paint}/>`,
      );
    });
    const tufts = Array.from({ length: 16 }, () =>
      around(roll() * 512, roll() * 512, 16, (x, y) =>
        path(
          `M${x} ${y}Q${x - 1} ${y - 10} ${x - 8} ${y - 14}M${x} ${y}V${y - 18}M${x} ${y}Q${x + 1} ${y - 10} ${x + 8} ${y - 13}`,
          `fill="none" stroke="${tuft}" stroke-width="2.6" stroke-linecap="round"`,
        ),
      ),
    );
    return box(0, 0, 512, 512, 0, `fill="${ground}"`) + patches.join('') + tufts.join('');
  },
}));

export const scenes = { ...views, ...outlooks, ...tiles };
