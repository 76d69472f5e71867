import { chest } from '#art/chest';
import { box, colours, disc, fall, glow, ink, path } from '#art/paint';
import { ownPictures } from '#art/picture';

const stroke = (paint: string, width: number) =>
  `fill="none" stroke="${paint}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`;

export const pictures = ownPictures('goldbeast', {
  chest,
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
  /** Each beast that gets away takes one of them, and leaves a gap. */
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
