import { box, colours, type Drawing, dice, disc, fall, glow, ink, onRing, path } from './paint';

/** A soft white disc. Skeletons and particles tint it, and the other white shapes here. */
const soft = (size: number, inner: number): Drawing => ({
  width: size,
  height: size,
  draw: () =>
    `<defs>${glow('soft', 0.5, 0.5, 0.5, ['#fff', 0, 1], ['#fff', inner, 0.55], ['#fff', 1, 0])}</defs>` +
    disc(size / 2, size / 2, size / 2, 'fill="url(#soft)"'),
});

const white = 'fill="#fff"';
const stroke = (width: number, opacity = 1) =>
  `fill="none" stroke="#fff" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linecap="round" stroke-linejoin="round"`;

/** Thin layers make the halo: filters are slow on phones. */
const halo = (shape: (paint: string) => string, width: number) =>
  [5, 3.6, 2.4, 1.5].map((step) => shape(stroke(width * step, 0.13))).join('') + shape(stroke(width));

const rays: Drawing = {
  width: 320,
  height: 320,
  draw: () => {
    const roll = dice(77);
    let out = `<defs>${glow('ray', 0.5, 0.5, 0.5, ['#fff', 0, 0.9], ['#fff', 0.45, 0.45], ['#fff', 1, 0])}</defs>`;
    let d = '';
    for (let i = 0; i < 16; i++) {
      const turn = ((i + roll() * 0.5) / 16) * 2 * Math.PI;
      const wide = 0.05 + roll() * 0.07;
      const at = (a: number) => `${(160 + Math.cos(a) * 160).toFixed(1)} ${(160 + Math.sin(a) * 160).toFixed(1)}`;
      d += `M160 160L${at(turn - wide)}L${at(turn + wide)}Z`;
    }
    out += `<path d="${d}" fill="url(#ray)" gradientUnits="userSpaceOnUse"/>`;
    return out;
  },
};

/** Rays in all colours, behind the most precious things. */
const prism: Drawing = {
  width: 280,
  height: 280,
  draw: () => {
    const tints = ['#ff9fc0', '#ffc27a', '#ffe98a', '#9df0b8', '#8fd9ff', '#c39bf2'];
    const rays = Array.from({ length: 18 }, (_, i) =>
      path(
        `M140 140L${onRing(140, 140, 140, i * 20 - 5)}L${onRing(140, 140, 140, i * 20 + 5)}Z`,
        `fill="url(#p${i % 6})"`,
      ),
    );
    const light = tints.map(
      (tint, i) =>
        `<radialGradient id="p${i}" gradientUnits="userSpaceOnUse" cx="140" cy="140" r="140"><stop stop-color="#fff"/><stop offset=".5" stop-color="${tint}" stop-opacity=".85"/><stop offset="1" stop-color="${tint}" stop-opacity="0"/></radialGradient>`,
    );
    return `<defs>${light.join('')}</defs>${rays.join('')}`;
  },
};

