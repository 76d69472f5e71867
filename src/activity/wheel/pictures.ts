import { colours, disc, fall, glow, ink, path } from '#art/paint';
import { ownPictures } from '#art/picture';

/** Width of the whole wheel, and how far its rim, its cells and its hub reach. */
const SIZE = 692;
const MIDDLE = SIZE / 2;
const [EDGE, RIM, FIELD, HUB] = [340, 336, 306, 196];
const CELLS = 16;

/** A point so far from the middle, in cells clockwise from the top. */
const at = (distance: number, cell: number): string => {
  const angle = (cell / CELLS) * 2 * Math.PI;
  return `${(MIDDLE + Math.sin(angle) * distance).toFixed(1)} ${(MIDDLE - Math.cos(angle) * distance).toFixed(1)}`;
};

/** The field of a cell reaches half a cell to either side. */
const field = (_: unknown, cell: number): string => {
  const [from, to] = [cell - 0.5, cell + 0.5];
  const d = `M${at(HUB, from)}L${at(FIELD, from)}A${FIELD} ${FIELD} 0 0 1 ${at(FIELD, to)}L${at(HUB, to)}A${HUB} ${HUB} 0 0 0 ${at(HUB, from)}Z`;
  return path(d, `fill="url(#${cell % 2 ? 'odd' : 'even'})" stroke="#d9a44e" stroke-opacity=".55" stroke-width="2"`);
};

const line = (colour: string, width: number, opacity = 1) =>
  `fill="none" stroke="${colour}" stroke-width="${width}" stroke-opacity="${opacity}"`;

const each = (draw: (_: unknown, cell: number) => string) => Array.from({ length: CELLS }, draw).join('');

export const pictures = ownPictures('wheel', {
  disc: {
    width: SIZE,
    height: SIZE,
    draw: () =>
      `<defs>${fall('rim', '#ffe9ad', '#d99a3e', '#8f5518')}${glow('even', 0.5, 0.5, 0.7, '#3f8a8c', '#275f6b')}${glow('odd', 0.5, 0.5, 0.7, '#2c6670', '#1b4454')}` +
      `${glow('hub', 0.5, 0.4, 0.6, '#2d5a6e', ['#16303f', 0.75], '#0f2230')}</defs>` +
      disc(MIDDLE, MIDDLE + 4, EDGE, `fill="${colours.ink}" fill-opacity=".6"`) +
      disc(MIDDLE, MIDDLE, RIM, `fill="url(#rim)" stroke="${colours.ink}" stroke-width="7"`) +
      disc(MIDDLE, MIDDLE, RIM - 7, line('#fff6d8', 2, 0.7)) +
      disc(MIDDLE, MIDDLE, FIELD, `fill="${colours.night}" stroke="${colours.ink}" stroke-width="6"`) +
      each(field) +
      disc(MIDDLE, MIDDLE, HUB, `fill="url(#hub)" stroke="${colours.ink}" stroke-width="8"`) +
      disc(MIDDLE, MIDDLE, HUB - 1, line('#f0b04a', 4)) +
      disc(MIDDLE, MIDDLE, HUB - 30, line('#ffe29a', 1.5, 0.28)) +
      each((_, cell) => path(`M${at(HUB - 14, cell)}L${at(HUB - 24, cell)}`, line('#ffe29a', 3, 0.6))),
  },
  /** Every second lamp on the rim; turned by one cell, the picture shows the others. */
  lamps: {
    width: SIZE,
    height: SIZE,
    draw: () =>
      `<defs>${glow('lamp', 0.5, 0.5, 0.5, '#ffffff', ['#fff0b0', 0.35], ['#ffcf5a', 0.5, 0.55], ['#ffb02e', 1, 0])}</defs>` +
      Array.from({ length: CELLS / 2 }, (_, i) => {
        const [x, y] = at((RIM + FIELD) / 2, 2 * i + 0.5)
          .split(' ')
          .map(Number);
        return disc(x, y, 15, 'fill="url(#lamp)"');
      }).join(''),
  },
  /** Points up; turns around the middle of the wheel. */
  needle: {
    width: 420,
    height: 420,
    draw: () =>
      `<defs>${fall('gold', '#fff6cf', '#f6bf55', '#a8661f')}</defs>` +
      disc(210, 210, 140, line(colours.ink, 19)) +
      disc(210, 210, 140, line('url(#gold)', 9)) +
      path('M210 8L244 76Q226 68 210 78Q194 68 176 76Z', `fill="url(#gold)" ${ink(6)}`) +
      path('M210 24L222 58Q210 56 210 64Z', 'fill="#fff" fill-opacity=".6"'),
  },
});
