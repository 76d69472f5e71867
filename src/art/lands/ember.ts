import { disc, fall, glow, path } from '../paint';
import type { Land } from './land';
import { along, bank, edge, floating, mist, oval, ridge, rolls, round, stroke } from './pens';

const GROUND = 292;

/** A kiln as high as a house, with a glowing mouth. */
export function kiln(x: number, size: number): string {
  const [w, h] = [size * 0.36, size];
  const at = (dx: number, up: number) => `${round(x + dx * w)} ${round(GROUND - up * h)}`;
  const belly = `M${at(-0.8, 0)}Q${at(-1.3, 0.34)} ${at(-0.66, 0.56)}L${at(-0.42, 0.84)}H${round(x + 0.42 * w)}L${at(0.66, 0.56)}Q${at(1.3, 0.34)} ${at(0.8, 0)}Z`;
  const rings = [0.14, 0.56, 0.84].map((up, i) =>
    stroke(`M${at([-1, -0.68, -0.46][i], up)}H${round(x + [1, 0.68, 0.46][i] * w)}`, '#8a4a34', size * 0.035),
  );
  return (
    path(belly, 'fill="#3a2230"') +
    path(belly, `fill="#54303a" transform="translate(${round(x * 0.14 + w * 0.1)} 0) scale(.86 1)"`) +
    rings.join('') +
    oval(x, GROUND - h * 0.85, w * 0.3, h * 0.03, 'fill="#ffb24a"') +
    disc(x, round(GROUND - h * 0.24), round(w * 0.95), 'fill="url(#heat)"') +
    path(
      `M${at(-0.36, 0.05)}V${round(GROUND - h * 0.24)}Q${at(0, 0.42)} ${at(0.36, 0.24)}V${round(GROUND - h * 0.05)}Z`,
      'fill="#ff8a2c"',
    ) +
    path(
      `M${at(-0.2, 0.05)}V${round(GROUND - h * 0.2)}Q${at(0, 0.32)} ${at(0.2, 0.2)}V${round(GROUND - h * 0.05)}Z`,
      'fill="#ffe08a"',
    )
  );
}

const smoke = (x: number, y: number, size: number) =>
  [0, 1, 2, 3]
    .map((i) =>
      disc(
        round(x + size * 0.3 * i * (i % 2 ? 1 : 0.6)),
        round(y - i * size * 0.62),
        round(size * (0.3 + i * 0.13)),
        `fill="#3a2030" fill-opacity="${round(0.6 - i * 0.13)}"`,
      ),
    )
    .join('');

/** Black rock, split by the heat. */
export function crag(x: number, wide: number, high: number): string {
  const d = `M${x - wide} ${GROUND + 4}L${x - wide * 0.7} ${GROUND - high * 0.6}L${x - wide * 0.2} ${GROUND - high}L${x + wide * 0.3} ${GROUND - high * 0.7}L${x + wide * 0.7} ${GROUND - high * 0.74}L${x + wide} ${GROUND + 4}Z`;
  return (
    path(d, 'fill="#2c1a28"') +
    path(
      `M${x - wide * 0.2} ${GROUND - high}L${x + wide * 0.3} ${GROUND - high * 0.7}L${x + wide * 0.16} ${GROUND + 4}H${x - wide * 0.1}Z`,
      'fill="#4a2a34"',
    ) +
    stroke(
      `M${x - wide * 0.5} ${GROUND - high * 0.5}l${wide * 0.16} ${high * 0.2}l${-wide * 0.1} ${high * 0.2}`,
      '#ff7a2c',
      3,
    )
  );
}

function split(x: number, y: number, size: number, opacity: number, roll: () => number): string {
  const line = `M${x - size * 2} ${y}l${round(size * (1 + roll()))} ${round(size * 0.5)}l${round(size * 1.2)} ${round(-size * 0.7 * roll())}l${round(size)} ${round(size * 0.4)}`;
  return (
    stroke(line, '#ff6a24', 6, `stroke-opacity="${round(opacity * 0.35)}"`) +
    stroke(line, '#ffc25a', 2, `stroke-opacity="${opacity}"`)
  );
}

const haze = glow('mist', 0.5, 0.5, 0.5, ['#ffb25a', 0, 0.7], ['#ffb25a', 0.5, 0.28], ['#ffb25a', 1, 0]);
export const heat = glow('heat', 0.5, 0.5, 0.5, ['#ff9a3c', 0, 0.75], ['#ff7a2c', 0.5, 0.26], ['#ff7a2c', 1, 0]);

