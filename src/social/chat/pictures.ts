import { colours, type Drawing, fall, path } from '#art/paint';
import { ownPictures } from '#art/picture';

/** A speech bubble; its tail points up to who speaks, on the left or on the right. */
function bubble(top: string, bottom: string, rim: string, onRight = false): Drawing {
  const shape = 'M34 3H86Q97 3 97 14V55Q97 66 86 66H27Q16 66 16 55V31Q12 20 3 13Q14 13 20 9Q25 3 34 3Z';
  const turn = onRight ? ' transform="translate(100 0) scale(-1 1)"' : '';
  return {
    width: 100,
    height: 72,
    slice: onRight ? [16, 36, 40, 18] : [40, 36, 16, 18],
    draw: () =>
      `<defs>${fall('fill', top, bottom)}</defs><g${turn}>` +
      path(shape, `fill="${colours.ink}" fill-opacity=".16" transform="translate(0 3)"`) +
      path(shape, `fill="url(#fill)" stroke="${rim}" stroke-width="2.5" stroke-linejoin="round"`) +
      '</g>',
  };
}

export const pictures = ownPictures('chat', {
  other: bubble('#fffdf6', '#fbf1d9', '#d2b277'),
  own: bubble('#d9f5e6', '#b2e3d0', '#4fa08c', true),
});
