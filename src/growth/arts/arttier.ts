import { owned } from '#data/records/owned';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { costs } from '#data/tools/costs';
import { type AttributesByID, effectsOf, sumByID } from '#heroes/power/attributes';
import { differenceOf, type GrowthStep, inTurn } from '#heroes/power/growths';
import type { ArtRecord } from '#net/link/protocol';
import { systemmanager } from '#ui/systems/systemmanager';

const db = clientdb.instance;
const systems = systemmanager.instance;

/** The martial arts of one tier: a table with a row for each level, and those that the player has learned. */
export class arttier<Name extends 'wuxueEffect1' | 'wuxueEffect2' | 'wuxueSkill1' | 'wuxueSkill2'> {
  readonly #learned = new owned<{ id: number; level: number }, ArtRecord>(({ level }, id) => ({ id, level }));

  /** `gate`: the row of `systemopen` with the player level that opens the tier. */
  constructor(
    readonly table: Name,
    readonly gate: number,
  ) {}

  set(arts: Record<string, ArtRecord>): void {
    this.#learned.set(arts);
  }
  update(arts: Record<string, ArtRecord>): void {
    this.#learned.update(arts);
  }

  get isOpen(): boolean {
    return systems.getSystemOpenByLevel(this.gate) <= systems.playerLevel;
  }

  /** Ids of all arts in the table, learned or not. */
  get ids(): number[] {
    return [...new Set(db.rows(this.table).map((row) => (row as Row<'wuxueSkill2'>).wuxueId))];
  }

  getConfigData(id: number, level: number): Row<Name> | null {
    return db.find(this.table, { wuxueId: id, lv: level } as object) as Row<Name> | null;
  }

  // --- what the player has learned

  get learned(): number[] {
    return this.#learned.all.map(({ id }) => id);
  }
  /** The table row of each learned art at its current level. */
  get learnedRows(): Row<Name>[] {
    return this.learned.flatMap((id) => this.getConfigData(id, this.getLevel(id)!) ?? []);
  }

  isLearned(id: number): boolean {
    return !!this.#learned.get(id);
  }
  getLevel(id: number): number | undefined {
    return this.#learned.get(id)?.level;
  }

  /** The sum of what the learned arts give the hero. */
  get attributes(): AttributesByID {
    return sumByID(...this.learnedRows.map((row) => effectsOf(row)));
  }

  /** The next levels of the learned arts. */
  steps(): Iterable<GrowthStep> {
    const rowAt = (id: number, level: number) => this.getConfigData(id, level) as Partial<Row<'wuxueSkill1'>> | null;
    return inTurn(
      this.learned,
      (id) => this.getLevel(id)!,
      (id, level) => {
        const next = rowAt(id, level + 1);
        const isReached = (next?.conditionRoleLv ?? 0) <= systems.playerLevel;
        return {
          costs: isReached ? costs(next, 'ItemId', 'ItemNum', 1) : [],
          adds: differenceOf(effectsOf(rowAt(id, level)), effectsOf(next)),
        };
      },
    );
  }

  /** At least one learned art can rise: the player has the level and the items for it. */
  get isRed(): boolean {
    return this.isOpen && this.learned.some((id) => canReach(this.getConfigData(id, this.getLevel(id)! + 1)));
  }
}

function canReach(next: Partial<Row<'wuxueSkill1'>> | null): boolean {
  return (
    !!next && (next.conditionRoleLv ?? 0) <= systems.playerLevel && !db.lackOf(costs(next, 'ItemId', 'ItemNum', 1))
  );
}
