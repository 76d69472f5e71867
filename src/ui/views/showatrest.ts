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
 * What was paid for always shows: what comes while the game loads or a battle runs waits for the role's next view, which
 * closes all popups.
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

/** At once, unless a battle runs: what was asked for before may come late. */
export function showAfterBattle(show: () => void): void {
  if (ask.isFighting()) showAtRest(show);
  else show();
}
