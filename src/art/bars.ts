import { box, colours, type Drawing, drift, fall, family, path } from './paint';

const fills = {
  jade: ['#a4efd2', '#45b78f', '#2f8f74'],
  gold: ['#ffe9a6', '#f2b04a', '#c87a24'],
  red: ['#ff9d85', '#d9452f', '#9c2a1c'],
  blue: ['#9be4ff', '#3f9fd8', '#2a6ea6'],
  green: ['#b7ec9a', '#58b04a', '#3a7c33'],
  purple: ['#dcb8ff', '#9463cf', '#633a98'],
} as const;

const names = Object.keys(fills) as (keyof typeof fills)[];

const filled = family('ui/bar', names, (name) => ({
  width: 232,
  height: 16,
  slice: [8, 0, 8, 0],
  draw: () =>
    `<defs>${fall('fill', ...fills[name])}</defs>` +
    box(0, 0, 232, 16, 8, 'fill="url(#fill)"') +
    box(5, 2.5, 222, 4, 2, 'fill="#fff" fill-opacity=".4"'),
}));

/** Colours of the upper and the lower bar at the ends of the screen. */
const [SKY, DEEP] = ['#0e1c29', '#0d1721'];
const SKY_OPACITY = 0.92;
/** Continues a bar beneath a notch. */
const even = (colour: string, opacity = 1): Drawing => ({
  width: 24,
  height: 24,
  slice: [8, 8, 8, 8],
  draw: () => box(0, 0, 24, 24, 0, `fill="${colour}" fill-opacity="${opacity}"`),
});

/** A bar over the whole width of the screen; the upper one fades out. */
const edge = (height: number, down: boolean, gold: boolean): Drawing => ({
  width: 720,
  height,
  slice: [20, 10, 20, 10],
  draw: () => {
    const fade = down
      ? fall('fade', [SKY, 0, SKY_OPACITY], ['#12263a', 0.6, 0.6], ['#12263a', 1, 0])
      : fall('fade', '#1f3a49', '#14222f', DEEP);
    return (
      `<defs>${fade}${drift('line', '#a8782f', '#ffe29a', '#a8782f')}</defs>` +
      box(0, 0, 720, height, 0, 'fill="url(#fade)"') +
      (gold
        ? box(0, 0, 720, 3, 0, 'fill="url(#line)"') + box(0, 5, 720, 1, 0, 'fill="#ffe29a" fill-opacity=".18"')
        : '')
    );
  },
});

const fading = (colour: string): Drawing => ({
  width: 480,
  height: 8,
  slice: [220, 0, 220, 0],
  draw: () =>
    `<defs>${drift('line', [colour, 0, 0], [colour, 0.5], [colour, 1, 0])}</defs>` +
    box(0, 3, 480, 2, 1, 'fill="url(#line)"') +
    path('M240 0L246 4L240 8L234 4Z', `fill="${colour}"`),
});

const tab = (on: boolean): Drawing => ({
  width: 160,
  height: 68,
  slice: [26, 26, 26, 12],
  draw: () => {
    const shape = 'M3 68V22Q3 3 22 3H138Q157 3 157 22V68Z';
    const [top, bottom, rim] = on ? ['#fffaf0', '#f9ecd0', '#d9a44e'] : ['#3d6f78', '#274c58', '#5f8f92'];
    return (
      `<defs>${fall('fill', top, bottom)}</defs>` +
      path(shape, `fill="url(#fill)" stroke="${rim}" stroke-width="${on ? 4 : 2.5}"`) +
      path(
        'M10 62V24Q10 10 24 10H136Q150 10 150 24V62',
        `fill="none" stroke="${on ? '#c49a55' : '#9fd0c8'}" stroke-opacity=".4" stroke-width="1.2"`,
      )
    );
  },
});

const others = {
  'ui/bar/back': {
    width: 240,
    height: 24,
    slice: [12, 0, 12, 0],
    draw: () =>
      box(1, 1, 238, 22, 11, `fill="#0c1620"`) +
      box(3, 3, 234, 18, 9, 'fill="#1b2c38"') +
      box(8, 4, 224, 5, 2.5, 'fill="#000" fill-opacity=".3"'),
  },
  'ui/bar/top': edge(150, true, false),
  'ui/bar/bottom': edge(136, false, true),
  'ui/bar/top/end': even(SKY, SKY_OPACITY),
  'ui/bar/bottom/end': even(DEEP),
  'ui/pill/dark': {
    width: 128,
    height: 42,
    slice: [21, 20, 21, 20],
    draw: () =>
      box(
        1,
        1,
        126,
        40,
        20,
        `fill="${colours.ink}" fill-opacity=".82" stroke="#6b8794" stroke-opacity=".45" stroke-width="2"`,
      ) + box(12, 4, 104, 2, 1, 'fill="#fff" fill-opacity=".1"'),
  },
  'ui/pill/paper': {
    width: 128,
    height: 42,
    slice: [21, 20, 21, 20],
    draw: () => box(1, 1, 126, 40, 20, 'fill="#e9d7ae" stroke="#c9a968" stroke-width="2"'),
  },
  'ui/tab/on': tab(true),
  'ui/tab/off': tab(false),
  'ui/line/gold': fading('#ffe29a'),
  'ui/line/paper': fading('#b98a42'),
} satisfies Record<string, Drawing>;

export const bars = { ...filled, ...others };
