import type { Row } from '#data/tables/tables';
import type { FashionRecord } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import type { Role } from '#server/base/role';
import { rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';

/** Everybody has the default fashions; they need no record. */
export const fashions = new Belongings<FashionRecord>(
  () => ({}),
  (role, changed) => role.push('Fashion', 'onUpdateFashionDB', Object.values(changed)),
);

export const fashionRow = (ID: number) => rowOf('fashion', { ID }, 'common_game_praram');
export const isActive = (role: Role, id: number) => !!fashionRow(id).activeType || !!fashions.of(role)[id];

/** Whether a role has the fashion that this item brings. */
export const ownsFashion = (role: Role, item: number): boolean =>
  rows('fashion').some(({ ID, costItem }) => costItem === item && !!fashions.of(role)[ID]);

export function activate(role: Role, fashionId: number): void {
  fashions.put(role, fashionId, { fashionId, star: 0, isActive: 1, isUse: 0 });
}

/** Puts it on; what was worn in its place comes off. */
export function wear(role: Role, id: number): void {
  const { type1, type2 } = fashionRow(id);
  const isInPlace = (row: Row<'fashion'>) => row.type1 === type1 && row.type2 === type2;
  const worn = Object.values(fashions.of(role)).find((one) => one.isUse && isInPlace(fashionRow(one.fashionId)));
  if (worn) fashions.change(role, worn.fashionId, { isUse: 0 });
  fashions.change(role, id, { isUse: 1 });
}

/** Gives a role fashions and puts them on. */
export function dress(role: Role, ids: readonly number[]): void {
  for (const id of ids) {
    activate(role, id);
    wear(role, id);
  }
}
