import { ownPictures } from '#art/picture';
import { duelGround } from '#modes/duels/ground';

export const pictures = ownPictures('breakbattle', {
  /** By the light of the moon. */
  ground: duelGround({
    sky: [
      ['#0b1330', 0],
      ['#172c54', 0.35],
      ['#2f5b80', 0.7],
      ['#6fa9b0', 0.92],
      ['#b9dccf', 1],
    ],
    light: { disc: ['#ffffff', '#d9f0ee'], halo: ['#d6f2f2', '#8fd0d6'] },
    far: [
      ['#3c6684', 0, 0.9],
      ['#8fc0c0', 1, 0.3],
    ],
    near: [
      ['#1f3a5c', 0],
      ['#3d6a80', 1, 0.8],
    ],
    land: ['#2c4a68', '#1c3048', '#121e34'],
    stone: ['#d9ece4', '#8fb2b4', '#56798c'],
    side: ['#182a44', '#3d6076', '#5d8793'],
    flags: { cloth: ['#1c5a58', '#3fa794', '#2a7a70'], sign: 'icon/yin-yang' },
    crowd: ['#16263f', '#0d172a'],
  }),
});
