import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import { DIAMOND } from '#data/goods';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { openFor } from '#data/tools/calendar';
import { Server } from '#net/link/csdefmanager';
import type { Formation, TowerRecord } from '#net/link/protocol';
import { vipmanager } from '#shop/vip/vipmanager';
import type { Tries } from '#ui/tries/tries';

/** The tower of trials is open every day and can be swept; the others belong to the three realms. */
export const TRIALS = 1;
const SWEEP_COST = 1001;

const db = clientdb.instance;
const NEW: TowerRecord = { floor: 0, challenges: 0, sweeps: 0, buySweeps: 0, reward: [] };

export type Floor = Row<'towerchallenge'>;

/** The four towers: how high the player has climbed, and what waits there. */
export class towermanager {
  static readonly instance = new towermanager();

  readonly #towers = new ownedrecord((): Record<number, TowerRecord> => ({}));
  readonly #formations = new ownedrecord((): Record<number, Formation> => ({}));

  setTowerDB(records: Record<number, TowerRecord>): void {
    this.#towers.set(records);
  }
  updateTowerDB(records: Record<number, TowerRecord>): void {
    this.#towers.update(records);
  }
  getTowerDB(type: number): Readonly<TowerRecord> {
    return { ...NEW, ...this.#towers.fields[type] };
  }

  // --- teams for the towers of the realms

  setFormationDB(formations: Record<number, Formation>): void {
    this.#formations.set(formations);
  }
  getFormationDB(type: number): Formation {
    return this.#formations.fields[type] ?? {};
  }

  // --- floors

  /** From the ground up. */
  getTowerConfigData(type: number): Floor[] {
    return db.rows('towerchallenge').filter(({ towerType }) => towerType === type);
  }
  floorAt(type: number, floor: number): Floor | undefined {
    return db.find('towerchallenge', { towerType: type, floor }) ?? undefined;
  }
  nextFloor(type: number): Floor | undefined {
    return this.floorAt(type, this.getTowerDB(type).floor + 1);
  }
  /** Floors whose special reward the player has yet to take. */
  prizesLeft(type: number): Floor[] {
    const { reward } = this.getTowerDB(type);
    return this.getTowerConfigData(type).filter(
      ({ specialReward1, floor }) => specialReward1 && !reward.includes(floor),
    );
  }
  /** The first floor above this one that has a special reward. */
  prizeAbove(type: number, floor: number): Floor | undefined {
    return this.getTowerConfigData(type).find((row) => row.specialReward1 && row.floor > floor);
  }

  // --- what a day allows

  isOpenToday(type: number): boolean {
    return openFor(db.getData('towertype')?.[type]?.openTime ?? [], ask.serverTime()) > 0;
  }
  /** Floors that can still be won today. */
  floorsToday(type: number): Tries {
    const most = () => db.getData('towertype')?.[type]?.towerChallengeTimes ?? 0;
    return { left: () => Math.max(0, most() - this.getTowerDB(type).challenges), most, lack: 204136 };
  }
  readonly sweeps: Tries = {
    left: () => this.getTowerDB(TRIALS).sweeps,
    sale: {
      left: () => Math.max(0, vipmanager.instance.getCountByType('towerBuyTimes') - this.getTowerDB(TRIALS).buySweeps),
      cost: () => ({
        itemId: DIAMOND,
        need: db.getCostCountByTypeAndTime(SWEEP_COST, this.getTowerDB(TRIALS).buySweeps + 1),
      }),
      send: () => Server.Tower.buySweepsCount(),
      answer: NET_EVT.TOWER_BUY_SWEEPS_COUNT,
    },
    lack: 203112,
  };

  // --- what waits for the player; without a type in any tower

  isCanSweeps(type?: number): boolean {
    return this.#some(type, (one) => this.getTowerDB(one).sweeps > 0 && this.getTowerDB(one).floor > 0);
  }
  isCanGetReward(type?: number): boolean {
    return this.#some(type, (one) => this.prizesLeft(one).some(({ floor }) => floor <= this.getTowerDB(one).floor));
  }
  isRedPoint(): boolean {
    return this.isCanSweeps() || this.isCanGetReward();
  }

  #some(type: number | undefined, isSo: (type: number) => boolean): boolean {
    return (type ? [type] : db.rows('towertype').map(({ ID }) => ID)).some(isSo);
  }
}
