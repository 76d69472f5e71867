import { PRIVILEGE } from '#data/commondefine';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import { playerdata } from '#main/player/playerdata';
import type { DailyCopyRecord } from '#net/link/protocol';
import { vipmanager } from '#shop/vip/vipmanager';
import type { Tries } from '#ui/tries/tries';

const db = clientdb.instance;

/** The daily copies: a ladder of difficulties for each material, played once and swept from then on. */
export class dailycopymanager {
  static readonly instance = new dailycopymanager();

  readonly #record = new ownedrecord((): DailyCopyRecord => ({ dc_time: 0, dc_record: {}, record: {} }));

  setSvrDailyMapData(record: DailyCopyRecord): void {
    this.#record.set(record);
  }
  updateSvrDailyMapData(changes: Partial<DailyCopyRecord>): void {
    this.#record.update(changes);
  }

  // --- the copies

  /** Their ids, those that are open today first. */
  sortDailyMapId(): number[] {
    const ids = db.rows('dailymap').map(({ id }) => id);
    return [true, false].flatMap((open) => ids.filter((id) => this.isOpenWeekday(id) === open));
  }
  getConfigInfoByGroupId(copy: number): Row<'dailymapdata'>[] {
    return db.rows('dailymapdata').filter(({ groupId }) => groupId === copy);
  }
  isReached({ needLevel }: Row<'dailymapdata'>): boolean {
    return needLevel <= playerdata.instance.getLevel();
  }
  /** The material that the copy is played for. */
  goodsOf(copy: number): number {
    return this.getConfigInfoByGroupId(copy).at(-1)!.rewardId[0];
  }
  isOpenWeekday(copy: number): boolean {
    return !!db.getData('dailymap')?.[copy]?.weekday.includes(Number(this.#record.fields.dc_time));
  }
  /** Won before: it can be swept. */
  isPassed({ id, groupId }: Row<'dailymapdata'>): boolean {
    return Object.values(this.#record.fields.record?.[groupId] ?? {}).includes(id);
  }

  // --- uses of a day: some are free, some are for sale

  #used(copy: number): number {
    return this.#record.fields.dc_record?.[copy] ?? 0;
  }
  get #free(): number {
    return 1 + playerdata.instance.getPrivilege(PRIVILEGE.DAILY_COPY);
  }
  get #forSale(): number {
    return vipmanager.instance.getCountByType('dailyMapBuyTimes');
  }
  /** What a use costs now; 0: it is free. */
  priceOf(copy: number): number {
    return this.#used(copy) < this.#free ? 0 : setting('dailyMap_buy_cost');
  }
  /** The uses left today, those for sale included. */
  getLeft(copy: number): number {
    return Math.max(0, this.#free + this.#forSale - this.#used(copy));
  }

  // --- what waits for the player

  /** The player can play it, and hasn't yet today. */
  isChallenge(copy: number): boolean {
    return !this.#used(copy) && this.getConfigInfoByGroupId(copy).some(this.isReached);
  }
  /** Copies whose free use is left today. */
  readonly unused: Tries = {
    left: () => db.rows('dailymap').filter(({ id }) => this.isChallenge(id)).length,
    most: () => db.rows('dailymap').filter(({ id }) => this.getConfigInfoByGroupId(id).some(this.isReached)).length,
  };
  isRedPoint(): boolean {
    return this.unused.left() > 0;
  }
}
