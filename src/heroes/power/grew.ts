import { UI_EVT } from '#data/events/eventdef';
import { type Arguments, type EventName, eventmanager } from '#data/events/eventmanager';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { audiomanager } from '#ui/sound/audiomanager';
import { systemmanager } from '#ui/systems/systemmanager';

/**
 * What follows the answer to every step of growth, once the changed records are there: the hero's new power, the
 * event that the step's screens wait for unless the answer itself is enough, red points and the sound.
 */
export function grew<Name extends EventName>(sound: string | null, event?: Name, ...args: Arguments<Name>): void {
  const bus = eventmanager.getInstance();
  petcalculatemanager.instance.checkAttrTip();
  if (event) bus.emit(event, ...args);
  bus.emit(UI_EVT.UPDATE_RED_POINT);
  systemmanager.instance.dispathRedPoint();
  if (sound) audiomanager.instance.playEffect(sound);
}
