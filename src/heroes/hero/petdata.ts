import { basedata } from '#data/records/basedata';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { growthMaps } from '#heroes/hero/petgrowth';
import type { AttributeMap } from '#heroes/power/attributes';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import type { PetRecord } from '#net/link/protocol';

const newborn: PetRecord = {
  id: 0,
  level: 0,
  curpercent: 0,
  breakLv: 0,
  throughLv: 0,
  body: { bodyId: 1, point: {} },
};

/** A hero: its table row and how far it has grown. */
export class petdata extends basedata<Row<'pet'>> {
  readonly #base: Row<'pet'>;
  #record = newborn;
  /** What each way of growing has added. */
  grown: Partial<Record<keyof typeof growthMaps, AttributeMap>> = {};

  constructor(typeId: number) {
    super();
    const base = clientdb.instance.getBaseVoById('pet', typeId);
    if (!base) throw new Error(`no hero ${typeId}`);
    this.#base = base;
    this._myData = { id: 0, typeID: typeId, count: 1 };
  }

  setData(record: PetRecord): void {
    this.#record = { ...newborn, ...record };
    this.grown = Object.fromEntries(Object.entries(growthMaps).map(([name, make]) => [name, make(this.#record)]));
  }

  /** The server's id. */
  getID(): number {
    return this._myData.id ?? 0;
  }
  setID(id: number): void {
    this._myData.id = id;
  }

  override getBase(): Row<'pet'> {
    return this.#base;
  }
  override getData(): PetRecord {
    return this.#record;
  }
  getLevel(): number {
    return this.#record.level;
  }
  getAwake(): number {
    return this.#record.awake?.level ?? 0;
  }

  /** All of its attributes, with those that equipment and the like add. */
  getAttr(): AttributeMap {
    return petcalculatemanager.instance.getAttr(this);
  }
  getPower(): number {
    return petcalculatemanager.instance.getFightPointByAttr(this.getAttr());
  }
}
