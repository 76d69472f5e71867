import { box, colours, type Drawing, disc, fall, family, glow, ink, path } from './paint';

/** Metals of the first three places, and the ground of all others. */
const metals = {
  1: ['#fff3c4', '#f4b942', '#a8661f'],
  2: ['#ffffff', '#b9c9d6', '#66798a'],
  3: ['#ffe0bd', '#d98b52', '#8a4a24'],
  4: ['#3d6b7c', '#234757', '#152e3c'],
} as const;

/** Medals of a ranking. */
export const ranks = family('ui/rank', [1, 2, 3, 4], (place): Drawing => {
  const [light, middle, deep] = metals[place];
  return {
    width: 80,
    height: 84,
    draw: () =>
      `<defs>${fall('metal', light, middle, deep)}${glow('field', 0.5, 0.35, 0.7, middle, deep)}</defs>` +
      (place < 4
        ? path('M22 48L14 80L30 72L40 82L50 72L66 80L58 48Z', `fill="${colours.cinnabar}" ${ink()}`) +
          box(37, 54, 6, 20, 3, 'fill="#ffd9a0" fill-opacity=".5"')
        : '') +
      disc(40, 38, 32, `fill="url(#metal)" ${ink()}`) +
      disc(40, 38, 23, `fill="url(#field)" stroke="${light}" stroke-opacity=".6" stroke-width="2"`),
  };
});
