import { mountains } from './land';
import { box, colours, type Drawing, drift, fall, path, shadow } from './paint';

/** A cloud scroll for the upper left corner; the others mirror it. */
const scroll = 'M0 34V12Q0 0 12 0H34M6 30V14Q6 6 14 6H30M12 22Q12 12 22 12Q28 12 28 17Q28 21 24 21Q21 21 21 18';

const corners = (left: number, top: number, right: number, bottom: number, paint: string) =>
  [
    [left, top, 1, 1],
    [right, top, -1, 1],
    [left, bottom, 1, -1],
    [right, bottom, -1, -1],
  ]
    .map(([x, y, sx, sy]) => path(scroll, `${paint} transform="translate(${x} ${y}) scale(${sx} ${sy})"`))
    .join('');

const line = (colour: string, width: number, opacity = 1) =>
  `fill="none" stroke="${colour}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linecap="round" stroke-linejoin="round"`;

/** Paper of a popup, with an ink landscape at its foot; 14 px on each side are for the shadow. */
function paper(width: number, height: number, radius: number, plain = false): Drawing {
  const [w, h] = [width - 28, height - 28];
  const foot = height - 26;
  const land = (seed: number, rise: number, peaks: number, opacity: number) =>
    path(
      mountains({ seed, width: w - 24, foot, height: rise, peaks, slim: 1.9 }),
      `fill="url(#wash)" fill-opacity="${opacity}" transform="translate(26 0)"`,
    );
  return {
    width,
    height,
    slice: [60, 60, 60, 130],
    draw: () =>
      `<defs>${fall('paper', '#fdf7e8', '#f8eed7', '#eddfbf')}${fall('rim', '#e8c27a', '#c08c3f')}` +
      `${fall('wash', ['#6f8a7c', 0, 0.55], ['#6f8a7c', 1, 0])}</defs>` +
      shadow(16, 20, w - 4, h, radius, 12, 0.55) +
      box(14, 12, w, h, radius, 'fill="#5f3b1d"') +
      box(17, 15, w - 6, h - 6, radius - 3, 'fill="url(#rim)"') +
      box(22, 20, w - 16, h - 16, radius - 8, 'fill="url(#paper)"') +
      (plain ? '' : land(11, 105, 5, 0.3) + land(23, 66, 7, 0.42)) +
      box(23, 21, w - 18, h - 18, radius - 9, line('#7a5226', 2, 0.28)) +
      box(31, 29, w - 34, h - 34, radius - 14, line('#c49a55', 1.5, 0.55)) +
      (plain ? '' : corners(31, 29, width - 31, height - 33, line('#b98a42', 2.2, 0.85))),
  };
}

const card = (width: number, height: number, radius: number, [top, bottom]: string[], edge: string): Drawing => ({
  width,
  height,
  slice: [radius + 4, radius + 4, radius + 4, radius + 4],
  draw: () =>
    `<defs>${fall('fill', top, bottom)}</defs>` +
    box(1, 1, width - 2, height - 2, radius, `fill="url(#fill)" stroke="${edge}" stroke-width="2"`) +
    box(3.5, 3.5, width - 7, height - 7, radius - 2.5, line('#ffffff', 1, 0.3)),
});

const ribbon: Drawing = {
  width: 340,
  height: 84,
  slice: [64, 20, 64, 20],
  draw: () => {
    const tail = 'M26 22H6Q14 40 6 64H40Z';
    const plate = 'M34 6H306Q308 14 318 15V63Q308 64 306 72H34Q32 64 22 63V15Q32 14 34 6Z';
    const tails = `fill="#1d4149" stroke="#a87a34" stroke-width="2.5" stroke-linejoin="round"`;
    return (
      `<defs>${fall('teal', '#4c8f92', '#2f6570', '#214a56')}${fall('rim', '#ffe7a8', '#d09a44')}</defs>` +
      path(tail, tails) +
      path(tail, `${tails} transform="translate(340 0) scale(-1 1)"`) +
      path(plate, `fill="#0a1018" fill-opacity=".35" transform="translate(0 5)"`) +
      path(plate, 'fill="url(#teal)" stroke="url(#rim)" stroke-width="4" stroke-linejoin="round"') +
      path('M40 13H300Q303 20 311 21V57Q303 58 300 65H40Q37 58 29 57V21Q37 20 40 13Z', line('#ffe29a', 1.2, 0.5)) +
      path('M38 39L45 32L52 39L45 46ZM302 39L295 32L288 39L295 46Z', `fill="${colours.straw}" fill-opacity=".9"`)
    );
  },
};

const banners = {
  'ui/title/ribbon': ribbon,
  'ui/title/line': {
    width: 320,
    height: 40,
    slice: [150, 0, 150, 0],
    draw: () =>
      `<defs>${drift('in', ['#b98a42', 0, 0], ['#b98a42', 1])}${drift('out', ['#b98a42', 0], ['#b98a42', 1, 0])}</defs>` +
      box(6, 19, 118, 2, 1, 'fill="url(#in)"') +
      box(196, 19, 118, 2, 1, 'fill="url(#out)"') +
      path('M130 20L136 14L142 20L136 26ZM190 20L184 14L178 20L184 26Z', 'fill="#b98a42"'),
  },
} satisfies Record<string, Drawing>;

const cards = {
  'ui/panel/inner': card(200, 120, 14, ['#fffcf3', '#fdf6e6'], '#d9c08d'),
  'ui/panel/dark': card(200, 120, 16, ['#1d3c4f', '#142b3a'], '#3f6d78'),
  'ui/row/light': card(600, 110, 14, ['#fffdf6', '#f8ecd0'], '#d2b277'),
  'ui/row/dark': card(600, 110, 14, ['#27495a', '#1a3443'], '#47737d'),
  'ui/row/chosen': card(600, 110, 14, ['#fff4cf', '#fbdc95'], '#e0a03e'),
  'ui/input/field': card(320, 64, 12, ['#efe2c4', '#fbf3e0'], '#b99a63'),
  'ui/tip/dark': card(200, 72, 14, ['#1b2f3d', '#0f1c27'], '#b98f4c'),
} satisfies Record<string, Drawing>;

const papers = {
  'ui/panel/small': paper(560, 340, 24),
  'ui/panel/medium': paper(640, 380, 28),
  'ui/panel/large': paper(700, 420, 30),
  /** For lists: without the landscape, which would be beneath their rows. */
  'ui/panel/list': paper(700, 420, 30, true),
} satisfies Record<string, Drawing>;

export const panels = { ...papers, ...cards, ...banners };
