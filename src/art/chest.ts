import { ball, filled, flat, join, line, oval, part } from './living/pens';
import type { Drawing } from './paint';

const WOOD = '#b8693a';
const GOLD = '#ffcf58';

const coin = (x: number, y: number, size = 15) =>
  join(
    ball(x, y, size, size * 0.72, GOLD, { width: 5, dx: 4, dy: -3, dark: '#d98a2c' }),
    flat(oval(x + 1, y - 1, size * 0.34), '#d98a2c'),
  );

const open = () =>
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

/** An open chest, full of treasure. */
export const chest: Drawing = {
  width: 268,
  height: 216,
  draw: () => `<g transform="translate(134 188)">${open().svg}</g>`,
};
