/** An effect's kind (`groupID`) and its parameters 1, 2, 3 ... */
export type Effect = readonly [kind: number, ...params: (number | string)[]];

export interface Buff {
  id: number;
  name: string;
  /** If it comes again: 0 its level rises, 1 the higher one counts, 2 the new one, 3 the first one, 4 both. */
  rule: number;
  /** 1: it helps, 2: it harms. */
  category: number;
  /** Milliseconds, of all levels or of each; -1: the whole battle, 0: at once. */
  time: number | readonly number[];
  /** The effects of each level. */
  levels: readonly (readonly Effect[])[];
  /** How many can count at the same time. */
  most?: number;
  /** The buff that follows when this one ends, by level. */
  next?: (level: number) => string;
}

export const [BEST, REPLACES, STAYS, BESIDE] = [1, 2, 3, 4];
export const [BOON, AILMENT] = [1, 2];

// Common effects, with names for their parameters.

/** An attribute for as long as the buff lasts. */
export const attribute = (id: number, value: number): Effect => [1, id, value, value, 1];
export const stun: Effect = [2, 1];
/** After a deadly blow the hero lives on once, with very little life; the buff that follows heals him. */
export const rescue: Effect = [7, 10_000, 1, 1, 1, 0, 1, 1];
/** Heals a share of the life, once. */
export const heal = (share: number): Effect => [5, 1, share, 0, 999_999];
/** Damage by a share of the source's attack in each `period`; `atOnce` 1: also at the start. */
export const burn = (share: number, period: number, atOnce: number): Effect => [
  6,
  0,
  3,
  share,
  0,
  0,
  0,
  0,
  atOnce,
  period,
];
export const immunity = (code: number, chance = 10_000): Effect => [10, code, chance];

export const levels = <T>(values: readonly T[], effect: (value: T) => Effect) => values.map((value) => [effect(value)]);

export const buff = (
  id: number,
  name: string,
  rule: number,
  category: number,
  time: Buff['time'],
  effects: Buff['levels'],
  more: Partial<Buff> = {},
): Buff => ({ id, name, rule, category, time, levels: effects, ...more });
