import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { wallTime } from '#engine/time/scheduler';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const bus = eventmanager.getInstance();

/** What was paid for always shows: what comes while the game loads waits for the first view, which closes all popups. */
export function showCredit(drops: readonly Drop[]): void {
  const show = () => tipsmanager.instance.showGetRewardTip(drops);
  const view = scenemanager.instance.getCurViewData()?.sysData.sysID;
  if (view && view !== SYS_VIEW_ENUM.LOAD) {
    show();
    return;
  }
  const id = bus.on(
    UI_EVT.CHANGE_VIEW,
    () => {
      bus.off(id);
      wallTime.after(1, show);
    },
    drops,
  );
}
