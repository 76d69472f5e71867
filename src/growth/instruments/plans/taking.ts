import { text } from '#data/text';
import type { faqidata } from '#growth/instruments/faqidata';
import { faqimanager } from '#growth/instruments/faqimanager';
import { Server } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** Text on the button of a new instrument. */
export const ACTIVATE = 433015;

const instruments = faqimanager.instance;

/** Takes an instrument out of its slot. The last one of its kind stays, and the player is told why. */
export function takeDown({ baseID, faqiType, pos }: faqidata): boolean {
  const held = Object.values(instruments.getFaQiByType(faqiType)).filter((id) => id > 0);
  if (held.length <= 1) {
    tipsmanager.instance.refuse(text(433009));
    return false;
  }
  return Server.Faqi.modifySlot(baseID, pos);
}
