import { iconDrawing, stamp } from './icon';
import { box, colours, type Drawing, disc, drift, fall, family, glow, path, qualities } from './paint';
import { tones } from './slots';

const dark = `fill="none" stroke="${colours.ink}" stroke-linecap="round" stroke-linejoin="round"`;

/** A plate with inward corners for the entries at the sides of the main screen. */
const plates = family('ui/plate', qualities, (quality) => {
  const [rim, light, deep] = tones[quality];
  const shape = (a: number, b: number, cut: number) =>
    `M${a + cut} ${a}H${b - cut}Q${b - cut} ${a + cut} ${b} ${a + cut}V${b - cut}Q${b - cut} ${b - cut} ${b - cut} ${b}H${a + cut}Q${a + cut} ${b - cut} ${a} ${b - cut}V${a + cut}Q${a + cut} ${a + cut} ${a + cut} ${a}Z`;
  return {
    width: 88,
    height: 88,
    draw: () =>
      `<defs>${glow('plate', 0.5, 0.3, 0.8, light, deep)}${fall('rim', '#fff3cf', quality === 8 ? '#8fd9dd' : rim)}</defs>` +
      path(shape(4, 84, 12), `fill="${colours.ink}" fill-opacity=".5" transform="translate(0 3)"`) +
      path(
        shape(3, 83, 12),
        `fill="url(#plate)" stroke="url(#rim)" stroke-width="3.5" stroke-linejoin="round" transform="translate(1 0)"`,
      ) +
      path(
        shape(9, 77, 11),
        `fill="none" stroke="${deep}" stroke-width="2" stroke-linejoin="round" transform="translate(1 0)"`,
      ),
  };
});

/** A plate with its icon: `plate/scroll-unfurled@5`; tables write `ui2/` before it. */
export function plateDrawing(place: string): Drawing | undefined {
  const [, name, quality] = /^(?:ui2\/)?plate\/([a-z0-9-]+)@([1-8])$/.exec(place) ?? [];
  const icon = name && iconDrawing(`icon/${name}`);
  if (!icon) return;
  const plate = plates[`ui/plate/${quality}` as keyof typeof plates];
  return {
    ...plate,
    draw: () => `${plate.draw()}<g transform="translate(10 9) scale(.71)">${icon.draw()}</g>`,
  };
}

const turns = { right: 0, down: 90, left: 180, up: 270 } as const;

const arrows = family('ui/arrow', ['left', 'right', 'up', 'down'], (side) => ({
  width: 56,
  height: 56,
  draw: () => {
    const chevrons = 'M17 13L31 28L17 43M30 15L42 28L30 41';
    return (
      `<defs><linearGradient id="gold" gradientUnits="userSpaceOnUse" x1="14" y1="0" x2="44" y2="0"><stop stop-color="#e09a35"/><stop offset="1" stop-color="#fff0bd"/></linearGradient></defs>` +
      `<g transform="rotate(${turns[side]} 28 28)">${path(chevrons, `${dark} stroke-opacity=".6" stroke-width="11"`)}` +
      `${path(chevrons, 'fill="none" stroke="url(#gold)" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"')}</g>`
    );
  },
}));

/** Rise and fall of a value. */
const change = (colour: string, deep: string, turn: number): Drawing => ({
  width: 32,
  height: 32,
  draw: () =>
    path(
      'M16 3L28 16H21V28H11V16H4Z',
      `fill="${colour}" stroke="${deep}" stroke-width="2.5" stroke-linejoin="round" transform="rotate(${turn} 16 16)"`,
    ),
});

const check = (on: boolean): Drawing => ({
  width: 48,
  height: 48,
  draw: () =>
    `<defs>${fall('fill', on ? '#8fe3c9' : '#efe2c4', on ? '#38a58f' : '#fbf3e0')}</defs>` +
    box(4, 4, 40, 40, 10, `fill="url(#fill)" stroke="${on ? '#1f6e60' : '#a9854d'}" stroke-width="3"`) +
    (on ? tick('#fffaf0') : ''),
});

const tick = (colour: string) =>
  path('M13 25Q18 29 21 35Q27 21 37 13', `${dark} stroke-opacity=".35" stroke-width="9"`) +
  path(
    'M13 25Q18 29 21 35Q27 21 37 13',
    `fill="none" stroke="${colour}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"`,
  );

/** A ribbon over the upper left corner of an icon, for a label turned by about 45 degrees. */
const badge = (top: string, bottom: string, deep: string): Drawing => ({
  width: 64,
  height: 64,
  draw: () =>
    `<defs>${fall('fill', top, bottom)}</defs>` +
    path('M3 61V36L36 3H61Z', `fill="${colours.ink}" fill-opacity=".35" transform="translate(0 2)"`) +
    path('M3 59V34L34 3H59Z', `fill="url(#fill)" stroke="${deep}" stroke-width="2" stroke-linejoin="round"`) +
    path('M7 52V36L36 7H52', 'fill="none" stroke="#fff" stroke-opacity=".35" stroke-width="1.5"'),
});

const camps = {
  1: ['icon/mountains', 'blue'],
  2: ['icon/lotus-flower', 'green'],
  3: ['icon/flame', 'red'],
  4: ['icon/yin-yang', 'purple'],
} as const;
const campTones = { blue: tones[3], green: tones[2], red: tones[6], purple: tones[4] };

const medal = (name: string, [rim, light, deep]: readonly [string, string, string]): Drawing => ({
  width: 48,
  height: 48,
  draw: () =>
    `<defs>${glow('fill', 0.5, 0.3, 0.8, light, deep)}</defs>` +
    disc(24, 25.5, 21, `fill="${colours.ink}" fill-opacity=".5"`) +
    disc(24, 24, 20.5, `fill="url(#fill)" stroke="${rim}" stroke-width="3"`) +
    stamp(name, 11, 11, 26, `fill="${colours.cream}"`),
});

