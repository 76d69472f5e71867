import { basedata } from '#data/records/basedata';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { effectAt, worthAt } from '#growth/souls/effects';
import type { petdata } from '#heroes/hero/petdata';
import { petmanager } from '#heroes/hero/petmanager';
import type { ArtifactRecord } from '#net/link/protocol';

const db = clientdb.instance;

export const MINOR = ['minorAttr1', 'minorAttr2', 'minorAttr3', 'minorAttr4'] as const;
const ATTRIBUTES = ['mainAttr', ...MINOR] as const;

/** One attribute of an artifact, by its row of `effecttype`. */
export interface ArtifactAttribute {
  type: number;
  value: number;
  sort: number;
}

/** A war-soul artifact, the player's own or one only to be looked at. */
export class artifactdata extends basedata<Row<'artifact'>> {
  readonly #row: Row<'artifact'>;
  #record: ArtifactRecord;

  constructor(artifactID: number) {
    super();
    this.#row = db.getData('artifact')![artifactID];
    this.#record = { id: artifactID, enhance: 1, state: 0, petID: 0 };
    this._myData = { id: 0, typeID: artifactID, count: 1 };
  }

  /** Attributes that are missing in `record` stay as they are. */
  setData(id: number, record: ArtifactRecord): void {
    this._myData.id = id;
    this.#record = { ...this.#record, ...record };
  }

  /** The server's id, 0 for one that isn't the player's. */
  getID(): number {
    return this._myData.id ?? 0;
  }
  override getBase(): Row<'artifact'> {
    return this.#row;
  }
  /** Its level, from 1 on. */
  getEnhance(): number {
    return this.#record.enhance || 1;
  }
  get isLocked(): boolean {
    return this.#record.state === 1;
  }
  /** The hero who wears it, 0 or none as long as it is free. */
  getPetID(): number {
    return this.#record.petID;
  }
  getPetData(): petdata | undefined {
    return petmanager.instance.getPetBySvrID(this.getPetID());
  }

  /** Experience that the player gets for taking it apart. */
  get worth(): number {
    return worthAt(this.#row.exp, db.rows('artifactlevel'), this.#row.quality, this.getEnhance());
  }

  /** The attributes that are open, by their place, with their values at `level`. */
  getAttr(level = this.getEnhance()): Partial<Record<(typeof ATTRIBUTES)[number], ArtifactAttribute>> {
    const open = ATTRIBUTES.flatMap((place) => {
      const row = db.getData('artifacteffect')?.[this.#record[place] ?? 0];
      if (!row) return [];
      const value = effectAt(row, this.#row.quality, level);
      return [[place, { type: row.effectType, value, sort: row.sort }]];
    });
    return Object.fromEntries(open);
  }
}
