import { ball, filled, flat, INK, join, leaf, light, line, oval, part, type Shape, shade } from '#art/living/pens';

const WOOD = '#b8754a';
const WALL = '#fbeed0';
const STONE = '#b9c4c6';

/** A roof with turned-up corners, its eaves at `y`. */
const roof = (x: number, y: number, wide: number, high: number, colour: string): Shape =>
  join(
    part(
      `M${x - wide / 2 - 14} ${y - 8}Q${x - wide / 2 + 8} ${y - 8} ${x - wide * 0.26} ${y - high}H${x + wide * 0.26}Q${x + wide / 2 - 8} ${y - 8} ${x + wide / 2 + 14} ${y - 8}Q${x + wide / 2 + 6} ${y + 8} ${x + wide / 2 - 6} ${y + 8}H${x - wide / 2 + 6}Q${x - wide / 2 - 6} ${y + 8} ${x - wide / 2 - 14} ${y - 8}Z`,
      colour,
      {
        width: 5,
        marks: [-0.28, -0.1, 0.1, 0.28].map((share) =>
          line(`M${x + share * wide * 0.6} ${y - high}L${x + share * wide * 1.2} ${y + 8}`, shade(colour, 0.4), 3.5),
        ),
      },
    ),
    line(`M${x - wide * 0.27} ${y - high}H${x + wide * 0.27}`, INK, 13),
    line(`M${x - wide * 0.26} ${y - high - 1}H${x + wide * 0.26}`, '#f0b04a', 6),
  );

const pane = (x: number, y: number, wide = 18, high = 20) =>
  join(
    filled(`M${x - wide / 2} ${y}V${y - high}H${x + wide / 2}V${y}Z`, '#ffcf6a', 4),
    line(`M${x} ${y}V${y - high}`, INK, 2.5),
  );

const body = (x: number, y: number, wide: number, high: number, colour = WALL) =>
  part(`M${x - wide / 2} ${y}V${y - high}H${x + wide / 2}V${y}Z`, colour, { width: 5 });

const hut = (x: number, y: number, wide: number, colour: string, wall = WALL) =>
  join(body(x, y, wide, 44, wall), roof(x, y - 42, wide + 14, 34, colour));

const glowing = (x: number, y: number, size: number, colour: string) =>
  join(flat(oval(x, y, size), colour, 0.3), flat(oval(x, y, size * 0.6), colour, 0.45));

