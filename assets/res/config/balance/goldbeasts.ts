// The beasts that run off with the gold. They don't attack; the battle ends when too many have crossed the line.
import { monsterID, Rank } from './foes';
import { range } from './table';

interface GoldBeast {
  name: string;
  /** Its figure, and the folder that it is in. */
  code: string;
  folder: 'enemy' | 'boss';
  rank: Rank;
  /** How many plain blows it takes to beat it. */
  blows: number;
  /** px a second. */
  speed: number;
  radius: number;
  /** Coins that it spits out; a chief also bursts into gold bars. */
  coins: number;
  buffs?: string[];
}

const chief = { rank: Rank.ELITE, coins: 3, buffs: ['302+1'] };

/** By number, from 1 on: first the common ones, then the chiefs, who come last in a wave. */
export const goldBeasts: readonly GoldBeast[] = [
  {
    ...{ name: '衔金蟾', code: 'goldtoad', folder: 'enemy', rank: Rank.SMALL },
    ...{ blows: 1.5, speed: 88, radius: 26, coins: 1 },
  },
  {
    ...{ name: '拱金猪', code: 'goldboar', folder: 'enemy', rank: Rank.SMALL },
    ...{ blows: 2, speed: 116, radius: 31, coins: 1 },
  },
  { ...{ name: '衔金蟾王', code: 'goldtoad', folder: 'enemy', ...chief }, blows: 45, speed: 58, radius: 26 },
  { ...{ name: '拱金猪王', code: 'goldboar', folder: 'enemy', ...chief }, blows: 45, speed: 72, radius: 31 },
  {
    ...{ name: '吞金兽', code: 'goldbeast', folder: 'boss', rank: Rank.LEADER, buffs: ['301+1'] },
    ...{ blows: 90, speed: 54, radius: 74, coins: 4 },
  },
];

/** Their numbers in `monster` begin after this one. */
const FIRST = 70;
/** Percent of the small ones that drop their coin. */
const DROPS = 35;
const COIN = 1106;
export const GOLD_BAR = 1107;
/** What a gold bar adds to the hero's damage: ten-thousandths, for how many ms, and how many bars count at a time. */
export const goldMight = { buff: 30, share: 1000, time: 20_000, most: 30 };

export const goldBeastID = (no: number): number => monsterID(FIRST + no, Rank.SMALL);

export const goldBeastRows = goldBeasts.map(({ name, code, rank, blows, speed, coins, buffs = [] }, i) => ({
  ...{ ID: goldBeastID(i + 1), type: rank, code, monstername: name, speed, buffId: buffs },
  ...{ hp: 10_000 * blows, attack: 10_000, def: 0 },
  rewardId: Array.from({ length: coins }, () => COIN),
  rewardPer: Array.from({ length: coins }, () => (rank === Rank.SMALL ? 100 * DROPS : 10_000)),
}));

// --- their strength, wave by wave; `bench/goldbeast.ts` plays a player's days against it

/** Life of a foe that a beginner beats with one plain blow. */
const FIRST_LIFE = 165;
/** Growth of life from wave to wave, up to a wave: high while new players learn another skill in each. */
const growth = [
  [7, 1.6],
  [14, 1.9],
  [20, 1.45],
  [42, 1.3],
  [250, 1.08],
] as const;

function lifeAt(wave: number): number {
  let life = FIRST_LIFE;
  let from = 1;
  for (const [to, factor] of growth) {
    life *= factor ** Math.max(0, Math.min(wave, to) - from);
    from = to;
  }
  return Math.round(life);
}

/** Row of `monsterlv`. */
export const goldLevel = (wave: number): number => 40_000 + wave;

export const goldLevels = range(250).map((wave) => ({ level: goldLevel(wave), hp: lifeAt(wave) }));

/** How far players come: their level, and their best wave. */
const best = [
  [12, 13],
  [17, 16],
  [21, 18],
  [31, 24],
  [41, 27],
  [54, 33],
  [71, 38],
  [84, 42],
  [95, 45],
  [112, 50],
  [200, 58],
] as const;

/** The best wave of a player of this level who pays nothing. */
export function waveAt(level: number): number {
  const above = Math.max(
    1,
    best.findIndex(([at]) => at >= level),
  );
  const [from, least] = best[above - 1];
  const [to, most] = best[above];
  return Math.floor(least + ((most - least) * (Math.max(from, Math.min(level, to)) - from)) / (to - from));
}
