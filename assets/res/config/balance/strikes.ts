import type { Blow } from './blows';
import { bosses, worldBoss } from './bosses';
import { foes, guards, type Plan } from './foes';

/** A blow with its row in the table of skills, and with its timing. */
export interface Strike<Kind extends Blow = Blow> {
  /** Family, level, and the row that they make. */
  skillID: number;
  level: number;
  ID: number;
  blow: Kind;
  /** Milliseconds to the first one, and between two. */
  first: number;
  every: number;
  /** Only at a hero who is so near; 0: wherever it is. */
  within: number;
  /** It reaches other foes instead of heroes. */
  isAtFoes: boolean;
}

/** Foes with three blows strike one after another, at these ms, and then pause. */
const BEATS = [1500, 3700, 5900];
const GUARD_CLOCK = 8000;
/** A foe's first blow comes after this share of `every`. */
const FIRST = 0.5;

const strike = (skillID: number, blow: Blow, first: number, every: number, more: Partial<Strike> = {}): Strike => {
  const { level = 1 } = more;
  return { skillID, level, ID: 10 * skillID + level, blow, first, every, within: 0, isAtFoes: false, ...more };
};

// Families of blows, by who strikes them; `place` is 1 to 3.
export const foeBlow = (no: number) => 5100 + no;
/** What its blow does to other foes. */
export const blindBlow = (no: number) => 5150 + no;
export const guardBlow = (plan: Plan, place: number) => 5200 + 10 * Object.keys(guards).indexOf(plan) + place;
/** Level 2 is for the boss's fury. */
export const bossBlow = (chapter: number, place: number) => 5300 + 10 * chapter + place;

const ofFoes = foes.flatMap(({ blow, eliteBlow, every, within }, i) => {
  const its = blow ?? eliteBlow;
  if (!its) return [];
  const own = strike(foeBlow(i + 1), its, FIRST * every, every, { within });
  const isBlind = its.fire === 'sweep' && its.isBlind;
  return isBlind ? [own, strike(blindBlow(i + 1), its, own.first, every, { within, isAtFoes: true })] : own;
});

const ofGuardians = Object.entries(guards).flatMap(([plan, blows]) =>
  blows.map((blow, i) => strike(guardBlow(plan as Plan, i + 1), blow, BEATS[i]!, GUARD_CLOCK)),
);

const ofBosses = [...bosses, worldBoss].flatMap(({ calm, furious }, i) =>
  [calm, furious].flatMap(([clock, ...blows], turn) =>
    blows.map((blow, place) => strike(bossBlow(i + 1, place + 1), blow, BEATS[place]!, clock, { level: turn + 1 })),
  ),
);

export const strikes: readonly Strike[] = [...ofFoes, ...ofGuardians, ...ofBosses];

/** The blows that an emitter fires. */
export const strikesOf = <Kind extends Blow['fire']>(fire: Kind) =>
  strikes.filter(({ blow }) => blow.fire === fire) as Strike<Extract<Blow, { fire: Kind }>>[];
