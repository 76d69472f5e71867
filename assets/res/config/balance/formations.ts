// Formation battles: who fights there, and what the modes pay.
import { bosses } from './bosses';
import { chapterAt, shareIn } from './curves';
import { foes } from './foes';
import { range } from './table';

// --- foes: rows of `pet` after these numbers. The stages' foes by number, the same as elites, the bosses by chapter

export const SMALL = 20_000;
export const ELITE = 20_100;
export const BOSS = 20_200;
/** The bosses of the formation copy. */
export const COPY = 10_140;

const FIRST = 1_000_000;
const COPIED = 900;

/** The row of `monster01` for a foe at a level; `readFoe` reads both from it. */
export const foeAt = (level: number, pet: number) =>
  FIRST + 1000 * level + (pet > SMALL ? pet - SMALL : COPIED + pet - COPY);

export function readFoe(ID: number): { ID: number; level: number; petID: number } {
  const kind = ID % 1000;
  return { ID, level: Math.floor((ID - FIRST) / 1000), petID: kind > COPIED ? COPY + kind - COPIED : SMALL + kind };
}

const of = (kind: number, count: number) => range(count).map((no) => kind + no);
/** All who can stand in formation battles. */
export const fighters = [
  ...of(COPY, 5),
  ...of(SMALL, foes.length),
  ...of(ELITE, foes.length),
  ...of(BOSS, bosses.length),
];

// --- teams

/** First and last number of the foes in a chapter's lands; from the sixth chapter on they come again. */
const casts = [
  [1, 6],
  [7, 12],
  [13, 18],
  [19, 23],
  [24, 28],
] as const;

/** Slots 1 to 6 as kinds a, b and c of a cast; capitals are elites. */
const shapes = ['ababab', 'bAa.c.', 'aBbcAa', 'aabbcc', 'cBa.b.', 'cAabBc'];

/** The foes in slots 1 to 6 of the `nth` team in a chapter's lands; 0 for an empty slot. */
export function teamAt(level: number, chapter: number, nth: number): number[] {
  const [first, last] = casts[(chapter - 1) % casts.length];
  const kindOf = (letter: string) => first + (((letter.charCodeAt(0) & 31) - 1 + 2 * nth) % (last - first + 1));
  return [...shapes[nth % shapes.length]].map((letter) => {
    if (letter === '.') return 0;
    return foeAt(level, (letter < 'a' ? ELITE : SMALL) + kindOf(letter));
  });
}

/** A chapter's boss, and two small ones in front of him. */
export function bossTeamAt(level: number, chapter: number): number[] {
  const [first, , third] = teamAt(level, chapter, 0);
  return [first, 0, third, 0, foeAt(level, BOSS + chapter), 0];
}

/** The same team as rows of `pet`, for battles that set the level. The leader goes to slot 5, where he is seen. */
export function armyOf(team: readonly number[]): number[] {
  const pets = team.map((id) => id && readFoe(id).petID);
  const leader = pets.indexOf(Math.max(...pets));
  [pets[4], pets[leader]] = [pets[leader], pets[4]];
  return pets;
}

// --- prizes

/** A share of a material for players of a level. */
export const share = (item: number, roleLevel: number): number => shareIn(chapterAt(roleLevel), item);
