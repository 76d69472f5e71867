import { heroBust } from '#art/heroes';
import { box, colours, disc, ink, path } from '#art/paint';
import { ownPictures } from '#art/picture';
import { scenes } from '#art/scenes';

/** Two wanderers before the moon. */
const view = (width: number, height: number, size: number) =>
  `<clipPath id="view">${box(0, 0, width, height, 10, '')}</clipPath><g clip-path="url(#view)">` +
  `<g transform="translate(${width / 2 - 220 * size} ${height * 0.42 - 220 * size}) scale(${size})">${scenes['ui/outlook/main'].draw()}</g>` +
  `<g transform="translate(${width / 2 - 176 * size} ${height - 262 * size}) scale(${size})">${heroBust('002', true)}</g>` +
  `<g transform="translate(${width / 2 - 60 * size} ${height - 276 * size}) scale(${size})">${heroBust('003', false)}</g></g>`;

/** A photo of both on thick paper. */
const photo = (turn: number) =>
  `<g transform="rotate(${turn} 200 140)">` +
  box(66, 18, 268, 244, 14, `fill="${colours.cream}" ${ink(7)}`) +
  `<g transform="translate(82 34)">${view(236, 186, 0.72)}</g>${box(82, 34, 236, 186, 10, `fill="none" ${ink(4)}`)}</g>`;

/** Other apps, around the game's icon. */
const APPS = [
  [-44, -92, '#ffb27a'],
  [0, -92, '#9bdcff'],
  [44, -92, '#c39bf2'],
  [-44, 92, '#f0705c'],
  [0, 92, '#ffd45e'],
  [44, 92, '#7fe3cb'],
] as const;

const star = 'M0 -46L14 -16L46 -12L22 10L29 42L0 26L-29 42L-22 10L-46 -12L-14 -16Z';

export const pictures = ownPictures('share', {
  /** The photo in a letter to a friend. */
  letter: {
    width: 400,
    height: 290,
    draw: () =>
      `<g transform="rotate(7 200 140)">${box(66, 18, 268, 244, 14, `fill="#e6cfa0" ${ink(7)}`)}</g>${photo(-5)}` +
      disc(104, 240, 27, `fill="${colours.cinnabar}" ${ink(6)}`) +
      path('M92 240Q104 222 116 240Q104 258 92 240Z', 'fill="#ffd9b8"'),
  },
  /** The photo with a ribbon and a star. */
  favourite: {
    width: 400,
    height: 290,
    draw: () =>
      photo(4) +
      path('M92 4H128V104L110 86L92 104Z', `fill="#e2503a" ${ink(6)}`) +
      `<g transform="translate(318 214) rotate(10) scale(1.1)">${path(star, `fill="#ffcf58" ${ink(7)}`)}${path('M0 -32L9 -10L30 -7', 'fill="none" stroke="#fff6d0" stroke-width="6" stroke-linecap="round"')}</g>`,
  },
  /** The game among other apps on a phone. */
  phone: {
    width: 400,
    height: 290,
    draw: () =>
      `<g transform="translate(200 145) rotate(-6) scale(.95)">${box(-84, -140, 168, 280, 26, `fill="#3a4a66" ${ink(7)}`)}` +
      `<clipPath id="screen">${box(-70, -122, 140, 244, 12, '')}</clipPath><g clip-path="url(#screen)"><g transform="translate(-150 -150) scale(.68)">${scenes['ui/outlook/main'].draw()}</g></g>` +
      APPS.map(([x, y, colour]) => box(x - 17, y - 17, 34, 34, 9, `fill="${colour}" ${ink(4)}`)).join('') +
      box(-50, -46, 100, 100, 24, `fill="#3fb6a0" ${ink(12)}`) +
      box(-50, -46, 100, 100, 24, 'fill="#3fb6a0" stroke="#ffe29a" stroke-width="5"') +
      `<clipPath id="app">${box(-47, -43, 94, 94, 21, '')}</clipPath><g clip-path="url(#app)"><g transform="translate(-70 -44) scale(.6)">${heroBust('003', false)}</g></g></g>`,
  },
});
