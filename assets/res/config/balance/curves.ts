import {
  BEAST_EXPERIENCE,
  CLOTH,
  CULTIVATION,
  FORGE_STONE,
  KIN_BLOOD,
  METHOD_PAGE,
  MIND_PAGE,
  MOUNT_EXPERIENCE,
  PHOENIX_FEATHER,
  SOUL_STONE,
  STAR_STONE,
  WING_EXPERIENCE,
} from '#data/goods';

// The balance of all growth systems in one place: what each step costs and what it gives. The tables are made from it.
// After a change: `npm run balance` plays the economy and shows how strong the hero is day by day, and by what.

// --- attributes

export const LIFE = 1;
export const ATTACK = 2;
export const DEFENCE = 3;
export const RECOVERY = 1008;
/** The attributes that most systems raise together. */
export const FOUR = [LIFE, ATTACK, DEFENCE, RECOVERY] as const;
export type Basic = (typeof FOUR)[number];

/** One set: worth 323 fight points, each attribute a quarter of them. */
const SET: Record<Basic, number> = { [LIFE]: 80, [ATTACK]: 3, [DEFENCE]: 1.5, [RECOVERY]: 1.5 };

/** So many sets of one attribute. */
export const part = (attribute: Basic, sets: number) => Math.ceil(+(sets * SET[attribute]).toFixed(6));

/** So many sets of several. */
export const parts = (sets: number, attributes: readonly Basic[] = FOUR) =>
  attributes.map((attribute) => part(attribute, sets));

// --- the role and the stages

export const roleLevels = 200;
/** Experience that a level takes: each of the first stages brings a whole level, the last levels take days. */
export const experience = (level: number) => 10 * Math.round(5 + 6 * level ** 2.5);

/** Rewards of stages; `step` is the number of a stage: 1 for 1-1, 11 for 2-1. */
export const stages = {
  firstExperience: (step: number) => 150 * step ** 2,
  firstGold: (step: number) => 300 + 200 * step,
  experience: (step: number) => 10 * step ** 2,
  gold: (step: number) => 100 + 60 * step,
  cultivation: (step: number) => 20 * step,
  idleExperience: (step: number) => 14 + 6 * step,
  idleGold: (step: number) => Math.round(8 + 2.4 * step),
};

/** What an hour of the idle chest holds: from which chapter on, how much there, and how much more in each later one. */
export const finds = [
  { item: CULTIVATION, from: 1, count: 1000, more: 800 },
  { item: MIND_PAGE, from: 1, count: 1, more: 1 },
  { item: BEAST_EXPERIENCE, from: 1, count: 80, more: 30 },
  { item: STAR_STONE, from: 1, count: 2, more: 1 },
  { item: FORGE_STONE, from: 1, count: 4, more: 2 },
  { item: CLOTH, from: 1, count: 1, more: 1 },
  { item: SOUL_STONE, from: 3, count: 2, more: 1 },
  ...[40211, 40212, 40213, 40214, 40215].map((item) => ({ item, from: 3, count: 2, more: 1 })),
  { item: MOUNT_EXPERIENCE, from: 3, count: 1750, more: 0 },
  ...[40051, 40052, 40053, 40054, 40055].map((item) => ({ item, from: 5, count: 8, more: 0 })),
  { item: METHOD_PAGE, from: 5, count: 30, more: 2 },
  { item: KIN_BLOOD, from: 5, count: 3, more: 1 },
  { item: WING_EXPERIENCE, from: 6, count: 1750, more: 0 },
  { item: PHOENIX_FEATHER, from: 7, count: 3, more: 1 },
];

/** Role level at the end of each chapter, for a player who pays nothing. */
const reached = [14, 24, 33, 44, 55, 65, 76, 86, 95];
export const chapterAt = (roleLevel: number) => 1 + reached.filter((last) => roleLevel > last).length;

/** A share is a tenth of what the idle chest brings of a material in a day. The rewards of modes are based on it. */
export function shareIn(chapter: number, item: number): number {
  const { from, count, more } = finds.find((one) => one.item === item)!;
  return Math.round(2.4 * (count + more * Math.max(0, chapter - from)));
}

// --- the realm

