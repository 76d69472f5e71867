import { box, disc, fall, glow, path } from '../paint';
import type { Land } from './land';
import { along, bank, edge, floating, mist, oval, ridge, rolls, round, stroke, tuft } from './pens';

const GROUND = 290;
const BONE = '#d8d6b4';
const SHADE = '#8f9a86';

/** A grave's stone, crooked and overgrown. */
export const stele = (x: number, wide: number, high: number, lean: number) =>
  `<g transform="translate(${x} ${GROUND}) rotate(${lean})">` +
  path(
    `M${-wide} 6V${-high * 0.8}Q${-wide} ${-high} 0 ${-high}Q${wide} ${-high} ${wide} ${-high * 0.8}V6Z`,
    'fill="#3d4c58"',
  ) +
  path(
    `M${-wide * 0.5} 6V${-high * 0.78}Q${-wide * 0.4} ${-high * 0.94} ${wide * 0.2} ${-high * 0.96}Q${wide} ${-high * 0.96} ${wide} ${-high * 0.78}V6Z`,
    'fill="#5d6f78"',
  ) +
  stroke(
    [0.74, 0.6, 0.46, 0.34]
      .map((up, i) => `M${-wide * 0.3} ${round(-high * up)}h${round(wide * (i % 2 ? 0.5 : 0.8))}`)
      .join(''),
    '#33414c',
    3.4,
  ) +
  path(
    `M${-wide} ${-high * 0.14}Q${-wide * 0.2} ${-high * 0.3} ${wide * 0.2} ${-high * 0.1}L${wide} 6H${-wide}Z`,
    'fill="#55705c"',
  ) +
  '</g>';

/** Huge ribs that stand like a gate. */
function ribs(x: number): string {
  const one = (i: number) => {
    const [foot, high] = [x + i * 46, 176 - Math.abs(i - 1.5) * 16];
    const d = `M${foot} ${GROUND + 4}C${foot - 54} ${GROUND - high * 0.5} ${foot - 36} ${GROUND - high} ${foot + 56} ${GROUND - high - 8}`;
    return stroke(d, SHADE, 19) + stroke(d, BONE, 12);
  };
  const spine = `M${x - 6} ${GROUND - 156}Q${x + 110} ${GROUND - 206} ${x + 226} ${GROUND - 152}`;
  return (
    [3, 2, 1, 0].map(one).join('') +
    stroke(spine, SHADE, 17, 'stroke-dasharray="12 24"') +
    stroke(spine, BONE, 11, 'stroke-dasharray="12 24"')
  );
}

export function deadTree(x: number, size: number): string {
  const s = (share: number) => round(share * size);
  return (
    stroke(`M${x} ${GROUND + 4}q${s(-0.1)} ${s(-0.3)} ${s(0.02)} ${s(-0.56)}`, '#28323c', s(0.12)) +
    stroke(
      `M${x + s(0.01)} ${GROUND - s(0.5)}q${s(0.06)} ${s(-0.2)} ${s(0.3)} ${s(-0.3)}l${s(0.14)} ${s(0.06)}M${x + s(0.2)} ${GROUND - s(0.72)}l${s(0.02)} ${s(-0.16)}M${x} ${GROUND - s(0.52)}q${s(-0.06)} ${s(-0.2)} ${s(-0.3)} ${s(-0.26)}l${s(-0.08)} ${s(-0.14)}M${x - s(0.2)} ${GROUND - s(0.74)}l${s(-0.16)} ${s(0.06)}M${x + s(0.02)} ${GROUND - s(0.54)}l${s(0.02)} ${s(-0.4)}l${s(-0.08)} ${s(-0.12)}`,
      '#28323c',
      s(0.05),
    )
  );
}

/** A torn war flag. */
const flag = (x: number, high: number, lean: number) =>
  `<g transform="translate(${x} ${GROUND}) rotate(${lean})">${stroke(`M0 6V${-high}`, '#2c2a34', 6)}` +
  path(`M3 ${-high + 8}q30 8 54 -2l-8 16l12 12l-16 6l6 18q-24 4 -48 -4Z`, 'fill="#7a3a48"') +
  path(`M3 ${-high + 8}q30 8 54 -2l-3 7q-26 8 -51 2Z`, 'fill="#9c5058"') +
  '</g>';

const haze = glow('mist', 0.5, 0.5, 0.5, ['#cfe0b8', 0, 0.7], ['#cfe0b8', 0.5, 0.3], ['#cfe0b8', 1, 0]);

