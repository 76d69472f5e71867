import { box, colours, type Drawing, fall, family, path } from './paint';

const line = (colour: string, width: number, opacity = 1) =>
  `fill="none" stroke="${colour}" stroke-width="${width}" stroke-opacity="${opacity}"`;

const inks = {
  red: ['#ee7a5f', '#b83a26', '#8c3a22'],
  jade: ['#6fc9b8', '#2b7d75', '#2a6660'],
  grey: ['#b9b2a4', '#8d8577', '#8d8064'],
} as const;

/** A leaf of the calendar, for a day or a level. */
const leaves = family('ui/leaf', ['red', 'jade', 'grey'], (ink) => {
  const [top, bottom, rim] = inks[ink];
  return {
    width: 92,
    height: 112,
    draw: () =>
      `<defs>${fall('head', top, bottom)}${fall('sheet', '#fffdf6', '#f4e6c4')}</defs>` +
      box(5, 12, 82, 96, 12, `fill="${colours.ink}" fill-opacity=".28"`) +
      box(5, 8, 82, 96, 12, `fill="url(#sheet)" stroke="${rim}" stroke-width="2.5"`) +
      path('M5 38V20Q5 8 17 8H75Q87 8 87 20V38Z', `fill="url(#head)" stroke="${rim}" stroke-width="2.5"`) +
      path('M80 104L87 92V96Q87 104 79 104Z', `fill="${rim}" fill-opacity=".55"`) +
      [28, 64].map((x) => box(x - 3.5, 1, 7, 13, 3.5, 'fill="#ffe29a" stroke="#8f5518" stroke-width="1.6"')).join(''),
  };
});

/** Background of the second track in a row of rewards. */
const lanes = family('ui/lane', ['open', 'locked'], (state) => ({
  width: 200,
  height: 92,
  slice: [24, 12, 24, 24],
  draw: () =>
    `<defs>${state === 'open' ? fall('silk', '#7a4fb0', '#4a2f7e') : fall('silk', '#3a5566', '#223845')}</defs>` +
    path('M2 2H198V76Q198 90 184 90H16Q2 90 2 76Z', 'fill="url(#silk)"') +
    path('M2 3H198', line('#ffe29a', 3)) +
    path('M7 9H193V75Q193 85 183 85H17Q7 85 7 75Z', line('#ffe29a', 1.2, 0.35)),
}));

export const rewards = {
  ...leaves,
  ...lanes,
  /** A seal with room for a word. */
  'ui/stamp': {
    width: 148,
    height: 62,
    draw: () =>
      box(3, 3, 142, 56, 11, 'fill="#fdf3e2" fill-opacity=".88"') +
      box(3, 3, 142, 56, 11, 'fill="#c8452f" fill-opacity=".1" stroke="#c8452f" stroke-width="4"') +
      box(10, 10, 128, 42, 6, line('#c8452f', 1.6, 0.8)),
  },
  /** A dark band on paper, behind a row of boxes. */
  'ui/band': {
    width: 240,
    height: 160,
    slice: [24, 24, 24, 24],
    draw: () =>
      `<defs>${fall('night', '#21475c', '#17324a', '#12283a')}${fall('rim', '#e8c27a', '#a87a34')}</defs>` +
      box(1.5, 1.5, 237, 157, 16, 'fill="url(#night)" stroke="url(#rim)" stroke-width="3"') +
      box(7, 7, 226, 146, 11, line('#ffe29a', 1.2, 0.28)),
  },
} satisfies Record<string, Drawing>;
