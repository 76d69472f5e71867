import { range, table } from './balance/table';

/** Shares of the bearer's width and height. */
const [FEET, MIDDLE, HEAD] = [
  [0.5, 0],
  [0.5, 0.5],
  [0.5, 1.35],
];

/**
 * What buffs show on their bearers, and shields when they take a blow (`blockEftID`): `imgRes` is a picture that flies
 * up, `music` a sound, the rest are auras.
 */
export default table(
  {
    int: 'ID',
    string:
      'imgRes music topEftBeginRes topEftBeginKey topEftRes topEftKey btmEftBeginRes btmEftBeginKey btmEftRes btmEftKey',
    numberarray: 'topEftBeginxy topEftxy btmEftBeginxy btmEftxy',
    number: 'topEftBeginScale topEftScale btmEftBeginScale btmEftScale',
  },
  () => [
    { ID: 4, music: 'heal', topEftBeginRes: 'healed', topEftBeginxy: FEET },
    { ID: 5, music: 'call', btmEftBeginRes: 'calling', btmEftBeginxy: FEET },
    { ID: 28, music: 'might', imgRes: 'might', btmEftRes: 'mighty', btmEftxy: FEET },
    { ID: 29, music: 'might', imgRes: 'guard', btmEftRes: 'guarded', btmEftxy: FEET },
    { ID: 101, music: 'burn', topEftRes: 'burning', topEftxy: FEET },
    { ID: 102, music: 'poison', topEftRes: 'poisoned', topEftxy: FEET },
    { ID: 103, music: 'slow', topEftRes: 'slowed', topEftxy: FEET },
    { ID: 104, music: 'freeze', topEftRes: 'frozen', topEftxy: MIDDLE },
    { ID: 105, music: 'stun', topEftRes: 'stunned', topEftxy: HEAD },
    { ID: 106, music: 'confuse', topEftRes: 'confused', topEftxy: HEAD },
    { ID: 107, music: 'sunder', topEftRes: 'sundered', topEftxy: [0.95, 0.3] },
    { ID: 108, music: 'might', btmEftRes: 'valiant', btmEftxy: FEET },
    { ID: 109, music: 'might', btmEftRes: 'hasty', btmEftxy: MIDDLE },
    { ID: 110, music: 'heal', topEftBeginRes: 'healed', topEftBeginxy: FEET },
    { ID: 111, music: 'heal', topEftBeginRes: 'healed', topEftBeginxy: FEET, topEftBeginScale: 0.8 },
    { ID: 114, music: 'entangle', topEftRes: 'entangled', topEftxy: FEET },
    { ID: 115, music: 'shield', topEftBeginRes: 'rung', topEftBeginxy: MIDDLE, topEftRes: 'belled', topEftxy: MIDDLE },
    { ID: 116, music: 'reborn', topEftBeginRes: 'reborn', topEftBeginxy: FEET },
    { ID: 303, topEftRes: 'rocky', topEftxy: [0.5, 0.2] },
    { ID: 305, music: 'reborn', topEftBeginRes: 'reborn', topEftBeginxy: FEET, topEftBeginScale: 0.7 },
    { ID: 307, music: 'fuse', topEftRes: 'fused', topEftxy: HEAD },
    ...range(10).map((chapter) => ({
      ...{ ID: 320 + chapter, music: 'rage' },
      ...{ topEftBeginRes: `roar${chapter}`, topEftBeginxy: MIDDLE, btmEftRes: `rage${chapter}`, btmEftxy: FEET },
    })),
    {
      ...{ ID: 331, music: 'rage' },
      ...{ topEftBeginRes: 'roar1', topEftBeginxy: MIDDLE, btmEftRes: 'rage1', btmEftxy: FEET },
    },
    { ID: 499, btmEftRes: 'fleeing', btmEftxy: FEET, topEftRes: 'spotted', topEftxy: [0.5, 1.7] },
    { ID: 1020, music: 'shield', topEftBeginRes: 'splashed', topEftBeginxy: MIDDLE },
    { ID: 3004, music: 'shield', topEftBeginRes: 'rung', topEftBeginxy: MIDDLE },
    { ID: 11120, music: 'immune', imgRes: 'immune' },
  ],
);