/** The nine buildings, each with an outline of its own; feet at the origin. */
export const buildings: readonly (() => Shape)[] = [
  // Gems are ground here.
  () =>
    join(
      hut(-14, 0, 92, '#3f8f96'),
      pane(-32, -12),
      filled('M-12 0V-24Q0 -34 12 -24V0Z', '#7a4630', 4.5),
      ball(52, -26, 30, 30, STONE, { width: 5 }),
      line('M52 -26L52 -50M52 -26L72 -14M52 -26L32 -14', INK, 5),
      ball(52, -26, 7, 7, WOOD, { width: 4 }),
      filled('M-60 0L-70 -18L-54 -30L-42 -12Z', '#7fd8f5', 4),
    ),
  // A spring of refined spirit.
  () =>
    join(
      glowing(0, -20, 62, '#c9b2ff'),
      part('M-62 -16Q-62 -40 0 -42Q62 -40 62 -16Q60 10 0 12Q-60 10 -62 -16Z', STONE, { width: 5 }),
      filled('M-46 -20Q-44 -34 0 -34Q44 -34 46 -20Q42 -6 0 -6Q-42 -6 -46 -20Z', '#8f7af0', 4.5),
      line('M-26 -22q12 -6 24 0M8 -16q12 -6 22 0', '#e6dcff', 4),
      body(-46, -30, 12, 66, '#c8452f'),
      body(46, -30, 12, 66, '#c8452f'),
      roof(0, -92, 118, 32, '#6a4fa2'),
    ),
  // A kiln.
  () =>
    join(
      glowing(-4, -20, 54, '#ff9a3a'),
      part('M-56 0Q-66 -70 -26 -92H20Q58 -70 50 0Z', '#c9785a', {
        width: 5,
        marks: [line('M-70 -24H60M-66 -48H56M-60 -72H44M-30 0V-24M10 -24V-48M-20 -48V-72', '#8f4a3a', 4)],
      }),
      part('M-26 -90V-118H18V-90Z', '#a85f4a', { width: 5 }),
      filled('M-26 0V-28Q-4 -50 18 -28V0Z', '#5a2418', 5),
      flat('M-16 0Q-18 -22 -4 -34Q10 -22 8 0Z', '#ff9a3a'),
      flat('M-10 0Q-10 -12 -4 -20Q4 -12 2 0Z', '#ffe89a'),
      ball(66, -14, 15, 15, '#8fc3a0', { width: 4.5 }),
    ),
  // A library.
  () =>
    join(
      body(0, 0, 108, 42),
      pane(-36, -10),
      pane(36, -10),
      filled('M-14 0V-26H14V0Z', '#7a4630', 4.5),
      roof(0, -40, 120, 28, '#345f93'),
      body(0, -66, 68, 32),
      pane(-14, -72, 16, 16),
      pane(14, -72, 16, 16),
      roof(0, -96, 82, 30, '#345f93'),
    ),
  // Herbs.
  () =>
    join(
      part('M-74 0L-62 -34H62L74 0Z', '#8a5a3c', { width: 5, marks: [line('M-70 -12H70M-66 -24H66', '#6a4030', 4)] }),
      ...[-48, -16, 16, 48].flatMap((x, i) => [
        leaf(x, -18, 44, 15, -32, '#5fb36a'),
        leaf(x, -18, 44, 15, 32, '#84c86b'),
        leaf(x, -18, 52, 15, 0, '#9be07a'),
        ball(x, -66 + (i % 2) * 6, 9, 9, ['#ff8fb0', '#ffd45e'][i % 2], { width: 4 }),
      ]),
    ),
  // A forge.
  () =>
    join(
      part('M34 -40V-120H60V-40Z', '#8b8f9a', { width: 5 }),
      flat(oval(46, -132, 14) + oval(60, -148, 10), '#d8e2e8', 0.75),
      hut(-4, 0, 112, '#a33a2c', '#d8b48a'),
      glowing(-20, -16, 34, '#ffb04a'),
      filled('M-42 0V-26Q-20 -42 2 -26V0Z', '#ff9a3a', 5),
      flat('M-32 0Q-30 -16 -20 -24Q-10 -16 -8 0Z', '#ffe89a'),
      filled('M18 -6V-14H8Q10 -26 26 -26H62Q58 -16 46 -14V-6L52 2H14Z', '#5f6f80', 4.5),
    ),
  // Ink and runes.
  () =>
    join(
      hut(-10, 0, 96, '#4a6a5a'),
      pane(-34, -12),
      line('M40 0V-92', INK, 12),
      line('M40 0V-92', WOOD, 5),
      part('M40 -90H78V-34L68 -42L59 -32L50 -42L40 -34Z', '#ffd98a', { width: 4.5 }),
      line('M50 -78H68M59 -78V-52M50 -64H68', '#c8452f', 4.5),
      filled('M-20 0V-24H6V0Z', '#7a4630', 4.5),
    ),
  // A mine.
  () =>
    join(
      part('M-78 0L-58 -56L-34 -46L-10 -96L22 -64L44 -78L76 0Z', '#8796a8', { width: 5 }),
      flat('M-10 -96L2 -60L-14 -30L-30 -50Z', light('#8796a8', 0.4), 0.8),
      filled('M-30 0V-28Q-6 -52 18 -28V0Z', '#26323f', 5),
      line('M-34 2V-30M22 2V-30M-38 -34H26', INK, 12),
      line('M-34 0V-30M22 0V-30M-38 -34H26', WOOD, 6),
      filled('M44 0L36 -24L50 -42L64 -22L58 0Z', '#7fe3cb', 4.5),
      filled('M62 0L58 -14L68 -26L78 -12L74 0Z', '#c39bf2', 4),
    ),
  // An alchemist's stove beneath the stars.
  () =>
    join(
      glowing(0, -60, 66, '#ffe29a'),
      part('M-60 0V-20H60V0Z', STONE, { width: 5 }),
      line('M-34 -20L-42 0M34 -20L42 0', INK, 12),
      part('M-46 -66Q-50 -16 0 -16Q50 -16 46 -66Z', '#c8862f', { width: 5 }),
      part('M-56 -66H56V-80H-56Z', '#ffcf58', { width: 5 }),
      part('M-36 -80Q-30 -112 0 -114Q30 -112 36 -80Z', '#c8862f', { width: 5 }),
      ball(0, -122, 9, 9, '#7fe3cb', { width: 4.5 }),
      flat(oval(-20, -46, 7) + oval(20, -46, 7), '#ffe89a'),
    ),
];
