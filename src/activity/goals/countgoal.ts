import { goBy, goodsIn, missionText } from '#ui/rewards/columns';
import { leaf } from '#ui/rewards/leads';
import type { Goal } from '#ui/rewards/progressrow';

/** A row that counts something. What it counts is in other columns, which differ. */
export interface CountRow {
  number_1: number;
  jump?: number;
}

/** The type of a mission that counts the other goals; it stands first. */
export const ALL = 2020;

/** The contents of a row that counts something. */
export const countGoal = (type: number, now: number, number: number, row: CountRow) =>
  ({
    lead: leaf('目标', number),
    title: missionText(type, number),
    progress: [now, number],
    goods: goodsIn(row),
    go: goBy(row.jump),
  }) satisfies Partial<Goal>;

/** First the mission that counts the others, then claimed rows, then the rest. */
export const inOrder = <Row extends CountRow & { type?: number }>(rows: Row[], isTaken: (row: Row) => boolean): Row[] =>
  rows.sort(
    (a, b) =>
      Number(b.type === ALL) - Number(a.type === ALL) ||
      Number(isTaken(b)) - Number(isTaken(a)) ||
      a.number_1 - b.number_1,
  );
