import { box, colours, type Drawing, disc, fall, family, glow, ink, path, qualities } from './paint';

/** Rim, light and deep colour of the eight qualities: white, green, blue, purple, orange, red, gold, many-coloured. */
export const tones: Record<(typeof qualities)[number], [rim: string, light: string, deep: string]> = {
  1: ['#d6dce2', '#b4bac0', '#666e7a'],
  2: ['#8ed49a', '#86bf8b', '#3e6e52'],
  3: ['#7ab8f2', '#72a9dc', '#345f93'],
  4: ['#bd93ef', '#a98bd6', '#573c87'],
  5: ['#ffc06a', '#f2a350', '#99521c'],
  6: ['#ff8f7d', '#ee705f', '#8f2a2a'],
  7: ['#ffdf7a', '#f3c757', '#9c6414'],
  8: ['url(#many)', '#8fd9dd', '#5a3a8c'],
};

/** Fill of the eighth quality's rim. */
export const many =
  '<linearGradient id="many" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#ff9fc0"/><stop offset=".3" stop-color="#ffe29a"/><stop offset=".62" stop-color="#7fe3cb"/><stop offset="1" stop-color="#b79bff"/></linearGradient>';

const corners = (inset: number, arm: number, size: number) => {
  const far = size - inset;
  return (
    `M${inset} ${inset + arm}V${inset + 6}Q${inset} ${inset} ${inset + 6} ${inset}H${inset + arm}` +
    `M${far - arm} ${inset}H${far - 6}Q${far} ${inset} ${far} ${inset + 6}V${inset + arm}` +
    `M${far} ${far - arm}V${far - 6}Q${far} ${far} ${far - 6} ${far}H${far - arm}` +
    `M${inset + arm} ${far}H${inset + 6}Q${inset} ${far} ${inset} ${far - 6}V${far - arm}`
  );
};

const sheen = 'M9 17Q9 9 17 9H79Q87 9 87 17V34Q50 30 9 46Z';

const grounds = family('ui/ground', qualities, (quality) => {
  const [rim, light, deep] = tones[quality];
  return {
    width: 96,
    height: 96,
    slice: [20, 20, 20, 20],
    draw: () =>
      `<defs>${many}${glow('plate', 0.5, 0.32, 0.8, light, [deep, 1])}</defs>` +
      box(2, 5, 92, 90, 14, `fill="${colours.ink}" fill-opacity=".5"`) +
      box(2, 2, 92, 90, 14, `fill="${rim}"`) +
      box(5, 5, 86, 84, 11, `fill="${deep}"`) +
      box(7, 7, 82, 80, 9, 'fill="url(#plate)"') +
      path(sheen, 'fill="#fff" fill-opacity=".08"') +
      path('M14 3.5H82', 'stroke="#fff" stroke-opacity=".55" stroke-width="1.5" stroke-linecap="round"'),
  };
});

/** A frame over an icon and its ground; better qualities have richer corners. */
const frames = family('ui/frame', qualities, (quality) => {
  const [rim, , deep] = tones[quality];
  const line = (colour: string, width: number) =>
    `fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"`;
  const gem = 'M48 0L54 5L48 10L42 5Z';
  return {
    width: 96,
    height: 96,
    slice: [30, 30, 30, 30],
    draw: () =>
      `<defs>${many}</defs>` +
      box(3.5, 3.5, 89, 87, 13, line(rim, 3.5)) +
      box(6, 6, 84, 82, 10.5, `fill="none" stroke="${deep}" stroke-width="1.5"`) +
      (quality >= 4 ? path(corners(8.5, 13, 96), `${line(rim, 2)} transform="translate(0 -1)"`) : '') +
      (quality >= 5 ? path(gem, `fill="${rim}" stroke="${deep}" stroke-width="1.4"`) : '') +
      (quality >= 7 ? path(gem, `fill="${rim}" stroke="${deep}" stroke-width="1.4" transform="translate(0 85)"`) : ''),
  };
});