export const realm = {
  /** What a step gives: the levels take turns, and each further level gives more. */
  steps: [
    { attribute: LIFE, first: 80, more: 8 },
    { attribute: ATTACK, first: 3, more: 0.3 },
    { attribute: DEFENCE, first: 1, more: 0.15 },
  ],
  stepCost: (level: number) => 10 * Math.ceil(1 + 2.6 * level ** 1.53),
  /** Pills for a breakthrough. Eight of them lead to the next stage; the first stage is 0. */
  pills: (stage: number) => (stage < 6 ? 1 + Math.floor(stage / 2) : 4 * stage - 18),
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

/** The body: the price of its next level, and what that gives. */
export const refining = {
  /** Realm level that a quench needs. */
  realm: (body: number) => 12 + 7 * (body - 1),
  gold: (body: number) => 20000 * body,
  /** Ten-thousandths; a failure adds to the chance and to the will, and with a full bar the next quench succeeds. */
  chance: (body: number) => 5000 - 200 * body,
  retry: 1000,
  will: 20,
  sets: (body: number) => Math.round(40 * body ** 1.2),
  /** Damage bonus. */
  damage: 80,
};

// --- equipment

/** The attribute that each slot raises. */
export const slotAttributes = [ATTACK, LIFE, DEFENCE, RECOVERY, ATTACK, LIFE, DEFENCE, RECOVERY] as const;

export const equipment = {
  grades: 20,
  /** Quality levels at which new pieces begin. */
  rarities: [0, 4, 11, 21, 34],
  rarityWeights: [400, 360, 180, 55, 5],
  playerLevel: (grade: number) => 10 * (grade - 1) + 1,

  /** Sets of the slot's attribute: of the piece itself, and more with each level of enhancing. */
  base: (grade: number) => 10 * grade,
  growth: (grade: number) => 0.25 + 0.2 * grade,
  /** Meant to take all of a player's gold: beasts, breakthroughs and souls give more, but cost only their own goods. */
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

  /** Sets of all four attributes that a master stage gives, by kind: enhancing, souls, stars. */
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
/** Above each of these role levels, chests hold gems that are one level higher. */
const gemSteps = [34, 50, 61, 70, 79, 89, 98, 106];
export const gemLevel = (roleLevel: number) => 1 + gemSteps.filter((step) => roleLevel > step).length;
export const gemValue = ({ first, last }: (typeof gems)[number], level: number) =>
  Math.round(first + (last - first) * ((level - 1) / 20) ** 0.8);

// --- magic instruments

/** By quality: sets at star 0, and the draws of the same instrument that a star takes, times the star's number. */
const instrumentQualities: Record<number, { sets: number; draws: number }> = {
  3: { sets: 1, draws: 3.5 },
  4: { sets: 3, draws: 0.8 },
  5: { sets: 22, draws: 0.35 },
  6: { sets: 40, draws: 0.2 },
  8: { sets: 100, draws: 0.1 },
};
export const instrument = {
  stars: 18,
  sets: (quality: number, star: number) => instrumentQualities[quality].sets * (1 + 0.5 * star),
  draws: (quality: number, star: number) => Math.max(1, Math.ceil(instrumentQualities[quality].draws * star)),
  /** Essence that buys a draw of a chosen instrument, by quality. */
  essence: { 5: 1000, 6: 3000 },
};

/** Groups of the handbook, in their order: sets at level 0, and the diamonds of every third level. */
const [school, noble] = [
  { sets: 240, diamonds: 100 },
  { sets: 400, diamonds: 150 },
];
export const handbook = [
  { sets: 5, diamonds: 10 },
  { sets: 100, diamonds: 20 },
  ...[school, school, school, school, school],
  ...[noble, noble, noble, noble, noble],
  { sets: 600, diamonds: 150 },
];
export const handbookSets = (group: number, level: number) => handbook[group].sets * (1 + 0.12 * level);

// --- martial arts, counted from 0 on in each tier

/** A number between the first and the last one; `share`: 0 to 1. */
const between = (first: number, last: number, share: number) => first + (last - first) * share;

/** Sets that an art gives at a level, and the items that lead there. */
export const arts = {
  method: (index: number, level: number) => (2.5 + index / 3) * level,
  methodPages: (index: number, level: number) => 4 * (1 + index) + 2 * level,
  /** Realm level that teaches it. */
  methodRealm: (index: number) => 1 + 12 * index,

  technique: (index: number, level: number) => (3 + index / 2) * level,
  techniquePages: (index: number, level: number) =>
    Math.round(between(between(90, 240, index / 19), between(480, 1295, index / 19), (level - 2) / 18)),

  ultimate: (index: number, level: number) => (index < 6 ? 8 : 12) * level,
  ultimateNotes: (index: number, level: number) =>
    Math.round(index < 6 ? between(35, 85, (level - 2) / 7) : between(45, 105, (level - 2) / 7)),
  /** The stage whose first clearing brings its scroll. */
  ultimateStage: (index: number) => 18 + 5 * index,

  divine: (level: number) => 20 * level,
};

// --- beasts

/** By quality: sets of its own attribute that a star adds, and the weight of its soul. */
const beastQualities: Record<number, { star: number; soul: number }> = {
  4: { star: 60, soul: 64 },
  5: { star: 100, soul: 80 },
  6: { star: 160, soul: 100 },
};
export const beasts = {
  experience: (level: number) => 50 + 10 * level + level ** 2,

  /** Chance that a catch brings fragments of a beast, in thousandths, by quality; every tenth catch is better. */
  catches: { 4: 160, 5: 80, 6: 30 },
  tenthCatches: { 5: 250, 6: 125 },

  /** By star: the highest level, and the fragments that lead there. */
  levels: [30, 50, 70, 90, 110, 130],
  fragments: [0, 20, 40, 60, 90, 120],
  star: (quality: number) => beastQualities[quality].star,

  /** Raises that fill each of the five points, by stage. */
  soulRaises: [5, 10, 10, 15, 15, 15, 20, 20, 25, 25, 25],
  soulStones: (stage: number) => 5 * stage,
  /** What a raise of each point gives. */
  soul(quality: number, stage: number): [attribute: number, value: number][] {
    const life = beastQualities[quality].soul * Math.round(Math.sqrt(stage));
    const small = Math.round(life / 60);
    return [
      [LIFE, life],
      [ATTACK, Math.round(life / 25)],
      [1009, 2],
      [DEFENCE, small],
      [RECOVERY, small],
    ];
  },
};

// --- fashion

/** By quality: sets that a fashion gives, and the cloth that a star takes, times the star's number. */
const fashionQualities: Record<number, { sets: number; cloth: number }> = {
  4: { sets: 21, cloth: 40 },
  5: { sets: 42, cloth: 60 },
  6: { sets: 84, cloth: 100 },
  7: { sets: 168, cloth: 160 },
};
export const fashions = {
  stars: 10,
  /** Sets of life, attack and defence. */
  sets: (quality: number, star: number) => (4 / 3) * fashionQualities[quality].sets * (1 + 0.5 * star),
  cloth: (quality: number, star: number) => fashionQualities[quality].cloth * star,
  /** A star can also be paid with so many of the fashion's own item. */
  items: (star: number) => Math.ceil(star / 5),
  bond: (quality: number) => fashionQualities[quality].sets / 2,
};

// --- mounts and wings

export const rides = {
  levels: 500,
  /** Mounts and wings have their own kinds of experience. */
  experience: (level: number) => 1000 + 500 * (level - 2),
  mount: (level: number) => between(5.625, 7500, ((level - 2) / 498) ** 1.6),
  wing: (level: number) => between(9, 9000, ((level - 2) / 498) ** 1.45),

  pointLevels: 100,
  /** Ten-thousandths that a point gives, and the items for its next level; the first point costs double. */
  point: (level: number) => (level <= 50 ? 12 * level : 600 + 18 * (level - 50)),
  pointItems: (point: number, level: number) => (point === 1 ? 20 : 10) * Math.ceil(level / 10),
};

// --- the heroes who join: they cost pills that nobody else needs, and hardly any gold

export const joined = {
  qualities: [4, 5, 6],
  levels: 60,
  /** Big grades, of nine steps each. */
  grades: 11,
  steps: 9,
  awakenings: 11,
  /** What one of this quality has at level 1; each further level adds half of it, an awakening all of it. */
  born: (quality: number) => ({
    [LIFE]: 500 * (quality - 2),
    [ATTACK]: 50 * (quality - 2),
    [DEFENCE]: 25 * (quality - 2),
  }),
  coefficient: (level: number) => (level + 1) / 2,
  /** Pills for the next level, and for each step of the next big grade. */
  levelPills: (quality: number, level: number) => Math.ceil(((quality - 2) * level) / 8),
  gradePills: (quality: number, grade: number) => Math.ceil(((quality - 2) * (grade + 1)) / 4),
  pillGold: 200,
  awakeningGold: (awakening: number) => 5000 * awakening,
  /** Ten-thousandths that each adds to the protagonist in formation battles; an awakening adds a tenth of that. */
  support: (quality: number) => 50 * (quality - 2),
};

// --- not in the hero's attributes: things to collect for gold that is left over

export const artifacts = {
  /** At level 1, for flat attributes and for rates; each further level adds a tenth. */
  sets: (quality: number) => 10 * quality,
  rate: (quality: number) => 20 * quality,
  gold: (quality: number, level: number) => 1000 * quality * level ** 2,
  experience: (quality: number, level: number) => 100 * quality * level,
};

/** The weapon that only one hero can carry; `levels`: the highest level of each stage. */
export const ownWeapon = {
  levels: [20, 40, 60, 80],
  base: (stage: number) => 40 * (1 + stage),
  growth: (stage: number) => 2 * (1 + stage),
  essence: (level: number) => 10 + 2 * level,
  gold: (level: number) => 5000 * level,
};
