import { ask } from '#data/ask';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { wallTime } from '#engine/time/scheduler';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager, type ViewRecord } from '#ui/views/scenemanager';

const { LOGIN, LOAD, GatherView, BATTLE } = SYS_VIEW_ENUM;
const BUSY: readonly number[] = [LOGIN, LOAD, GatherView, BATTLE];
const bus = eventmanager.getInstance();

const isAtRest = (view: ViewRecord | null) => !!view && !BUSY.includes(view.sysData.sysID);

/**
 * For popups that must not get lost, like rewards that were paid for. While the game loads or a battle runs, `show`
 * waits until this role's next view is open, because opening a view closes all popups.
 */
export function showAtRest(show: () => void): void {
  if (isAtRest(scenemanager.instance.getCurViewData())) {
    show();
    return;
  }
  const role = ask.roleID();
  const id = bus.on(
    UI_EVT.CHANGE_VIEW,
    (view) => {
      if (!isAtRest(view) || ask.roleID() !== role) return;
      bus.off(id);
      wallTime.after(1, show);
    },
    show,
  );
}

/** Calls `show` at once or, if a battle runs, after it: an answer may come when the battle has already begun. */
export function showAfterBattle(show: () => void): void {
  if (ask.isFighting()) showAtRest(show);
  else show();
}
