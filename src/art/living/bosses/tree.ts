import { eyes } from '../face';
import type { Figure } from '../figure';
import { filled, flat, join, line, oval, part, shade, tube } from '../pens';

export const tree: Figure = {
  name: '许愿老槐',
  plan: 'plant',
  coat: ['#8a6248', '#c79a6a', '#5f9350'],
  rage: 0xff8a6a,
  joints: { roots: [0, -34], body: [4, -20], arms: [4, -136], crown: [4, -206] },
  draw([main, pale, gem]) {
    const puff = (x: number, y: number, r: number, colour = gem) =>
      part(
        `M${x - r} ${y + r * 0.35}Q${x - r * 1.25} ${y - r * 0.4} ${x - r * 0.55} ${y - r * 0.55}Q${x - r * 0.3} ${y - r * 1.1} ${x + r * 0.25} ${y - r * 0.85}Q${x + r * 0.9} ${y - r * 0.95} ${x + r * 0.9} ${y - r * 0.25}Q${x + r * 1.3} ${y + r * 0.3} ${x + r * 0.7} ${y + r * 0.5}Q${x} ${y + r * 0.85} ${x - r} ${y + r * 0.35}Z`,
        colour,
        { dx: 12, dy: -12 },
      );
    const ribbon = (x: number, y: number, length: number) =>
      part(`M${x - 6} ${y}h12l2 ${length + 10}l-8 -10l-8 10Z`, '#e04a32', { width: 5, dx: 4, dy: 0 });
    const lamp = (x: number, y: number) =>
      join(
        line(`M${x} ${y - 26}V${y}`),
        filled(oval(x, y + 12, 15, 17), '#ffb347'),
        flat(oval(x + 3, y + 12, 7, 10), '#fff0b8'),
        line(`M${x} ${y + 31}v12`, '#d8452f'),
      );
    const far = shade(gem, 0.28);
    return {
      roots: [
        tube('M-40 -40Q-90 -36 -112 -6', main, 24),
        tube('M44 -40Q96 -36 118 -6', main, 24),
        tube('M-14 -30Q-26 -14 -46 -4M20 -30Q30 -14 52 -4', main, 20),
      ],
      arms: [
        tube('M-56 -130Q-110 -130 -118 -176M-108 -146L-142 -150', main, 22),
        tube('M60 -130Q112 -126 122 -168M110 -142L146 -140', main, 22),
      ],
      body: [
        puff(-86, -250, 62, far),
        puff(94, -246, 62, far),
        puff(4, -292, 70, far),
        part('M-62 -210Q-50 -130 -72 -36Q-40 -10 2 -12Q48 -10 78 -36Q54 -130 68 -210Z', main, {
          dx: 16,
          marks: [line('M-44 -70Q-40 -50 -50 -32M56 -70Q50 -50 62 -32M50 -190Q44 -170 48 -160', shade(main, 0.5), 6)],
        }),
        eyes(6, -150, { radius: 23, gap: 68, white: '#ffe07a', browWidth: 14, brow: '#4a3022' }),
        part('M-6 -140L-14 -112Q6 -100 26 -112L16 -140Z', pale, { width: 6, dx: 5, dy: 0 }),
        filled('M-36 -92Q6 -108 48 -92Q40 -62 6 -64Q-30 -62 -36 -92Z', '#3a2030'),
        filled('M-22 -96L-14 -80L-6 -99ZM18 -99L26 -80L34 -96Z', pale, 4),
        part('M-30 -66Q6 -80 42 -66Q30 -30 20 -40Q10 -10 2 -34Q-14 -14 -14 -42Q-26 -36 -30 -66Z', '#a9c07a', {
          width: 6,
        }),
      ],
      crown: [
        ribbon(-92, -206, 44),
        ribbon(-70, -196, 34),
        ribbon(82, -198, 40),
        lamp(-124, -196),
        lamp(122, -192),
        puff(-52, -226, 54),
        puff(60, -224, 54),
        puff(4, -252, 62, '#6fa65a'),
      ],
    };
  },
};
