import { ask } from '#data/ask';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { dayOf } from '#data/tools/calendar';

/** Whether the player has looked at something today; his device remembers it. */
export class dailylook {
  constructor(readonly key: string) {}

  see(): void {
    localstoragemanager.instance.setItem(this.key, `${ask.serverTime()}`);
  }

  get isSeen(): boolean {
    return dayOf(Number(localstoragemanager.instance.getItem(this.key))) === dayOf(ask.serverTime());
  }
}
