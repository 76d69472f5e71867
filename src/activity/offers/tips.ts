import { commondefine } from '#data/commondefine';
import type { ActivityControlRecord } from '#net/link/protocol';
import { type Own, takes } from '#ui/popups/named';
import { openPath } from '#ui/popups/opentip';

const { Activity_23: GIFTS, Activity_34: GIFTS_ONCE } = commondefine.ACTIVITY_TP;

/** Returns the activity of this kind if it has packs for sale; `register.ts` sets it. */
export const limitedGifts = { onSale: (_tp: number): ActivityControlRecord | null => null };

/** Opens the popup below the others, so that it doesn't cover rewards. False: there is nothing to buy. */
function showGifts(path: string, tp: number, given?: ActivityControlRecord): boolean {
  const activity = limitedGifts.onSale(tp);
  if (activity) openPath(path, given ?? activity, undefined, 0);
  return activity !== null;
}

const tips = {
  showFirstGifTip: takes('prefab/activity/firstgiftip'),
  showDailyRechargeTip: takes('prefab/activity/dailyrechargetip'),
  showPetGiftTip: takes('prefab/activity/petgiftip'),
  showDiscountsGiftTip: takes('prefab/activity/discountsgifttip'),
  showRechargeagaintip: takes('prefab/activity/rechargeagaintip'),
  showLimitGift: () => showGifts('prefab/activity/limitgift', GIFTS),
  showLimitGiftOneTip: (activity?: ActivityControlRecord) =>
    showGifts('prefab/activity/activitytip34', GIFTS_ONCE, activity),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
