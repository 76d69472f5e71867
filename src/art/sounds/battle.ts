import { type Note, pitch, type Tone } from '#engine/sounds/score';

const note = (at: number, seconds: number, step: number, volume: number, tone: Tone): Note => ({
  ...{ at, seconds, volume, tone },
  pitch: pitch(step),
});
const sweep = (seconds: number, from: number, to: number, volume: number, tone: Tone = 'noise', at = 0): Note => ({
  ...{ at, seconds, to, volume, tone },
  pitch: from,
});

/** What a battle sounds like beside its skills; many of them ring at once, so each is short and soft. */
export const battleSounds: Record<string, () => Note[]> = {
  hit: () => [sweep(0.06, 1500, 500, 0.1), sweep(0.07, 230, 120, 0.14, 'drum')],
  critical: () => [sweep(0.09, 2600, 700, 0.14), sweep(0.1, 300, 130, 0.2, 'drum'), note(0, 0.2, 12, 0.06, 'bell')],
  burst: () => [sweep(0.11, 900, 180, 0.14), sweep(0.1, 420, 160, 0.16, 'drum')],
  hurt: () => [sweep(0.16, 700, 200, 0.2), sweep(0.2, 170, 80, 0.45, 'drum')],
  food: () => [note(0, 0.2, 5, 0.16, 'pluck'), note(0.08, 0.4, 9, 0.16, 'pluck')],
  treasure: () => [5, 7, 9, 12, 14].map((step, i) => note(i * 0.06, 0.5, step, 0.14, 'bell')),
  shatter: () => [
    sweep(0.14, 3800, 900, 0.2),
    sweep(0.1, 240, 120, 0.3, 'drum'),
    ...[15, 11, 13].map((step, i) => note(0.04 + i * 0.05, 0.12, step, 0.08, 'wood')),
  ],
  heal: () => [5, 9, 12].map((step, i) => note(i * 0.07, 0.5, step, 0.1, 'bell')),
  call: () => [sweep(0.5, 300, 1600, 0.1), ...[0, 5, 10].map((step, i) => note(i * 0.08, 0.5, step, 0.12, 'flute'))],
  might: () => [sweep(0.3, 400, 1500, 0.1), note(0.05, 0.4, 7, 0.14, 'flute')],
  burn: () => [sweep(0.26, 500, 1300, 0.07)],
  poison: () => [3, 6, 4].map((step, i) => note(i * 0.06, 0.08, step, 0.05, 'wood')),
  slow: () => [sweep(0.2, 3600, 2400, 0.04)],
  freeze: () => [sweep(0.14, 5200, 3000, 0.08), ...[14, 17].map((step, i) => note(i * 0.03, 0.3, step, 0.05, 'bell'))],
  stun: () => [sweep(0.08, 260, 140, 0.16, 'drum'), note(0.03, 0.25, 10, 0.05, 'wood')],
  confuse: () => [9, 8, 9, 7].map((step, i) => note(i * 0.07, 0.2, step, 0.07, 'flute')),
  sunder: () => [sweep(0.1, 2800, 1100, 0.08), sweep(0.07, 420, 200, 0.1, 'drum')],
  entangle: () => [sweep(0.2, 900, 400, 0.07), note(0, 0.1, 0, 0.08, 'wood')],
  shield: () => [note(0, 1, 2, 0.2, 'bell'), note(0, 0.8, 9, 0.08, 'bell')],
  reborn: () => [
    sweep(0.7, 200, 2600, 0.2),
    ...[0, 5, 9, 12, 17].map((step, i) => note(i * 0.07, 1, step, 0.2, 'bell')),
  ],
  fuse: () => [sweep(0.5, 4200, 5200, 0.07)],
  immune: () => [note(0, 0.12, 12, 0.07, 'wood')],
  rage: () => [sweep(0.7, 120, 60, 0.6, 'drum'), sweep(0.6, 900, 200, 0.2)],
  levelup: () => [
    sweep(0.5, 300, 2400, 0.1),
    ...[2, 5, 7, 10, 12].map((step, i) => note(i * 0.055, 0.9, step, 0.17, 'bell')),
    sweep(0.3, 160, 70, 0.4, 'drum', 0.26),
  ],
  alarm: () =>
    [0, 0.5, 1, 1.5].flatMap((at) => [note(at, 0.5, -5, 0.5, 'drum'), note(at + 0.04, 0.4, 1, 0.08, 'flute')]),
  bossfall: () => [
    sweep(0.9, 2000, 90, 0.3),
    sweep(0.9, 150, 45, 0.7, 'drum'),
    ...[0, 2, 5, 7, 10, 12, 15].map((step, i) => note(0.35 + i * 0.09, 1.3, step, 0.2, 'bell')),
  ],
};

/** Experience that comes in quickly climbs the scale: `orb0` to `orb11`. */
for (let step = 0; step < 12; step++) battleSounds[`orb${step}`] = () => [note(0, 0.22, 5 + step, 0.1, 'bell')];
