import { activitymamanager } from '#activity/running/activitymamanager';
import { ask } from '#data/ask';
import { dailylook } from '#data/records/dailylook';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { commontool } from '#data/tools/commontool';
import { calMonsterFight, stationsOf } from '#modes/formation/fight/teams';
import type { soldiercfg } from '#modes/formation/soldiercfg';
import type { LimitBattleRecord } from '#net/link/protocol';

/** The activity that says when a week begins and ends. */
const ACTIVITY = 6000;
export const STAGES = 20;

const db = clientdb.instance;
const secondsOf = (moment: string) => commontool.instance.getActivityTime(moment);

/** The ladder of a week: how far the player is, and who cleared each stage first. */
export class limitbattlemanager {
  static readonly instance = new limitbattlemanager();

  readonly #record = new ownedrecord((): LimitBattleRecord => ({ limitDB: { stage: 0, level: 0 }, passList: {} }));

  setLimitBattleDB(record: LimitBattleRecord): void {
    this.#record.set(record);
  }
  updateLimitBattleDB(changes: Partial<LimitBattleRecord>): void {
    this.#record.update(changes);
  }
  getLimitBattleDB(): Readonly<LimitBattleRecord> {
    return this.#record.fields;
  }

  getLimitBattleData(stage: number): Row<'limittimeboss'> | undefined {
    return db.getData('limittimeboss')?.[stage];
  }
  get next(): Row<'limittimeboss'> | undefined {
    return this.getLimitBattleData(this.getLimitBattleDB().limitDB.stage + 1);
  }
  levelAt({ petLv }: Row<'limittimeboss'>): number {
    return Math.min(this.getLimitBattleDB().limitDB.level + petLv, db.rows('limittimebossdata').length);
  }
  foesAt(row: Row<'limittimeboss'>): soldiercfg[] {
    return calMonsterFight(stationsOf(row, 'petId#'), this.levelAt(row));
  }

  /** When its week ends, in the servers' seconds. */
  get endsAt(): number {
    const activity = activitymamanager.instance.getActivityConfigByID(ACTIVITY);
    return activity ? secondsOf(activity.to_end_time) : 0;
  }
  isOpen(): boolean {
    const activity = activitymamanager.instance.getActivityConfigByID(ACTIVITY);
    const now = ask.serverTime();
    return !!activity && secondsOf(activity.start_time) <= now && now < this.endsAt;
  }
  /** The next stage may be too hard all week: once the player has looked, the red point is gone for the day. */
  readonly look = new dailylook('limitBattleRed');
  isRedPoint(): boolean {
    return this.isOpen() && !!this.next && !this.look.isSeen;
  }
}
