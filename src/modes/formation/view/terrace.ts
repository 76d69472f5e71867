import { rolls, round } from '#art/lands/pens';
import { colours, type Drawing, disc, fall, glow, path } from '#art/paint';
import { grounds } from '#battle/art/grounds';
import type { Ground } from '#battle/art/grounds/ground';

/** Its width, px. */
export const TERRACE = 960;

const MIDDLE = TERRACE / 2;
/** Where the flagstones begin, end, and where their lines would meet. */
const [TOP, FOOT, VANISH] = [78, 800, -640];
const STEP = 64;

/** A point of the ground: `across` in stones from the middle, `deep` from 0 far away to 1 near. */
const on = (across: number, deep: number): readonly [number, number] => {
  const y = TOP + (FOOT - TOP) * (0.62 * deep + 0.38 * deep ** 2);
  return [MIDDLE + across * 128 * ((y - VANISH) / (FOOT - VANISH)), y];
};
const at = (across: number, deep: number) => on(across, deep).map(round).join(' ');
const ROWS = 7;

function stones({ light, dark }: Ground): string {
  const roll = rolls(31);
  const slabs = Array.from({ length: ROWS }, (_, row) => {
    const shift = row % 2 ? 0.5 : 0;
    return Array.from({ length: 13 }, (_, i) => {
      const [a, b] = [i - 7 + shift, i - 6 + shift];
      const [from, to] = [row / ROWS, (row + 1) / ROWS];
      const tone = roll();
      if (tone > 0.34 && tone < 0.72) return '';
      return path(
        `M${at(a, from)}L${at(b, from)}L${at(b, to)}L${at(a, to)}Z`,
        `fill="${tone > 0.5 ? light : dark}" fill-opacity="${round(0.35 + 0.5 * roll())}"`,
      );
    }).join('');
  });
  const joints = Array.from({ length: ROWS }, (_, row) => {
    const shift = row % 2 ? 0.5 : 0;
    const [from, to] = [row / ROWS, (row + 1) / ROWS];
    const uprights = Array.from({ length: 13 }, (_, i) => `M${at(i - 6 + shift, from)}L${at(i - 6 + shift, to)}`);
    return `M${at(-8, from)}L${at(8, from)}${uprights.join('')}`;
  });
  return slabs.join('') + path(joints.join(''), `fill="none" stroke="${dark}" stroke-width="3.5"`);
}

/** A ring on the ground. */
const ring = (radius: number, paint: string) =>
  `<ellipse cx="${MIDDLE}" cy="424" rx="${radius}" ry="${round(radius * 0.66)}" fill="none" ${paint}/>`;

/** The sign of the two powers, laid into the stones. */
function inlay({ dark, edge: [, light] }: Ground): string {
  const half = 'M0 -118A118 118 0 0 1 0 118A59 59 0 0 0 0 0A59 59 0 0 1 0 -118Z';
  const marks = Array.from({ length: 8 }, (_, i) => {
    const bars = [0, 1, 2].map((bar) => {
      const y = -206 + bar * 15;
      return (i >> bar) & 1 ? `M-26 ${y}H26` : `M-26 ${y}H-6M6 ${y}H26`;
    });
    return `<g transform="rotate(${i * 45})">${path(bars.join(''), `fill="none" stroke="${light}" stroke-width="7.5"`)}</g>`;
  });
  return (
    '<g opacity=".5">' +
    ring(262, `stroke="${dark}" stroke-width="40" stroke-opacity=".55"`) +
    ring(284, `stroke="${light}" stroke-width="4"`) +
    ring(240, `stroke="${light}" stroke-width="4"`) +
    `<g transform="translate(${MIDDLE} 424) scale(1 .66)">${marks.join('')}` +
    disc(0, 0, 118, `fill="${dark}" fill-opacity=".75"`) +
    path(half, `fill="${light}"`) +
    disc(0, -59, 17, `fill="${light}"`) +
    disc(0, 59, 17, `fill="${dark}"`) +
    disc(0, 0, 118, `fill="none" stroke="${light}" stroke-width="5"`) +
    '</g></g>'
  );
}

/** A stone rail at the far edge: posts with a knob, and two bars between them. */
function rail({ edge: [body, lit], light }: Ground): string {
  const posts = Array.from({ length: 9 }, (_, i) => 0 + i * 120);
  const bars = (y: number, high: number, paint: string) => path(`M0 ${y}H${TERRACE}V${y + high}H0Z`, paint);
  return (
    bars(30, 11, `fill="${lit}" stroke="${colours.ink}" stroke-width="3.5"`) +
    bars(54, 30, `fill="${body}" stroke="${colours.ink}" stroke-width="3.5"`) +
    path(
      posts.map((x) => `M${x + 30} 69q10 -9 20 0t20 0t20 0`).join(''),
      `fill="none" stroke="${lit}" stroke-opacity=".5" stroke-width="4" stroke-linecap="round"`,
    ) +
    posts
      .map(
        (x) =>
          path(`M${x - 10} 22H${x + 10}V88H${x - 10}Z`, `fill="${lit}" stroke="${colours.ink}" stroke-width="3.5"`) +
          path(`M${x + 2} 24H${x + 8}V86H${x + 2}Z`, `fill="${light}" fill-opacity=".6"`) +
          disc(x, 12, 11, `fill="${lit}" stroke="${colours.ink}" stroke-width="3.5"`),
      )
      .join('')
  );
}

/** A terrace of flagstones for two sides, in the colours of a chapter's ground: `terrace/6`. */
export function terraceDrawing(place: string): Drawing | undefined {
  const [, chapter = 0] = /^terrace\/(\d+)$/.exec(place) ?? [];
  const ground = Object.values(grounds)[Number(chapter) - 1];
  if (!ground) return;
  return {
    width: TERRACE,
    height: FOOT + STEP,
    draw: () =>
      `<defs>${glow('light', 0.5, 0.48, 0.62, ['#fff6d8', 0, 0.42], ['#fff6d8', 0.6, 0.16], ['#fff6d8', 1, 0])}` +
      `${fall('near', [colours.ink, 0, 0], [colours.ink, 1, 0.42])}${fall('step', ground.dark, ground.edge[0])}` +
      `<clipPath id="floor"><rect y="${TOP}" width="${TERRACE}" height="${FOOT - TOP}"/></clipPath></defs>` +
      path(`M0 ${TOP}H${TERRACE}V${FOOT}H0Z`, `fill="${ground.plain}"`) +
      `<g clip-path="url(#floor)">${stones(ground)}${inlay(ground)}</g>` +
      path(`M0 ${TOP}H${TERRACE}V${FOOT}H0Z`, 'fill="url(#light)"') +
      path(`M0 ${FOOT - 220}H${TERRACE}V${FOOT}H0Z`, 'fill="url(#near)"') +
      path(
        `M-6 ${FOOT}H${TERRACE + 6}V${FOOT + STEP - 6}H-6Z`,
        `fill="url(#step)" stroke="${colours.ink}" stroke-width="5"`,
      ) +
      path(`M0 ${FOOT + 8}H${TERRACE}`, `stroke="${ground.light}" stroke-width="5"`) +
      path(
        Array.from({ length: 12 }, (_, i) => `M${i * 84 + 8} ${FOOT + 40}q14 -16 28 0t28 0`).join(''),
        `fill="none" stroke="${ground.light}" stroke-opacity=".45" stroke-width="5" stroke-linecap="round"`,
      ) +
      rail(ground),
  };
}
