import { at, ball, filled, flat, INK, join, line, oval, part, type Shape, tube } from '#art/living/pens';
import { ownPictures } from '#art/picture';

const [ROCK, WOOD, GOLD] = ['#7d8fa6', '#b8693a', '#ffcf58'];

const nugget = (x: number, y: number, size: number): Shape =>
  at(
    x,
    y,
    join(
      part('M-20 8L-14 -12L4 -18L20 -4L16 12Z', GOLD, { width: 6, dark: '#d98a2c', dx: 5, dy: -5 }),
      flat('M-8 -6L2 -12L6 -4Z', '#fff6d0'),
    ),
    size,
  );

const cart = join(
  nugget(-34, -92, 1.1),
  nugget(36, -90, 1.05),
  nugget(0, -104, 1.35),
  nugget(-14, -86, 1),
  nugget(20, -84, 0.9),
  part('M-74 -84H74L56 -20H-56Z', '#5d7f8c', { marks: [line('M-60 -50H60', '#3c5866', 6)] }),
  filled('M-82 -92H82V-74H-82Z', '#8fb0bb', 6),
  ball(-34, -16, 18, 18, '#3c4a5e', { width: 6 }),
  ball(34, -16, 18, 18, '#3c4a5e', { width: 6 }),
  flat(oval(-34, -16, 6) + oval(34, -16, 6), '#c9d6dc'),
);

const pick = join(
  tube('M0 0L0 -118', WOOD, 10, 5),
  part('M-52 -96Q-30 -130 0 -128Q30 -130 52 -96Q26 -112 0 -110Q-26 -112 -52 -96Z', '#b9c9d6', { width: 6 }),
);

const entrance = join(
  part('M-204 0Q-206 -92 -142 -136Q-124 -214 -46 -226Q10 -262 76 -222Q144 -206 156 -136Q206 -92 204 0Z', ROCK, {
    marks: [
      flat(
        'M-150 -130L-110 -150L-90 -110L-130 -90ZM60 -216L100 -196L80 -170L44 -186ZM140 -110L176 -70L150 -50Z',
        '#93a5ba',
      ),
      line('M-170 -60L-150 -84L-128 -70M-60 -206L-40 -190L-48 -172M156 -30L172 -20', '#54647e', 6),
    ],
  }),
  nugget(-146, -108, 0.8),
  nugget(20, -212, 0.7),
  nugget(158, -92, 0.75),
  flat('M-90 0V-130Q-86 -156 0 -160Q86 -156 90 -130V0Z', '#1a2233'),
  flat(oval(0, -64, 76, 70), '#f0a04a', 0.28),
  flat(oval(0, -56, 48, 46), '#ffd98a', 0.3),
  part('M-112 0L-102 -146H-72L-76 0ZM112 0L102 -146H72L76 0Z', WOOD),
  part('M-128 -142L-124 -174H124L128 -142Z', WOOD, { marks: [line('M-110 -158H-40M10 -158H96', '#8a4a2c', 5)] }),
  line('M0 -142V-126', INK, 6),
  filled('M-14 -126H14L18 -98H-18Z', '#ffe48a', 6),
  filled('M-20 -100H20V-92H-20ZM-12 -132H12V-124H-12Z', '#8a4a2c', 5),
);

/** A gallery that goes into the rock, and what was dug today before it. */
export const pictures = ownPictures('goldmine', {
  mine: {
    width: 440,
    height: 300,
    draw: () =>
      `<g transform="translate(220 272)">${
        join(
          entrance,
          line('M-120 14H130', INK, 14),
          line('M-120 14H130', '#b9c9d6', 5),
          at(-4, 14, cart, 0.98),
          at(-146, 12, pick, 0.95, 14),
          nugget(112, 4, 1.1),
          nugget(146, 10, 0.8),
        ).svg
      }</g>`,
  },
});
