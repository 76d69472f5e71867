// The balance of all growth systems in one place: what each step costs and what it gives. The tables are made from it.
// After a change: `npm run balance` plays the economy and shows how strong the hero is day by day, and by what.

// --- attributes

export const LIFE = 1;
export const ATTACK = 2;
export const DEFENCE = 3;
export const RECOVERY = 1008;
/** What most systems raise together. */
export const FOUR = [LIFE, ATTACK, DEFENCE, RECOVERY] as const;
export type Basic = (typeof FOUR)[number];

/** One set: worth 323 fight points, each attribute a quarter of them. */
const SET: Record<Basic, number> = { [LIFE]: 80, [ATTACK]: 3, [DEFENCE]: 1.5, [RECOVERY]: 1.5 };

/** So many sets of one attribute. */
export const part = (attribute: Basic, sets: number) => Math.ceil(+(sets * SET[attribute]).toFixed(6));

/** So many sets of all four. */
export const parts = (sets: number) => FOUR.map((attribute) => part(attribute, sets));

// --- the role and the stages

export const roleLevels = 200;
/** Experience that leads out of a level: each of the first stages brings one, the last ones take days. */
export const experience = (level: number) => 10 * Math.round(5 + 6 * level ** 2.5);

/** What stages bring; `step` counts them from 1-1 on, 2-1 being the eleventh. */
export const stages = {
  firstExperience: (step: number) => 150 * step ** 2,
  firstGold: (step: number) => 500 + 300 * step,
  experience: (step: number) => 10 * step ** 2,
  gold: (step: number) => 100 + 60 * step,
  cultivation: (step: number) => 20 * step,
  idleExperience: (step: number) => 14 + 6 * step,
  idleGold: (step: number) => 20 + 5 * step,
};

/** What an hour of the idle chest holds: from which chapter on, how much there, and how much more in each later one. */
export const finds = [
  { item: 43201, from: 1, count: 600, more: 900 },
  { item: 40304, from: 1, count: 1, more: 1 },
  { item: 43202, from: 1, count: 40, more: 40 },
  { item: 40103, from: 1, count: 2, more: 1 },
  { item: 40102, from: 1, count: 4, more: 2 },
  { item: 40401, from: 1, count: 1, more: 1 },
  { item: 40104, from: 3, count: 2, more: 1 },
  ...[40211, 40212, 40213, 40214, 40215].map((item) => ({ item, from: 3, count: 2, more: 1 })),
  { item: 43203, from: 3, count: 1750, more: 0 },
  ...[40051, 40052, 40053, 40054, 40055].map((item) => ({ item, from: 5, count: 8, more: 0 })),
  { item: 40301, from: 5, count: 30, more: 2 },
  { item: 40302, from: 5, count: 3, more: 1 },
  { item: 43204, from: 6, count: 1750, more: 0 },
  { item: 40303, from: 7, count: 3, more: 1 },
];

// --- the realm

export const realm = {
  /** What a step of the levels gives in turn, and how much more each further level. */
  steps: [
    { attribute: LIFE, first: 80, more: 8 },
    { attribute: ATTACK, first: 3, more: 0.3 },
    { attribute: DEFENCE, first: 1, more: 0.15 },
  ],
  stepCost: (level: number) => 10 * Math.ceil(1 + 2.6 * level ** 1.53),
  /** Eight breakthroughs lead to the next stage, the first one being stage 0: pills and gold for each. */
  pills: (stage: number) => (stage < 6 ? 1 + Math.floor(stage / 2) : 4 * stage - 18),
  breakGold: (stage: number) => 2000 * (1 + stage),
  /** What the eight give at stage 0; all but the rate grow with the stage. */
  gains: [
    [LIFE, 400],
    [ATTACK, 15],
    [DEFENCE, 8],
    [LIFE, 400],
    [ATTACK, 15],
    [DEFENCE, 8],
    [RECOVERY, 8],
    [1003, 10],
  ],
};

// --- equipment

/** The attribute that each slot raises. */
export const slotAttributes = [ATTACK, LIFE, DEFENCE, RECOVERY, ATTACK, LIFE, DEFENCE, RECOVERY] as const;

export const equipment = {
  grades: 20,
  /** Quality levels at which new pieces begin. */
  rarities: [0, 4, 11, 21, 34],
  playerLevel: (grade: number) => 10 * (grade - 1) + 1,

  /** Sets of the slot's attribute: of the piece itself, and more with each level of enhancing. */
  base: (grade: number) => 10 * grade,
  growth: (grade: number) => 0.25 + 0.2 * grade,
  enhanceGold: (level: number) => 100 * level,

  /** Ten-thousandths of the piece, and of its extra attributes. */
  qualityBonus: (quality: number) => 125 * quality,
  extraScale: (quality: number) => 1000 + 65 * quality,
  qualityStones: (quality: number, grade: number) => Math.ceil(((4 + quality) * (3 + grade)) / 8),
  /** Extra attributes: sets, or ten-thousandths for rates. */
  extra: (grade: number) => 5 * grade,
  extraRate: (grade: number) => 10 + 2 * grade,

  /** Ten-thousandths of base, enhancing and quality together. */
  starBonus: (star: number) => 300 * star,
  starStones: (star: number) => 15 * star * (star + 1),
  starChance: (star: number) => 9000 - 700 * star,
  /** A failure adds 2 with the better stone and 1 with the other; a full bar succeeds. */
  starLuck: (star: number) => 2 + 2 * star,

  soul: (level: number) => 2.5 * level + 0.1 * level ** 2,
  soulStones: (level: number) => 10 + 6 * level,
  soulGold: (level: number) => 1000 * level,

  /** Sets of all four that a master stage holds, by kind: enhancing, souls, stars. */
  masters: {
    1: (stage: number) => 5 * stage + 0.3 * stage ** 2,
    3: (stage: number) => 15 * stage,
    4: (stage: number) => 30 * stage,
  },
  /** Sets that each tier of a suit gives: 2, 4, 6 and 8 pieces. */
  suit: (tier: number, grade: number) => 4 * tier * grade,
  scrap: (grade: number) => 2 * grade,
};

/** The four kinds of gems: their attribute at level 1 and 21. */
export const gems = [
  { attribute: LIFE, first: 970, last: 80000 },
  { attribute: ATTACK, first: 36, last: 3000 },
  { attribute: DEFENCE, first: 18, last: 1500 },
  { attribute: RECOVERY, first: 18, last: 1500 },
];
export const gemValue = ({ first, last }: (typeof gems)[number], level: number) =>
  Math.round(first + (last - first) * ((level - 1) / 20) ** 0.8);
