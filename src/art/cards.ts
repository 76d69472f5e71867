import { stamp } from './icon';
import { mountains } from './land';
import { box, colours, type Drawing, disc, drift, fall, family, glow, path, qualities } from './paint';
import { many, tones } from './slots';

const line = (colour: string, width: number) => `fill="none" stroke="${colour}" stroke-width="${width}"`;

/** Background of a half-length portrait, with a landscape in the colour of the quality. */
const grounds = family('ui/card', qualities, (quality) => {
  const [rim, light, deep] = tones[quality];
  return {
    width: 200,
    height: 280,
    slice: [24, 24, 24, 110],
    draw: () =>
      `<defs>${many}${fall('back', deep, light, deep)}${glow('sun', 0.5, 0.5, 0.5, ['#fff8e0', 0, 0.6], ['#fff8e0', 1, 0])}${fall('far', [deep, 0, 0.75], [deep, 1, 0])}${fall('near', [colours.ink, 0, 0.5], [colours.ink, 1, 0.08])}</defs>` +
      box(3, 6, 194, 272, 16, `fill="${colours.ink}" fill-opacity=".5"`) +
      box(3, 3, 194, 272, 16, 'fill="url(#back)"') +
      disc(100, 112, 84, 'fill="url(#sun)"') +
      path(
        mountains({ seed: 5, width: 186, foot: 272, height: 106, peaks: 4 }),
        'fill="url(#far)" transform="translate(6 0)"',
      ) +
      path(
        mountains({ seed: 31, width: 186, foot: 272, height: 62, peaks: 5 }),
        'fill="url(#near)" transform="translate(6 0)"',
      ) +
      box(4.5, 4.5, 191, 269, 15, line(rim, 3)),
  };
});

/** A frame over a portrait, dark at the foot for the name. */
const fronts = family('ui/front', qualities, (quality) => {
  const [rim, , deep] = tones[quality];
  return {
    width: 200,
    height: 280,
    slice: [40, 40, 40, 90],
    draw: () =>
      `<defs>${many}${fall('foot', [colours.ink, 0, 0], [colours.ink, 1, 0.82])}</defs>` +
      path('M5 195H195V259Q195 273 181 273H19Q5 273 5 259Z', 'fill="url(#foot)"') +
      box(4.5, 4.5, 191, 269, 15, line(rim, 5)) +
      box(8, 8, 184, 262, 12, line(deep, 2)) +
      path(
        'M13 40V22Q13 13 22 13H40M160 13H178Q187 13 187 22V40M187 238V256Q187 265 178 265H160M40 265H22Q13 265 13 256V238',
        `${line(rim, 2)} stroke-linecap="round"`,
      ),
  };
});

/** Head of an information panel, fading to the right. */
const banners = family('ui/banner', qualities, (quality) => {
  const [rim, light, deep] = tones[quality];
  return {
    width: 600,
    height: 140,
    slice: [200, 20, 200, 20],
    draw: () =>
      `<defs>${many}${drift('back', light, deep, deep)}${fall('wash', ['#fff', 0, 0.22], ['#fff', 1, 0])}</defs>` +
      box(2, 2, 596, 136, 14, 'fill="url(#back)"') +
      path(
        mountains({ seed: 47, width: 350, foot: 137, height: 100, peaks: 5 }),
        'fill="url(#wash)" transform="translate(236 0)"',
      ) +
      box(3, 3, 594, 134, 13, line(rim, 3)) +
      box(7, 7, 586, 126, 10, `${line(rim, 1)} stroke-opacity=".5"`),
  };
});

/** A small background for a word or two. */
const tags = family('ui/tag', qualities, (quality) => {
  const [rim, light, deep] = tones[quality];
  return {
    width: 72,
    height: 32,
    slice: [12, 10, 12, 10],
    draw: () =>
      `<defs>${many}${fall('back', light, deep)}</defs>` +
      box(1.5, 1.5, 69, 29, 8, `fill="url(#back)" stroke="${rim}" stroke-width="2"`),
  };
});

const others = {
  /** A seal over rewards that have been claimed. */
  'ui/mark/done': {
    width: 96,
    height: 96,
    draw: () =>
      `<g transform="rotate(-12 48 48)">${box(14, 14, 68, 68, 12, `fill="#c8452f" fill-opacity=".14" stroke="#c8452f" stroke-width="5"`)}` +
      `${box(21, 21, 54, 54, 7, 'fill="none" stroke="#c8452f" stroke-width="2"')}` +
      `${path('M30 49Q38 54 43 64Q51 42 67 31', 'fill="none" stroke="#c8452f" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"')}</g>`,
  },
  'ui/mask/cover': {
    width: 96,
    height: 96,
    slice: [16, 16, 16, 16],
    draw: () => box(2, 2, 92, 90, 13, 'fill="#060d14" fill-opacity=".6"'),
  },
  'ui/logo': {
    width: 420,
    height: 300,
    draw: () => {
      // A ring of one brush stroke, thick where the brush was set down.
      const inside =
        'M306 76C330 112 330 156 310 192C280 242 206 258 148 226C92 194 84 112 134 68C182 30 256 34 302 62Z';
      const ring = `M302 62C262 18 174 12 120 58C58 112 66 212 136 252C206 290 300 262 326 190C342 146 332 102 ${inside.slice(1)}`;
      return (
        `<defs>${fall('gold', '#fff3c9', '#f6c766', '#c9822c')}${fall('peak', '#4f9a98', ['#1d4a58', 1, 0.2])}</defs>` +
        path(inside, `fill="${colours.night}" fill-opacity=".7"`) +
        path(
          mountains({ seed: 15, width: 196, foot: 212, height: 128, peaks: 3 }),
          'fill="url(#peak)" transform="translate(110 0)"',
        ) +
        stamp('icon/pagoda', 164, 112, 92, 'fill="url(#gold)"') +
        path(ring, `fill="${colours.ink}" fill-opacity=".5" transform="translate(0 5)"`) +
        path(ring, 'fill="url(#gold)"')
      );
    },
  },
} satisfies Record<string, Drawing>;

export const cards = { ...grounds, ...fronts, ...banners, ...tags, ...others };
