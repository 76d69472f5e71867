import { pine } from '#art/lands/frost';
import { oval, round, stroke } from '#art/lands/pens';
import { path } from '#art/paint';
import type { Ground } from './ground';
import { blob, cracks, crossing, fill, pool, stone, stream, trail } from './pens';

const BROOK = ['#c5d8e4', '#9cc3da', '#83b0cf'] as const;
const drift = (x: number, y: number, wide: number, seed: number) =>
  path(blob(x, y, wide, wide * 0.3, seed, 0.4), fill('#86a4bd', 0.7)) +
  path(
    `M${round(x - wide * 0.9)} ${y}Q${round(x - wide * 0.4)} ${round(y - wide * 0.5)} ${round(x + wide * 0.1)} ${round(y - wide * 0.24)}Q${round(x + wide * 0.6)} ${round(y - wide * 0.4)} ${round(x + wide * 0.9)} ${round(y + wide * 0.06)}Q${round(x + wide * 0.3)} ${round(y - wide * 0.06)} ${round(x - wide * 0.9)} ${y}Z`,
    fill('#cbdde8'),
  );

/** A frozen pond, free of snow in the middle. */
const pond = () =>
  pool(220, 140, 210, 126, BROOK, 14) +
  stroke(cracks(210, 146, 38, 21), '#d3e8f4', 4, 'stroke-opacity=".8"') +
  stroke('M110 116q40 -30 96 -34M268 206q50 -8 76 -36', '#d3e8f4', 7, 'stroke-opacity=".5"') +
  drift(366, 220, 58, 3) +
  drift(60, 92, 46, 4);

/** A fallen milestone, half under snow. */
const milestone = () =>
  `<g transform="translate(200 130) rotate(-16)">` +
  path('M-150 -26Q-150 -52 -124 -52H150V52H-124Q-150 52 -150 26Z', fill('#6d88a3', 0.55)) +
  path('M-156 -32Q-156 -58 -130 -58H144V42H-130Q-156 42 -156 16Z', fill('#8ea6bb')) +
  path('M-148 -32Q-148 -50 -130 -50H136V30H-130Q-148 30 -148 12Z', fill('#a2b8ca')) +
  stroke(
    'M-110 -10H-62M-86 -36V16M-34 -30H10M-34 6H14M-22 -30V6M-2 -30V6M44 -34V14M44 -10H92M92 -34V14',
    '#6a849e',
    8,
  ) +
  '</g>' +
  drift(312, 176, 84, 6) +
  drift(96, 200, 60, 7);

/** A camp with a fire that went out. */
const camp = () =>
  path(blob(200, 136, 180, 104, 9), fill('#93adc1', 0.7)) +
  stroke('M60 92L150 74M262 212L352 186', '#6f7f92', 24) +
  stroke('M60 86L150 68M262 206L352 180', '#a9b6c2', 9) +
  oval(204, 142, 58, 34, fill('#66798d')) +
  stroke('M172 158L238 126M176 128L232 160', '#4f6175', 10) +
  Array.from({ length: 11 }, (_, i) => {
    const turn = (i / 11) * 2 * Math.PI;
    return stone(
      round(204 + 70 * Math.cos(turn)),
      round(142 + 42 * Math.sin(turn)),
      16,
      fill(i % 2 ? '#8399ad' : '#b9cad7'),
    );
  }).join('') +
  drift(92, 200, 52, 5) +
  drift(326, 92, 60, 8);

/** An old road through ice and snow. */
export default {
  ...{ plain: '#a4bccc', light: '#b2c8d6', dark: '#95afc2', edge: ['#8fb0c9', '#dcebf4'], dusk: 0x1f3f66, many: 9 },
  litter: (x, y, roll) =>
    stroke(`M${x - 12} ${y}q12 ${round(-6 - 4 * roll())} 26 0`, '#86a3ba', 3, 'stroke-opacity=".6"'),
  // Footprints
  way: () =>
    trail('#8fabc0', '#bacfdc', 22, (x, y, side) => oval(x + (side > 0 ? 6 : -6), y, 8, 5, fill('#8aa6bd', 0.75))),
  water: () =>
    stream(BROOK, 7, (x, y, roll) => stroke(cracks(x, y, 12 + 6 * roll(), x, 3), '#d3e8f4', 3, 'stroke-opacity=".8"')),
  bridge: () => crossing('#8fa0ae', '#6d8092', '#6f879c', '#e3eff6'),
  places: [
    { width: 440, height: 276, draw: pond },
    { width: 400, height: 260, draw: milestone },
    { width: 420, height: 260, draw: camp },
  ],
  things: [
    { width: 170, height: 76, draw: () => drift(84, 36, 74, 2) },
    {
      ...{ width: 110, height: 84 },
      draw: () =>
        path('M18 70L12 38L32 62L42 12L54 62L74 30L70 70Z', fill('#8dc0dc')) +
        path('M42 12L54 62L48 70H40ZM74 30L70 70H62Z', fill('#d5edf8', 0.9)),
    },
    {
      ...{ width: 120, height: 70 },
      draw: () =>
        stone(56, 42, 38, fill('#7b95ad')) + path('M26 34Q40 12 64 20Q88 18 92 36Q60 30 26 34Z', fill('#dbe9f1')),
    },
  ],
  border: (roll) => pine(0, round(112 + 34 * roll()), roll() > 0.5 ? '#41658c' : '#527aa0'),
} satisfies Ground;
