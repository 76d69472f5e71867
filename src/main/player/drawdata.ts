import { ask } from '#data/ask';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import { features } from '#main/features';
import type { DrawRecord } from '#net/link/protocol';

/** Summons that are free now and then. */
export type FreePool = 'junior' | 'medium';

const SHOPS = [1, 2];
const AD_POINTS = [5, 6];

/** The player's free draws. */
export abstract class drawdata {
  #draws: Partial<DrawRecord> = {};
  /** When the next draw is free, in the servers' seconds. */
  #freeAt: Partial<Record<FreePool, number>> = {};

  abstract getLevel(): number;

  setDrawDB(record: Partial<DrawRecord>): void {
    this.#draws = {};
    this.#freeAt = {};
    this.updateDrawDB(record);
  }

  updateDrawDB(changes: Partial<DrawRecord>): void {
    Object.assign(this.#draws, changes);
    for (const pool of ['junior', 'medium'] as const) {
      const left = changes[`${pool}FreeTime`];
      if (left !== undefined) this.#freeAt[pool] = ask.serverTime() + left;
    }
  }

  getDrawDB(): Readonly<Partial<DrawRecord>> {
    return this.#draws;
  }

  getLastDrawTimeByDrawType(drawType: number): number {
    return this.#draws.bazaarDraw?.[drawType]?.refreshTime ?? 0;
  }

  isFreeBuyMarketDrawType(drawType: number): boolean {
    const { freeTime = 0 } = clientdb.instance.getMarketDrawCfgByLvAndDrawType(this.getLevel(), drawType) ?? {};
    return freeTime > 0 && this.getLastDrawTimeByDrawType(drawType) + freeTime < ask.serverTime();
  }

  /** Whether the market has a free draw, one that the player has the tickets for, or one for an advert. */
  getMarketDrawRedPoint(): boolean {
    const db = clientdb.instance;
    const count = (id: number) => db.getDataByID(id)?.getCount() ?? 0;
    return (
      SHOPS.flatMap((shop) => db.getMarketDrawCfgByLv(this.getLevel(), shop)).some(
        ({ drawType, ticketId, ticketNum }) =>
          this.isFreeBuyMarketDrawType(drawType) || (ticketId > 0 && ticketNum > 0 && count(ticketId) >= ticketNum),
      ) || AD_POINTS.some((point) => features.adWaits(point))
    );
  }

  /** Seconds until a summon costs nothing again. */
  getFreeDrawTime(pool: FreePool): number {
    return Math.max(0, (this.#freeAt[pool] ?? 0) - ask.serverTime());
  }

  isFreeDraw(pool: FreePool): boolean {
    const { juniorFreeCount = 0 } = this.#draws;
    const most = setting('draw_junior_free_time');
    const isLeft = pool === 'junior' ? juniorFreeCount < most : this.#freeAt.medium !== undefined;
    return isLeft && this.getFreeDrawTime(pool) === 0;
  }

  isRecruitHasFreeCount(): boolean {
    return this.isFreeDraw('medium');
  }
}
