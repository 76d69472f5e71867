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

/** How a foe is built: who guards a stage strikes as its body can. */
export type Plan = keyof typeof guards;

export interface Foe {
  name: string;
  /** Its figure, `model/enemy/<code>`. */
  code: string;
  plan: Plan;
  /** Against the row of `monsterlv`, in ten-thousandths. */
  hp: number;
  def: number;
  /** px a second. */
  speed: number;
  radius: number;
  /** What its touch takes from the expected hero's life, in percent. */
  touch: number;
  drop: keyof typeof drops;
  /** Those of different layers, 1 to 3, walk through each other. */
  layer: number;
  /** How near it comes, px. */
  keeps: number;
  /** Runs straight on for so many px; 0: it follows. */
  runs: number;
  /** A blow every so many ms, once a hero is so near; 0: wherever it is. */
  blow?: Blow;
  every: number;
  within: number;
  /** Buffs that it comes with; those of elites alone, and their blow. */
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

const foe = (
  name: string,
  code: string,
  plan: Plan,
  [hp, def, speed]: readonly [number, number, number],
  radius: number,
  touch: number,
  more: Partial<Foe> = {},
): Foe => ({
  ...{ name, code, plan, hp, def, speed, radius, touch, drop: 'small', every: 0, within: 0, keeps: 0, runs: 0 },
  layer: plan === 'flyer' ? 2 : plan === 'spirit' ? 3 : 1,
  ...more,
});

/** By number, from 1 on: the first six belong to chapter 1, the next to 2 and 3, then five each to 4 and 5. */
export const foes: readonly Foe[] = [
  foe('岩甲虫', 'beetle', 'crawler', [10000, 0, 78], 27, 3),
  // Its hops are its way of walking.
  foe('衔钱蟾', 'toad', 'hopper', [9000, 0, 60], 26, 3, {
    ...{ every: 1600, within: 300, blow: dash(130, 0, 0, { speed: 420 }) },
  }),
  foe('沙燕纸鸢', 'kite', 'flyer', [4500, 0, 150], 20, 2, { drop: 'swarm' }),
  foe('鬃猪', 'boar', 'fourlegged', [26000, 2000, 92], 34, 4, {
    ...{ drop: 'middle', every: 4500, within: 360, blow: dash(380, 9, 900, { speed: 520, radius: 34 }) },
  }),
  foe('独角山魈', 'imp', 'twolegged', [36000, 6000, 62], 34, 5, { drop: 'middle' }),
  foe('磷火', 'wisp', 'spirit', [14000, 0, 80], 26, 2, {
    ...{ drop: 'middle', every: 5000, within: 420, blow: volley([0], 190, 4) },
  }),
  foe('跳尸', 'jumper', 'twolegged', [10000, 0, 96], 28, 3),
  foe('林狼', 'wolf', 'fourlegged', [9000, 0, 155], 27, 3),
  foe('笋将', 'shoot', 'plant', [18000, 600, 30], 32, 4, {
    ...{ drop: 'middle', every: 3600, within: 460, blow: spot(85, 9, 1000) },
  }),
  foe('灯蛾', 'moth', 'flyer', [8000, 0, 120], 22, 2, {
    ...{ keeps: 240, every: 3000, within: 260, blow: around(75, 6, 700) },
  }),
  foe('竹节蛇', 'viper', 'serpent', [8000, 0, 210], 22, 5, { runs: 1700 }),
  foe('灵芝精', 'lingzhi', 'plant', [22000, 0, 40], 30, 3, {
    ...{ drop: 'middle', every: 4500, within: 100, blow: around(120, 4, 1200, { hits: '106+1' }) },
  }),
  foe('溪石蟹', 'crab', 'crawler', [10000, 0, 104], 28, 3),
  foe('青花瓶灵', 'vase', 'spirit', [18000, 0, 70], 28, 3, {
    ...{ drop: 'middle', every: 4600, within: 420, blow: spot(130, 7, 1300, { pull: 120, lasts: 1500 }) },
  }),
  foe('洞蝠', 'bat', 'flyer', [7000, 0, 140], 21, 2, {
    ...{ every: 8000, within: 340, blow: volley([0], 230, 3, { hits: '103+1' }) },
  }),
  foe('陶俑兵', 'clay', 'twolegged', [40000, 12000, 66], 36, 6, {
    ...{ drop: 'large', buff: '303+1', every: 5000, within: 170, blow: fan(190, 80, 11, 1150) },
  }),
  foe('寒潭小蛟', 'jiao', 'serpent', [26000, 0, 110], 27, 4, {
    ...{ drop: 'middle', every: 4400, within: 460, blow: volley([0], 170, 6, { turn: 55, lasts: 4000 }) },
  }),
  // It only runs, and is worth a chase.
  foe('三尾狐', 'fox', 'fourlegged', [30000, 0, 205], 26, 2, { drop: 'treasure', keeps: 330 }),
  foe('灯笼蛛', 'lantern', 'crawler', [10500, 0, 112], 28, 3, {
    ...{ every: 1400, eliteBlow: around(50, 4, 0, { lasts: 2600, period: 700 }) },
  }),
  foe('蒸笼包', 'bun', 'hopper', [30000, 800, 60], 31, 3, {
    ...{ drop: 'middle', every: 3400, within: 260, blow: spot(100, 9, 1100, { leap: 220 }) },
  }),
  foe('火鸦', 'crow', 'flyer', [8000, 0, 250], 21, 5, { runs: 1900 }),
  foe('守门石狮', 'lion', 'fourlegged', [54000, 5000, 98], 37, 6, {
    ...{ drop: 'large', every: 5000, within: 220, blow: fan(240, 60, 12, 1150) },
  }),
  // Whoever leads it into the crowd sees the crowd burst.
  foe('泼墨怪', 'ink', 'twolegged', [12000, 0, 175], 25, 2, {
    ...{ drop: 'middle', every: 9000, within: 90, blow: around(140, 15, 1100, { gives: '307+1', isBlind: true }) },
  }),
  foe('骷髅卒', 'skeleton', 'twolegged', [10000, 0, 118], 28, 3, { eliteBuff: '304+1' }),
  foe('百足', 'centipede', 'serpent', [14000, 0, 225], 25, 5, { runs: 1900 }),
  foe('傩面', 'mask', 'spirit', [22000, 0, 90], 27, 4, { drop: 'middle', buff: '306+1' }),
  foe('墓犬', 'hound', 'fourlegged', [20000, 0, 185], 29, 5, {
    ...{ drop: 'middle', every: 5000, within: 250, blow: dash(240, 7, 750, { speed: 560, radius: 29 }) },
  }),
  foe('人参娃', 'ginseng', 'plant', [50000, 5000, 26], 35, 5, {
    ...{ drop: 'large', every: 8000, within: 520, blow: volley([-25, 25], 150, 4, { turn: 40 }) },
  }),
];

/**
 * Who ends a stage is a leader; on the fifth a boss shows half of what it can. As the lord of a country it stands up to a
 * hero who has learnt all there is.
 */
export enum Rank {
  SMALL = 1,
  ELITE = 2,
  LEADER = 3,
  HALF_BOSS = 4,
  LORD = 5,
}
/** Row of `monster`; bosses are numbered after the foes. */
export const monsterID = (no: number, rank: Rank) => 100 * no + rank;

/** Row of `skill` by which a foe's touch takes so many percent. */
export const touchSkill = (share: number) => 50010 + Math.round(share);
/** Factor of a blow that takes so many percent of the expected hero's life, in ten-thousandths. */
export const shareFactor = (share: number) => 5700 + 1076 * share;
