import { box, type Drawing, dice, disc, fall, family, glow, path } from './paint';

const [WIDTH, HEIGHT] = [648, 460];
/** Middle of the moon, which is behind the first place. */
const [X, Y] = [324, 176];

const stars = () => {
  const roll = dice(77);
  return Array.from({ length: 42 }, () => {
    const [x, y, size] = [roll() * WIDTH, roll() * 260, 0.7 + roll() * 1.3].map((at) => at.toFixed(1));
    return `<circle cx="${x}" cy="${y}" r="${size}" fill="#fff6da" fill-opacity=".6"/>`;
  }).join('');
};

const rays = Array.from({ length: 18 }, (_, i) => {
  const [a, b] = [i, i + 0.5].map((at) => (at / 18) * 2 * Math.PI);
  return `M${X} ${Y}L${[a, b].map((at) => `${(X + 420 * Math.cos(at)).toFixed(1)} ${(Y + 420 * Math.sin(at)).toFixed(1)}`).join('L')}Z`;
}).join('');

const metals = {
  1: ['#fff0bd', '#f0b04a', '#9a5a1c'],
  2: ['#ffffff', '#b9c9d6', '#5f7486'],
  3: ['#ffe3c4', '#d99a6a', '#83482c'],
} as const;

/** Where the first three of a ranking stand. */
export const podium = {
  'ui/podium/night': {
    width: WIDTH,
    height: HEIGHT,
    slice: [20, 430, 20, 20],
    draw: () =>
      `<defs>${fall('sky', ['#10233c', 0], ['#1f4a63', 0.5], ['#2f6a78', 0.8], ['#17384a', 0.92])}` +
      `${glow('moon', 0.42, 0.36, 0.75, '#fffbea', '#f4dfa6')}${glow('halo', 0.5, 0.5, 0.5, ['#f7e0a8', 0.4, 0.5], ['#f7e0a8', 0.65, 0.16], ['#f7e0a8', 1, 0])}` +
      `${glow('ray', 0.5, 0.5, 0.5, ['#ffe29a', 0.2, 0.3], ['#ffe29a', 1, 0])}${fall('rim', '#e8c27a', '#a87a34')}` +
      `<clipPath id="window">${box(2, 2, WIDTH - 4, HEIGHT - 4, 16, 'fill="#fff"')}</clipPath></defs><g clip-path="url(#window)">` +
      box(0, 0, WIDTH, HEIGHT, 0, 'fill="url(#sky)"') +
      stars() +
      path(rays, 'fill="url(#ray)"') +
      disc(X, Y, 250, 'fill="url(#halo)"') +
      disc(X, Y, 138, 'fill="url(#moon)"') +
      disc(X - 58, Y - 40, 22, 'fill="#c9a86a" fill-opacity=".16"') +
      disc(X + 66, Y + 22, 30, 'fill="#c9a86a" fill-opacity=".13"') +
      box(0, 426, WIDTH, 40, 0, 'fill="#17384a"') +
      '</g>' +
      box(1.5, 1.5, WIDTH - 3, HEIGHT - 3, 16, 'fill="none" stroke="url(#rim)" stroke-width="3"'),
  },
  /** Blocks with edges of gold, silver and copper. */
  ...family('ui/podium', [1, 2, 3], (place): Drawing => {
    const [light, middle, deep] = metals[place];
    return {
      width: 212,
      height: 200,
      slice: [30, 40, 30, 20],
      draw: () =>
        `<defs>${fall('front', '#2b5a6a', '#17384a')}${fall('metal', light, middle, deep)}${fall('top', light, middle)}</defs>` +
        path('M6 24H206V198H6Z', 'fill="url(#front)" stroke="url(#metal)" stroke-width="4"') +
        path('M24 4H188L208 26H4Z', `fill="url(#top)" stroke="${deep}" stroke-width="3" stroke-linejoin="round"`) +
        path('M15 36H197V192H15Z', 'fill="none" stroke="#ffe29a" stroke-opacity=".22" stroke-width="1.6"'),
    };
  }),
} satisfies Record<string, Drawing>;
