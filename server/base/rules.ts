// What the requests of the modules have in common.
import type { Rows, Setting } from '#data/tables/rows';
import { costs } from '#data/tools/costs';
import { Refusal } from '#server/base/refusal';
import type { Goods, Role } from '#server/base/role';
import { rows, setting } from '#server/base/tables';

/** Refuses a request unless this is so. */
export function demand(isSo: unknown, code: string): asserts isSo {
  if (!isSo) throw new Refusal(code);
}

/** The row with these values; without one the request is refused, as a rule because the top is reached. */
export function rowOf<Name extends keyof Rows>(table: Name, values: Partial<Rows[Name]>, code: string): Rows[Name] {
  const wanted = Object.entries(values) as [keyof Rows[Name], unknown][];
  const row = rows(table).find((one) => wanted.every(([column, value]) => one[column] === value));
  demand(row, code);
  return row;
}

/** Whether the role's level opens something: a row of `systemopen`, or the setting that tells the level. */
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

/** What a row's pairs of columns ask for: `price(row, 'costId#', 'costNum#')`, `#` standing for 1, 2 ... */
export function price(row: object, id: string, count: string): Goods[] {
  return costs(row, id, count, 10).map(({ itemId, need }) => [itemId, need]);
}

/** Goods whose ids and counts stand in two lists, so many times. */
export function listed(ids: readonly number[], counts: readonly number[], times = 1): Goods[] {
  return ids.map((id, i) => [id, Math.floor(counts[i] * times)]);
}

/** The other way round: goods in such columns of a row. */
export function columns(goods: readonly Goods[], id: string, count: string): Record<string, number> {
  const cells = goods.flatMap(([itemId, need], i) => [
    [id.replace('#', `${i + 1}`), itemId],
    [count.replace('#', `${i + 1}`), need],
  ]);
  return Object.fromEntries(cells);
}

/** A list of ids that the player sent, each once. */
export function idsIn(list: unknown): number[] {
  demand(Array.isArray(list) && list.length > 0 && list.every(Number.isInteger), 'common_game_praram');
  return [...new Set(list as number[])];
}

/** Takes a step so many times, or as often as it can be taken; a first step that is refused refuses the request. */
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

/** Whether something of this chance happens, in ten-thousandths. */
export function happens(chance: number): boolean {
  return Math.random() * 10_000 < chance;
}

export type Span = readonly [from: number, to: number];
export const between = ([from, to]: Span): number => from + Math.random() * (to - from);

/** One of them by chance, some likelier than others. */
export function anyOf<T>(list: readonly T[], weightOf: (one: T) => number = () => 1): T {
  let left = Math.random() * list.reduce((sum, one) => sum + weightOf(one), 0);
  return list.find((one) => {
    left -= weightOf(one);
    return left < 0;
  })!;
}

/** One thing of a row of `reward`, by weight, among those that fit. */
export function drawn(id: number, fits: (thing: number) => boolean = () => true): Goods {
  const row = rowOf('reward', { ID: id }, 'common_game_config');
  const goods = (['item', 'pet', 'equip', 'holy'] as const).flatMap((kind) =>
    row[kind].map((thing, i): Goods => [thing, row[`${kind}Num`][i]]),
  );
  return anyOf(goods, (one) => (fits(one[0]) ? row.weight[goods.indexOf(one)] : 0));
}
