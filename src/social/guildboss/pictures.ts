import { mountains } from '#art/land';
import { oval, round, stroke } from '#art/lands/pens';
import { box, type Drawing, dice, disc, fall, glow, path } from '#art/paint';
import { ownPictures } from '#art/picture';
import { angleOf } from '#engine/angles';

/** From a ring in the rock to the floor; each link lies across the one before. */
function chain(x: number, y: number, toX: number, toY: number, sag: number, size: number): string {
  const count = Math.round(Math.hypot(toX - x, toY - y) / (size * 1.25));
  return Array.from({ length: count }, (_, i) => {
    const at = (t: number) => [x + (toX - x) * t, y + (toY - y) * t + sag * 4 * t * (1 - t)] as const;
    const [a, b] = [at(i / count), at((i + 1) / count)];
    const turn = angleOf(b[0] - a[0], b[1] - a[1]);
    const [rx, ry] = [size * 0.9, i % 2 ? size * 0.2 : size * 0.52];
    const place = `transform="translate(${round((a[0] + b[0]) / 2)} ${round((a[1] + b[1]) / 2)}) rotate(${round(turn)})"`;
    return (
      `<ellipse rx="${round(rx)}" ry="${round(ry)}" fill="none" stroke="#14101f" stroke-width="${round(size * 0.56)}" ${place}/>` +
      `<ellipse rx="${round(rx)}" ry="${round(ry)}" fill="none" stroke="#8d95b4" stroke-width="${round(size * 0.28)}" ${place}/>`
    );
  }).join('');
}

const torch = (x: number, y: number) =>
  disc(x, y - 30, 130, 'fill="url(#fire)"') +
  path(`M${x - 20} ${y}H${x + 20}L${x + 9} ${y + 84}H${x - 9}Z`, 'fill="#5a4658"') +
  box(x - 26, y - 8, 52, 14, 5, 'fill="#a77b62"') +
  path(
    `M${x - 22} ${y - 8}Q${x - 30} ${y - 48} ${x - 4} ${y - 82}Q${x + 2} ${y - 58} ${x + 16} ${y - 62}Q${x + 32} ${y - 30} ${x + 21} ${y - 8}Z`,
    'fill="#f2713a"',
  ) +
  path(
    `M${x - 11} ${y - 8}Q${x - 14} ${y - 34} ${x + 1} ${y - 50}Q${x + 16} ${y - 28} ${x + 11} ${y - 8}Z`,
    'fill="#ffe29a"',
  );

/** The cave behind the guild's gate: chains, torches, and a seal on the floor that holds the boss. */
const lair: Drawing = {
  width: 960,
  height: 1600,
  draw() {
    const roll = dice(911);
    const wall = (side: 1 | -1, reach: number, colour: string, seed: number) => {
      const dent = dice(seed);
      for (let i = 0; i < 4; i++) dent();
      const points = Array.from({ length: 15 }, (_, i) => {
        const y = i * 76;
        const deep = reach * (0.42 + 0.58 * Math.abs(Math.cos((y / 1060) * Math.PI * 0.62))) + dent() * 54;
        return `L${round(side > 0 ? deep : 960 - deep)} ${y}`;
      }).join('');
      const edge = side > 0 ? 0 : 960;
      return path(`M${edge} 0${points}L${edge} 1120Z`, `fill="${colour}"`);
    };
    const rune = (radius: number, width: number, dashes = '') =>
      `<ellipse cx="480" cy="936" rx="${radius}" ry="${round(radius * 0.27)}" fill="none" stroke="#ffb35a" stroke-width="${width}"${dashes}/>`;
    const signs = Array.from({ length: 8 }, (_, i) => {
      const angle = (i / 8) * 2 * Math.PI + 0.2;
      const [x, y] = [480 + Math.cos(angle) * 306, 936 + Math.sin(angle) * 83];
      return `M${round(x - 12)} ${round(y - 5)}h24M${round(x - 9)} ${round(y)}h${i % 2 ? 18 : 7}${i % 2 ? '' : 'm5 0h7'}M${round(x - 12)} ${round(y + 5)}h24`;
    }).join('');
    return (
      `<defs>${fall('depth', ['#120d24', 0], ['#2a1c4a', 0.34], ['#5b3d7c', 0.56], ['#3a2a58', 0.7], ['#15122a', 1])}` +
      `${glow('heart', 0.5, 0.5, 0.5, ['#d79cff', 0, 0.7], ['#8f5fd0', 0.5, 0.3], ['#8f5fd0', 1, 0])}${glow('fire', 0.5, 0.5, 0.5, ['#ffca7a', 0, 0.75], ['#ff9a4a', 0.4, 0.26], ['#ff9a4a', 1, 0])}` +
      `${fall('floor', '#6d5088', '#41305f', '#1c1733')}${glow('seal', 0.5, 0.5, 0.5, ['#ffb35a', 0, 0.42], ['#ff7a4a', 0.6, 0.16], ['#ff7a4a', 1, 0])}${fall('far', ['#7d5ca6', 0, 0.8], ['#4b3570', 1, 0.5])}</defs>` +
      box(0, 0, 960, 1600, 0, 'fill="url(#depth)"') +
      disc(480, 620, 470, 'fill="url(#heart)"') +
      path(mountains({ seed: 27, width: 960, foot: 880, height: 330, peaks: 7, slim: 2.4 }), 'fill="url(#far)"') +
      path('M0 850Q480 790 960 850V1600H0Z', 'fill="url(#floor)"') +
      Array.from({ length: 26 }, () => {
        const [x, y, wide] = [roll() * 960, 860 + roll() * 260, 16 + roll() * 42];
        return oval(x, y, wide, wide * 0.18, 'fill="#b797d6" fill-opacity=".14"');
      }).join('') +
      oval(480, 936, 400, 112, 'fill="url(#seal)"') +
      rune(344, 7) +
      rune(328, 2.4) +
      rune(262, 4, ' stroke-dasharray="26 12"') +
      stroke(signs, '#ffd98a', 4) +
      wall(1, 190, '#382752', 5) +
      wall(-1, 190, '#382752', 8) +
      chain(150, 300, 360, 800, 60, 17) +
      chain(810, 300, 600, 800, 60, 17) +
      wall(1, 112, '#1d1633', 15) +
      wall(-1, 112, '#1d1633', 23) +
      torch(176, 760) +
      torch(784, 760)
    );
  },
};

export const pictures = ownPictures('guildboss', { lair });
