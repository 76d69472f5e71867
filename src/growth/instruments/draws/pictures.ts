import { type Drawing, dice, disc, glow, onRing, path } from '#art/paint';
import { ownPictures } from '#art/picture';

/** Coloured light that rises from an open chest; it starts 280 above the picture's lower edge. */
const fountain: Drawing = {
  width: 720,
  height: 1160,
  draw: () => {
    const roll = dice(41);
    const tints = ['#ffe29a', '#ffb27a', '#ff9fc0', '#c39bf2', '#9bdcff', '#7fe3cb', '#ffe29a'];
    const beams = Array.from({ length: 19 }, (_, i) => {
      const lean = 90 + 64 - (128 * i) / 18 + (roll() - 0.5) * 5;
      const wide = 1.6 + roll() * 3.4;
      const shape = `M354 880L${onRing(360, 880, 1000, lean + wide)}L${onRing(360, 880, 1000, lean - wide)}L366 880Z`;
      return path(shape, `fill="url(#b${i % tints.length})" fill-opacity="${(0.35 + roll() * 0.4).toFixed(2)}"`);
    });
    const light = tints.map(
      (tint, i) =>
        `<radialGradient id="b${i}" gradientUnits="userSpaceOnUse" cx="360" cy="880" r="860"><stop stop-color="#fffbe8"/><stop offset=".25" stop-color="${tint}" stop-opacity=".75"/><stop offset="1" stop-color="${tint}" stop-opacity="0"/></radialGradient>`,
    );
    const core = glow('core', 0.5, 0.5, 0.5, ['#fffbe8', 0, 1], ['#ffe29a', 0.35, 0.55], ['#ffe29a', 1, 0]);
    return `<defs>${light.join('')}${core}</defs>${beams.join('')}${disc(360, 880, 270, 'fill="url(#core)"')}`;
  },
};

export const pictures = ownPictures('draws', { fountain });
