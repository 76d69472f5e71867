import type { GiftRecord } from '#net/link/protocol';
import type { Deed } from '#server/activitykinds/calendar';
import { Belongings } from '#server/base/belongings';
import type { Role } from '#server/base/role';

/** What a role did in each activity, by its id. */
export const deeds = new Belongings<Deed>(
  () => ({}),
  (role) => role.push('ActivityDaily', 'onUpdateDailyDB', { activityDB: deeds.of(role) }),
);

/** What a role has bought in each activity: usually `package`, which counts purchases by the packs' numbers. */
export const purchases = new Belongings<Deed>(
  () => ({}),
  (role) => role.push('ActivityDaily', 'onUpdateDailyDB', { topupDB: purchases.of(role) }),
);

/** A role's progress with the goals of themes, by row: `v` is the count; `s` is 2 once the reward was taken. */
export const themeGoals = new Belongings<Record<string, { v: number; s: number }>>(
  () => ({}),
  (role) => role.push('ActivityDaily', 'onUpdateDailyDB', { themeDB: themeGoals.of(role) }),
);

/** Gift packs that a role can buy for a while, by their rows in `giftPack`: those that its victories bring. */
export const gifts: Belongings<GiftRecord> = new Belongings(() => ({}), tellGifts, tellGifts);

function tellGifts(role: Role): void {
  role.push('ActivityDaily', 'onUpdateDailyDB', { limitedDB: gifts.of(role) });
}

/** The same for packs that are offered only once. */
export const onceGifts: Belongings<GiftRecord> = new Belongings(() => ({}), tellOnceGifts, tellOnceGifts);

function tellOnceGifts(role: Role): void {
  role.push('ActivityDaily', 'onUpdateDailyDB', { limitedOnceDB: onceGifts.of(role) });
}