const campMarks = family('ui/camp', [1, 2, 3, 4], (camp) => medal(camps[camp][0], campTones[camps[camp][1]]));

/** Lit once for each hero of a camp in the team. */
const halos = family('ui/halo', [1, 2, 3, 4, 'off'], (camp) => {
  const [rim, light, deep] = camp === 'off' ? ['#5b6b78', '#3c4a58', '#1f2b36'] : campTones[camps[camp][1]];
  return {
    width: 40,
    height: 40,
    draw: () =>
      `<defs>${glow('halo', 0.5, 0.5, 0.5, [light, 0.3, 0.7], [light, 1, 0])}</defs>` +
      disc(20, 20, 19, 'fill="url(#halo)"') +
      disc(20, 20, 10, `fill="${light}" stroke="${rim}" stroke-width="2.5"`) +
      disc(20, 20, 4.5, `fill="${deep}"`),
  };
});

const trades = { 1: 'icon/broadsword', 2: 'icon/magic-swirl', 3: 'icon/checked-shield', 4: 'icon/healing' } as const;
const tradeTones = { 1: tones[6], 2: tones[4], 3: tones[3], 4: tones[2] };

/** What a hero does in a team: strikes, casts, guards, heals. */
const trade = family('ui/trade', [1, 2, 3, 4], (kind) => medal(trades[kind], tradeTones[kind]));

const even = (paint: string): Drawing => ({
  width: 16,
  height: 16,
  slice: [4, 4, 4, 4],
  draw: () => box(0, 0, 16, 16, 0, paint),
});

const padlock = (icon: string, light: string, deep: string): Drawing => ({
  width: 56,
  height: 56,
  draw: () =>
    `<defs>${fall('metal', light, deep)}</defs>` +
    stamp(icon, 6, 6, 44, `${dark} stroke-width="46" stroke-opacity=".75"`) +
    stamp(icon, 6, 6, 44, 'fill="url(#metal)"'),
});

const others = {
  'ui/mark/red': {
    width: 28,
    height: 28,
    draw: () =>
      `<defs>${glow('red', 0.4, 0.3, 0.8, '#ff7a5c', '#e5341f')}</defs>` +
      disc(14, 15, 12.5, `fill="${colours.ink}" fill-opacity=".35"`) +
      disc(14, 14, 12, 'fill="#fffaf2"') +
      disc(14, 14, 8.6, 'fill="url(#red)"'),
  },
  'ui/mark/lock': padlock('icon/padlock', '#fff0bd', '#e09a35'),
  'ui/mark/unlock': padlock('icon/padlock-open', '#c8d8dc', '#6f8a94'),
  'ui/mark/tick': { width: 48, height: 48, draw: () => tick('#7fe0a0') },
  'ui/mark/plus': {
    width: 56,
    height: 56,
    draw: () =>
      path('M28 14V42M14 28H42', `${dark} stroke-opacity=".35" stroke-width="11"`) +
      path('M28 14V42M14 28H42', 'fill="none" stroke="#fff3d2" stroke-width="6.5" stroke-linecap="round"'),
  },
  'ui/mark/fragment': {
    width: 36,
    height: 36,
    draw: () =>
      disc(18, 19, 16, `fill="${colours.ink}" fill-opacity=".7"`) +
      disc(18, 18, 15.5, 'fill="#2f6570" stroke="#ffe29a" stroke-width="2"') +
      stamp('icon/jigsaw-piece', 8, 8, 20, `fill="${colours.straw}"`),
  },
  'ui/mark/rise': change('#6fdc8f', '#1f6e46', 0),
  'ui/mark/fall': change('#ff8a73', '#8c2a1a', 180),
  'ui/badge/red': badge('#ee7a5f', '#b83a26', '#7c2417'),
  'ui/badge/jade': badge('#7fd8c3', '#2f8d7c', '#1d5c50'),
  'ui/badge/gold': badge('#ffe29a', '#dd9334', '#8f5518'),
  'ui/check/on': check(true),
  'ui/check/off': check(false),
  'ui/mask/dim': even('fill="#060d14" fill-opacity=".72"'),
  'ui/mask/white': even('fill="#fff"'),
  /** Fades to dark on the right, where it can be stretched. */
  'ui/mask/side': {
    width: 128,
    height: 16,
    slice: [112, 0, 8, 0],
    draw: () =>
      `<defs>${drift('side', [colours.ink, 0, 0], [colours.ink, 0.85, 1])}</defs>` +
      box(0, 0, 128, 16, 0, 'fill="url(#side)"'),
  },
  /** Makes letters at the foot of an icon stand out. */
  'ui/mask/foot': {
    width: 96,
    height: 96,
    draw: () =>
      `<defs>${fall('foot', [colours.ink, 0, 0], [colours.ink, 0.5, 0.65], [colours.ink, 1, 0.85])}</defs>` +
      path('M7 52H89V80Q89 87 82 87H14Q7 87 7 80Z', 'fill="url(#foot)"'),
  },
  'ui/mask/light': {
    width: 256,
    height: 256,
    draw: () =>
      `<defs>${glow('soft', 0.5, 0.5, 0.5, ['#fff3c4', 0, 0.9], ['#ffdf8a', 0.35, 0.4], ['#ffdf8a', 1, 0])}</defs>` +
      disc(128, 128, 128, 'fill="url(#soft)"'),
  },
} satisfies Record<string, Drawing>;

export const marks = { ...plates, ...arrows, ...campMarks, ...halos, ...trade, ...others };