/** The valley of flames, where pills were made. */
export const ember: Land = {
  sky: ['#1c1226', '#451a32', '#98342e', '#e8743a', '#ffcf82'],
  depth: [
    ['#8f3322', 0],
    ['#522024', 0.16],
    ['#2a1620', 0.42],
    ['#1b1119', 1],
  ],
  air: '#c8603c',
  orb: {
    at: [-190, 350],
    glow: '#ff8a4a',
    draw: () =>
      `<defs>${fall('sun', '#ff8f5a', '#d8402e')}</defs>${disc(140, 140, 66, 'fill="url(#sun)"')}` +
      path(
        'M60 126Q100 114 140 124T222 118Q180 134 140 132T60 126ZM78 160Q120 150 214 158Q160 170 78 160Z',
        'fill="#5a1f30" fill-opacity=".75"',
      ),
  },
  far: () => {
    const lava = (d: string) => stroke(d, '#ff7a2c', 9, 'stroke-opacity=".55"') + stroke(d, '#ffe08a', 3.5);
    return (
      `<defs>${haze}${heat}${fall('hill', ['#5f2434', 0], ['#b04a34', 1, 0.4])}${fall('low', ['#4a1d2e', 0], ['#98402e', 1, 0.5])}</defs>` +
      disc(560, 130, 128, 'fill="url(#heat)"') +
      smoke(560, 104, 34) +
      path('M280 320Q440 260 516 128L540 140L562 130L586 142L606 128Q690 260 860 320Z', 'fill="url(#hill)"') +
      lava('M540 142L534 184L560 216L546 250L570 296M586 144L600 190L588 222') +
      path(
        ridge({ seed: 23, width: 960, foot: 320, height: 150, peaks: 7, slim: 1.2, rough: 0.07 }),
        'fill="url(#low)"',
      ) +
      mist(960, 480, 300, 460, 44, 0.8)
    );
  },
  near: () =>
    `<defs>${haze}${heat}</defs>${mist(1200, 500, 250, 480, 50, 0.7)}` +
    crag(60, 74, 96) +
    smoke(236, 128, 26) +
    kiln(230, 160) +
    crag(390, 60, 64) +
    kiln(500, 104) +
    crag(660, 90, 122) +
    smoke(856, 146, 24) +
    kiln(850, 140) +
    crag(1000, 56, 60) +
    kiln(1092, 92),
  road: () =>
    `<defs>${fall('rock', ['#6b3a3c', 0], ['#4a2832', 0.5], ['#2e1a26', 1])}${fall('lip', '#ff8a34', '#8f2f22')}</defs>` +
    path(`${edge(960, 16, 4, 3)}V128H0Z`, 'fill="url(#rock)"') +
    stroke(edge(960, 16, 4, 3), '#ffb25a', 2.6, 'stroke-opacity=".7"') +
    along(7, 960, 12, (x, roll) => split(x, round(46 + roll() * 52), 12 + roll() * 6, 0.8, roll), 60) +
    path(bank(960, 120, 4, 3, 8), 'fill="url(#lip)"') +
    along(
      4,
      960,
      15,
      (x, roll) =>
        path(
          `M${x} 122h10q0 ${round(8 + roll() * 5)} -5 ${round(8 + roll() * 5)}q-5 0 -5 ${round(-8 - roll() * 4)}Z`,
          'fill="#ffa23c"',
        ),
      16,
    ),
  water: () => {
    // Plates of crust on the lava
    const roll = rolls(3);
    const plates = floating(12, 26, 240, (x, y, size, opacity) => {
      const wide = size * (1.6 + roll());
      return path(
        `M${round(x - wide)} ${y}l${round(wide * 0.6)} ${round(-size * 0.5)}h${round(wide * 0.9)}l${round(wide * 0.5)} ${round(size * 0.5)}l${round(-wide * 0.5)} ${round(size * 0.5)}h${round(-wide)}Z`,
        `fill="#2a151e" fill-opacity="${opacity}" stroke="#ff7a34" stroke-opacity="${round(opacity * 0.6)}" stroke-width="2.4" stroke-linejoin="round"`,
      );
    });
    return (
      plates +
      floating(44, 16, 220, (x, y, size, opacity) =>
        oval(x, y, size, 2, `fill="#ffb45a" fill-opacity="${round(opacity * 0.6)}"`),
      )
    );
  },
  weather: [
    {
      picture: 'effect/glow',
      count: 22,
      life: 5,
      scale: [0.04, 0.1],
      tints: [0xffc25a, 0xff8a3c, 0xff5a2c],
      at: [40, 20],
      reach: [440, 90],
      way: [-130, 520],
      sway: 34,
    },
  ],
};
