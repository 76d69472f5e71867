import { pitch } from '#art/sounds/notation';
import { air, hit, play, thud } from '#art/sounds/strokes';
import type { Note } from '#engine/sounds/score';

/** Something huge hits the ground. */
const stamp = [...air(2000, 90, 0.9, 0.86), ...thud(150, 45, 0.9, 1.2)];

/** The sounds of a battle, without its skills. Many play at once, so each is short and soft. */
export const battleSounds: Record<string, readonly Note[]> = {
  hit: [...air(1500, 500, 0.06, 0.29), ...thud(230, 120, 0.07, 0.4)],
  critical: [...air(2600, 700, 0.09, 0.4), ...thud(300, 130, 0.1, 0.58), ...play('chime', "3''", 1, 0.2, 0.11)],
  burst: [...air(900, 180, 0.11, 0.4), ...thud(420, 160, 0.1, 0.47)],
  hurt: [...air(700, 200, 0.16, 0.58), ...thud(170, 80, 0.2, 1)],
  /** Somebody runs off with a coin. */
  escape: [
    ...air(1800, 500, 0.1, 0.3),
    ...play('wood', "3' 1'", 0.08, 0.12, 0.4),
    ...play('chime', "2''", 1, 0.3, 0.16),
  ],
  food: [...play('pluck', "1'", 1, 0.2, 0.29), ...play('pluck', "6'", 1, 0.4, 0.29, 0.08)],
  coin: play('chime', "5'' 1'''", 0.05, 0.3, 0.12),
  treasure: play('chime', "1' 3' 6' 3'' 6''", 0.06, 0.5, 0.25),
  shatter: [
    ...air(3800, 900, 0.14, 0.58),
    ...thud(240, 120, 0.1, 0.86),
    ...play('wood', "1''' 2'' 5''", 0.05, 0.12, 0.14, 0.04),
  ],
  heal: play('chime', "1' 6' 3''", 0.07, 0.5, 0.18),
  call: [...air(300, 1600, 0.5, 0.29), ...play('flute', "1 1' 1''", 0.08, 0.5, 0.22)],
  might: [...air(400, 1500, 0.3, 0.29), ...play('flute', "3'", 0.1, 0.4, 0.25, 0.05)],
  burn: air(500, 1300, 0.26, 0.2),
  poison: play('wood', "5 2' 6", 0.06, 0.08, 0.09),
  slow: air(3600, 2400, 0.2, 0.11),
  freeze: [...air(5200, 3000, 0.14, 0.23), ...play('chime', "6'' 3'''", 0.03, 0.3, 0.09)],
  stun: [...thud(260, 140, 0.08, 0.47), ...play('wood', "1''", 1, 0.25, 0.09, 0.03)],
  confuse: play('flute', "6' 5' 6' 3'", 0.07, 0.2, 0.13),
  sunder: [...air(2800, 1100, 0.1, 0.23), ...thud(420, 200, 0.07, 0.29)],
  entangle: [...air(900, 400, 0.2, 0.2), ...play('wood', '1', 1, 0.1, 0.14)],
  shield: [...play('chime', '3', 1, 1, 0.36), ...play('chime', "6'", 1, 0.8, 0.14)],
  reborn: [...air(200, 2600, 0.7, 0.5), ...play('chime', "1 1' 6' 3'' 3'''", 0.07, 1, 0.3)],
  fuse: air(4200, 5200, 0.5, 0.2),
  immune: play('wood', "3''", 1, 0.12, 0.13),
  rage: [...thud(120, 60, 0.7, 1.2), ...air(900, 200, 0.6, 0.58)],
  levelup: [
    ...air(300, 2400, 0.5, 0.29),
    ...play('chime', "3 1' 3' 1'' 3''", 0.055, 0.9, 0.31),
    ...thud(160, 70, 0.3, 1.15, 0.26),
  ],
  alarm: [0, 0.5, 1, 1.5].flatMap((at) => [
    ...hit('drum', 147, 0.5, 0.9, at),
    ...play('flute', '2', 0.1, 0.4, 0.14, at + 0.04),
  ]),
  stamp,
  bossfall: [...stamp, ...play('chime', "1 3 1' 3' 1'' 3'' 1'''", 0.09, 1.3, 0.36, 0.35)],
};

/** Experience that comes in quickly: rising tones, `orb0` to `orb11`. High tones sound louder, so they get softer. */
for (let step = 0; step < 12; step++)
  battleSounds[`orb${step}`] = [
    { tone: 'chime', at: 0, seconds: 0.22, pitch: pitch(5 + step), volume: 0.2 * 0.95 ** step },
  ];
