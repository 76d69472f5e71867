import { ownPictures } from '#art/picture';
import { duelGround } from '#modes/duels/ground';

export const pictures = ownPictures('arena', {
  /** At dusk. */
  ground: duelGround({
    sky: [
      ['#1a1836', 0],
      ['#3d2c58', 0.3],
      ['#8e4a63', 0.62],
      ['#e98f62', 0.86],
      ['#ffd394', 1],
    ],
    light: { disc: ['#fffbe6', '#ffe3a8'], halo: ['#fff0c0', '#ffcf8a'] },
    far: [
      ['#8a4e6a', 0, 0.9],
      ['#e39a78', 1, 0.3],
    ],
    near: [
      ['#54345a', 0],
      ['#8d4d5f', 1, 0.8],
    ],
    land: ['#6a3f58', '#3c284a', '#1f1a34'],
    stone: ['#ffdba6', '#d99a72', '#a0636a'],
    side: ['#3b2440', '#8d5558', '#b0705c'],
    flags: { cloth: ['#8f2a2a', '#d8452f', '#a93527'], sign: 'icon/crossed-swords' },
    crowd: ['#2c1f45', '#1a1330'],
  }),
});
