import { colours, disc, path } from './paint';

/** Colours, then two drawings: `worn` is on the head, `held` in the hand, which is at the origin. */
export type Look = readonly [
  cloth: string,
  shade: string,
  trim: string,
  sash: string,
  hair?: string,
  shine?: string,
  worn?: string,
  held?: string,
];

const ink = (width = 4) => `stroke="${colours.ink}" stroke-width="${width}" stroke-linejoin="round"`;
const shape = (d: string, colour: string, width?: number) => path(d, `fill="${colour}" ${ink(width)}`);

const strawHat =
  shape('M50 76Q98 -4 130 4Q166 4 190 72Q120 94 50 76Z', '#e2bd72') +
  path('M130 8L100 82M130 8L144 82M124 10L74 78M136 10L172 76', 'fill="none" stroke="#b0863c" stroke-width="3"');
const whiteBeard =
  shape(
    'M92 128Q92 156 108 162Q116 170 130 169Q146 170 152 160Q166 152 166 128Q152 144 130 141Q108 146 92 128Z',
    '#f4f6f5',
  ) + path('M114 150Q116 158 122 164M142 150Q142 158 138 164', 'fill="none" stroke="#c3ced2" stroke-width="3"');
const shortBeard = shape(
  'M92 128Q98 158 130 160Q158 156 166 126Q156 140 148 134Q130 128 116 136Q104 142 92 128Z',
  '#3b2a26',
);
const scholarHat =
  shape('M84 66L88 16Q126 0 162 14L166 62Q126 78 84 66Z', '#2c3346') + disc(126, 40, 8, `fill="#7fe3cb" ${ink(3)}`);
const furBand = shape('M62 82Q72 56 122 58Q168 58 182 76Q184 92 172 94Q122 78 74 100Q60 98 62 82Z', '#f1f5f8');
const flower =
  [0, 72, 144, 216, 288]
    .map(
      (turn) =>
        `<ellipse cx="0" cy="-11" rx="8" ry="11" fill="#ffb8cf" ${ink(2.5)} transform="translate(86 62) rotate(${turn})"/>`,
    )
    .join('') + disc(86, 62, 5, 'fill="#ffe29a"');
const star = shape('M128 58L134 71L148 72L137 81L141 95L128 87L115 95L119 81L108 72L122 71Z', '#ffd76a', 3);
const leaf =
  shape('M70 70Q52 40 84 26Q104 46 70 70Z', '#84c86b') +
  path('M72 66L84 36', 'fill="none" stroke="#3f7a38" stroke-width="3"');
const bow =
  shape('M92 50Q58 20 50 46Q50 70 90 58Q84 96 104 92Q112 70 98 56Q124 42 112 28Q98 26 92 50Z', '#ff7a5c') +
  disc(95, 54, 7, `fill="#ffd98a" ${ink(3)}`);

const line = (d: string, colour: string, width: number) =>
  path(d, `fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`);
/** A stick with a dark outline. */
const pole = (d: string, colour: string, width = 7) => line(d, colours.ink, width + 8) + line(d, colour, width);
const lean = (turn: number, drawing: string) => `<g transform="rotate(${turn})">${drawing}</g>`;

const spear = lean(
  -5,
  pole('M0 118V-170', '#a8643a') +
    shape('M-16 -168Q0 -150 16 -168L11 -138L4 -150L0 -134L-5 -150L-11 -138Z', '#e2503a') +
    shape('M0 -246Q24 -206 9 -168H-9Q-24 -206 0 -246Z', '#dfeefa') +
    path('M0 -242Q22 -206 8 -172H0Z', 'fill="#93aecb"'),
);
const sword = (blade: string, shade: string) =>
  lean(
    -10,
    shape('M-9 -22L-8 -168L0 -188L8 -168L9 -22Z', blade) +
      path('M0 -182L6 -167L7 -24H0Z', `fill="${shade}"`) +
      pole('M0 4V24', '#7a4630') +
      shape('M-24 -26Q0 -14 24 -26L20 -10Q0 0 -20 -10Z', '#f0b04a') +
      line('M0 28Q-8 44 -2 60', '#e2503a', 5),
  );
const archersBow =
  line('M-26 -118L-26 112', '#f1f5f8', 2.5) +
  pole('M-26 -118Q-14 -106 -16 -84Q10 -40 2 0Q10 40 -16 78Q-14 100 -26 112', '#4a7ea8', 8);
