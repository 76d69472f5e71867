import { commondefine } from '#data/commondefine';
import type { FaqiGrid } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import type { Role } from '#server/base/role';
import { rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import type { Drop } from '#ui/goods/goods';

export const { ZHU, BEI } = commondefine.FAQI_TYPE;

export const NOT_ACTIVATED = -1;
/** Instruments of a new account, by kind; its plans begin with them. */
export const STARTERS: Record<number, number[]> = { [ZHU]: [233001, 233002, 233003], [BEI]: [233004, 233005] };

export const instruments = new Belongings<FaqiGrid>(
  () =>
    Object.fromEntries(
      Object.values(STARTERS)
        .flat()
        .map((protoId) => [protoId, { protoId, star: 0, prog: 0 }]),
    ),
  (role, changed) => role.push('Faqi', 'onUpdate', { grids: Object.values(changed) }),
);

const starRow = (protoId: number, star: number) =>
  rows('faqistarlv').find((row) => row.faqiID === protoId && row.faqiLv === star);

/** More of an instrument: progress towards its next star, or essence once it has them all. */
export function gain(role: Role, protoId: number, count = 1): Drop {
  const { invertItem, invertNum } = rowOf('faqi', { id: protoId }, 'common_game_config');
  const { star, prog = 0 } = instruments.of(role)[protoId] ?? { star: NOT_ACTIVATED };
  if (!starRow(protoId, star + 1)) {
    const [drop] = role.give([[invertItem, invertNum * count]]);
    return { ...drop, originalId: protoId };
  }
  instruments.put(role, protoId, { protoId, star, prog: prog + count });
  return { objectID: protoId, objectCount: count };
}

/** Raises its stars as far as its progress allows. Returns whether it has risen. */
export function starUp(role: Role, protoId: number): boolean {
  const { star, prog = 0 } = instruments.get(role, protoId);
  const next = starRow(protoId, star + 1);
  if (!next || prog < next.costNum) return false;
  instruments.change(role, protoId, { star: star + 1, prog: prog - next.costNum });
  starUp(role, protoId);
  return true;
}
