import type { GiftRecord } from '#net/link/protocol';
import type { Deed } from '#server/activitykinds/calendar';
import { Belongings } from '#server/base/belongings';
import type { Role } from '#server/base/role';

/** What a role did in each activity, by its id. */
export const deeds = new Belongings<Deed>(
  () => ({}),
  (role) => role.push('ActivityDaily', 'onUpdateDailyDB', { activityDB: deeds.of(role) }),
);

/** What a role has bought there: as a rule in `package`, how often by the packs' numbers. */
export const purchases = new Belongings<Deed>(
  () => ({}),
  (role) => role.push('ActivityDaily', 'onUpdateDailyDB', { topupDB: purchases.of(role) }),
);

/** How far a role is with the goals of themes: `v` of each row, and in `s` 2 once it is claimed. */
export const themeGoals = new Belongings<Record<string, { v: number; s: number }>>(
  () => ({}),
  (role) => role.push('ActivityDaily', 'onUpdateDailyDB', { themeDB: themeGoals.of(role) }),
);

/** Gift packs that a role can buy for a while, by their rows in `giftPack`: those that its victories bring. */
export const gifts: Belongings<GiftRecord> = new Belongings(() => ({}), tellGifts, tellGifts);

function tellGifts(role: Role): void {
  role.push('ActivityDaily', 'onUpdateDailyDB', { limitedDB: gifts.of(role) });
}

/** The same for those that come once only. */
export const onceGifts: Belongings<GiftRecord> = new Belongings(() => ({}), tellOnceGifts, tellOnceGifts);

function tellOnceGifts(role: Role): void {
  role.push('ActivityDaily', 'onUpdateDailyDB', { limitedOnceDB: onceGifts.of(role) });
}
