import { READY, TAKEN } from '#data/goalstate';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { type AttributeMap, effectsOf, initAttr, sumByID } from '#heroes/power/attributes';
import type { GodTaskRecord } from '#net/link/protocol';

export type GodLevel = Row<'godtask'>;

/** Numbers of a level's tasks. */
export const TASKS = [1, 2, 3, 4] as const;

/** The altar of gods: each asks for six levels of tasks, and every finished level makes the hero stronger. */
export class godtaskmanager {
  static readonly instance = new godtaskmanager();

  readonly #record = new ownedrecord((): GodTaskRecord => ({ godID: 1, godLv: 1, task: {} }));

  setGodTaskDB(record: Partial<GodTaskRecord>): void {
    this.#record.set(record);
  }
  updateGodTaskDB(changes: Partial<GodTaskRecord>): void {
    this.#record.update(changes);
  }
  getGodTaskDB(): Readonly<GodTaskRecord> {
    return this.#record.fields;
  }

  /** The levels by god and level number. */
  getGodTaskConfigData(): Record<string, GodLevel[]> {
    return clientdb.instance.getData('godtask') ?? {};
  }
  getLevel(godID: number, godLv: number): GodLevel | undefined {
    return this.getGodTaskConfigData()[godID]?.[godLv];
  }
  getMaxID(): number {
    return Math.max(0, ...Object.keys(this.getGodTaskConfigData()).map(Number));
  }
  getGodTaskConfigDataLengtn(): number {
    return Object.keys(this.getGodTaskConfigData()).length;
  }

  /** Whether a level is finished. No level comes after the last one, so there its tasks decide. */
  isDone({ godID, godLv }: Pick<GodLevel, 'godID' | 'godLv'>): boolean {
    const now = this.getGodTaskDB();
    if (godID === now.godID && godLv === now.godLv) return this.isFinished();
    return godID < now.godID || (godID === now.godID && godLv < now.godLv);
  }

  /** The rewards of the very last level were taken. */
  isFinished(): boolean {
    const { godID, godLv, task } = this.getGodTaskDB();
    if (godID < this.getMaxID() || this.getLevel(godID, godLv + 1)) return false;
    const last = this.getLevel(godID, godLv);
    return !last || TASKS.every((place) => !last[`taskReward${place}`] || task[place]?.s === TAKEN);
  }

  /** 0 open, 1 the reward waits, 2 taken. */
  getTaskStatus(godID: number, godLv: number, index: number): number {
    return this.isDone({ godID, godLv }) ? TAKEN : (this.getGodTaskDB().task[index]?.s ?? 0);
  }

  isHasReward(): boolean {
    return Object.values(this.getGodTaskDB().task).some(({ s }) => s === READY);
  }
  isRedPoint(): boolean {
    return this.isHasReward();
  }

  /** What the finished levels give the hero. */
  getAttr(): AttributeMap {
    const done = Object.values(this.getGodTaskConfigData())
      .flat()
      .filter((row) => this.isDone(row));
    return initAttr(sumByID(...done.map((row) => effectsOf(row))));
  }
}
