import { box, colours, type Drawing, drift, fall, path } from '#art/paint';
import { ownPictures } from '#art/picture';

/** A wooden shop sign; its words stand one below the other. */
const sign: Drawing = {
  width: 56,
  height: 120,
  slice: [14, 26, 14, 26],
  draw: () => {
    const board = 'M8 12Q8 6 14 6H42Q48 6 48 12L52 18V102L48 108Q48 114 42 114H14Q8 114 8 108L4 102V18Z';
    return (
      `<defs>${drift('wood', '#2f6570', '#4c8f92', '#2b5c68')}${fall('rim', '#ffe7a8', '#c98d3c')}</defs>` +
      path('M16 0V12M40 0V12', 'stroke="#c98d3c" stroke-width="3"') +
      path(board, `fill="${colours.ink}" fill-opacity=".5" transform="translate(0 3)"`) +
      path(board, 'fill="url(#wood)" stroke="url(#rim)" stroke-width="3" stroke-linejoin="round"') +
      path('M11 20V100M45 20V100', 'stroke="#ffe29a" stroke-opacity=".35" stroke-width="1.2"')
    );
  },
};

const STRIP = 60;

/** The awning of the stalls; its strips go on at both sides. */
const awning: Drawing = {
  width: 960,
  height: 60,
  draw: () => {
    const strips = Array.from({ length: 16 }, (_, i) => {
      const [x, end] = [i * STRIP, (i + 1) * STRIP];
      return path(
        `M${x} 0H${end}V34Q${end} 54 ${x + STRIP / 2} 54Q${x} 54 ${x} 34Z`,
        `fill="url(#${i % 2 ? 'cream' : 'red'})" stroke="${colours.ink}" stroke-opacity=".45" stroke-width="2"`,
      );
    });
    return (
      `<defs>${fall('red', '#8f2f24', '#c8452f', '#d9583f')}${fall('cream', '#cbb994', '#fbf0d4', '#fff6e2')}` +
      `${fall('dark', ['#0d1a26', 0, 0.55], ['#0d1a26', 1, 0])}</defs>` +
      path('M0 34H960V58H0Z', 'fill="#0d1a26" fill-opacity=".25"') +
      strips.join('') +
      box(0, 0, 960, 24, 0, 'fill="url(#dark)"')
    );
  },
};

export const pictures = ownPictures('market', { sign, awning });
