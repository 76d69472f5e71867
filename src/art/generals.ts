import { colours, disc, path } from './paint';

/** Robe, its shade, trimmings, sash; hair and its shine, and what else is on the head. */
export type Look = readonly [
  cloth: string,
  shade: string,
  trim: string,
  sash: string,
  hair?: string,
  shine?: string,
  worn?: string,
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

/** Heroes who can be summoned, in the order of their pictures: `role_101` to `role_112`. */
export const generals: readonly Look[] = [
  ['#5a86c4', '#3c629a', '#e8f0ff', '#c8452f', '#5b3b2a', '#8a6044'],
  ['#7cc7b0', '#559d88', '#f6fff8', '#2f6f6a', '#26343f', '#4c6272'],
  ['#b5793f', '#8a5727', '#ffe0a8', '#5a2a12', '#3b2a26', '#6a4c42', shortBeard],
  ['#d9ecf8', '#a8c6dc', '#7fb2d6', '#4a7ea8', '#a9bfd2', '#e4eef6', furBand],
  ['#4a4f78', '#333757', '#c39bf2', '#8f76d8', '#1f2233', '#464c70', scholarHat],
  ['#e0503f', '#a93527', '#ffd98a', '#ffb347', '#4a1f24', '#8a4048', bow],
  ['#e9e4d2', '#c5bd9f', '#3fb6a0', '#2f8a86', '#6b4a2a', '#a07848'],
  ['#f2d58a', '#cda655', '#fff8e0', '#7b5fb8', '#38305c', '#6a5f9a', star],
  ['#c8574a', '#97382e', '#ffe9b8', '#f0b04a', '#eef2f2', '#ffffff', whiteBeard],
  ['#9a6bd0', '#7048a4', '#ffd9f2', '#ff9fc0', '#5b2f78', '#9868bc', flower],
  ['#8fc06a', '#64943f', '#fff9dc', '#b5793f', '#7a4a2c', '#b07a50', leaf],
  ['#3f6f8f', '#2a4e68', '#bfe6f2', '#d9b36a', '#2b3150', '#47507a', strawHat],
];
