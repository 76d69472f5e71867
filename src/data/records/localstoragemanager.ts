import { ask } from '#data/ask';
import { basemanager } from '#data/records/basemanager';
import { storage } from '#engine/platform/storage';

/** Texts kept on the device for each role. */
export class localstoragemanager extends basemanager {
  static readonly instance = new localstoragemanager();

  setItem(key: string, value: string): void {
    storage.set(`${ask.roleID()}_${key}`, value);
  }

  /** Null when this role never wrote it. */
  getItem(key: string): string | null {
    return storage.get(`${ask.roleID()}_${key}`);
  }
}
