/** The hero that a stage is made for, from 1-1 on: attack, life, defence, the recovery of each period, and what each element adds to attack. */
const heroes: [step: number, attack: number, life: number, defence: number, recovery: number, element: number][] = [
  [1, 74, 1960, 32, 16, 0],
  [2, 98, 2660, 43, 22, 0],
  [3, 117, 3150, 53, 36, 0],
  [4, 148, 3830, 66, 47, 0],
  [5, 182, 4700, 83, 60, 0],
  [6, 249, 5320, 94, 78, 0],
  [7, 303, 6660, 115, 95, 0],
  [8, 371, 8100, 140, 116, 0],
  [9, 400, 12_500, 158, 127, 0],
  [10, 491, 14_900, 195, 148, 0],
  [12, 730, 19_700, 303, 203, 0],
  [14, 980, 27_100, 458, 275, 0],
  [16, 1320, 36_500, 640, 375, 0],
  [18, 1720, 48_300, 862, 516, 0],
  [20, 2170, 61_600, 1170, 694, 0],
  [25, 3890, 110_000, 1990, 1410, 0],
  [30, 6050, 169_000, 3140, 2060, 0],
  [35, 9270, 268_000, 4880, 3060, 0],
  [40, 13_600, 390_000, 7080, 4510, 189],
  [45, 18_800, 531_000, 9670, 6190, 2240],
  [50, 24_800, 689_000, 12_700, 8350, 4360],
  [55, 32_000, 888_000, 16_500, 10_700, 6950],
  [60, 40_800, 1_140_000, 20_800, 13_500, 11_200],
  [65, 51_100, 1_430_000, 25_800, 16_700, 16_800],
  [70, 63_000, 1_740_000, 31_400, 20_500, 23_900],
  [75, 76_400, 2_100_000, 37_600, 25_000, 31_600],
  [80, 90_500, 2_500_000, 45_400, 30_000, 42_500],
  [85, 107_000, 2_930_000, 53_400, 35_300, 54_500],
  [90, 124_000, 3_430_000, 62_300, 41_700, 66_900],
  [95, 144_000, 3_960_000, 72_100, 48_100, 84_900],
  [100, 165_000, 4_550_000, 81_700, 55_000, 105_000],
];

export interface ExpectedHero {
  attack: number;
  life: number;
  defence: number;
  recovery: number;
  element: number;
}

/** Between two rows it grows by the same share a stage. */
export function expectedHero(step: number): ExpectedHero {
  const above = heroes.find(([at]) => at >= step) ?? heroes.at(-1)!;
  const below = heroes.findLast(([at]) => at <= step) ?? above;
  const share = above === below ? 0 : (step - below[0]) / (above[0] - below[0]);
  const [, attack, life, defence, recovery, element] = below.map(
    (value, i) => value * (above[i] / value) ** share || 0,
  );
  return { attack, life, defence, recovery, element };
}
