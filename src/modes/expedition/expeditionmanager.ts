import { ask } from '#data/ask';
import { dailylook } from '#data/records/dailylook';
import { ownedrecord } from '#data/records/ownedrecord';
import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import { weakening } from '#modes/expedition/blessings';
import { calMonsterFight, stationsOf } from '#modes/formation/fight/teams';
import type { soldiercfg } from '#modes/formation/soldiercfg';
import type { ExpeditionLine, ExpeditionRecord } from '#net/link/protocol';

/** The stages of a run. */
export const STAGES = 20;
const REFRESHING = 1201;

const db = clientdb.instance;

export type Blessing = Row<'expeditionbuff'>;

/** The run up the snow mountain: the stages that lie ahead, and the blessings gathered on the way. */
export class expeditionmanager {
  static readonly instance = new expeditionmanager();

  readonly #record = new ownedrecord(
    (): ExpeditionRecord => ({
      ...{ barrierID: 0, starMax: 0, barrier: {}, buff: [], choose: [] },
      ...{ resetNum: 0, resetTime: 0, refreshNum: 0 },
    }),
  );
  #battleResult = false;

  constructor() {
    onRoleEnd(() => this.setBattleResult(false));
  }

  setExpeditionDB(record: ExpeditionRecord): void {
    this.#record.set(record);
  }
  updateExpeditionDB(changes: Partial<ExpeditionRecord>): void {
    this.#record.update(changes);
  }
  getExpeditionDB(): Readonly<ExpeditionRecord> {
    return this.#record.fields;
  }

  /** A stage was cleared, and the player has yet to see its foes leave. */
  setBattleResult(isFresh: boolean): void {
    this.#battleResult = isFresh;
  }
  getBattleResult(): boolean {
    return this.#battleResult;
  }

  // --- blessings

  get choice(): Blessing[] {
    return blessingsOf(this.getExpeditionDB().choose);
  }
  get gathered(): Blessing[] {
    return blessingsOf(this.getExpeditionDB().buff);
  }
  /** What other blessings cost now, in crystals. */
  getRefreshCost(): number {
    return db.getCostCountByTypeAndTime(REFRESHING, this.getExpeditionDB().refreshNum + 1);
  }

  /** The foes of a line, weakened by the blessings. */
  foesOf({ army, level }: ExpeditionLine): soldiercfg[] {
    const row = db.getData('expeditiondata')?.[army];
    return calMonsterFight(row ? stationsOf(row, 'monster#') : [], level, weakening(this.gathered));
  }

  // --- the next run

  /** Seconds until it may begin. */
  get wait(): number {
    const { resetNum, resetTime } = this.getExpeditionDB();
    if (resetNum > 0) return 0;
    return Math.max(0, resetTime + setting('expedition_reset_times') - ask.serverTime());
  }

  readonly look = new dailylook('expeditionRed');
  isRedPoint(): boolean {
    return !this.look.isSeen || this.getExpeditionDB().resetNum > 0;
  }
}

const blessingsOf = (ids: readonly number[]) => ids.flatMap((id) => db.getData('expeditionbuff')?.[id] ?? []);
