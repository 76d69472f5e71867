import { box, colours, type Drawing, disc, fall, family, glow, path } from './paint';

const ink = `stroke="${colours.ink}" stroke-width="5" stroke-linejoin="round"`;

/** Metals of the first three places, and the ground of all others. */
const metals = {
  1: ['#fff3c4', '#f4b942', '#a8661f'],
  2: ['#ffffff', '#b9c9d6', '#66798a'],
  3: ['#ffe0bd', '#d98b52', '#8a4a24'],
  4: ['#3d6b7c', '#234757', '#152e3c'],
} as const;

export const lottery = {
  /** Of paper, with a flame in it; it is large enough to carry an icon. */
  'ui/lantern': {
    width: 176,
    height: 206,
    draw: () =>
      `<defs>${fall('paper', '#b8431f', '#ea7d35', '#ffb95a', '#fff0b4')}${glow('flame', 0.5, 1, 0.8, '#fffbe0', ['#ffe9a0', 0.35, 0.8], ['#ffd070', 1, 0])}</defs>` +
      path('M22 66Q24 10 88 8Q152 10 154 66L140 176Q88 190 36 176Z', `fill="url(#paper)" ${ink}`) +
      path(
        'M64 11Q46 60 62 182M112 11Q130 60 114 182',
        'fill="none" stroke="#a23c18" stroke-opacity=".4" stroke-width="3"',
      ) +
      path(
        'M30 70Q32 24 74 16',
        'fill="none" stroke="#ffd9a0" stroke-opacity=".55" stroke-width="5" stroke-linecap="round"',
      ) +
      path('M28 100L38 172Q88 186 138 172L148 100Q88 150 28 100Z', 'fill="url(#flame)"') +
      path('M36 176Q88 190 140 176L137 190Q88 204 39 190Z', `fill="#7a3618" ${ink}`),
  },
  ...family('ui/rank', [1, 2, 3, 4], (place): Drawing => {
    const [light, middle, deep] = metals[place];
    return {
      width: 80,
      height: 84,
      draw: () =>
        `<defs>${fall('metal', light, middle, deep)}${glow('field', 0.5, 0.35, 0.7, middle, deep)}</defs>` +
        (place < 4
          ? path('M22 48L14 80L30 72L40 82L50 72L66 80L58 48Z', `fill="${colours.cinnabar}" ${ink}`) +
            box(37, 54, 6, 20, 3, 'fill="#ffd9a0" fill-opacity=".5"')
          : '') +
        disc(40, 38, 32, `fill="url(#metal)" ${ink}`) +
        disc(40, 38, 23, `fill="url(#field)" stroke="${light}" stroke-opacity=".6" stroke-width="2"`),
    };
  }),
} satisfies Record<string, Drawing>;
