// Helpers for the requests of all modules.
import type { Rows, Setting } from '#data/tables/rows';
import { costs } from '#data/tools/costs';
import { Refusal } from '#server/base/refusal';
import type { Goods, Role } from '#server/base/role';
import { rows, setting } from '#server/base/tables';

/** Refuses the request unless the condition holds. */
export function demand(isSo: unknown, code: string): asserts isSo {
  if (!isSo) throw new Refusal(code);
}

/** The row with these values. Without one the request is refused: usually the highest level is reached. */
export function rowOf<Name extends keyof Rows>(table: Name, values: Partial<Rows[Name]>, code: string): Rows[Name] {
  const wanted = Object.entries(values) as [keyof Rows[Name], unknown][];
  const row = rows(table).find((one) => wanted.every(([column, value]) => one[column] === value));
  demand(row, code);
  return row;
}

/** Whether the role's level is high enough. `gate`: a row of `systemopen`, or a setting that holds the level. */
export function isOpen(role: Role, gate: number | Setting): boolean {
  const isSetting = typeof gate === 'string';
  const level = isSetting ? setting(gate) : rowOf('systemopen', { ID: gate }, 'common_game_config').playerLv;
  return role.record.level >= level;
}

export function demandLevel(role: Role, level: number): void {
  demand(role.record.level >= level, 'role_common_level');
}

export function demandOpen(role: Role, gate: number | Setting): void {
  demand(isOpen(role, gate), 'role_common_level');
}

/** Goods from pairs of columns of a row: `price(row, 'costId#', 'costNum#')`, `#` standing for 1, 2 ... */
export function price(row: object, id: string, count: string): Goods[] {
  return costs(row, id, count, 10).map(({ itemId, need }) => [itemId, need]);
}

/** Goods from a list of ids and a list of counts; the counts are multiplied by `times`. */
export function listed(ids: readonly number[], counts: readonly number[], times = 1): Goods[] {
  return ids.map((id, i) => [id, Math.floor(counts[i] * times)]);
}

/** The reverse of `price`: writes goods into such pairs of columns. */
export function columns(goods: readonly Goods[], id: string, count: string): Record<string, number> {
  const cells = goods.flatMap(([itemId, need], i) => [
    [id.replace('#', `${i + 1}`), itemId],
    [count.replace('#', `${i + 1}`), need],
  ]);
  return Object.fromEntries(cells);
}

/** Checks a list of ids that a client sent, and leaves out repeated ones. */
export function idsIn(list: unknown): number[] {
  demand(Array.isArray(list) && list.length > 0 && list.every(Number.isInteger), 'common_game_praram');
  return [...new Set(list as number[])];
}

/** Takes a step `times` times, or until it is refused. If the first step is refused, so is the request. */
export function repeat(times: number, step: () => void): void {
  demand(times > 0, 'common_game_praram');
  for (let done = 0; done < times; done++) {
    try {
      step();
    } catch (error) {
      if (done > 0 && error instanceof Refusal) return;
      throw error;
    }
  }
}

/** True with this chance, in ten-thousandths. */
export function happens(chance: number): boolean {
  return Math.random() * 10_000 < chance;
}

export type Span = readonly [from: number, to: number];
export const between = ([from, to]: Span): number => from + Math.random() * (to - from);

/** A random entry, by weight. */
export function anyOf<T>(list: readonly T[], weightOf: (one: T) => number = () => 1): T {
  let left = Math.random() * list.reduce((sum, one) => sum + weightOf(one), 0);
  return list.find((one) => {
    left -= weightOf(one);
    return left < 0;
  })!;
}

/** Random goods from a row of `reward`, by weight, among those that fit. */
export function drawn(id: number, fits: (thing: number) => boolean = () => true): Goods {
  const row = rowOf('reward', { ID: id }, 'common_game_config');
  const goods = (['item', 'pet', 'equip', 'holy'] as const).flatMap((kind) =>
    row[kind].map((thing, i): Goods => [thing, row[`${kind}Num`][i]]),
  );
  return anyOf(goods, (one) => (fits(one[0]) ? row.weight[goods.indexOf(one)] : 0));
}
