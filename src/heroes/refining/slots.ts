import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { petmanager } from '#heroes/hero/petmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** The slot that the next raises fill; 0: all are full. */
    SEL_PET_POINT: [slot: number];
  }
}

/** The five elements that refine the body. */
export const SLOTS = [1, 2, 3, 4, 5] as const;

/** Price and effects of raising a slot, at the hero's body level. */
export const slotRow = (slot: number) =>
  clientdb.instance.getPointByLv(petmanager.instance.getOnePosPet()!.bodyLv)![slot];

/** How full a slot is, 0 to 1. */
export const fillOf = (slot: number) =>
  Math.min(1, (petmanager.instance.getOnePosPet()!.bodyInfo[slot] ?? 0) / slotRow(slot).times);

/** Chooses the slot for the next raises; a full one is refused. */
export function chooseSlot(slot: number): void {
  if (fillOf(slot) < 1) eventmanager.getInstance().emit(UI_EVT.SEL_PET_POINT, slot);
  else tipsmanager.instance.flyMsg(text(410024));
}
