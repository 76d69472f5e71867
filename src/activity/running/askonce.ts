import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';

const asked = new Set<number>();
// After a reconnect it may ask again, because answers may have been lost.
eventmanager.getInstance().on(UI_EVT.LOAD_ENTER_GAME, () => asked.clear(), asked);

/** For records that the servers only send on request: asks once, however often the red point is checked. */
export function askOnce(activity: number, send: () => boolean): void {
  if (!asked.has(activity) && send()) asked.add(activity);
}
