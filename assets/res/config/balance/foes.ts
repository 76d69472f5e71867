import { around, type Blow, dash, fan, lines, ring, spot, spread, volley } from './blows';

/** What a foe leaves behind: ids of `fightitem` with their chances. */
const ORB = 1001;
const FOOD = 1101;
export const drops = {
  small: { rewardId: [ORB, FOOD], rewardPer: [9000, 60] },
  swarm: { rewardId: [ORB, FOOD], rewardPer: [4500, 60] },
  middle: { rewardId: [1002, FOOD], rewardPer: [9500, 60] },
  large: { rewardId: [1003, FOOD], rewardPer: [9500, 60] },
  treasure: { rewardId: [1005, FOOD, 1201], rewardPer: [10000, 5000, 5000] },
  elite: { rewardId: [1004, FOOD, 1201, 1104], rewardPer: [10000, 3500, 3000, 500] },
};

/** The build of a foe's body, which also decides on the blows that it has when it guards a stage. */
export type Plan = keyof typeof guards;

export interface Foe {
  /** Up to 49. */
  no: number;
  name: string;
  plan: Plan;
  /** Against the row of `monsterlv`, in ten-thousandths. */
  hp: number;
  def?: number;
  /** px a second. */
  speed: number;
  radius: number;
  /** What its touch takes from the expected hero's life, in percent. */
  touch: number;
  drop?: keyof typeof drops;
  /** Foes of different layers, 1 to 3, walk through each other. */
  layer?: number;
  /** How near it comes, px. */
  keeps?: number;
  /** Runs straight on for so many px; 0: it follows. */
  runs?: number;
  /** A blow every so many ms, once a hero is so near; 0: wherever it is. */
  blow?: Blow;
  every?: number;
  within?: number;
  /** Buffs that it comes with; then the buff and the blow that only elites have. */
  buff?: string;
  eliteBuff?: string;
  eliteBlow?: Blow;
}

/** The three blows of a guardian. */
export const guards = {
  crawler: [dash(480, 13, 1000), around(220, 12, 1200), ring(8, 180, 6)],
  hopper: [spot(120, 12, 1150), spot(120, 12, 1150, { leap: 300 }), ring(8, 180, 6)],
  flyer: [dash(480, 13, 1000), volley(spread(5, 14), 190, 6), ring(8, 180, 6)],
  fourlegged: [dash(480, 13, 1000), fan(230, 80, 13, 900), ring(8, 180, 6)],
  twolegged: [fan(230, 80, 13, 900), spot(120, 12, 1150), volley(spread(5, 14), 190, 6)],
  serpent: [dash(480, 13, 1000), lines(spread(3, 30), 70, 13, 1000), volley(spread(5, 14), 190, 6)],
  plant: [lines(spread(3, 30), 70, 13, 1000), spot(120, 12, 1150), volley(spread(5, 14), 190, 6)],
  spirit: [spot(120, 12, 1150), ring(8, 180, 6), volley(spread(5, 14), 190, 6)],
} satisfies Record<string, readonly Blow[]>;

const files = import.meta.glob<Record<string, Foe>>('./foes/*.ts', { eager: true });
const named = Object.values(files).flatMap((file) => Object.entries(file));

/** The foes of the stages by number. `code` is the name of the export, and of the figure `model/enemy/<code>`. */
export const foes = named
  .map(([code, foe]) => ({
    ...{ code, def: 0, drop: 'small' as const, keeps: 0, runs: 0, every: 0, within: 0 },
    layer: foe.plan === 'flyer' ? 2 : foe.plan === 'spirit' ? 3 : 1,
    ...foe,
  }))
  .sort((a, b) => a.no - b.no);

foes.forEach(({ no, code }, i) => {
  if (no !== i + 1) throw new Error(`the foe ${code} can't have the number ${no}; ${foes.length} is free`);
});

/**
 * A leader ends a stage. A half boss ends a fifth stage: the chapter's boss without his fury. A lord ends a chapter of
 * the journey, and is made for a hero who has learnt all his skills.
 */
export enum Rank {
  SMALL = 1,
  ELITE = 2,
  LEADER = 3,
  HALF_BOSS = 4,
  LORD = 5,
}
/** Row of `monster`; bosses are numbered after the foes, from 51 on. */
export const monsterID = (no: number, rank: Rank) => 100 * no + rank;

/** Row of `skill` by which a foe's touch takes so many percent. */
export const touchSkill = (share: number) => 50010 + Math.round(share);
/** Factor of a blow that takes so many percent of the expected hero's life, in ten-thousandths. */
export const shareFactor = (share: number) => 5700 + 1076 * share;
