import { ask } from '#data/ask';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { MysteryRecord } from '#net/link/protocol';

/** Seconds from one visit to the next, and how many wait at most. */
const INTERVAL = 7200;
const MOST = 12;

/** The wandering merchant: how many visits wait for the player, and what he offers. */
export class mysterymanager {
  static readonly instance = new mysterymanager();

  readonly #record = new ownedrecord((): MysteryRecord => ({ refreshTime: 0, number: 0, eventID: 0 }));

  setMysteryDB(record: MysteryRecord): void {
    this.#record.set(record);
  }
  updateMysteryDB(changes: Partial<MysteryRecord>): void {
    this.#record.update(changes);
  }
  getMysteryDB(): Readonly<MysteryRecord> {
    return this.#record.fields;
  }

  /** Those saved up, and one for every two hours since. */
  getCalMysteryNum(): number {
    const { refreshTime, number } = this.getMysteryDB();
    if (!refreshTime) return 0;
    const more = Math.floor((ask.serverTime() - refreshTime) / INTERVAL);
    return Math.min(MOST, number + Math.max(0, more));
  }

  getMysteryData(): Row<'activitymystery'> | undefined {
    return clientdb.instance.getData('activitymystery')?.[this.getMysteryDB().eventID];
  }

  isRedPoint(): boolean {
    return this.getCalMysteryNum() > 0;
  }
}