const ring = (rim: string, deep: string, fill: string): Drawing => ({
  width: 112,
  height: 112,
  draw: () =>
    `<defs>${many}</defs>` +
    disc(56, 58, 53, `fill="none" stroke="${colours.ink}" stroke-opacity=".45" stroke-width="3"`) +
    disc(56, 55, 52, `fill="${fill}" stroke="${rim}" stroke-width="4"`) +
    disc(56, 55, 48.5, `fill="none" stroke="${deep}" stroke-opacity=".8" stroke-width="2.5"`) +
    disc(56, 55, 53.5, 'fill="none" stroke="#fff" stroke-opacity=".28" stroke-width="1"'),
});

const rings = family('ui/ring', qualities, (quality) => ring(tones[quality][0], tones[quality][2], 'none'));

/** A ring of bamboo, for portraits of the servers' own people. */
const bamboo: Drawing = {
  width: 112,
  height: 112,
  draw: () => {
    const stem = (colour: string, width: number, more = '') =>
      disc(56, 55, 49, `fill="none" stroke="${colour}" stroke-width="${width}"${more}`);
    // Eight joints on a circumference of 308.
    const joints = ' stroke-dasharray="3 35.48"';
    const leaf = (degrees: number, colour: string) =>
      path('M0 0Q8 -9 25 -7Q16 5 0 0Z', `fill="${colour}" ${rim} transform="translate(84 95) rotate(${degrees})"`);
    const rim = ink(2.5);
    return (
      stem(colours.ink, 11) +
      stem('#9dbd62', 7) +
      stem('#dbe8a0', 2, ' stroke-opacity=".8"') +
      stem('#4e6b34', 8, joints) +
      leaf(-38, '#6f9c4c') +
      leaf(14, '#6f9c4c') +
      leaf(-12, '#b5d27a')
    );
  },
};

const discs = family('ui/disc', qualities, (quality) => {
  const [rim, light, deep] = tones[quality];
  const plain = ring(rim, deep, 'url(#plate)');
  return { ...plain, draw: () => `<defs>${glow('plate', 0.5, 0.3, 0.8, light, deep)}</defs>${plain.draw()}` };
});

const star =
  'M24 4.5Q26 4.5 27 7L31.2 16.4L41.4 17.5Q46.2 18.3 42.6 21.9L35 28.8L37.1 38.8Q37.8 43.6 33.4 41.4L24 36.2L14.6 41.4Q10.2 43.6 10.9 38.8L13 28.8L5.4 21.9Q1.8 18.3 6.6 17.5L16.8 16.4L21 7Q22 4.5 24 4.5Z';

const stars = family('ui/star', [...qualities, 'off'], (variant) => {
  const [rim, light, deep] = variant === 'off' ? ['#3c4a58', '#2a3744', '#1a242f'] : tones[variant];
  return {
    width: 48,
    height: 48,
    draw: () =>
      `<defs>${many}${fall('shine', '#fffbe8', variant === 8 ? '#9fe9e4' : rim, light)}</defs>` +
      path(
        star,
        `fill="${deep}" stroke="${colours.ink}" stroke-opacity=".55" stroke-width="5" stroke-linejoin="round" transform="translate(0 1)"`,
      ) +
      path(
        star,
        `fill="${variant === 'off' ? light : 'url(#shine)'}" stroke="${deep}" stroke-width="2" stroke-linejoin="round"`,
      ) +
      path('M24 9L20.4 18.6L10 20L18 27L24 24Z', `fill="#fff" fill-opacity="${variant === 'off' ? 0.06 : 0.4}"`),
  };
});

const pips = family('ui/pip', [...qualities, 'off'], (variant) => {
  const [rim, , deep] = variant === 'off' ? ['#3c4a58', '', '#1a242f'] : tones[variant];
  return {
    width: 24,
    height: 24,
    draw: () =>
      `<defs>${many}</defs>` +
      path('M12 2L22 12L12 22L2 12Z', `fill="${rim}" stroke="${deep}" stroke-width="2.5" stroke-linejoin="round"`) +
      path('M12 5L7 11.5H17Z', 'fill="#fff" fill-opacity=".45"'),
  };
});

export const slots = { ...grounds, ...frames, ...rings, 'ui/ring/bamboo': bamboo, ...discs, ...stars, ...pips };
