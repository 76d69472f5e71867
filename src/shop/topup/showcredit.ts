import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { wallTime } from '#engine/time/scheduler';
import { playerdata } from '#main/player/playerdata';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager, type ViewRecord } from '#ui/views/scenemanager';

const bus = eventmanager.getInstance();
const OUTSIDE: readonly number[] = [SYS_VIEW_ENUM.LOGIN, SYS_VIEW_ENUM.LOAD];

const isInGame = (view: ViewRecord | null) => !!view && !OUTSIDE.includes(view.sysData.sysID);

/**
 * What was paid for always shows: what comes while the game loads waits for the role's first view, which closes all
 * popups.
 */
export function showCredit(drops: readonly Drop[]): void {
  const show = () => tipsmanager.instance.showGetRewardTip(drops);
  if (isInGame(scenemanager.instance.getCurViewData())) {
    show();
    return;
  }
  const role = playerdata.instance.getRoleID();
  const id = bus.on(
    UI_EVT.CHANGE_VIEW,
    (view) => {
      if (!isInGame(view) || playerdata.instance.getRoleID() !== role) return;
      bus.off(id);
      wallTime.after(1, show);
    },
    drops,
  );
}
