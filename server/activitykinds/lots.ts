// Random prizes of activities: their rows hold ids, counts and weights, each list as a text separated by ";".
import type { ActivityRows } from '#net/link/protocol';
import type { Goods } from '#server/base/role';
import { anyOf } from '#server/base/rules';
import { rows } from '#server/base/tables';

export type Lot = readonly [...Goods, weight: number];

const COLUMNS = ['awardid', 'awardNum', 'weight'];
const nameOf = (column: string, list: number | '') => `draw_dropid_${column}${list}`;

/** Columns with such lists; an activity may have several of them. */
export const lotColumns = (lots: readonly Lot[], list: number | '' = ''): Record<string, string> =>
  Object.fromEntries(COLUMNS.map((column, i) => [nameOf(column, list), lots.map((lot) => lot[i]).join(';')]));

/** Draws one of the prizes in these lists of an activity. */
export function drawLot(cases: ActivityRows, lists: readonly (number | '')[] = ['']): Goods {
  const lots = lists.flatMap((list) => {
    const [ids, counts, weights] = COLUMNS.map((column) => cases[nameOf(column, list)].value.split(';').map(Number));
    return ids.map((id: number, i: number): Lot => [id, counts[i], weights[i]]);
  });
  const [id, count] = anyOf(lots, ([, , weight]) => weight);
  return [id, count];
}

/** A text with the chance of each prize, one per line, the rarest last. */
export function chances(lots: readonly Lot[]): string {
  const sum = lots.reduce((total, [, , weight]) => total + weight, 0);
  const things = [...rows('item'), ...rows('equipstone')];
  return [...lots]
    .sort((a, b) => b[2] - a[2])
    .map(([id, count, weight]) => {
      const name = things.find((row) => row.ID === id)?.name;
      return `${name} ×${count}　${((100 * weight) / sum).toFixed(2)}%`;
    })
    .join('\n');
}

/** Entries that have nothing but a value. */
export const entries = (values: Record<string, string | number>): ActivityRows =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { value: String(value) }]));
