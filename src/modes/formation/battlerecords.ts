import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import type { SOLDIER_SIDE } from '#modes/formation/battleglobaldefine';

/** What is reported of a fighter: uses of skills and arts, the largest hit of each, and the round of his fall. */
export enum CheckKind {
  SKILL = 1,
  ART = 2,
  SKILL_HURT = 3,
  ART_HURT = 4,
  FALLEN = 7,
}
const { SKILL_HURT, ART_HURT, FALLEN } = CheckKind;

type Values = Record<string, number>;

/** The last battle of a type. A big round is the fight of one pair of teams, counted from 0. */
class Records {
  /** By team position: a number each of the kinds 1 to 4, the sums of 3 and 4, and the round of the fall. */
  readonly check: Record<string, number[]> = {};
  readonly rounds: boolean[] = [];
  readonly dead = new Map<string, number[]>();
  /** By big round and battle position. */
  readonly results: Record<number, Record<number, Values>> = {};
}

/** Keeps what the servers' reports and the modes' popups need to know of a battle. */
export class battlerecords {
  readonly #records = new Map<number, Records>();

  protected clearRecords(battleType?: number): void {
    if (battleType) this.#records.delete(battleType);
    else this.#records.clear();
  }

  #of(battleType: number): Records {
    const records = this.#records.get(battleType) ?? new Records();
    this.#records.set(battleType, records);
    return records;
  }

  setCheckInfo(battleType: number, teamPos: number, kind: CheckKind, value: number): void {
    const { check } = this.#of(battleType);
    check[teamPos] ??= Array(7).fill(0);
    const record = check[teamPos];
    if (kind === FALLEN) record[6] = value;
    else if (kind !== SKILL_HURT && kind !== ART_HURT) record[kind - 1]++;
    else {
      const whole = Math.floor(value);
      if (Math.abs(whole) > Math.abs(record[kind - 1])) record[kind - 1] = whole;
      record[kind + 1] += whole;
    }
  }
  getCheckList(battleType: number): Readonly<Record<string, readonly number[]>> {
    return this.#of(battleType).check;
  }

  setDeadPetList(battleType: number, bigRound: number, side: SOLDIER_SIDE, petID: number): void {
    const { dead } = this.#of(battleType);
    const key = `${bigRound} ${side}`;
    dead.set(key, [...(dead.get(key) ?? []), petID]);
  }
  getDeadPetList(battleType: number, bigRound: number, side: SOLDIER_SIDE): readonly number[] {
    return this.#of(battleType).dead.get(`${bigRound} ${side}`) ?? [];
  }

  setBigRoundResult(battleType: number, bigRound: number, won: boolean): void {
    this.#of(battleType).rounds[bigRound] = won;
    eventmanager.getInstance().emit(UI_EVT.OB_UPDATE_RESULT);
  }
  /** Whether one big round was won (undefined if it wasn't fought), or the results of all. */
  getBigRoundResult(battleType: number): readonly boolean[];
  getBigRoundResult(battleType: number, bigRound: number): boolean | undefined;
  getBigRoundResult(battleType: number, bigRound?: number): readonly boolean[] | boolean | undefined {
    const { rounds } = this.#of(battleType);
    return bigRound === undefined ? rounds : rounds[bigRound];
  }

  /** Adds to what a fighter has done: `atkValue`, `cureValue`, `hurtValue`. */
  addPetResult(battleType: number, bigRound: number, battlePos: number, values: Readonly<Values>): void {
    const { results } = this.#of(battleType);
    const fighters = results[bigRound] ?? {};
    const known = { ...fighters[battlePos] };
    for (const [name, value] of Object.entries(values)) known[name] = (known[name] ?? 0) + value;
    results[bigRound] = { ...fighters, [battlePos]: known };
  }
  getPetResult(battleType: number, bigRound: number): Readonly<Record<number, Values>> | undefined {
    return this.#of(battleType).results[bigRound];
  }
  getPetResultTotalValue(battleType: number, bigRound: number, name: string): number {
    const results = Object.values(this.getPetResult(battleType, bigRound) ?? {});
    return results.reduce((sum, values) => sum + (values[name] ?? 0), 0);
  }
}
