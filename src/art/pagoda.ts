import { roof, round, stroke } from './lands/pens';
import { box, type Drawing, disc, glow } from './paint';

/** A tower of many roofs, smaller towards the sky, all its windows lit. */
export function pagoda(floors: number, wide: number, [tile, lit, wall, shade]: readonly string[]): Drawing {
  const widthOf = (i: number) => wide * (1 - (0.56 * i) / floors);
  const pitch = (i: number) => widthOf(i) * 0.45;
  const high = Array.from({ length: floors }, (_, i) => pitch(i)).reduce((sum, one) => sum + one, 0);
  const [width, height] = [Math.round(wide + 70), Math.round(high + 90)];
  const x = width / 2;
  const draw = () => {
    let y = height - 6;
    let out = '';
    for (let i = 0; i < floors; i++) {
      const across = widthOf(i);
      const storey = across * 0.3;
      const panes = [0, 1, 2].map((at) =>
        box(
          round(x - across * 0.35 + at * across * 0.26),
          round(y - storey * 0.78),
          round(across * 0.18),
          round(storey * 0.56),
          3,
          `fill="#ffd27a" stroke="${shade}" stroke-width="3"`,
        ),
      );
      out +=
        box(round(x - across * 0.45), round(y - storey), round(across * 0.9), round(storey), 0, `fill="${wall}"`) +
        box(round(x - across * 0.45), round(y - storey), round(across * 0.12), round(storey), 0, `fill="${shade}"`) +
        panes.join('') +
        roof(x, round(y - storey), round(across), round(across * 0.17), tile, lit);
      y -= pitch(i);
    }
    return (
      `<defs>${glow('top', 0.5, 0.5, 0.5, ['#ffe29a', 0, 0.8], ['#ffe29a', 1, 0])}</defs>` +
      disc(x, round(y - 30), 50, 'fill="url(#top)"') +
      out +
      stroke(`M${x} ${round(y)}V${round(y - 34)}`, '#f0b04a', 7) +
      disc(x, round(y - 40), 10, 'fill="#ffe29a"')
    );
  };
  return { width, height, draw };
}
