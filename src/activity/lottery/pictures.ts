import { fall, glow, ink, path } from '#art/paint';
import { ownPictures } from '#art/picture';

export const pictures = ownPictures('lottery', {
  /** A paper lantern with a flame, large enough for an icon. */
  lantern: {
    width: 176,
    height: 206,
    draw: () =>
      `<defs>${fall('paper', '#b8431f', '#ea7d35', '#ffb95a', '#fff0b4')}${glow('flame', 0.5, 1, 0.8, '#fffbe0', ['#ffe9a0', 0.35, 0.8], ['#ffd070', 1, 0])}</defs>` +
      path('M22 66Q24 10 88 8Q152 10 154 66L140 176Q88 190 36 176Z', `fill="url(#paper)" ${ink()}`) +
      path(
        'M64 11Q46 60 62 182M112 11Q130 60 114 182',
        'fill="none" stroke="#a23c18" stroke-opacity=".4" stroke-width="3"',
      ) +
      path(
        'M30 70Q32 24 74 16',
        'fill="none" stroke="#ffd9a0" stroke-opacity=".55" stroke-width="5" stroke-linecap="round"',
      ) +
      path('M28 100L38 172Q88 186 138 172L148 100Q88 150 28 100Z', 'fill="url(#flame)"') +
      path('M36 176Q88 190 140 176L137 190Q88 204 39 190Z', `fill="#7a3618" ${ink()}`),
  },
});
