import { activitymamanager } from '#activity/running/activitymamanager';
import { sdkmanager } from '#channel/sdkmanager';
import { commondefine } from '#data/commondefine';
import { text } from '#data/text';
import { Server } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** If the player has opened the game through a link with coupons, he gets them, once. */
export function toRewardCoupons(): void {
  const launch = sdkmanager.instance.getLauncherData() as { query?: { act?: string | null } } | undefined;
  const activity = activitymamanager.instance.getActivityActID(commondefine.ACTIVITY_TP.Activity_604);
  if (launch?.query?.act !== 'coupons' || activity === null) return;
  if (activitymamanager.instance.getActivityDB()[activity]?.[1]) {
    tipsmanager.instance.flyMsg(text(400672));
    return;
  }
  // Without a connection it tries again when the player returns to the game.
  if (Server.ActivityDaily.takeCouponsEnterReward(activity, 1)) launch.query.act = null;
}