export const effects = {
  'effect/glow': soft(128, 0.4),
  'effect/rays': rays,
  'effect/prism': prism,
  'effect/spark': {
    width: 48,
    height: 48,
    draw: () =>
      `<defs>${glow('soft', 0.5, 0.5, 0.5, ['#fff', 0, 0.7], ['#fff', 1, 0])}</defs>` +
      disc(24, 24, 16, 'fill="url(#soft)"') +
      path('M24 1Q26 22 47 24Q26 26 24 47Q22 26 1 24Q22 22 24 1Z', white),
  },
  /** A sky lantern. */
  'effect/lantern': {
    width: 48,
    height: 60,
    draw: () =>
      `<defs>${fall('paper', '#d9622a', '#f7a24a', '#fff0b8')}</defs>` +
      path('M7 20Q8 3 24 3Q40 3 41 20L35 52Q24 56 13 52Z', 'fill="url(#paper)"') +
      path(
        'M17 5Q13 28 18 53M31 5Q35 28 30 53',
        'fill="none" stroke="#b8501f" stroke-opacity=".35" stroke-width="1.6"',
      ) +
      path('M13 52Q24 56 35 52L34 56Q24 60 14 56Z', 'fill="#7a3618"'),
  },
  'effect/petal': {
    width: 32,
    height: 24,
    draw: () => path('M2 14Q8 1 22 3Q31 5 30 11Q20 12 17 14Q20 16 26 17Q12 26 2 14Z', white),
  },
  'effect/leaf': {
    width: 32,
    height: 24,
    draw: () => path('M2 20Q4 3 30 3Q28 20 8 18Z', white),
  },
  'effect/rain': {
    width: 20,
    height: 64,
    draw: () => path('M17 2L3 62', stroke(2.6)),
  },
  'effect/ring': {
    width: 160,
    height: 160,
    draw: () => halo((paint) => disc(80, 80, 66, paint), 5),
  },
  'effect/frame': {
    width: 128,
    height: 128,
    draw: () => halo((paint) => box(16, 16, 96, 96, 14, paint), 4),
  },
  /** The corners of a frame. */
  'effect/corners': {
    width: 128,
    height: 128,
    draw: () =>
      path(
        'M10 34V20Q10 10 20 10H34M94 10H108Q118 10 118 20V34M118 94V108Q118 118 108 118H94M34 118H20Q10 118 10 108V94',
        `fill="none" stroke="${colours.ink}" stroke-width="13" stroke-linecap="round"`,
      ) +
      path(
        'M10 34V20Q10 10 20 10H34M94 10H108Q118 10 118 20V34M118 94V108Q118 118 108 118H94M34 118H20Q10 118 10 108V94',
        stroke(7),
      ),
  },
  'effect/pill': {
    width: 220,
    height: 88,
    slice: [40, 40, 40, 40],
    draw: () => halo((paint) => box(14, 14, 192, 60, 18, paint), 4),
  },
  'effect/sheen': {
    width: 60,
    height: 120,
    draw: () =>
      `<defs><linearGradient id="sheen"><stop stop-color="#fff" stop-opacity="0"/><stop offset=".5" stop-color="#fff" stop-opacity=".8"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient></defs>` +
      path('M24 0H60L36 120H0Z', 'fill="url(#sheen)"'),
  },
  'effect/pillar': {
    width: 128,
    height: 320,
    draw: () =>
      `<defs><linearGradient id="side"><stop stop-color="#fff" stop-opacity="0"/><stop offset=".5" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient><linearGradient id="fall" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#000"/><stop offset=".75" stop-color="#fff"/><stop offset="1" stop-color="#666"/></linearGradient><mask id="m"><rect width="128" height="320" fill="url(#fall)"/></mask></defs>` +
      `<g mask="url(#m)">${box(0, 0, 128, 320, 0, 'fill="url(#side)" fill-opacity=".6"')}${box(34, 0, 60, 320, 0, 'fill="url(#side)"')}</g>`,
  },
  'effect/slash': {
    width: 200,
    height: 120,
    draw: () =>
      path('M4 92Q80 -30 196 40Q96 8 4 92Z', `${white} fill-opacity=".45" transform="translate(0 12)"`) +
      path('M14 84Q92 -18 190 38Q98 14 14 84Z', white),
  },
  'effect/card': {
    width: 150,
    height: 210,
    draw: () =>
      box(4, 4, 142, 202, 16, `fill="#fff" stroke="${colours.ink}" stroke-width="6"`) +
      box(14, 14, 122, 182, 10, 'fill="#0d1622" fill-opacity=".22" stroke="#fff" stroke-opacity=".8" stroke-width="3"'),
  },
  'effect/shadow': {
    width: 96,
    height: 32,
    draw: () => '<ellipse cx="48" cy="16" rx="46" ry="14" fill="#0d1a14" fill-opacity=".42"/>',
  },
  'effect/cloud': {
    width: 300,
    height: 110,
    draw: () =>
      path(
        'M36 92Q4 92 8 70Q12 52 36 54Q44 24 78 28Q98 2 136 12Q160 -2 186 18Q222 8 236 38Q272 32 284 56Q302 60 292 78Q284 94 262 92Z',
        `fill="#fdfaf0" ${ink()}`,
      ) +
      path('M36 88Q64 76 92 84Q120 70 152 84Q184 72 208 84Q240 74 270 87Z', 'fill="#bcd9dc"') +
      path(
        'M66 56Q70 42 86 44Q96 48 92 58M150 40Q160 26 176 34Q186 44 176 52',
        `fill="none" stroke="#9fc4ca" stroke-width="5" stroke-linecap="round"`,
      ),
  },
} satisfies Record<string, Drawing>;
