import { UI_EVT } from '#data/events/eventdef';
import { type Arguments, type EventName, eventmanager } from '#data/events/eventmanager';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { audiomanager } from '#ui/sound/audiomanager';
import { systemmanager } from '#ui/systems/systemmanager';

/**
 * Called after the answer to each step of growth, once the changed records are there: shows the hero's new power,
 * updates red points and plays the sound. `event` is for screens that wait for more than the answer.
 */
export function grew<Name extends EventName>(sound: string | null, event?: Name, ...args: Arguments<Name>): void {
  const bus = eventmanager.getInstance();
  petcalculatemanager.instance.checkAttrTip();
  if (event) bus.emit(event, ...args);
  bus.emit(UI_EVT.UPDATE_RED_POINT);
  systemmanager.instance.dispathRedPoint();
  if (sound) audiomanager.instance.playEffect(sound);
}
