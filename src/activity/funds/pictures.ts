import { stamp } from '#art/icon';
import { mountains } from '#art/land';
import { oval, stroke } from '#art/lands/pens';
import { box, disc, drift, fall, glow, path } from '#art/paint';
import { ownPictures } from '#art/picture';

const looks = {
  month: {
    sky: ['#122a4a', '#2b6377', '#7fc4b0'],
    rim: ['#eafff6', '#7fd8c3', '#2a7d72'],
    moon: '#f7efcb',
    isFull: false,
  },
  super: {
    sky: ['#2a1746', '#7a3f7c', '#f0a468'],
    rim: ['#fff3c9', '#f0b04a', '#9a5a1c'],
    moon: '#ffe6a6',
    isFull: true,
  },
} as const;

const STARS = [
  [70, 60],
  [120, 40],
  [190, 74],
  [386, 56],
  [222, 38],
  [160, 100],
];

/** A window onto a night, of jade or of gold, with a tassel. */
const card = ({ sky, rim, moon, isFull }: (typeof looks)[keyof typeof looks]) => ({
  width: 440,
  height: 300,
  draw: () =>
    `<defs>${fall('sky', ...sky)}${drift('rim', ...rim, rim[1], rim[0])}${glow('halo', 0.5, 0.5, 0.5, [moon, 0.2, 0.6], [moon, 1, 0])}` +
    `${fall('far', [sky[1], 0], [sky[2], 1, 0.4])}${fall('near', ['#14202c', 0, 0.7], ['#14202c', 1, 0.35])}<clipPath id="in">${box(24, 18, 392, 236, 18, 'fill="#000"')}</clipPath></defs>` +
    box(12, 12, 416, 258, 30, 'fill="#0a1018" fill-opacity=".45"') +
    box(12, 6, 416, 258, 30, `fill="url(#rim)" stroke="#14202c" stroke-width="4"`) +
    `<g clip-path="url(#in)">${box(24, 18, 392, 236, 0, 'fill="url(#sky)"')}` +
    disc(300, 112, 140, 'fill="url(#halo)"') +
    (isFull
      ? disc(300, 112, 66, `fill="${moon}"`)
      : path('M318 46A68 68 0 1 0 362 142A56 56 0 1 1 318 46Z', `fill="${moon}"`)) +
    STARS.map(([x, y], i) => disc(x, y, 1.6 + (i % 3) * 0.8, 'fill="#fff6da"')).join('') +
    path(
      mountains({ seed: 11, width: 392, foot: 254, height: 120, peaks: 4, slim: 1.8 }),
      'fill="url(#far)" transform="translate(24 0)"',
    ) +
    path(
      mountains({ seed: 37, width: 392, foot: 254, height: 62, peaks: 5, slim: 1.6 }),
      'fill="url(#near)" transform="translate(24 0)"',
    ) +
    stamp('icon/pagoda', 330, 168, 62, 'fill="#14202c" fill-opacity=".8"') +
    '</g>' +
    box(24, 18, 392, 236, 18, 'fill="none" stroke="#14202c" stroke-opacity=".5" stroke-width="3"') +
    stroke('M376 262V284', '#c8452f', 4) +
    oval(376, 270, 9, 8, `fill="${rim[1]}" stroke="#14202c" stroke-width="2.5"`) +
    stroke('M370 280V298M376 280V300M382 280V298', '#d8452f', 4.5),
});

export const pictures = ownPictures('cards', { month: card(looks.month), super: card(looks.super) });
