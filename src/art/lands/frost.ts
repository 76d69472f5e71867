import { box, disc, fall, glow, path } from '../paint';
import type { Land } from './land';
import { along, bank, edge, floating, mist, oval, ridge, rolls, round, stroke } from './pens';

const GROUND = 292;

/** Signs on the milestones; `s` is how far they reach from their middle. */
const signs = [
  (s: number) => `M${-s} 0H${s}M0 ${-s}V${s}`,
  (s: number) => `M${-s * 0.8} ${-s * 0.8}H${s * 0.8}M${-s * 0.6} 0H${s * 0.6}M${-s} ${s * 0.8}H${s}`,
  (s: number) =>
    `M${-s * 0.7} ${-s}H${s * 0.7}V0H${-s * 0.7}ZM0 ${-s}V${s * 1.2}M${-s * 0.6} ${s * 0.6}H${s * 0.6}M${-s} ${s * 1.2}H${s}`,
];

/** A milestone under snow; a broken one has no top. */
function milestone(x: number, size: number, lean: number, broken = false): string {
  const [w, h] = [size * 0.23, size];
  const head = broken
    ? `L${-w} ${-h * 0.6}L${-w * 0.4} ${-h * 0.72}L0 ${-h * 0.58}L${w * 0.5} ${-h * 0.7}L${w} ${-h * 0.52}`
    : `L${-w} ${-h * 0.86}Q${-w} ${-h} 0 ${-h}Q${w} ${-h} ${w} ${-h * 0.86}`;
  const snow = broken
    ? `M${-w - 4} ${-h * 0.58}L${-w * 0.4} ${-h * 0.77}L0 ${-h * 0.64}L${w * 0.5} ${-h * 0.76}L${w + 4} ${-h * 0.5}L${w * 0.4} ${-h * 0.6}L0 ${-h * 0.5}L${-w * 0.4} ${-h * 0.62}Z`
    : `M${-w - 5} ${-h * 0.83}Q${-w - 4} ${-h * 1.06} 0 ${-h * 1.06}Q${w + 4} ${-h * 1.06} ${w + 5} ${-h * 0.83}Q${w * 0.7} ${-h * 0.96} ${w * 0.2} ${-h * 0.89}Q${-w * 0.4} ${-h * 0.98} ${-w - 5} ${-h * 0.83}Z`;
  const stone = `M${-w} 4${head}L${w} 4Z`;
  const cuts = (broken ? [0.3] : [0.72, 0.48, 0.24]).map(
    (up, i) =>
      `<g transform="translate(0 ${round(-h * up)})">${stroke(signs[broken ? 2 : i](w * 0.46), '#2b4263', size * 0.034)}</g>`,
  );
  return (
    `<g transform="translate(${x} ${GROUND}) rotate(${lean})">${path(stone, 'fill="#4d6685"')}` +
    path(stone, `fill="url(#stone)" transform="translate(${round(w * 0.2)} 0) scale(.86 .985)"`) +
    `${cuts.join('')}${path(snow, 'fill="#f4fbff"')}</g>` +
    path(
      `M${x - 2 * w} ${GROUND + 8}Q${x - w} ${GROUND - 9} ${x} ${GROUND - 3}Q${x + w} ${GROUND - 12} ${x + 2.2 * w} ${GROUND + 8}Z`,
      'fill="#eef8fd"',
    )
  );
}

/** Three tiers, each with its snow. */
export function pine(x: number, size: number, colour: string): string {
  const tier = (up: number, wide: number, high: number) => {
    const [foot, top, w] = [GROUND - size * up, GROUND - size * (up + high), size * wide];
    return (
      path(
        `M${x} ${round(top)}L${round(x + w)} ${round(foot)}Q${x} ${round(foot + size * 0.1)} ${round(x - w)} ${round(foot)}Z`,
        `fill="${colour}"`,
      ) +
      path(
        `M${x} ${round(top)}L${round(x + w * 0.62)} ${round(top + size * high * 0.62)}L${round(x + w * 0.2)} ${round(top + size * high * 0.5)}L${round(x - w * 0.1)} ${round(top + size * high * 0.66)}L${round(x - w * 0.5)} ${round(top + size * high * 0.5)}Z`,
        'fill="#eaf6fb" fill-opacity=".9"',
      )
    );
  };
  return (
    box(x - size * 0.03, GROUND - size * 0.2, size * 0.06, size * 0.2, 0, `fill="${colour}"`) +
    tier(0.12, 0.3, 0.38) +
    tier(0.36, 0.24, 0.34) +
    tier(0.58, 0.17, 0.36)
  );
}

/** Splinters of ice. */
const shards = (x: number, s: number) =>
  path(
    `M${x - 20 * s} ${GROUND}l${-6 * s} ${-34 * s}l${18 * s} ${26 * s}l${8 * s} ${-54 * s}l${12 * s} ${52 * s}l${16 * s} ${-30 * s}l${-4 * s} ${40 * s}Z`,
    'fill="#b6e1f6"',
  ) +
  path(
    `M${x} ${GROUND - 62 * s}l${12 * s} ${52 * s}l${-6 * s} ${10 * s}h${-8 * s}ZM${x + 28 * s} ${GROUND - 40 * s}l${-4 * s} ${40 * s}h${-9 * s}Z`,
    'fill="#f4fcff"',
  );

