import { type Drawing, disc, drift, fall, glow, path } from '#art/paint';
import { ownPictures } from '#art/picture';

const INK = 'stroke="#14202c" stroke-width="6" stroke-linejoin="round"';

/** 问心剑: a broad blade of jade, its point upwards, with an eye of gold in the guard. */
const sword: Drawing = {
  width: 200,
  height: 440,
  draw: () =>
    `<defs>${drift('blade', ['#e9fff6', 0], ['#8fe0cc', 0.49], ['#4aa795', 0.51], ['#2c7a72', 1])}` +
    `${fall('metal', '#ffe9a8', '#f0b04a', '#a96a1f')}${fall('grip', '#7d4a36', '#3c2430')}` +
    `${glow('eye', 0.4, 0.35, 0.7, '#fff6d6', '#ff8a5a', '#b0361f')}</defs>` +
    path('M100 8L132 62L124 300H76L68 62Z', `fill="url(#blade)" ${INK}`) +
    path('M100 46V286', 'fill="none" stroke="#d8fff2" stroke-width="4" stroke-opacity=".8"') +
    path(
      'M86 108h28M84 150h32M83 192h34M82 234h36',
      'fill="none" stroke="#2c7a72" stroke-width="3" stroke-opacity=".55"',
    ) +
    path('M28 292Q62 312 100 300Q138 312 172 292Q176 330 132 330H68Q24 330 28 292Z', `fill="url(#metal)" ${INK}`) +
    path('M86 330H114L110 402H90Z', `fill="url(#grip)" ${INK}`) +
    path('M88 350l24 8M88 368l23 8M89 386l21 7', 'fill="none" stroke="#f0b04a" stroke-width="4"') +
    disc(100, 414, 18, `fill="url(#metal)" ${INK}`) +
    disc(100, 312, 13, 'fill="url(#eye)" stroke="#7c2417" stroke-width="3"'),
};

export const pictures = ownPictures('special', { sword });
