import { stamp } from '#art/icon';
import { mountains } from '#art/land';
import { oval, round, stroke } from '#art/lands/pens';
import { box, type Drawing, dice, disc, drift, fall, glow, path, type Stop } from '#art/paint';

/** A round stage of stone: middle of its surface, half its width and depth, and how high it stands. */
const stage = (y: number, rx: number, ry: number, high: number) => {
  const side = `M${480 - rx} ${y}A${rx} ${ry} 0 0 0 ${480 + rx} ${y}v${high}A${rx} ${ry} 0 0 1 ${480 - rx} ${y + high}Z`;
  const posts = Array.from({ length: 15 }, (_, i) => {
    const angle = ((i + 0.5) / 15) * Math.PI;
    const [x, at] = [480 - Math.cos(angle) * rx, y + Math.sin(angle) * ry];
    return `M${round(x)} ${round(at + 8)}v${high - 12}`;
  }).join('');
  return (
    oval(480, y + high + 12, rx + 26, ry + 10, 'fill="#140d1e" fill-opacity=".45"') +
    path(side, 'fill="url(#side)"') +
    stroke(posts, '#f0b04a', 5, 'stroke-opacity=".35"') +
    stroke(
      `M${480 - rx} ${y + high - 4}A${rx} ${ry} 0 0 0 ${480 + rx} ${y + high - 4}`,
      '#f0b04a',
      5,
      'stroke-opacity=".7"',
    ) +
    oval(480, y, rx, ry, 'fill="url(#top)" stroke="#ffe0a6" stroke-width="5"') +
    oval(480, y, rx * 0.86, ry * 0.84, 'fill="none" stroke="#c98a5a" stroke-width="4"') +
    oval(480, y, rx * 0.82, ry * 0.79, 'fill="none" stroke="#c98a5a" stroke-width="1.6"')
  );
};

/** A long flag on its pole. */
const flag = (x: number, foot: number, size: number, side: 1 | -1, sign: string) => {
  const top = foot - 430 * size;
  const [a, b] = [x + 8 * side, x + 96 * size * side];
  const cloth = `M${a} ${top + 26}H${b}V${top + 250 * size}L${(a + b) / 2} ${top + 220 * size}L${a} ${top + 250 * size}Z`;
  return (
    oval(x, foot, 34 * size, 8 * size, 'fill="#140d1e" fill-opacity=".45"') +
    box(x - 5, top, 10, foot - top, 4, 'fill="#6b3a34"') +
    box(x - 5, top, 4, foot - top, 2, 'fill="#a4624a"') +
    disc(x, top, 10, 'fill="#ffd98a"') +
    box(Math.min(x, b) - 2, top + 18, Math.abs(b - x) + 6, 8, 4, 'fill="#a4624a"') +
    path(cloth, 'fill="url(#cloth)"') +
    stroke(
      `M${a + 9 * side} ${top + 34}V${top + 226 * size}M${b - 9 * side} ${top + 34}V${top + 226 * size}`,
      '#ffd98a',
      3,
      'stroke-opacity=".7"',
    ) +
    stamp(sign, (a + b) / 2 - 30 * size, top + 76 * size, 60 * size, 'fill="#ffe29a"')
  );
};

const drum = (x: number, foot: number, size: number) =>
  oval(x, foot, 60 * size, 12 * size, 'fill="#140d1e" fill-opacity=".45"') +
  stroke(
    `M${x - 34 * size} ${foot}l14 ${-60 * size}M${x + 34 * size} ${foot}l-14 ${-60 * size}`,
    '#6b3a34',
    11 * size,
  ) +
  disc(x, foot - 76 * size, 54 * size, 'fill="#a93527" stroke="#5a1f1c" stroke-width="4"') +
  disc(x, foot - 76 * size, 41 * size, 'fill="#f6e2b8" stroke="#d9a24a" stroke-width="5"') +
  stamp('icon/yin-yang', x - 22 * size, foot - 98 * size, 44 * size, 'fill="#c98a5a"');

