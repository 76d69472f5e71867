import { eyes } from '../face';
import type { Figure } from '../figure';
import { at, ball, filled, flat, INK, join, line, oval, part, shade } from '../pens';

export const drummer: Figure = {
  name: '雷泽鼓王',
  plan: 'hopper',
  coat: ['#5f63b8', '#f7e9c8', '#ffd45e'],
  rage: 0xffe27a,
  joints: { body: [4, -6], crown: [4, -120] },
  draw([main, pale, gem]) {
    const red = '#c8452f';
    const ring = 'M-132 -130Q-150 -300 4 -308Q158 -300 140 -130';
    const drum = (x: number, y: number) =>
      join(
        filled(oval(x, y, 25), red),
        filled(oval(x, y, 16), pale, 4.5),
        flat(`M${x + 3} ${y - 11}l-10 13h7l-4 10l11 -14h-7l5 -9Z`, '#4a4f9c'),
      );
    const bolt = (x: number, y: number, turn: number) =>
      at(x, y, filled('M8 -40L-18 4H-2L-10 36L20 -10H4L16 -40Z', gem, 5.5), 1, turn);
    return {
      crown: [
        line(ring, INK, 19),
        line(ring, gem, 7),
        bolt(-80, -308, -34),
        bolt(4, -326, 0),
        bolt(88, -308, 34),
        drum(-136, -176),
        drum(-104, -258),
        drum(-34, -300),
        drum(42, -300),
        drum(112, -258),
        drum(144, -176),
      ],
      feet: [
        ball(-108, -40, 46, 42, main),
        ball(116, -40, 46, 42, main),
        ball(-62, -13, 38, 15, shade(main, 0.12)),
        ball(74, -13, 38, 15, shade(main, 0.12)),
      ],
      body: [
        part(
          'M-124 -92Q-122 -150 -96 -172Q-104 -234 -62 -236Q-28 -236 -24 -200Q4 -206 34 -200Q38 -236 72 -236Q114 -234 106 -172Q132 -150 134 -92Q126 -16 4 -16Q-116 -16 -124 -92Z',
          main,
          {
            marks: [
              flat(
                oval(-94, -130, 10) + oval(-78, -152, 7) + oval(106, -132, 10) + oval(4, -182, 8),
                shade(main, 0.35),
              ),
            ],
          },
        ),
        eyes(6, -190, { radius: 25, gap: 126, white: '#ffe07a', browWidth: 13, brow: gem }),
        filled('M-66 -146Q4 -126 76 -146Q66 -110 4 -110Q-56 -110 -66 -146Z', '#5a2438'),
        filled('M-44 -140L-34 -122L-24 -136ZM34 -136L44 -122L54 -140Z', '#fff6e2', 4),
        filled(oval(4, -60, 56, 50), red, 7),
        filled(oval(4, -60, 42, 37), pale),
        line('M4 -60Q4 -78 20 -76Q34 -70 28 -52Q16 -36 -4 -40Q-24 -48 -20 -70Q-12 -88 8 -90', '#4a4f9c', 7),
        flat(
          [0, 1, 2, 3, 4, 5, 6, 7]
            .map((i) => oval(4 + 49 * Math.cos((i * Math.PI) / 4), -60 + 43.5 * Math.sin((i * Math.PI) / 4), 4))
            .join(''),
          gem,
        ),
      ],
    };
  },
};
