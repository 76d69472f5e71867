import { ask } from '#data/ask';
import { clientdb } from '#data/tables/clientdb';
import { features } from '#main/features';

/** The state of the summons and market draws. */
export interface DrawRecord {
  /** Seconds left when the record came. */
  juniorFreeTime?: number;
  mediumFreeTime?: number;
  juniorFreeCount?: number;
  score?: number;
  active?: number;
  itemCount?: number;
  treasureCount?: number;
  /** By draw type. */
  bazaarDraw?: Record<string, { refreshTime?: number }>;
  /** When the record came. */
  serverTime?: number;
}

const SHOPS = [1, 2];
const AD_POINTS = [5, 6];

/** What the player can draw for nothing. */
export abstract class drawdata {
  #draws: DrawRecord = {};

  abstract getLevel(): number;

  setDrawDB(record: DrawRecord): void {
    this.#draws = { ...record, serverTime: ask.serverTime() };
  }

  updateDrawDB(changes: DrawRecord): void {
    Object.assign(this.#draws, changes, { serverTime: ask.serverTime() });
  }

  getDrawDB(): DrawRecord {
    return this.#draws;
  }

  getLastDrawTimeByDrawType(drawType: number): number {
    return this.#draws.bazaarDraw?.[drawType]?.refreshTime ?? 0;
  }

  isFreeBuyMarketDrawType(drawType: number): boolean {
    const { freeTime = 0 } = clientdb.instance.getMarketDrawCfgByLvAndDrawType(this.getLevel(), drawType) ?? {};
    return freeTime > 0 && this.getLastDrawTimeByDrawType(drawType) + freeTime < ask.serverTime();
  }

  /** Whether the market has a free draw, a ticket that is paid for, or an ad. */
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

  isRecruitHasFreeCount(): boolean {
    const { mediumFreeTime, serverTime = 0 } = this.#draws;
    return mediumFreeTime !== undefined && mediumFreeTime <= ask.serverTime() - serverTime;
  }
}