function crack(x: number, y: number, opacity: number, roll: () => number): string {
  let line = `M${x} ${y}`;
  const way = roll() > 0.5 ? 1 : -1;
  let [a, b] = [x, y];
  for (let i = 0; i < 5; i++) {
    a = Math.min(950, Math.max(10, a + way * (14 + roll() * 30)));
    b += (roll() - 0.35) * 20;
    line += `L${round(a)} ${round(b)}`;
    if (roll() > 0.6) line += `l${way * 12} ${round(10 + roll() * 16)}M${round(a)} ${round(b)}`;
  }
  return stroke(line, '#dff3ff', 2.6, `stroke-opacity="${round(opacity * 0.6)}"`);
}

const haze = glow('mist', 0.5, 0.5, 0.5, ['#f4fbff', 0, 0.9], ['#f4fbff', 0.5, 0.42], ['#f4fbff', 1, 0]);

/** An old road past a frozen pool, with its milestones. */
export const frost: Land = {
  sky: ['#1b2550', '#2f4f88', '#6b96c0', '#bcd6e4', '#eef6f4'],
  depth: [
    ['#5b90bd', 0],
    ['#33608f', 0.16],
    ['#1f3d68', 0.42],
    ['#152a4c', 1],
  ],
  air: '#a9c9e0',
  orb: {
    at: [-160, 404],
    glow: '#eef8ff',
    draw: () =>
      disc(140, 140, 58, 'fill="#f7fcff"') +
      path('M168 89A51 51 0 1 0 196 154A58 58 0 0 0 168 89Z', 'fill="#a9c8de" fill-opacity=".38"'),
  },
  far: () => {
    const range = { seed: 58, width: 960, foot: 320, height: 290, peaks: 5, slim: 1.25 };
    const roll = rolls(63);
    const line = Array.from({ length: 61 }, (_, i) => `L${i * 16} ${round(150 + (i % 60 ? roll() * 70 - 20 : 0))}`);
    return (
      `<defs>${haze}${fall('far', ['#7c9fc6', 0], ['#c6dcea', 1, 0.3])}<clipPath id="range"><path d="${ridge(range)}"/></clipPath></defs>` +
      path(ridge(range), 'fill="url(#far)"') +
      `<g clip-path="url(#range)">${path(`M0 0${line.join('')}V0Z`, 'fill="#f4fbff"')}</g>` +
      path(
        ridge({ seed: 41, width: 960, foot: 320, height: 120, peaks: 9, slim: 1.4 }),
        'fill="#8fb2d2" fill-opacity=".7"',
      ) +
      mist(960, 200, 250, 420, 50, 0.8) +
      mist(960, 680, 290, 380, 40, 0.8)
    );
  },
  near: () =>
    `<defs>${haze}${fall('stone', '#a9bfd3', '#6f8aa8')}${fall('pool', ['#cfeaf6', 0], ['#8cc6e6', 0.5], ['#6aabd6', 1])}</defs>` +
    path('M0 236Q300 222 600 232T1200 236V300H0Z', 'fill="url(#pool)"') +
    stroke('M0 236Q300 222 600 232T1200 236', '#fff', 3, 'stroke-opacity=".8"') +
    stroke(
      'M360 262l80 8l44 -10l82 18l66 -12M484 260l20 -12M566 278l-10 14M860 256l80 14l60 -8M190 268l60 10',
      '#f7fdff',
      3,
    ) +
    pine(46, 160, '#4a719d') +
    pine(118, 108, '#6a8fb6') +
    pine(700, 118, '#6a8fb6') +
    pine(770, 156, '#4a719d') +
    pine(1090, 100, '#7a9dc0') +
    shards(470, 0.9) +
    shards(560, 0.6) +
    shards(900, 0.7) +
    mist(1200, 380, 286, 330, 26, 0.8) +
    milestone(240, 150, -5) +
    milestone(640, 78, 5) +
    milestone(1000, 138, 8, true),
  road: () =>
    `<defs>${fall('snow', ['#e9f4fa', 0], ['#c7dcea', 0.5], ['#8db0cc', 1])}${fall('lip', '#6f98bd', '#3f6a98')}</defs>` +
    path(`${edge(960, 16, 4, 1)}V128H0Z`, 'fill="url(#snow)"') +
    stroke(edge(960, 16, 4, 1), '#fff', 4, 'stroke-opacity=".8"') +
    // Footprints
    along(
      3,
      960,
      22,
      (x, roll) => oval(x, 70 + 12 * roll(), 9 + roll() * 7, 3.6, 'fill="#86a9c6" fill-opacity=".5"'),
      10,
    ) +
    path(bank(960, 120, 4, 4), 'fill="url(#lip)"') +
    stroke(edge(960, 119, 4, 4), '#f7fdff', 5) +
    along(
      8,
      960,
      32,
      (x, roll) => path(`M${x} 120h${round(6 + 3 * roll())}l-4 ${round(6 + 8 * roll())}Z`, 'fill="#e6f6fd"'),
      10,
    ),
  water: () => floating(31, 13, 240, (x, y, _size, opacity, roll) => crack(x, y, opacity, roll)),
  weather: [
    {
      picture: 'effect/glow',
      count: 26,
      life: 9,
      scale: [0.05, 0.12],
      tints: [0xffffff],
      at: [60, 420],
      reach: [440, 200],
      way: [-150, -420],
      sway: 24,
    },
    {
      picture: 'effect/glow',
      count: 5,
      life: 6,
      scale: [0.16, 0.26],
      tints: [0xffffff],
      at: [120, 500],
      reach: [440, 100],
      way: [-260, -620],
      sway: 30,
      alpha: 0.6,
    },
  ],
};