/** Who came to watch: heads against the light, some with a lantern. */
function crowd(y: number, colour: string, seed: number): string {
  const roll = dice(seed);
  const paint = `fill="${colour}"`;
  return Array.from({ length: 15 }, (_, i) => {
    const [x, top, size] = [i * 72 - 24 + roll() * 26, y + roll() * 26, 30 + roll() * 7];
    const girl = roll() > 0.5;
    const buns = girl
      ? disc(round(x - size * 0.72), round(top - size * 0.8), 12, paint) +
        disc(round(x + size * 0.72), round(top - size * 0.8), 12, paint)
      : disc(round(x), round(top - size * 1.18), 13, paint);
    const light =
      i % 5 === 2
        ? disc(round(x + 48), round(top - 84), 56, 'fill="url(#lamp)"') +
          stroke(`M${round(x + 48)} ${round(top - 70)}V${round(top + 90)}`, colour, 5) +
          oval(x + 48, top - 84, 13, 15, 'fill="#f2713a"') +
          oval(x + 48, top - 83, 7, 11, 'fill="#ffe29a"')
        : '';
    const body = `M${round(x - size * 1.5)} 1640Q${round(x - size * 1.4)} ${round(top + size * 0.9)} ${round(x)} ${round(top + size * 0.8)}Q${round(x + size * 1.4)} ${round(top + size * 0.9)} ${round(x + size * 1.5)} 1640Z`;
    return `${light}${buns}${disc(round(x), round(top), round(size), paint)}${path(body, paint)}`;
  }).join('');
}

/** What the hour of the day and whose place it is change; gradients run from above. */
interface Look {
  sky: Stop[];
  /** The sun or the moon behind, and the light around it. */
  light: { disc: [string, string]; halo: [string, string] };
  far: Stop[];
  near: Stop[];
  land: Stop[];
  /** Of the stages: the surface from its middle out, and the side from its edge in. */
  stone: [string, string, string];
  side: [string, string, string];
  flags: { cloth: [string, string, string]; sign: string };
  /** Who came to watch: the rows behind and in front. */
  crowd: [string, string];
}

/** Two round stages in front of the rising or setting light: rivals stand behind, the player in front. */
export const duelGround = (look: Look): Drawing => ({
  width: 960,
  height: 1600,
  draw: () => {
    const { light, stone, flags, crowd: heads } = look;
    const [edge, side, middle] = look.side;
    const range = (seed: number, foot: number, height: number, peaks: number, paint: string) =>
      path(mountains({ seed, width: 960, foot, height, peaks, slim: 1.8 }), `fill="url(#${paint})"`);
    return (
      `<defs>${fall('sky', ...look.sky)}${fall('far', ...look.far)}${fall('near', ...look.near)}${fall('land', ...look.land)}` +
      `${drift('side', edge, side, middle, side, edge)}${glow('top', 0.5, 0.35, 0.7, ...stone)}${drift('cloth', ...flags.cloth)}` +
      `${glow('lamp', 0.5, 0.5, 0.5, ['#ffd27a', 0, 0.7], ['#ffb347', 0.4, 0.25], ['#ffb347', 1, 0])}` +
      `${glow('halo', 0.5, 0.5, 0.5, [light.halo[0], 0.25, 0.75], [light.halo[1], 0.5, 0.3], [light.halo[1], 1, 0])}` +
      `${glow('sun', 0.5, 0.4, 0.6, ...light.disc)}</defs>` +
      box(0, 0, 960, 710, 0, 'fill="url(#sky)"') +
      disc(480, 500, 420, 'fill="url(#halo)"') +
      disc(480, 500, 172, 'fill="url(#sun)"') +
      range(41, 700, 300, 6, 'far') +
      range(19, 710, 180, 7, 'near') +
      box(0, 668, 960, 932, 0, 'fill="url(#land)"') +
      flag(182, 752, 0.92, 1, flags.sign) +
      flag(778, 752, 0.92, -1, flags.sign) +
      stage(764, 430, 64, 50) +
      drum(140, 1006, 0.8) +
      drum(820, 1006, 0.8) +
      stage(1216, 470, 96, 60) +
      crowd(1438, heads[0], 57) +
      crowd(1494, heads[1], 83)
    );
  },
});
