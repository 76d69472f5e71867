import { roof, round, stroke } from '#art/lands/pens';
import { ball, filled, flat, join, line, oval, part, type Shape } from '#art/living/pens';
import { box, type Drawing, disc, glow } from '#art/paint';
import { ownPictures } from '#art/picture';

const WOOD = '#b8693a';
const GOLD = '#ffcf58';

const coin = (x: number, y: number, size = 15) =>
  join(
    ball(x, y, size, size * 0.72, GOLD, { width: 5, dx: 4, dy: -3, dark: '#d98a2c' }),
    flat(oval(x + 1, y - 1, size * 0.34), '#d98a2c'),
  );

/** An open chest, running over. */
const chest = (): Shape =>
  join(
    part('M-92 -78L-104 -134Q-100 -168 0 -172Q100 -168 104 -134L92 -78Z', WOOD),
    flat('M-78 -80L-86 -128Q0 -150 86 -128L78 -80Z', '#5a2a28'),
    line('M-62 -164L-56 -138M62 -164L56 -138', GOLD, 13),
    part('M-78 -76Q-66 -112 -30 -112Q-8 -136 22 -118Q62 -120 78 -76Z', GOLD, { dark: '#d98a2c', dx: 8, dy: -8 }),
    coin(-46, -92),
    coin(-14, -108, 16),
    coin(44, -96, 16),
    coin(14, -86),
    filled('M22 -150L38 -130L22 -98L6 -130Z', '#7fe3cb', 5.5),
    flat('M22 -144L12 -130H22Z', '#dcfff6'),
    ball(-66, -84, 13, 13, '#ff8fb0', { width: 5, dx: 4, dy: -4 }),
    part('M-104 -80H104L96 4Q94 16 82 16H-82Q-94 16 -96 4Z', WOOD, {
      marks: [line('M-120 -46H120M-120 -16H120', '#8a4a2c', 5)],
    }),
    filled('M-108 -88H108V-66H-108Z', GOLD, 6),
    line('M-98 -81H60', '#fff6d0', 4),
    filled('M-74 -66H-50L-54 16H-72ZM74 -66H50L54 16H72Z', GOLD, 5.5),
    filled('M-20 -74H20V-40Q20 -28 0 -24Q-20 -28 -20 -40Z', GOLD, 6),
    flat('M-6 -58A6 6 0 0 1 6 -58Q6 -52 3 -50V-40H-3V-50Q-6 -52 -6 -58Z', '#5a2a28'),
    coin(-112, 8, 14),
    coin(116, 6, 13),
  );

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
  chest: { width: 268, height: 216, draw: () => `<g transform="translate(134 188)">${chest().svg}</g>` },
  pagoda1: pagoda(5, 330, ['#1f4456', '#5fa39c', '#a8402f', '#5e2a30']),
  pagoda2: pagoda(4, 180, ['#20365c', '#7fa3d8', '#4a5f8c', '#26304f']),
  pagoda3: pagoda(4, 180, ['#1e4a3a', '#78c79a', '#4d7a55', '#26443a']),
  pagoda4: pagoda(4, 180, ['#5a2430', '#e08a6a', '#96443a', '#4f2230']),
});
