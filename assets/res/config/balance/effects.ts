/** An effect's kind (`groupID`) and its parameters 1, 2, 3 ... */
export type Effect = readonly [kind: number, ...params: (number | string)[]];

export interface Buff {
  id: number;
  name: string;
  /** What a second one does: 0 rises, 1 the higher wins, 2 replaces, 3 the first stays, 4 side by side. */
  rule: number;
  /** 2: an ailment. */
  category: number;
  /** Milliseconds, of all levels or of each; -1: the whole battle, 0: at once. */
  time: number | readonly number[];
  /** The effects of each level. */
  levels: readonly (readonly Effect[])[];
  /** At most so many side by side. */
  most?: number;
  /** The buff that comes right after each level. */
  next?: (level: number) => string;
}

export const [BEST, REPLACES, STAYS, BESIDE] = [1, 2, 3, 4];
export const [BOON, AILMENT] = [1, 2];

// Effects, with what their parameters mean here.

/** An attribute for as long as the buff lasts. */
export const attribute = (id: number, value: number): Effect => [1, id, value, value, 1];
export const stun: Effect = [2, 1];
/** Who falls gets up once: a spark of life stays, and what comes after the buff heals. */
export const rescue: Effect = [7, 10_000, 1, 1, 1, 0, 1, 1];
/** A share of the life, once. */
export const heal = (share: number): Effect => [5, 1, share, 0, 999_999];
/** A share of the source's attack, again and again; `atOnce` 1: also at the start. */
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
