import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';

const asked = new Set<number>();
// A lost link may have taken the answers with it.
eventmanager.getInstance().on(UI_EVT.LOAD_ENTER_GAME, () => asked.clear(), asked);

/** For records that come only when asked for: one question an activity, however often its red point is looked at. */
export function askOnce(activity: number, send: () => boolean): void {
  if (!asked.has(activity) && send()) asked.add(activity);
}
