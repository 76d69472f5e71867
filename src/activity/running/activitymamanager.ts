import { activitydaily } from '#activity/running/activitydaily';
import { ask } from '#data/ask';
import { ownedrecord } from '#data/records/ownedrecord';
import { commontool } from '#data/tools/commontool';
import { playerdata } from '#main/player/playerdata';
import type {
  AchieveRecord,
  CardRecord,
  FirstRechargeRecord,
  FloorRecord,
  MissionRecord,
  SevenRecord,
  TurnRecord,
} from '#net/link/protocol';

type SevenTask = SevenRecord['data'][string];

/** The activities: which ones run, what the player did in them, and the records of tasks and events. */
export class activitymamanager extends activitydaily {
  static readonly instance = new activitymamanager();

  readonly #missions = new ownedrecord((): Partial<MissionRecord> => ({}));
  readonly #achievements = new ownedrecord((): Partial<AchieveRecord> => ({}));
  readonly #sevens = new ownedrecord((): Record<string, SevenRecord> => ({}));
  readonly #turns = new ownedrecord((): Record<string, TurnRecord> => ({}));
  readonly #cards = new ownedrecord((): Record<string, CardRecord> => ({}));
  readonly #floors = new ownedrecord((): Record<string, FloorRecord> => ({}));
  readonly #firstGifts = new ownedrecord((): Record<string, FirstRechargeRecord> => ({}));

  // --- missions and achievements

  setDailyMissonData(record: Partial<MissionRecord>): void {
    this.#missions.set(record);
  }
  updateDailyMissonData(changes: Partial<MissionRecord>): void {
    this.#missions.update(changes);
  }
  setDailyAchieve(record: Partial<AchieveRecord>): void {
    this.#achievements.set(record);
  }
  updateDailyAchieve(changes: Partial<AchieveRecord>): void {
    this.#achievements.update(changes);
  }
  getDailyData(): { missionDB: Partial<MissionRecord>; achieveDB: Partial<AchieveRecord> } {
    return { missionDB: this.#missions.fields, achieveDB: this.#achievements.fields };
  }

  // --- seven days

  setSeverActivity({ sevenDB = {} }: { sevenDB?: Record<string, SevenRecord> }): void {
    this.#sevens.set(sevenDB);
  }
  updateSeverActivity({ sevenDB = {} }: { sevenDB?: Record<string, SevenRecord> }): void {
    this.#sevens.update(sevenDB);
  }
  getSevenDayByAcitivityID(id: number): SevenRecord | undefined {
    return this.#sevens.fields[id];
  }
  /** The tasks of a day and tab. */
  getSevenDayActivity(id: number, day: number, tab: number): Record<string, SevenTask> {
    const tasks = Object.entries(this.getSevenDayByAcitivityID(id)?.data ?? {});
    return Object.fromEntries(tasks.filter(([key]) => Math.floor(Number(key) / 100) === day * 100 + tab));
  }
  /** A box: 1 its points are missing, 2 it can be opened, 3 it was. */
  getSevenActivityProgressByID(id: number, extraID: number, box: number): 1 | 2 | 3 {
    const { percent = 0, award = {} } = this.getSevenDayByAcitivityID(id) ?? {};
    if (!(percent >= this.getActivityExtraConfig(extraID)[box]?.progress)) return 1;
    return award[box] === 1 ? 3 : 2;
  }
  /** Whole days since the role was made. */
  getSevenActivityDay(): number {
    return commontool.instance.getIntervalDay(playerdata.instance.getRegisterTime() ?? 0, ask.serverTime());
  }

  // --- wheels and cards

  setTurnDB(turns: Record<string, TurnRecord>): void {
    this.#turns.set(turns);
  }
  /** A list in `changes` replaces the first entries of the old list; the others stay. */
  updateTurnDB(changes: Record<string, Partial<TurnRecord>>): void {
    const turns = Object.entries(changes).map(([id, { award = [], ...change }]) => {
      const old = this.#turns.fields[id];
      return [id, { ...old, ...change, award: Object.assign([...(old?.award ?? [])], award) }];
    });
    this.#turns.update(Object.fromEntries(turns));
  }
  getTurnDB(id: number): TurnRecord | undefined {
    return this.#turns.fields[id];
  }

  setPuzzleDB(cards: Record<string, CardRecord>): void {
    this.#cards.set(cards);
  }
  /** `changes` has new cards by place, or numbers that say whether the card there is held. */
  updatePuzzleDB(changes: Record<string, CardRecord | number>): void {
    const held = this.#cards.fields;
    const cards = Object.entries(changes).map(([place, change]) => [
      place,
      typeof change === 'number' ? { ...held[place], lock: change } : change,
    ]);
    if (Object.keys(held).length) this.#cards.update(Object.fromEntries(cards));
  }
  getPuzzleDB(): Record<string, CardRecord> {
    return this.#cards.fields;
  }

  // --- blessing floors

  setFlopDB(record: FloorRecord): void {
    this.#floors.update({ [record.actId]: record });
  }
  getFlopDB(id: number): FloorRecord | undefined {
    return this.#floors.fields[id];
  }

  // --- the first recharge

  setFirstGiftDB(records: Record<string, FirstRechargeRecord>): void {
    this.#firstGifts.set(records);
  }
  updateFirstGiftDB(records: Record<string, FirstRechargeRecord>): void {
    this.#firstGifts.update(records);
  }
  getFirstGiftDB(): Record<string, FirstRechargeRecord> {
    return this.#firstGifts.fields;
  }
}
