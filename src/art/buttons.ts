import { box, colours, type Drawing, disc, fall, family, glow, path, shadow } from './paint';

/** Colours: rim, top and bottom of the face, lower edge. */
const kinds = {
  gold: ['#fff1c4', '#ffe39c', '#efab45', '#9a5a1c'],
  jade: ['#dcfff4', '#abf0db', '#43b8a2', '#1f6e60'],
  red: ['#ffd9c9', '#f0907a', '#c4452f', '#7c2417'],
  grey: ['#e4e7ea', '#c3cad0', '#8b959f', '#525c67'],
  paper: ['#fffaf0', '#fdf3da', '#ecd8ac', '#a9854d'],
} as const;

const names = Object.keys(kinds) as (keyof typeof kinds)[];

function button(kind: keyof typeof kinds, width: number, height: number, radius: number): Drawing {
  const [rim, top, bottom, lip] = kinds[kind];
  const [w, h] = [width - 16, height - 20];
  return {
    width,
    height,
    slice: [radius + 12, radius + 6, radius + 12, radius + 14],
    draw: () =>
      `<defs>${fall('face', top, bottom)}${fall('shine', ['#fff', 0, 0.34], ['#fff', 1, 0])}</defs>` +
      shadow(10, 12, w - 4, h, radius, 8, 0.34) +
      box(8, 10, w, h, radius, `fill="${lip}"`) +
      box(8, 5, w, h, radius, `fill="${rim}"`) +
      box(11, 8, w - 6, h - 6, radius - 3, 'fill="url(#face)"') +
      box(15, 10, w - 14, 9, 4.5, 'fill="url(#shine)"'),
  };
}

const wide = family('ui/button', names, (kind) => button(kind, 200, 88, 20));
const small = family('ui/button/small', names, (kind) => button(kind, 140, 64, 14));

const cross = 'M28 28Q36 35 52 52M52 28Q43 36 28 52';
const back = 'M46 25Q35 34 29 40Q36 47 46 55M30 40H55';

const round = (face: [string, string], mark: string): Drawing => ({
  width: 80,
  height: 80,
  draw: () =>
    `<defs>${glow('face', 0.5, 0.25, 0.85, ...face)}</defs>` +
    shadow(9, 12, 62, 62, 31, 7, 0.4) +
    disc(40, 40, 32, 'fill="#fff0cf"') +
    disc(40, 40, 28, 'fill="url(#face)"') +
    disc(40, 40, 27, 'fill="none" stroke="#000" stroke-opacity=".16" stroke-width="2"') +
    path(
      mark,
      `fill="none" stroke="${colours.ink}" stroke-opacity=".3" stroke-width="6" stroke-linecap="round" stroke-linejoin="round" transform="translate(0 2)"`,
    ) +
    path(mark, 'fill="none" stroke="#fff8ea" stroke-width="5.5" stroke-linecap="round" stroke-linejoin="round"'),
});

const rounds = {
  'ui/button/close': round(['#e2654c', '#b93a26'], cross),
  'ui/button/back': round(['#4f949a', '#23525c'], back),
} satisfies Record<string, Drawing>;

/** A switch with two halves, and the plate on the chosen half. */
const switches = {
  'ui/switch/back': {
    width: 180,
    height: 92,
    slice: [30, 30, 30, 30],
    draw: () =>
      `<defs>${fall('back', '#163649', '#1f4a5a')}</defs>${box(2, 4, 176, 86, 22, 'fill="#0a1018" fill-opacity=".45"')}` +
      box(2, 2, 176, 84, 22, 'fill="url(#back)" stroke="#8fc9bd" stroke-opacity=".75" stroke-width="2.5"'),
  },
  'ui/switch/on': {
    width: 84,
    height: 74,
    slice: [22, 22, 22, 22],
    draw: () =>
      `<defs>${fall('on', '#fffaf0', '#f0dfb6')}</defs>${box(1, 2, 82, 71, 17, 'fill="#7a5226"')}` +
      box(1, 1, 82, 69, 17, 'fill="url(#on)" stroke="#e0a64c" stroke-width="2.5"'),
  },
} satisfies Record<string, Drawing>;

export const buttons = { ...wide, ...small, ...rounds, ...switches };
