import { mountains } from './land';
import { box, type Drawing, disc, drift, fall, glow, path } from './paint';

/** Middle and radius of the gate's round opening. The picture is centred on the screen, like a scene. */
const [X, Y, RADIUS] = [480, 532, 218];

const round = (radius: number) =>
  `M${X - radius} ${Y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`;

/** Points at a distance from the gate's middle, evenly around it. */
const around = (count: number, distance: number) =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((i + 0.5) / count) * 2 * Math.PI;
    return [X + Math.cos(angle) * distance, Y + Math.sin(angle) * distance].map((at) => +at.toFixed(1));
  });

const joints = () => {
  const outside = around(24, RADIUS + 23);
  return around(24, RADIUS + 3)
    .map((inside, i) => `M${inside.join(' ')}L${outside[i].join(' ')}`)
    .join('');
};

/** Outline of a tray with pointed ends, `inset` px inside its edge. */
const tray = (inset: number) => {
  const [left, right, foot] = [55 + inset * 0.6, 645 - inset * 0.6, 132 - inset];
  return `M${inset * 1.4} 66L${left} ${inset}H${right}L${700 - inset * 1.4} 66L${right} ${foot}H${left}Z`;
};

const range = (seed: number, foot: number, height: number, peaks: number) =>
  path(mountains({ seed, width: 960, foot, height, peaks, slim: 1.8 }), 'fill="url(#mural)"');

/** Pictures of the screens for growth. */
export const places = {
  /** A wall at night with a round opening, and faint mountains painted on it. */
  'ui/scene/gate': {
    width: 960,
    height: 1600,
    draw: () =>
      `<defs>${fall('wall', ['#1d4154', 0.1], ['#1a3a4c', 0.4], ['#122a39', 0.62], ['#0e202d', 1])}` +
      `${fall('mural', ['#9fd0c8', 0, 0.16], ['#9fd0c8', 1, 0])}${fall('eave', ['#0b1722', 0.46, 0.75], ['#0b1722', 1, 0])}` +
      `${glow('warm', 0.5, 0.5, 0.5, ['#ffca7a', 0.5, 0.42], ['#f0a04a', 0.7, 0.14], ['#f0a04a', 1, 0])}` +
      `${fall('stone', '#8fb9b0', '#4d7f83', '#28525f')}${fall('gold', '#fff0bd', '#f0b04a', '#9a5a1c')}` +
      `<mask id="open">${box(0, 0, 960, 1600, 0, 'fill="#fff"')}${path(round(RADIUS), 'fill="#000"')}</mask></defs>` +
      `<g mask="url(#open)">${box(0, 0, 960, 1600, 0, 'fill="url(#wall)"')}` +
      `${range(71, 900, 330, 6)}${range(17, 930, 210, 8)}` +
      `${disc(X, Y, 460, 'fill="url(#warm)"')}${box(0, 0, 960, 350, 0, 'fill="url(#eave)"')}</g>` +
      path(
        `${round(RADIUS + 28)}${round(RADIUS - 2)}`,
        'fill="#0c1a26" fill-opacity=".5" fill-rule="evenodd" transform="translate(0 6)"',
      ) +
      path(`${round(RADIUS + 26)}${round(RADIUS)}`, 'fill="url(#stone)" fill-rule="evenodd"') +
      path(joints(), 'stroke="#1a3a48" stroke-opacity=".55" stroke-width="3"') +
      disc(X, Y, RADIUS + 26, 'fill="none" stroke="#14202c" stroke-width="3"') +
      disc(X, Y, RADIUS + 22, 'fill="none" stroke="#d9f0e4" stroke-opacity=".35" stroke-width="1.5"') +
      disc(X, Y, RADIUS, 'fill="none" stroke="#14202c" stroke-width="8"') +
      disc(X, Y, RADIUS + 1, 'fill="none" stroke="url(#gold)" stroke-width="4.5"') +
      around(8, RADIUS + 13)
        .map(([x, y]) => path(`M${x} ${y - 9}l9 9l-9 9l-9 -9Z`, 'fill="#ffe29a" stroke="#7a5226" stroke-width="2.5"'))
        .join(''),
  },
  /** A long tray for entrances. */
  'ui/strip/dark': {
    width: 700,
    height: 132,
    draw: () =>
      `<defs>${fall('fill', '#1e4152', '#122a39')}${drift('rim', '#a8782f', '#ffe29a', '#a8782f')}</defs>` +
      path(tray(3), 'fill="#0a1018" fill-opacity=".4" transform="translate(0 4)"') +
      path(
        tray(3),
        'fill="url(#fill)" fill-opacity=".94" stroke="url(#rim)" stroke-width="3" stroke-linejoin="round"',
      ) +
      path(tray(9), 'fill="none" stroke="#9fd0c8" stroke-opacity=".22" stroke-width="1.5"'),
  },
  /** A thin line between rows on paper. */
  'ui/line/thin': {
    width: 240,
    height: 2,
    slice: [100, 0, 100, 0],
    draw: () => {
      const line = drift('line', ['#b98a42', 0, 0], ['#b98a42', 0.12, 0.5], ['#b98a42', 0.88, 0.5], ['#b98a42', 1, 0]);
      return `<defs>${line}</defs>${box(0, 0, 240, 2, 0, 'fill="url(#line)"')}`;
    },
  },
} satisfies Record<string, Drawing>;
