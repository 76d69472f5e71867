import { box, colours, type Drawing, disc, path } from '#art/paint';

const ink = (width: number) => `stroke="${colours.ink}" stroke-width="${width}"`;
const line = (paint: string, width: number) => `fill="none" stroke="${paint}" stroke-width="${width}"`;

/** Controls and signs over the battle, `hud/<name>`. */
export const hud: Record<string, Drawing> = {
  /** The stick's ring; its arrow points to the right. */
  ring: {
    width: 232,
    height: 200,
    draw: () =>
      disc(
        100,
        100,
        94,
        `fill="#0f1e2b" fill-opacity=".38" stroke="${colours.cream}" stroke-opacity=".6" stroke-width="4"`,
      ) +
      disc(100, 100, 62, `${line(colours.cream, 2.5)} stroke-opacity=".22"`) +
      path('M206 86L226 100L206 114Z', `fill="${colours.cream}"`),
  },
  /** An arrow to something out of view; it points to the right. */
  pointer: {
    width: 44,
    height: 52,
    draw: () =>
      path('M6 6L40 26L6 46L14 26Z', `fill="#ffd45e" ${ink(5)} stroke-linejoin="round"`) +
      path('M13 14L32 26L20 26Z', 'fill="#fff3c4"'),
  },
  /** An arrow that shows where the hero faces; it points to the right. */
  heading: {
    width: 36,
    height: 44,
    draw: () => path('M6 5L31 22L6 39L13 22Z', `fill="#fffdf0" fill-opacity=".92" ${ink(4)} stroke-linejoin="round"`),
  },
  knob: {
    width: 88,
    height: 88,
    draw: () =>
      disc(44, 44, 40, `fill="#f3ead6" fill-opacity=".94" ${ink(4.5)}`) +
      '<ellipse cx="44" cy="40" rx="26" ry="24" fill="#fff" fill-opacity=".55"/>',
  },
  /** Behind the battle level. */
  badge: {
    width: 68,
    height: 68,
    draw: () => disc(34, 34, 30, `fill="${colours.night}" ${ink(5)}`) + disc(34, 34, 26, line(colours.gold, 3.5)),
  },
  /** Behind counters. */
  plate: {
    width: 80,
    height: 44,
    slice: [22, 0, 22, 0],
    draw: () => box(0, 0, 80, 44, 22, 'fill="#0f1e2b" fill-opacity=".62"'),
  },
  pause: {
    width: 80,
    height: 84,
    draw: () =>
      box(2, 6, 76, 76, 18, 'fill="#0a141d"') +
      box(2, 2, 76, 76, 18, `fill="#24485a" ${ink(4)}`) +
      box(7, 7, 66, 66, 13, `${line('#7fb8b4', 2.5)} stroke-opacity=".7"`) +
      box(25, 22, 11, 38, 4, `fill="${colours.cream}"`) +
      box(46, 22, 11, 38, 4, `fill="${colours.cream}"`),
  },
  speed: {
    width: 80,
    height: 60,
    draw: () =>
      box(2, 4, 76, 54, 18, 'fill="#0a141d"') +
      box(2, 2, 76, 52, 18, `fill="#24485a" ${ink(4)}`) +
      box(7, 7, 66, 42, 13, `${line('#7fb8b4', 2.5)} stroke-opacity=".7"`),
  },
  /** The button of a martial art. */
  skill: {
    width: 124,
    height: 128,
    draw: () =>
      disc(62, 66, 58, 'fill="#0a141d"') +
      disc(62, 62, 57, `fill="#523a92" ${ink(5)}`) +
      disc(66, 58, 47, 'fill="#7f62c4"') +
      disc(62, 62, 53, line('#ffe29a', 5)),
  },
  /** Covers the button of an art that can't be used yet. */
  rest: { width: 104, height: 104, draw: () => disc(52, 52, 51, 'fill="#0f1e2b" fill-opacity=".72"') },
  cost: { width: 44, height: 44, draw: () => disc(22, 22, 18, `fill="${colours.night}" ${ink(4)}`) },
  flame: {
    width: 40,
    height: 50,
    draw: () =>
      path(
        'M20 46Q2 42 4 25Q6 15 13 10Q13 18 18 20Q18 8 27 3Q26 14 33 20Q40 34 32 42Q27 46 20 46Z',
        `fill="#ff8f3a" ${ink(4)}`,
      ) + path('M20 42Q11 39 12 30Q17 31 20 23Q28 30 26 38Q24 42 20 42Z', 'fill="#ffe89a"'),
  },
  /** Around the screen while a boss or a tide comes. */
  danger: {
    width: 90,
    height: 160,
    draw: () =>
      '<defs><radialGradient id="edge" cx=".5" cy=".5" r=".75"><stop offset=".5" stop-color="#c8321a" stop-opacity="0"/><stop offset="1" stop-color="#c8321a" stop-opacity=".85"/></radialGradient></defs>' +
      box(0, 0, 90, 160, 0, 'fill="url(#edge)"'),
  },
  skull: {
    width: 32,
    height: 34,
    draw: () =>
      path('M4 14Q4 3 16 3Q28 3 28 14Q28 20 23 22V30H9V22Q4 20 4 14Z', `fill="${colours.cream}" ${ink(3)}`) +
      path('M8 14a3 3.6 0 1 0 6 0a3 3.6 0 1 0 -6 0ZM18 14a3 3.6 0 1 0 6 0a3 3.6 0 1 0 -6 0Z', `fill="${colours.ink}"`),
  },
  /** Darkens the edges of the screen, above the monsters but below the heroes; white to be tinted, and stretched. */
  veil: {
    width: 90,
    height: 160,
    draw: () =>
      '<defs><radialGradient id="edge" cx=".5" cy=".5" r=".72"><stop offset=".3" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#fff" stop-opacity=".62"/></radialGradient></defs>' +
      box(0, 0, 90, 160, 0, 'fill="url(#edge)"'),
  },
};
