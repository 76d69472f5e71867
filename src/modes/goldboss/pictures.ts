import { ball, line as drawn, filled, flat, join, oval, part } from '#art/living/pens';
import { box, colours, disc, fall, glow, path } from '#art/paint';
import { ownPictures } from '#art/picture';

const ink = (width: number) => `stroke="${colours.ink}" stroke-width="${width}" stroke-linejoin="round"`;
const stroke = (paint: string, width: number) =>
  `fill="none" stroke="${paint}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`;

const WOOD = '#b8693a';
const GOLD = '#ffcf58';
const SHADE = '#d98a2c';

const coin = (x: number, y: number, size = 15) =>
  join(
    ball(x, y, size, size * 0.72, GOLD, { width: 5, dx: 4, dy: -3, dark: SHADE }),
    flat(oval(x + 1, y - 1, size * 0.34), SHADE),
  );

/** An open chest, running over. */
const chest = () =>
  join(
    part('M-92 -78L-104 -134Q-100 -168 0 -172Q100 -168 104 -134L92 -78Z', WOOD),
    flat('M-78 -80L-86 -128Q0 -150 86 -128L78 -80Z', '#5a2a28'),
    drawn('M-62 -164L-56 -138M62 -164L56 -138', GOLD, 13),
    part('M-78 -76Q-66 -112 -30 -112Q-8 -136 22 -118Q62 -120 78 -76Z', GOLD, { dark: SHADE, dx: 8, dy: -8 }),
    ...[coin(-46, -92), coin(-14, -108, 16), coin(44, -96, 16), coin(14, -86)],
    filled('M22 -150L38 -130L22 -98L6 -130Z', '#7fe3cb', 5.5),
    flat('M22 -144L12 -130H22Z', '#dcfff6'),
    ball(-66, -84, 13, 13, '#ff8fb0', { width: 5, dx: 4, dy: -4 }),
    part('M-104 -80H104L96 4Q94 16 82 16H-82Q-94 16 -96 4Z', WOOD, {
      marks: [drawn('M-120 -46H120M-120 -16H120', '#8a4a2c', 5)],
    }),
    filled('M-108 -88H108V-66H-108Z', GOLD, 6),
    drawn('M-98 -81H60', '#fff6d0', 4),
    filled('M-74 -66H-50L-54 16H-72ZM74 -66H50L54 16H72Z', GOLD, 5.5),
    filled('M-20 -74H20V-40Q20 -28 0 -24Q-20 -28 -20 -40Z', GOLD, 6),
    flat('M-6 -58A6 6 0 0 1 6 -58Q6 -52 3 -50V-40H-3V-50Q-6 -52 -6 -58Z', '#5a2a28'),
    ...[coin(-112, 8, 14), coin(116, 6, 13)],
  );

export const pictures = ownPictures('goldbeast', {
  chest: {
    width: 268,
    height: 216,
    draw: () => `<g transform="translate(134 188)">${chest().svg}</g>`,
  },
  /** Between two posts: red, with paper charms. */
  rope: {
    width: 180,
    height: 76,
    draw: () => {
      const rope = 'M0 12Q90 44 180 12';
      const charm = (x: number, y: number) =>
        path(
          `M${x - 8} ${y}H${x + 8}L${x + 4} ${y + 12}H${x + 12}L${x + 2} ${y + 32}L${x + 5} ${y + 17}H${x - 5}Z`,
          `fill="#fffaf0" ${ink(3)}`,
        );
      return (
        path(rope, `fill="none" ${ink(15)}`) +
        path(rope, stroke('#d8452f', 9)) +
        path(rope, 'fill="none" stroke="#ffb09a" stroke-width="9" stroke-dasharray="3 9" stroke-opacity=".6"') +
        charm(46, 26) +
        charm(90, 32) +
        charm(134, 26)
      );
    },
  },
  /** Laid into the ground; it repeats sideways. */
  line: {
    width: 240,
    height: 44,
    draw: () =>
      `<defs>${fall('line', '#fff0bd', '#f0b04a', '#b87a2c')}</defs>` +
      path('M0 8H240V36H0Z', 'fill="url(#line)"') +
      path('M0 8H240M0 36H240', `stroke="${colours.ink}" stroke-width="4"`),
  },
  /** Whoever gets away costs one of them, and leaves a gap. */
  coin: {
    width: 40,
    height: 40,
    draw: () =>
      `<defs>${glow('coin', 0.4, 0.3, 0.8, '#fff3b8', '#f0b04a')}</defs>` +
      disc(20, 20, 16, `fill="url(#coin)" ${ink(4)}`) +
      box(14, 14, 12, 12, 1, 'fill="#a8641f"'),
  },
  gap: {
    width: 40,
    height: 40,
    draw: () => disc(20, 20, 15, `fill="#1a2a38" ${ink(4)}`) + path('M14 14L26 26M26 14L14 26', stroke('#e2553a', 4.5)),
  },
});