const charm = lean(
  -14,
  shape('M-17 -92H17V0H-17Z', '#ffe07a') +
    line('M0 -82V-66M-9 -60H9M-8 -46L8 -34M8 -46L-8 -34M0 -26V-12', '#d8452f', 4.5),
);
const sash =
  pole('M2 0Q-44 30 -34 62Q-22 92 -54 112', '#ff7a5c', 13) +
  pole('M0 -4Q-40 -40 -26 -76Q-14 -104 -42 -128', '#ff7a5c', 13);
const lampPole = lean(
  -4,
  pole('M0 112V-150Q0 -168 -20 -164', '#a8643a') +
    line('M-20 -164V-150', colours.ink, 4) +
    shape('M-34 -150H-6L0 -132V-112L-6 -96H-34L-40 -112V-132Z', '#ffd45e') +
    path('M-24 -142H-16V-104H-24Z', 'fill="#fff6d0"'),
);
const knottedStaff = lean(
  -4,
  pole('M0 118Q-8 40 2 -40Q8 -100 -4 -132Q-14 -168 14 -172Q38 -168 30 -146Q20 -132 8 -142', '#a8643a', 9) +
    shape('M4 -96Q-26 -108 -28 -84Q-12 -74 4 -84Z', '#84c86b', 3),
);
const fan = lean(
  -28,
  shape('M0 0L-62 -62Q-40 -100 0 -102Q40 -100 62 -62Z', '#e9d2ff') +
    shape('M-22 -22L-62 -62Q-40 -100 0 -102Q40 -100 62 -62L22 -22Q0 -38 -22 -22Z', '#b98ae6') +
    line('M0 -6V-96M-6 -8L-36 -84M6 -8L36 -84', '#7048a4', 3),
);
const herbs = lean(
  -16,
  pole('M0 20V-40M0 -10L-22 -54M0 -10L22 -58', '#5f9a4a', 5) +
    shape('M0 -36Q-20 -64 0 -96Q20 -64 0 -36Z', '#84c86b') +
    shape('M-20 -48Q-50 -56 -46 -90Q-16 -82 -20 -48ZM20 -52Q50 -60 48 -94Q16 -86 20 -52Z', '#a9e08a') +
    shape('M-12 -12H12V4H-12Z', '#ffe29a'),
);
const rod =
  pole('M14 60Q-10 -60 -44 -190', '#d9b36a', 6) +
  line('M-44 -190Q-66 -90 -52 -10', '#f1f5f8', 2.5) +
  shape('M-52 -14Q-70 8 -52 26Q-40 12 -52 -14Z', '#7fd0ee', 3.5);

/** Heroes who can be summoned, in the order of their pictures: `role_101` to `role_112`. */
export const generals: readonly Look[] = [
  ['#5a86c4', '#3c629a', '#e8f0ff', '#c8452f', '#5b3b2a', '#8a6044', '', spear],
  ['#7cc7b0', '#559d88', '#f6fff8', '#2f6f6a', '#26343f', '#4c6272', '', sword('#e9fff6', '#8fd8c4')],
  ['#b5793f', '#8a5727', '#ffe0a8', '#5a2a12', '#3b2a26', '#6a4c42', shortBeard],
  ['#d9ecf8', '#a8c6dc', '#7fb2d6', '#4a7ea8', '#a9bfd2', '#e4eef6', furBand, archersBow],
  ['#4a4f78', '#333757', '#c39bf2', '#8f76d8', '#1f2233', '#464c70', scholarHat, charm],
  ['#e0503f', '#a93527', '#ffd98a', '#ffb347', '#4a1f24', '#8a4048', bow, sash],
  ['#e9e4d2', '#c5bd9f', '#3fb6a0', '#2f8a86', '#6b4a2a', '#a07848', '', sword('#f2f8ff', '#a8c0da')],
  ['#f2d58a', '#cda655', '#fff8e0', '#7b5fb8', '#38305c', '#6a5f9a', star, lampPole],
  ['#c8574a', '#97382e', '#ffe9b8', '#f0b04a', '#eef2f2', '#ffffff', whiteBeard, knottedStaff],
  ['#9a6bd0', '#7048a4', '#ffd9f2', '#ff9fc0', '#5b2f78', '#9868bc', flower, fan],
  ['#8fc06a', '#64943f', '#fff9dc', '#b5793f', '#7a4a2c', '#b07a50', leaf, herbs],
  ['#3f6f8f', '#2a4e68', '#bfe6f2', '#d9b36a', '#2b3150', '#47507a', strawHat, rod],
];
