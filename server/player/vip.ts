// What roles have paid for: VIP experience, first purchases and the privilege card.
import type { PRIVILEGE } from '#data/commondefine';
import type { Rows } from '#data/tables/rows';
import { dayOf } from '#data/tools/calendar';
import type { VipRecord } from '#net/link/protocol';
import { Progress } from '#server/base/progress';
import type { Role } from '#server/base/role';
import { rows } from '#server/base/tables';

export const vip = new Progress<VipRecord>(
  () => ({ vipExp: 0, first: [], privilege: {} }),
  (role, record) => role.push('Player', 'onUpdateVipDB', record),
);

/** The row of the role's VIP level, with all that it allows. */
export function vipRights(role: Role): Rows['vip'] {
  return rows('vip').findLast(({ exp }) => exp <= vip.of(role).vipExp)!;
}

/** Whether the privilege card is valid: to the end of its last day, or for ever if `remainDay` is -1. */
export function holdsCard(role: Role): boolean {
  const { remainDay = 0, buyDay = 0 } = vip.of(role).privilege ?? {};
  return remainDay < 0 || dayOf(role.world.now()) <= dayOf(buyDay) + remainDay;
}

/** Only the permanent card removes adverts. */
export const isSparedAdverts = (role: Role): boolean => vip.of(role).privilege?.remainDay === -1;

/** What a card gives of a privilege. */
const given = (kind: PRIVILEGE) => rows('privilege').find(({ privilege }) => privilege === kind)?.param ?? 0;

/** What the role has of a privilege now; 0 without a card. */
export const privilegeOf = (role: Role, kind: PRIVILEGE): number => (holdsCard(role) ? given(kind) : 0);

/** The sum of a daily privilege for all days after `day` on which the role had the card, up to today. */
export function privilegeSince(role: Role, day: number, kind: PRIVILEGE): number {
  const { remainDay = 0, buyDay = 0 } = vip.of(role).privilege ?? {};
  const [bought, today] = [dayOf(buyDay), dayOf(role.world.now())];
  const last = remainDay < 0 ? today : Math.min(today, bought + remainDay);
  return given(kind) * Math.max(0, last - Math.max(bought, day));
}
