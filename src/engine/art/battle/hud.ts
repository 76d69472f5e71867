import { box, colours, type Drawing, disc, path } from '../paint';

const ink = (width: number) => `stroke="${colours.ink}" stroke-width="${width}"`;
const line = (paint: string, width: number) => `fill="none" stroke="${paint}" stroke-width="${width}"`;

/** Controls that stand on the battle itself, `hud/<name>`. */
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
  skull: {
    width: 32,
    height: 34,
    draw: () =>
      path('M4 14Q4 3 16 3Q28 3 28 14Q28 20 23 22V30H9V22Q4 20 4 14Z', `fill="${colours.cream}" ${ink(3)}`) +
      path('M8 14a3 3.6 0 1 0 6 0a3 3.6 0 1 0 -6 0ZM18 14a3 3.6 0 1 0 6 0a3 3.6 0 1 0 -6 0Z', `fill="${colours.ink}"`),
  },
  /** Darkens the edges of the screen above the horde; stretched over all of it. */
  veil: {
    width: 90,
    height: 160,
    draw: () =>
      '<defs><radialGradient id="edge" cx=".5" cy=".5" r=".72"><stop offset=".3" stop-color="#12303c" stop-opacity="0"/><stop offset="1" stop-color="#12303c" stop-opacity=".62"/></radialGradient></defs>' +
      box(0, 0, 90, 160, 0, 'fill="url(#edge)"'),
  },
};
