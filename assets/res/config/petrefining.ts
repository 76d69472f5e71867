import { range, table } from './balance/table';

/** Of each body level: raises that fill a slot, items for a raise, and the damage that it adds. */
const bodies = [
  [10, 50, 73],
  [10, 90, 102],
  [15, 93, 122],
  [15, 130, 175],
  [20, 125, 236],
  [21, 150, 326],
  [22, 181, 451],
  [23, 208, 624],
  [24, 237, 866],
  [25, 272, 1205],
  [26, 300, 1680],
  [27, 388, 2344],
  [28, 476, 3517],
];

export default table({ int: 'ID slotLv slotType times costId costNum effectType1..3 effectValue1..3' }, () =>
  bodies.flatMap(([times, costNum, effectValue1], i) =>
    range(5).map((slot) => ({
      ID: 100 * (i + 1) + slot,
      slotLv: i + 1,
      slotType: slot,
      times,
      costId: 40050 + slot,
      costNum,
      effectType1: 1011 + slot,
      effectValue1,
    })),
  ),
);
