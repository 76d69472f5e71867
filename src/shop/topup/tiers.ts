import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { playerdata } from '#main/player/playerdata';

/** A price for diamonds; `hasRecharge`: the bonus of the first purchase was used. */
export type Tier = Row<'topup'> & { hasRecharge: boolean };

const LISTED = 1;
const [UNLISTED, ONCE_MORE] = [1, 2];

/** All that is on offer, in its order. */
export function getTiers(): Tier[] {
  const bought = playerdata.instance.getVipDB().first ?? [];
  return clientdb.instance
    .rows('topup')
    .filter(({ os, sort, type }) => os === LISTED && sort && type !== UNLISTED)
    .map((row) => ({ ...row, hasRecharge: row.type === ONCE_MORE && bought.some((id) => Number(id) === row.ID) }))
    .sort((a, b) => a.sort - b.sort);
}
