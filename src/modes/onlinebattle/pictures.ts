import { mountains } from '#art/land';
import { oval, round, stroke } from '#art/lands/pens';
import { box, type Drawing, dice, disc, drift, fall, glow, path } from '#art/paint';
import { ownPictures } from '#art/picture';

const [WIDTH, HEIGHT, SHORE] = [960, 1600, 700];

/** A round stage that stands in the water, with a lantern at each side. */
const stage = (x: number, y: number, size: number) => {
  const [rx, ry, high] = [250 * size, 52 * size, 44 * size];
  const wall = `M${x - rx} ${y}A${rx} ${ry} 0 0 0 ${x + rx} ${y}v${high}A${rx} ${ry} 0 0 1 ${x - rx} ${y + high}Z`;
  const lamp = (side: 1 | -1) => {
    const [at, top] = [x + side * rx * 0.92, y - 118 * size];
    return (
      disc(at, top, 74 * size, 'fill="url(#lamp)"') +
      stroke(`M${round(at)} ${round(y + 4)}V${round(top)}`, '#5a3a3c', 7 * size) +
      oval(at, top, 17 * size, 22 * size, 'fill="#f2713a" stroke="#7c2417" stroke-width="3"') +
      oval(at, top + 2, 8 * size, 14 * size, 'fill="#ffe29a"')
    );
  };
  return (
    oval(x, y + high + 10, rx * 1.16, ry * 1.1, 'fill="#9fd8e6" fill-opacity=".16"') +
    oval(x, y + high + 6, rx * 1.06, ry, 'fill="#071a2a" fill-opacity=".6"') +
    path(wall, 'fill="url(#wall)"') +
    oval(x, y, rx, ry, 'fill="url(#top)" stroke="#d8f3ee" stroke-width="4"') +
    oval(x, y, rx * 0.8, ry * 0.78, 'fill="none" stroke="#5f9aa4" stroke-width="3"') +
    lamp(-1) +
    lamp(1)
  );
};

/** The moon's way across the water. */
function glitter(): string {
  const roll = dice(31);
  return Array.from({ length: 54 }, (_, i) => {
    const y = SHORE + 14 + i * 15;
    const half = 26 + i * 3.4 + roll() * 40;
    const x = 480 + (roll() - 0.5) * (30 + i * 3);
    return stroke(
      `M${round(x - half)} ${y}h${round(2 * half)}`,
      '#dff3ee',
      2 + i / 16,
      `stroke-opacity="${round(0.6 - i / 110)}"`,
    );
  }).join('');
}

/** A lake at night: three stages for three bouts, the farthest beneath the moon. */
const ground: Drawing = {
  width: WIDTH,
  height: HEIGHT,
  draw: () => {
    const range = (seed: number, foot: number, height: number, peaks: number, paint: string) =>
      path(mountains({ seed, width: WIDTH, foot, height, peaks, slim: 1.9 }), `fill="url(#${paint})"`);
    return (
      `<defs>${fall('sky', ['#0d1c33', 0], ['#17395a', 0.5], ['#3d7f86', 0.86], ['#9cc9bd', 1])}` +
      `${fall('lake', '#2f6f80', '#174563', '#0c2138')}${fall('far', ['#2c6178', 0, 0.95], ['#7fb3b0', 1, 0.4])}` +
      `${fall('near', ['#143a54', 0], ['#2d6474', 1, 0.9])}${drift('wall', '#123247', '#4b8792', '#6fa9ae', '#4b8792', '#123247')}` +
      `${glow('top', 0.5, 0.35, 0.7, '#cfe9e4', '#8fbfc2', '#4f8691')}` +
      `${glow('lamp', 0.5, 0.5, 0.5, ['#ffd27a', 0, 0.75], ['#ffb347', 0.4, 0.25], ['#ffb347', 1, 0])}` +
      `${glow('halo', 0.5, 0.5, 0.5, ['#eafaf0', 0.3, 0.6], ['#9fd8d0', 0.55, 0.22], ['#9fd8d0', 1, 0])}</defs>` +
      box(0, 0, WIDTH, SHORE + 4, 0, 'fill="url(#sky)"') +
      disc(480, 420, 380, 'fill="url(#halo)"') +
      disc(480, 420, 142, 'fill="#f6f4dc"') +
      disc(440, 390, 26, 'fill="#e3e2c6" fill-opacity=".7"') +
      disc(520, 462, 38, 'fill="#e3e2c6" fill-opacity=".6"') +
      range(53, SHORE, 320, 6, 'far') +
      range(23, SHORE + 2, 170, 7, 'near') +
      box(0, SHORE, WIDTH, HEIGHT - SHORE, 0, 'fill="url(#lake)"') +
      glitter() +
      stage(480, 790, 0.62) +
      stage(250, 1010, 0.86) +
      stage(650, 1250, 1.14)
    );
  },
};

export const pictures = ownPictures('online', { ground });
