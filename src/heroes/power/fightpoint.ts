import type { AttributeMap } from '#heroes/power/attributes';

/** What the two halves of the fight point count: base values with their weights, and the attributes that raise them. */
const halves = [
  {
    base: { 2: 26, 1012: 3, 1013: 3, 1014: 3, 1015: 3, 1016: 3 },
    rates: [
      1002, 1003, 1005, 1007, 1022, 1024, 1026, 1028, 1034, 1035, 1036, 1037, 1038, 1039, 1040, 1041, 1042, 1043, 1044,
    ],
  },
  { base: { 1: 1, 1008: 55, 3: 55 }, rates: [1001, 1004, 1006, 1010, 1011, 1023, 1025, 1027, 1029, 1031, 1032, 1033] },
];

/** Ids of the attributes that have a weight of their own. */
export const basics = halves.flatMap(({ base }) => Object.keys(base));

/** The fight point of these attributes. `factorOf`: the weight in `effecttype` of an attribute that raises others. */
export function fightPoint(map: AttributeMap, factorOf: (id: number) => number | undefined): number {
  let points = 0;
  for (const { base, rates } of halves) {
    let value = 0;
    for (const [id, weight] of Object.entries(base)) value += weight * map[`ATTR_${id}`];
    let factor = 1;
    for (const id of rates) factor += (map[`ATTR_${id}`] * (factorOf(id) ?? 0)) / 1000000;
    points += value * factor;
  }
  return Math.floor(points);
}
