import { UI_EVT } from '#data/events/eventdef';
import { type Arguments, eventmanager } from '#data/events/eventmanager';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { audiomanager } from '#ui/sound/audiomanager';
import { systemmanager } from '#ui/systems/systemmanager';

/**
 * What follows the answer to every step of growth, once the changed records are there: the hero's new power, the
 * event that the step's screens wait for, red points and the sound.
 */
export function grew<Name extends string>(sound: string | null, event: Name, ...args: Arguments<Name>): void {
  const bus = eventmanager.getInstance();
  petcalculatemanager.instance.checkAttrTip();
  bus.emit(event, ...args);
  bus.emit(UI_EVT.UPDATE_RED_POINT);
  systemmanager.instance.dispathRedPoint();
  if (sound) audiomanager.instance.playEffect(sound);
}
