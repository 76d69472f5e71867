import { colours, type Drawing, path } from './paint';

/** Large and shaded, for heroes and beasts that fill half a screen. */
export const portrait = (shape: string, colour: string): Drawing => ({
  width: 480,
  height: 480,
  draw: () =>
    `<defs><linearGradient id="light" x1="0" y1="0" x2=".35" y2="1"><stop stop-color="#fff" stop-opacity=".6"/><stop offset=".42" stop-color="#fff" stop-opacity="0"/><stop offset=".6" stop-color="#17324a" stop-opacity="0"/><stop offset="1" stop-color="#17324a" stop-opacity=".5"/></linearGradient></defs>` +
    '<g transform="translate(20 20) scale(.859)">' +
    path(shape, `fill="${colours.ink}" stroke="${colours.ink}" stroke-width="20" stroke-linejoin="round"`) +
    path(shape, `fill="${colour}"`) +
    path(shape, 'fill="url(#light)"') +
    '</g>',
});

/** White and bare, for lights that take their colour later. */
export const bare = (shape: string): Drawing => ({
  width: 320,
  height: 320,
  draw: () => `<g transform="scale(.625)">${path(shape, 'fill="#fff"')}</g>`,
});
