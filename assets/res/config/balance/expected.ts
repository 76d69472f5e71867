// The heroes that foes are made for, as `npm run balance` plays them: attack, life, defence, the recovery of each period,
// and what each element adds to attack.
import { ATTACK, DEFENCE, LIFE, RECOVERY } from './curves';

type Hero = [step: number, attack: number, life: number, defence: number, recovery: number, element: number];

/** By stage, from 1-1 on. */
const byStage: Hero[] = [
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

/**
 * The hero who has just reached a role level. Up to level 33 he is a weaker player, so that everybody wins his first
 * formation battles. The last two columns are the fight point and the damage bonus in ten-thousandths.
 */
const byLevel: [...Hero, power: number, bonus: number][] = [
  [1, 100, 2500, 40, 21, 0, 8500, 0],
  [4, 130, 3300, 60, 40, 0, 12_200, 0],
  [8, 260, 6000, 100, 70, 0, 22_000, 0],
  [12, 360, 8600, 127, 97, 0, 30_000, 0],
  [15, 540, 14_000, 196, 147, 0, 47_000, 0],
  [17, 760, 21_000, 284, 209, 0, 68_000, 0],
  [20, 1270, 34_900, 527, 321, 0, 115_000, 0],
  [24, 2230, 60_000, 980, 570, 0, 203_000, 0],
  [28, 3490, 97_100, 1720, 1170, 0, 347_000, 0],
  [33, 5560, 150_000, 2820, 1880, 0, 595_000, 0],
  [40, 9370, 263_000, 4830, 2960, 0, 1_010_000, 0],
  [47, 14_700, 412_000, 7320, 4300, 700, 1_560_000, 40],
  [54, 22_200, 585_000, 11_000, 6880, 3110, 2_400_000, 160],
  [60, 29_600, 769_000, 14_900, 9500, 5850, 3_370_000, 260],
  [71, 49_000, 1_280_000, 23_800, 15_700, 14_800, 5_720_000, 400],
  [83, 75_700, 1_940_000, 37_800, 26_400, 30_200, 9_320_000, 560],
  [95, 112_000, 2_900_000, 56_000, 41_000, 54_600, 14_400_000, 640],
  [110, 172_000, 4_400_000, 84_300, 65_200, 109_000, 23_300_000, 800],
  [125, 236_000, 6_030_000, 117_000, 95_900, 223_000, 35_100_000, 960],
  [140, 281_000, 7_110_000, 137_000, 110_000, 306_000, 42_300_000, 970],
  [200, 576_000, 14_600_000, 280_000, 226_000, 627_000, 87_000_000, 1200],
];

export interface ExpectedHero {
  attack: number;
  life: number;
  defence: number;
  recovery: number;
  element: number;
}

export interface LevelHero extends ExpectedHero {
  power: number;
  bonus: number;
}

/** Values grow by equal factors between two rows; those that begin at 0 grow by equal steps. */
function between<Row extends number[]>(rows: readonly Row[], step: number): Row {
  const above = rows.find(([at]) => at >= step) ?? rows.at(-1)!;
  const below = rows.findLast(([at]) => at <= step) ?? above;
  const share = above === below ? 0 : (step - below[0]) / (above[0] - below[0]);
  return below.map((value, i) => (value ? value * (above[i] / value) ** share : above[i] * share)) as Row;
}

/** The reverse of `between`: the step at which a column has this value. */
function stepAt(rows: readonly number[][], column: number, value: number): number {
  const above = rows.find((row) => row[column] >= value) ?? rows.at(-1)!;
  const below = rows.findLast((row) => row[column] <= value) ?? above;
  const share = above === below ? 0 : Math.log(value / below[column]) / Math.log(above[column] / below[column]);
  return below[0] + share * (above[0] - below[0]);
}

/** The hero that a stage is made for. */
export function expectedHero(stage: number): ExpectedHero {
  const [, attack, life, defence, recovery, element] = between(byStage, stage);
  return { attack, life, defence, recovery, element };
}

/** The hero that a free player has on reaching a role level, in whole numbers. */
export function heroAt(level: number): LevelHero {
  const [, attack, life, defence, recovery, element, power, bonus] = between(byLevel, level).map(Math.round);
  return { attack, life, defence, recovery, element, power, bonus };
}

/** The role level at which heroes have this fight point; with decimals. */
export const levelOf = (power: number) => stepAt(byLevel, 6, power);

/** The newest stage that the hero of a level has won. */
export const stageOf = (level: number) => Math.floor(stepAt(byStage, 1, heroAt(level).attack));

/** The attributes of a level's hero by id, or of one who is `strength` times as strong. */
export function attributesAt(level: number, strength = 1): Record<number, number> {
  const { attack, life, defence, recovery, element, bonus } = heroAt(level);
  const elements = Object.fromEntries([1012, 1013, 1014, 1015, 1016].map((id) => [id, element]));
  const basics = { [LIFE]: life, [ATTACK]: attack, [DEFENCE]: defence, [RECOVERY]: recovery, ...elements };
  const strong = Object.entries(basics).map(([id, value]) => [id, Math.round(value * strength)]);
  // Critical rate and speed hardly grow.
  return { ...Object.fromEntries(strong), 1003: 100, 1022: bonus, 1030: 231 };
}

/** Ten-thousandths of a hero's life that a plain strike (520 %) takes in a duel, at every level alike. */
const DUEL = 950;

/** The row of `monsterlv` for formation battles against foes of a level. */
export function formationLevel(level: number) {
  const { attack, life, defence, recovery, element, bonus } = heroAt(level);
  const blow = (attack + element) * (1 + bonus / 10_000);
  return {
    level: 20_000 + level,
    /** Life that one plain blow takes, as in the stages. */
    hp: Math.round(blow),
    /** What a whole team takes from the hero in a round. */
    attack: Math.round(life / 5),
    def: defence,
    effect_1008: recovery,
    /** How much less heroes hurt each other. */
    effect_1023: Math.max(0, Math.round(10_000 - (DUEL * life) / (5.2 * blow - 2.5 * defence))),
  };
}
