import { eyes, mouth } from './face';
import type { Figures } from './figure';
import { at, flat, INK, light, line, oval, part, type Shape, shade, tube } from './pens';

interface Legs {
  pairs: number;
  colour: string;
  /** How far knees rise above the hips, and how far the outer feet stand apart. */
  high: number;
  wide: number;
  hip?: number;
  width?: number;
}

/** Every other leg of each side steps at the same time. */
export function legs({ pairs, colour, high, wide, hip = -52, width = 12 }: Legs) {
  const groups: { odd: Shape[]; even: Shape[] } = { odd: [], even: [] };
  for (let i = pairs - 1; i >= 0; i--) {
    const out = i / (pairs - 1);
    const foot = 54 + out * (wide - 54);
    for (const side of [-1, 1]) {
      const knee = `L${side * (foot * 0.6 + 18)} ${hip - high * (0.35 + out * 0.65)}`;
      const leg = tube(`M${side * 30} ${hip}${knee}L${side * foot} ${-4 - out * 6}`, colour, width, 5);
      groups[(i + (side < 0 ? 1 : 0)) % 2 ? 'odd' : 'even'].push(leg);
    }
  }
  return groups;
}

export const crawlers = {
  beetle: {
    name: '岩甲虫',
    plan: 'crawler',
    coat: ['#d39a3e', '#5b3f2c', '#6b4a2f'],
    draw: ([main, pale, gem]) => ({
      ...legs({ pairs: 2, colour: gem, high: 34, wide: 98, width: 13 }),
      body: [
        tube('M30 -108Q44 -150 26 -176M36 -146Q58 -156 62 -178', gem, 14),
        part('M-72 -46Q-74 -122 0 -124Q74 -122 72 -46Q40 -34 0 -34Q-40 -34 -72 -46Z', main, {
          marks: [
            flat('M-80 -84Q-40 -98 0 -94Q40 -98 80 -84V-140H-80Z', light(main, 0.25)),
            line('M2 -124V-80', shade(main, 0.5), 6),
            flat(oval(-36, -104, 9, 7) + oval(38, -106, 10, 7) + oval(-58, -78, 6, 5), shade(main, 0.35)),
          ],
        }),
        part('M-48 -30Q-52 -80 2 -82Q56 -80 52 -30Q30 -14 2 -14Q-26 -14 -48 -30Z', pale),
        eyes(5, -52, { radius: 17, gap: 46, white: '#ffe48a' }),
        mouth(5, -27, 14, { tusks: true }),
      ],
    }),
  },
  lantern: {
    name: '灯笼蛛',
    plan: 'crawler',
    coat: ['#f2713a', '#ffc868', '#f0b04a'],
    draw: ([main, pale, gem]) => ({
      ...legs({ pairs: 3, colour: '#4a4168', high: 78, wide: 126, hip: -78, width: 9 }),
      body: [
        part('M-54 -84Q-54 -138 2 -138Q58 -138 58 -84Q58 -34 2 -34Q-54 -34 -54 -84Z', main, {
          marks: [
            flat(oval(10, -82, 38, 44), '#ff9a4a'),
            flat(oval(12, -78, 22, 34), pale, 0.7),
            line('M-26 -138Q-40 -86 -26 -34M30 -138Q44 -86 30 -34', '#b8452a', 5),
          ],
        }),
        part('M-26 -150H32V-130H-26Z', gem, { width: 6 }),
        line('M3 -150V-176', INK, 6),
        part('M-22 -42H28V-26H-22Z', gem, { width: 6 }),
        line('M3 -26V-8', INK, 11),
        line('M3 -24V-8', '#ffd27a', 4),
        eyes(5, -88, { radius: 17, gap: 44 }),
        flat(oval(-20, -114, 5) + oval(28, -115, 5), INK),
        mouth(5, -62, 13),
      ],
    }),
  },
  crab: {
    name: '溪石蟹',
    plan: 'crawler',
    coat: ['#4b8fd6', '#d9ecf6', '#3b6fb0'],
    draw([main, pale, gem]) {
      const claw = (side: number, y: number) =>
        at(
          side * 74,
          y,
          part('M-18 22Q-34 -10 -12 -34Q-6 -42 4 -40Q-4 -24 4 -14Q14 -30 26 -32Q36 0 14 22Q0 32 -18 22Z', main),
          1.12,
          side * -8,
        );
      return {
        ...legs({ pairs: 2, colour: gem, high: 16, wide: 92 }),
        body: [
          tube('M-46 -56Q-78 -56 -76 -78', main, 14),
          tube('M48 -56Q80 -56 78 -78', main, 14),
          claw(-1, -92),
          claw(1, -100),
          tube('M-18 -88V-112M24 -88V-114', main, 9, 5),
          part('M-70 -62Q-60 -98 2 -98Q66 -98 74 -62Q70 -22 2 -22Q-64 -22 -70 -62Z', main, {
            marks: [
              flat('M-50 -34Q2 -52 56 -34V-10H-50Z', pale),
              flat(oval(-34, -80, 8, 5) + oval(0, -86, 9, 5) + oval(42, -80, 8, 5), light(main, 0.5)),
            ],
          }),
          eyes(3, -116, { radius: 17, gap: 44 }),
          mouth(4, -50, 18, { tusks: true }),
        ],
      };
    },
  },
} satisfies Figures;
