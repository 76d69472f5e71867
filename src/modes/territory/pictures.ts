import { rolls, round } from '#art/lands/pens';
import { INK, type Shape } from '#art/living/pens';
import { type Drawing, disc, fall, glow, path } from '#art/paint';
import { ownPictures } from '#art/picture';
import { buildings } from '#modes/territory/buildings';

const house = (make: () => Shape): Drawing => ({
  width: 200,
  height: 190,
  draw: () => `<g transform="translate(100 166)">${make().svg}</g>`,
});

/** An island in the clouds with nine plots, the way between them, and a shore of rock. */
function island(): string {
  const roll = rolls(12);
  const top =
    'M40 300Q60 120 260 110Q420 30 620 96Q860 90 916 290Q960 520 900 760Q880 960 660 980Q480 1040 280 984Q90 960 60 760Q0 520 40 300Z';
  const rock =
    'M60 740Q90 960 280 984Q480 1040 660 980Q880 960 900 740Q900 900 800 1010Q760 1090 640 1080Q560 1190 470 1130Q360 1180 300 1080Q180 1080 140 1000Q70 900 60 740Z';
  const tufts = Array.from({ length: 46 }, () => {
    const [x, y] = [110 + roll() * 740, 150 + roll() * 780];
    return `M${round(x - 6)} ${round(y - 9)}L${round(x)} ${round(y)}L${round(x + 1)} ${round(y - 13)}M${round(x)} ${round(y)}L${round(x + 7)} ${round(y - 8)}`;
  });
  return (
    `<defs>${fall('grass', '#a5d89a', '#86c48c', '#6fae84')}${fall('rock', '#b58f74', '#7a5f62', '#4a4358')}${glow('sun', 0.5, 0.35, 0.6, ['#fff6c8', 0, 0.5], ['#fff6c8', 1, 0])}</defs>` +
    path(rock, `fill="url(#rock)" stroke="${INK}" stroke-width="7" stroke-linejoin="round"`) +
    path(
      'M190 990L220 1060M330 1010L350 1120M470 1030L476 1110M610 1010L600 1070M760 960L740 1040',
      'stroke="#4a4358" stroke-opacity=".55" stroke-width="7" stroke-linecap="round"',
    ) +
    path(top, `fill="url(#grass)" stroke="${INK}" stroke-width="7" stroke-linejoin="round"`) +
    path(top, 'fill="url(#sun)"') +
    path(tufts.join(''), 'fill="none" stroke="#5f9f78" stroke-width="3.5" stroke-linecap="round"') +
    path(
      'M480 130V960M170 410Q480 450 790 410M170 706Q480 746 790 706',
      'fill="none" stroke="#f3e3b4" stroke-width="30" stroke-linecap="round"',
    ) +
    path(
      'M480 130V960M170 410Q480 450 790 410M170 706Q480 746 790 706',
      'fill="none" stroke="#d9c48c" stroke-width="20" stroke-linecap="round" stroke-dasharray="2 30"',
    )
  );
}

/** The ground of a plot: tilled, or not yet cleared. */
const plot = (colour: string, edge: string): Drawing => ({
  width: 216,
  height: 104,
  draw: () =>
    `<ellipse cx="108" cy="56" rx="102" ry="43" fill="${edge}" stroke="${INK}" stroke-width="4"/><ellipse cx="108" cy="50" rx="96" ry="38" fill="${colour}"/>`,
});

const houses = Object.fromEntries(buildings.map((make, i) => [`house${i + 1}`, house(make)]));
/** By its place in the territory, from 1 on. */
export const houseOf = (building: number): string => `territory/house${building}`;

export const pictures = ownPictures('territory', {
  island: { width: 960, height: 1200, draw: island },
  open: plot('#e6cf98', '#b98f5a'),
  ready: plot('#ffe9a6', '#e0a03e'),
  locked: plot('#8fb0a0', '#5f8378'),
  puff: { width: 48, height: 48, draw: () => disc(24, 24, 22, 'fill="#f4f8fa"') },
  ...houses,
});