/** Burial mounds, and the bones of an army. */
export const barrow: Land = {
  sky: ['#10142a', '#273352', '#4b5f70', '#84978a', '#c9cfa6'],
  depth: [
    ['#4c6a5e', 0],
    ['#2f4650', 0.16],
    ['#1c2c3a', 0.42],
    ['#141f2c', 1],
  ],
  air: '#90a68e',
  orb: {
    at: [130, 380],
    glow: '#dff0b4',
    draw: () => {
      const bow = 'M150 34A106 106 0 1 0 238 190A92 92 0 1 1 150 34Z';
      return `<defs>${glow('moon', 0.4, 0.4, 0.8, '#f8ffe0', '#cfe3a0')}</defs>${path(bow, 'fill="url(#moon)"')}`;
    },
  },
  far: () =>
    `<defs>${haze}${fall('far', ['#5f7478', 0, 0.9], ['#a9b69a', 1, 0.2])}${fall('mound', ['#435a62', 0], ['#7f9486', 1, 0.4])}</defs>` +
    path(
      ridge({ seed: 14, width: 960, foot: 320, height: 210, peaks: 7, slim: 2.1, rough: 0.05 }),
      'fill="url(#far)"',
    ) +
    [120, 330, 560, 800]
      .map(
        (x, i) =>
          path(
            `M${x - 96} 320Q${x - 60} ${226 + i * 9} ${x} ${222 + i * 9}Q${x + 60} ${226 + i * 9} ${x + 96} 320Z`,
            'fill="url(#mound)"',
          ) + box(x - 6, 204 + i * 9, 12, 22, 5, 'fill="#435a62"'),
      )
      .join('') +
    mist(960, 400, 300, 460, 44, 0.9),
  near: () =>
    `<defs>${haze}${fall('mound', '#4d6a62', '#3a5158')}</defs>${mist(1200, 640, 246, 470, 50, 0.8)}` +
    path(`M0 ${GROUND + 8}Q60 214 210 222Q330 228 400 ${GROUND + 8}Z`, 'fill="url(#mound)"') +
    path(`M800 ${GROUND + 8}Q880 226 990 224Q1120 226 1190 ${GROUND + 8}Z`, 'fill="url(#mound)"') +
    deadTree(88, 210) +
    stele(226, 24, 96, -5) +
    flag(330, 146, 7) +
    ribs(482) +
    stele(784, 19, 72, 9) +
    flag(852, 120, -8) +
    deadTree(1120, 160) +
    stele(960, 26, 104, 4) +
    stele(1030, 17, 62, -9) +
    path(
      along(6, 1200, 24, (x, roll) => tuft(x, GROUND + roll() * 6, 16)),
      'fill="none" stroke="#4f6b58" stroke-width="3" stroke-linecap="round"',
    ),
  road: () => {
    const skull = (x: number, y: number) =>
      path(`M${x - 9} ${y}q-2 -13 9 -13q11 0 9 13l-4 2v4h-10v-4Z`, `fill="${BONE}"`) +
      disc(x - 4, y - 4, 2.6, 'fill="#3a4a50"') +
      disc(x + 4, y - 4, 2.6, 'fill="#3a4a50"');
    const bone = (x: number, y: number, turn: number) =>
      `<g transform="translate(${x} ${y}) rotate(${turn})">${stroke('M-9 0H9', BONE, 4)}${[-10, 10].map((a) => disc(a, -2.4, 3, `fill="${BONE}"`) + disc(a, 2.4, 3, `fill="${BONE}"`)).join('')}</g>`;
    const roll = rolls(8);
    return (
      `<defs>${fall('soil', ['#8f9a78', 0], ['#6c7a66', 0.45], ['#43555a', 1])}${fall('lip', '#3a4c52', '#263640')}</defs>` +
      path(`${edge(960, 16, 4, 5)}V128H0Z`, 'fill="url(#soil)"') +
      stroke(edge(960, 16, 4, 5), '#e0e6b8', 2.6, 'stroke-opacity=".45"') +
      along(
        8,
        960,
        18,
        (x) => oval(x, 44 + roll() * 60, 14 + roll() * 16, 4, 'fill="#4f6056" fill-opacity=".45"'),
        30,
      ) +
      [130, 610].map((x) => skull(x, 42)).join('') +
      [240, 470, 770, 880].map((x, i) => bone(x, 36 + (i % 2) * 72, i * 50)).join('') +
      path(bank(960, 120, 4, 5), 'fill="url(#lip)"')
    );
  },
  water: () =>
    floating(51, 26, 230, (x, y, size, opacity) =>
      oval(x, y, size * 2.2, size * 0.5, `fill="#8fae86" fill-opacity="${round(opacity * 0.34)}"`),
    ) +
    floating(17, 12, 200, (x, y, size, opacity) =>
      stroke(`M${x - size * 2} ${y}h${round(size * 4)}`, '#cfe0b8', 2.6, `stroke-opacity="${round(opacity * 0.4)}"`),
    ),
  weather: [
    // Ghost lights
    {
      picture: 'effect/glow',
      count: 8,
      life: 7,
      scale: [0.18, 0.32],
      tints: [0x8affd0, 0xb8ff9a],
      at: [20, 70],
      reach: [400, 60],
      way: [-90, 150],
      sway: 40,
      alpha: 0.75,
    },
    {
      picture: 'effect/glow',
      count: 4,
      life: 16,
      scale: [2.2, 3],
      tints: [0xcfe0b8],
      at: [160, 40],
      reach: [400, 20],
      way: [-320, 0],
      alpha: 0.16,
    },
  ],
};
