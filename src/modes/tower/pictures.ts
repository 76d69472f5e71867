import { chest } from '#art/chest';
import { roof, round, stroke } from '#art/lands/pens';
import { box, type Drawing, disc, glow } from '#art/paint';
import { ownPictures } from '#art/picture';

/** A tower of many roofs, smaller towards the sky, all its windows lit. */
function pagoda(floors: number, wide: number, [tile, lit, wall, shade]: readonly string[]): Drawing {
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

export const pictures = ownPictures('tower', {
  chest,
  pagoda1: pagoda(5, 330, ['#1f4456', '#5fa39c', '#a8402f', '#5e2a30']),
  pagoda2: pagoda(4, 180, ['#20365c', '#7fa3d8', '#4a5f8c', '#26304f']),
  pagoda3: pagoda(4, 180, ['#1e4a3a', '#78c79a', '#4d7a55', '#26443a']),
  pagoda4: pagoda(4, 180, ['#5a2430', '#e08a6a', '#96443a', '#4f2230']),
});
