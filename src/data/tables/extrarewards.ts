import { ask } from '#data/ask';
import { rewarding } from '#data/tables/derive';
import type { Table, Tables } from '#data/tables/tables';
import type { LateTables } from '#data/tables/tablestore';
import { momentSeconds } from '#data/tools/calendar';
import { clone } from '#data/tools/clone';
import { wallTime } from '#engine/time/scheduler';

/** A server record; only the first object of its lists counts. */
export interface ExtraReward {
  id: number;
  type: number;
  param: number[];
  ObjId: number[];
  ObjNum: number[];
  startTime: string | number;
  endTime: string | number;
}

type Lists = Record<string, number[]>;

/** Adds running event rewards to what stages and expeditions show, and takes ended ones out again. */
export class extrarewards {
  #list: ExtraReward[] = [];
  /** The changed tables as they were loaded. */
  readonly #loaded = new Map<string, Table<Lists>>();
  #cancel: (() => void) | undefined;

  constructor(readonly tables: LateTables) {}

  /** Call it after a table was replaced: the new one shows the rewards, too, and stays when they end. */
  renew(name: string): void {
    this.#loaded.delete(name);
    if (this.#list.length) this.#apply();
  }

  set(list: ExtraReward[]): void {
    this.#list = list;
    this.#apply();
  }

  #apply(): void {
    this.#cancel?.();
    for (const [name, table] of this.#loaded) this.tables.set(name, () => table);
    const now = ask.serverTime();
    let next = Number.POSITIVE_INFINITY;
    for (const reward of this.#list) {
      const start = momentSeconds(reward.startTime);
      const end = momentSeconds(reward.endTime);
      if (start <= now && now < end) this.#show(reward);
      for (const bound of [start, end]) if (bound > now) next = Math.min(next, bound - now);
    }
    if (this.#loaded.has('mapdata')) {
      const shown = rewarding(this.tables.get('mapdata')?.() as Tables['mapdata']);
      this.tables.set('maprewarddata', () => shown);
    }
    if (next < Number.POSITIVE_INFINITY) this.#cancel = wallTime.after(next, () => this.#apply());
  }

  #show({ type, param, ObjId, ObjNum }: ExtraReward): void {
    if (type === 1) {
      this.#change('mapdata', 'type', param[1], (row) => {
        // Stages show four rewards at most; the last place is the event's.
        const at = Math.min(row.circleRewardShowIcon.length, 3);
        row.circleRewardShowIcon[at] = ObjId[0];
        row.circleRewardShowCount[at] = ObjNum[0];
      });
    } else if (type === 5) {
      this.#change('expeditiongroup', 'ID', param[0], (row) => {
        row[`startReward${param[1]}ShowIcon`]?.push(ObjId[0]);
        row[`startReward${param[1]}ShowCount`]?.push(ObjNum[0]);
      });
    }
  }

  /** Copies and changes the rows that have this value in the column. */
  #change(name: string, column: string, value: number, change: (row: Lists) => void): void {
    const table = this.tables.get(name)?.() as Table<Lists> | null | undefined;
    if (!table) return;
    const loaded = this.#loaded.get(name) ?? table;
    this.#loaded.set(name, loaded);
    const rows = { ...table };
    for (const [key, row] of Object.entries(rows)) {
      if ((row[column] as unknown) !== value) continue;
      rows[key] = row === loaded[key] ? clone(row) : row;
      change(rows[key]);
    }
    this.tables.set(name, () => rows);
  }
}
