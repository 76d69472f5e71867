import { levelmanager } from '#battle/mainline/levelmanager';
import { ownedrecord } from '#data/records/ownedrecord';
import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { FirstClear, ThreesomeRecord, ThreesomeReward } from '#net/link/protocol';

export enum LEVEL_STATE {
  LOCKED = 0,
  OPEN = 1,
  CLEARED = 2,
}

export interface Level extends Row<'threesome'> {
  state: LEVEL_STATE;
}

/** How many players are named as the first to clear a level. */
const FIRST = 3;

/** The levels for three players: which are open, and what clearing them brings. */
export class threesomemanager {
  static readonly instance = new threesomemanager();

  readonly #record = new ownedrecord((): ThreesomeRecord => ({ clear: [], reward: {} }));
  /** Complete rankings only: they never change again. */
  readonly #ranks = new Map<number, FirstClear>();
  #completeCount = 0;

  constructor() {
    onRoleEnd(() => {
      this.#ranks.clear();
      this.#completeCount = 0;
    });
  }

  setThreesomeDB(record: Partial<ThreesomeRecord>): void {
    this.#record.set(record);
  }
  /** Of rewards some servers tell only those that have changed. */
  updataServerData(changes: Partial<ThreesomeRecord>): void {
    this.#record.update({ ...changes, reward: { ...this.#record.fields.reward, ...changes.reward } });
  }

  getClear(): readonly number[] {
    return this.#record.fields.clear;
  }
  /** In their order. */
  getLevelList(): Level[] {
    return clientdb.instance.rows('threesome').map((row) => ({ ...row, state: this.#stateOf(row) }));
  }
  #stateOf({ ID, mapIdNeed }: Row<'threesome'>): LEVEL_STATE {
    if (this.getClear().includes(ID)) return LEVEL_STATE.CLEARED;
    return levelmanager.instance.getCurMapId_team() >= mapIdNeed ? LEVEL_STATE.OPEN : LEVEL_STATE.LOCKED;
  }

  getMapCfgData(id: number): Row<'threesome'> | null {
    return clientdb.instance.getBaseVoById_not_Clone('threesome', id);
  }

  // --- rewards

  /** Which rewards of a level are taken. */
  getLevelRewardInfo(id: number): ThreesomeReward | undefined {
    return this.#record.fields.reward[id];
  }
  /** The player's own reward of a level waits. */
  hasReward({ ID }: Pick<Level, 'ID'>): boolean {
    return this.getClear().includes(ID) && !this.getLevelRewardInfo(ID)?.individual;
  }
  /** How often all players together have cleared the level that was asked for last. */
  getAllCompleteCount(): number {
    return this.#completeCount;
  }
  setAllCompleteCount(count: number): void {
    this.#completeCount = count;
  }

  getLevelRankInfo(id: number): FirstClear | undefined {
    return this.#ranks.get(id);
  }
  setLevelRankInfo(id: number, answer: FirstClear): void {
    if (answer.firstClear.length === FIRST) this.#ranks.set(id, answer);
  }
}
