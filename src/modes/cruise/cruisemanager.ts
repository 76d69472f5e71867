import { NET_EVT } from '#data/events/eventdef';
import { DIAMOND } from '#data/goods';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { CruiseRecord } from '#net/link/protocol';
import type { Tries } from '#ui/tries/tries';

export type Chapter = Row<'activecruise'>;

const player = playerdata.instance;

/** The `percent` at which a chapter is complete. */
export const WHOLE = 10_000;
/** Seconds for which a find is seen before a popup tells what it is. */
export const FIND = 0.5;
/** How many chapters of the journey lie in the land of one chapter of the main line. */
const HERE = 4;

/** The journey from city to city; at the end of each chapter waits the lord of the country. */
export class cruisemanager {
  static readonly instance = new cruisemanager();

  readonly #record = new ownedrecord((): CruiseRecord => ({ chapter: 1, percent: 0, boss: 0 }));

  /** What a step costs. */
  readonly points: Tries = {
    left: () => player.getCpTimes(),
    most: () => player.getCPMaxTimes(),
    lack: 203778,
    sale: {
      several: true,
      left: () => this.getRemainderBuyTimes(),
      cost: () => ({ itemId: DIAMOND, need: setting('cruise_item_num') }),
      send: (count) => Server.Player.buyCp(count),
      answer: NET_EVT.PLAYER_BUY_ITEM,
    },
  };

  setCruise(record: Partial<CruiseRecord>): void {
    this.#record.set(record);
  }
  getCruise(): Readonly<CruiseRecord> {
    return this.#record.fields;
  }

  /** Null beyond both ends of the journey. */
  chapterAt(id: number): Chapter | null {
    return clientdb.instance.getData('activecruise')?.[id] ?? null;
  }
  get chapter(): Chapter | null {
    return this.chapterAt(this.getCruise().chapter);
  }
  /** The lord waits for the player. */
  get isLordNear(): boolean {
    const { percent, boss } = this.getCruise();
    return percent >= WHOLE && boss <= 0;
  }

  isRedPoint(): boolean {
    return player.getCpTimes() > 0;
  }
  getRemainderBuyTimes(): number {
    return setting('cruise_buy_time') - player.getBuyCpTimes();
  }

  /** The ground of the battle with the lord. */
  getMapCfgData() {
    const row = this.chapter;
    return row && { ...row, ID: row.Id, map: 1 + ((row.Id - 1) % HERE), chapter: landOf(row) };
  }
}

/** The chapter of the main line in whose land a chapter of the journey lies. */
export const landOf = ({ Id }: Chapter) => Math.ceil(Id / HERE);
