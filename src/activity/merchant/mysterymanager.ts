import { visitsAt } from '#activity/merchant/visits';
import { ask } from '#data/ask';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { MysteryRecord } from '#net/link/protocol';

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

  /** The visits in the record, and those that have been added since. */
  getCalMysteryNum(): number {
    const visits = this.getMysteryDB();
    return visits.refreshTime && visitsAt(ask.serverTime(), visits).number;
  }

  getMysteryData(): Row<'activitymystery'> | undefined {
    return clientdb.instance.getData('activitymystery')?.[this.getMysteryDB().eventID];
  }

  isRedPoint(): boolean {
    return this.getCalMysteryNum() > 0;
  }
}
