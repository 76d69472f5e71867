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

/** For 30 days, to the end of the last one, or -1 for ever. */
export function holdsCard(role: Role): boolean {
  const { remainDay = 0, buyDay = 0 } = vip.of(role).privilege ?? {};
  return remainDay < 0 || dayOf(role.world.now()) <= dayOf(buyDay) + remainDay;
}

/** Only the card for ever spares its holder the adverts. */
export const isSparedAdverts = (role: Role): boolean => vip.of(role).privilege?.remainDay === -1;

/** How much a card gives of a kind. */
const given = (kind: PRIVILEGE) => rows('privilege').find(({ privilege }) => privilege === kind)?.param ?? 0;

/** The same for this role; 0 without one. */
export const privilegeOf = (role: Role, kind: PRIVILEGE): number => (holdsCard(role) ? given(kind) : 0);

/** What it gives each day, for all its days after that one and up to today. */
export function privilegeSince(role: Role, day: number, kind: PRIVILEGE): number {
  const { remainDay = 0, buyDay = 0 } = vip.of(role).privilege ?? {};
  const [bought, today] = [dayOf(buyDay), dayOf(role.world.now())];
  const last = remainDay < 0 ? today : Math.min(today, bought + remainDay);
  return given(kind) * Math.max(0, last - Math.max(bought, day));
}
