import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import { DIAMOND } from '#data/goods';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { playerdata } from '#main/player/playerdata';
import { endOf, keyOf, productOf } from '#modes/territory/work';
import { Server } from '#net/link/csdefmanager';
import type { TerritoryRecord } from '#net/link/protocol';
import { vipmanager } from '#shop/vip/vipmanager';
import type { Tries } from '#ui/tries/tries';

const SPEED_COST = 1101;
const db = clientdb.instance;

/** A place of the territory and what stands there; locked as long as it has no level. */
export interface Building {
  id: number;
  level: number;
  /** The row of its level; of level 1 while it is locked. */
  row: Row<'territory'>;
  next: Row<'territory'> | undefined;
  product: number;
  /** When its work is done. */
  endsAt: number;
}

export const isReady = ({ level, endsAt }: Building): boolean => level > 0 && endsAt <= ask.serverTime();

const rowAt = (id: number, level: number) => db.getData('territory')?.[keyOf(id, level)];
const isReached = (row: Row<'territory'> | undefined) => !!row && row.lockLv <= playerdata.instance.getLevel();

/** Buildings that make materials while the player is away. */
export class territorymanager {
  static readonly instance = new territorymanager();

  readonly #record = new ownedrecord((): TerritoryRecord & { isTold: boolean } => ({
    ...{ territory: {}, speedNum: 0, buySpeed: 0 },
    isTold: false,
  }));

  setTerritoryDB(record: TerritoryRecord): void {
    this.#record.set({ ...record, isTold: true });
  }
  /** Some servers tell of it only when they are asked. */
  get isTold(): boolean {
    return this.#record.fields.isTold;
  }
  updateTerritoryDB(changes: Partial<TerritoryRecord>): void {
    const territory = { ...this.#record.fields.territory, ...changes.territory };
    this.#record.update({ ...changes, territory });
  }

  getTerritoryDataCount(): number {
    return Math.max(0, ...db.rows('territory').map(({ territoryNum }) => territoryNum));
  }
  getBuildings(): Building[] {
    return Array.from({ length: this.getTerritoryDataCount() }, (_, i) => this.#at(i + 1)).filter((one) => !!one);
  }
  #at(id: number): Building | undefined {
    const record = this.#record.fields.territory[id];
    const level = record?.level ?? 0;
    const row = rowAt(id, level || 1);
    return (
      row && {
        ...{ id, level, row, next: rowAt(id, level + 1) },
        product: productOf(row, record?.buildTime ?? ask.serverTime()),
        endsAt: record ? endOf(row, record) : 0,
      }
    );
  }

  /** Free ones first; then they are for sale. */
  readonly speedUps = {
    left: () => this.#record.fields.speedNum,
    sale: {
      question: 203936,
      left: () => Math.max(0, vipmanager.instance.getCountByType('territoryBuyTimes') - this.#record.fields.buySpeed),
      cost: () => ({
        itemId: DIAMOND,
        need: db.getCostCountByTypeAndTime(SPEED_COST, this.#record.fields.buySpeed + 1),
      }),
      send: () => Server.Territory.buySpeedNumber(),
      answer: NET_EVT.TERRITORY_SPEED,
    },
  } satisfies Tries;

  // --- what waits for the player

  /** When the first building at work is done. */
  get nextHarvest(): number | undefined {
    const ends = this.getBuildings().flatMap(({ level, endsAt }) => (level > 0 ? endsAt : []));
    return ends.length ? Math.min(...ends) : undefined;
  }
  /** Something can be harvested. */
  isRedPoint(): boolean {
    return this.getBuildings().some(isReady);
  }
  /** His level allows to unlock or to raise a building. */
  isProduceTipRedpoint(): boolean {
    return this.getBuildings().some(({ next }) => isReached(next));
  }
}
