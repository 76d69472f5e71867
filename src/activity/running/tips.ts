import { kindOf } from '#activity/running/kinds';
import type { ActivityControlRecord } from '#net/link/protocol';
import type { Own } from '#ui/popups/named';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const tips = {
  /** Opens the popup of an activity, or its page in the hub. */
  showActivityTipByTP(activity: ActivityControlRecord): void {
    const opens = kindOf(activity.tp)?.opens;
    if (opens) opens(activity);
    else scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.DAILY_ACTIVITY, { ...activity });
  },
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
