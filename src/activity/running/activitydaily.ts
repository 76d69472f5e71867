import { activitycontrol } from '#activity/running/activitycontrol';
import { ask } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { ownedrecord } from '#data/records/ownedrecord';
import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import type { ActivityControlRecord, ActivityDailyRecord, ActivityRows, GiftRecord } from '#net/link/protocol';

const { Activity_23: GIFTS, Activity_34: GIFTS_ONCE } = commondefine.ACTIVITY_TP;

/** What the player did in the activities, and the gifts that are for sale. */
export class activitydaily extends activitycontrol {
  readonly #daily = new ownedrecord((): ActivityDailyRecord => ({}));
  /** Above 0 a popup with gifts waits to be shown; the popup sets it to 0. */
  limitedTip = 1;
  limitedOneTip = 1;

  constructor() {
    super();
    onRoleEnd(() => {
      this.limitedTip = this.limitedOneTip = 1;
    });
  }

  /** Replaces the whole record. */
  setDailyDB(record: ActivityDailyRecord): void {
    this.#take(record, () => this.#daily.set(record));
  }
  /** Replaces only the members in `changes`, each as a whole. */
  setData(changes: ActivityDailyRecord): void {
    this.#take(changes, () => this.#daily.update(changes));
  }
  #take({ limitedDB, limitedOnceDB }: ActivityDailyRecord, keep: () => void): void {
    if (limitedDB) this.limitedTip += newGifts(this.#daily.fields.limitedDB, limitedDB);
    keep();
    const bus = eventmanager.getInstance();
    if (limitedOnceDB) bus.emit(NET_EVT.ACTIVITY_LIMIT_ONCE_GIFT_REFRESH);
    if (limitedDB) bus.emit(NET_EVT.ACTIVITY_LIMIT_GIFT_REFRESH);
  }

  getActivityDB(): ActivityRows {
    return this.#daily.fields.activityDB ?? {};
  }
  getTopupDB(): ActivityRows {
    return this.#daily.fields.topupDB ?? {};
  }
  /** Packs bought in an activity, by row. */
  packsBought(id: number): Record<string, number> {
    return this.getTopupDB()[id]?.package ?? {};
  }
  getThemeDB(): NonNullable<ActivityDailyRecord['themeDB']> {
    return this.#daily.fields.themeDB ?? {};
  }
  getMonthDB(): NonNullable<ActivityDailyRecord['monthDB']> {
    return this.#daily.fields.monthDB ?? {};
  }
  getActVipDB(): ActivityDailyRecord['actVipDB'] {
    return this.#daily.fields.actVipDB;
  }
  getGoldMineDB(): ActivityDailyRecord['goldMineDB'] {
    return this.#daily.fields.goldMineDB;
  }
  getFundDB(id: number): unknown {
    return this.getActivityDB()[id]?.fundRebate;
  }
  /** A month card or super card pays. */
  isActiveMonth(): boolean {
    return Object.values(this.getMonthDB()).some(({ actDay }) => actDay > 0);
  }

  // --- gifts

  /** Packs that can be bought, by their id in `giftPack`. */
  getLimitedDB(): (GiftRecord & { id: number })[] {
    const packs = Object.entries(this.#daily.fields.limitedDB ?? {}).map(([id, gift]) => ({ ...gift, id: Number(id) }));
    return packs.filter(({ id, num, time }) => {
      const pack = clientdb.instance.getGiftRewardByGiftPack(id);
      // A pack without `stayTimes` stays until the servers remove it.
      return num > 0 && !!pack && (pack.stayTimes ?? Number.POSITIVE_INFINITY) > ask.serverTime() - time;
    });
  }

  /** Packs of the first activity with gifts that come only once, as far as some are left. */
  getLimitedOnceDB(): (GiftRecord & { giftId: number })[] {
    const left = this.#daily.fields.limitedOnceDB ?? {};
    const rows: { giftId: number }[] = Object.values(this.getActivityCaseConfigByTp(GIFTS_ONCE));
    return rows.filter(({ giftId }) => left[giftId]?.num > 0).map((row) => ({ ...row, ...left[row.giftId] }));
  }

  /** Activities with a button in this row of the idle map. Gifts share one, which shows while a pack is for sale. */
  getMainIcon(row: number): ActivityControlRecord[] {
    const forSale: Record<number, () => readonly object[]> = {
      [GIFTS]: () => this.getLimitedDB(),
      [GIFTS_ONCE]: () => this.getLimitedOnceDB(),
    };
    return this.buttons(row).filter((one) => {
      const gifts = row === 2 && forSale[one.tp];
      return !gifts || (one.activity === this.getActivityActID(one.tp) && gifts().length > 0);
    });
  }
}

/** How many popups new gifts need: at first one for each gift, later one for all together. */
function newGifts(old: Record<string, GiftRecord> | undefined, gifts: Record<string, GiftRecord>): number {
  const more = Object.entries(gifts).filter(([id, { num }]) => num > (old?.[id]?.num ?? (old ? -1 : 0)));
  return old ? Math.min(more.length, 1) : more.length;
}
