import type { FASHION_TYPE } from '#data/commondefine';
import { basedata } from '#data/records/basedata';
import { clientdb } from '#data/tables/clientdb';
import type { Tables } from '#data/tables/tables';
import { type AttributeMap, type AttributesByID, effectsOf, initAttr } from '#heroes/power/attributes';
import type { FashionRecord } from '#net/link/protocol';

const db = clientdb.instance;
type FashionRow = Tables['fashion'][string];

const unowned = (fashionId: number): FashionRecord => ({ fashionId, star: 0, isActive: 0, isUse: 0 });

/** A look for one part of the hero: the player's own, or one that isn't activated. */
export class fashiondata extends basedata<FashionRow> {
  readonly #row: FashionRow;
  #record: FashionRecord;

  constructor(readonly baseID: number) {
    super();
    this.#row = db.getData('fashion')![baseID];
    this.#record = unowned(baseID);
    this._myData = { id: baseID, typeID: baseID, count: 1 };
  }

  setData(record?: FashionRecord): void {
    this.#record = { ...unowned(this.baseID), ...record };
  }

  getID(): number {
    return this.baseID;
  }
  override getBase(): FashionRow {
    return this.#row;
  }
  get type1(): FASHION_TYPE {
    return this.#row.type1;
  }
  /** For weapons the type of weapon, else 1. */
  get type2(): number {
    return this.#row.type2;
  }
  get quality(): number {
    return this.#row.quality || 1;
  }
  /** The suit that it belongs to; 0: none. */
  get suitID(): number {
    return this.#row.suitId ?? 0;
  }

  /** A default look: every player has it, and wears it when he wears nothing else there. */
  get isDefault(): boolean {
    return this.#row.activeType === 1;
  }
  get isActive(): boolean {
    return this.isDefault || this.#record.isActive === 1;
  }
  get isEquipped(): boolean {
    return this.#record.isUse === 1;
  }

  // --- stars

  get star(): number {
    return this.#record.star;
  }
  get maxStar(): number {
    return Math.max(0, (db.getData('fashionstar')?.[this.baseID]?.length ?? 0) - 1);
  }
  get isMaxStarLevel(): boolean {
    return this.star >= this.maxStar;
  }
  getStarAttrByLv(star: number): AttributesByID {
    return effectsOf(db.getData('fashionstar')?.[this.baseID]?.[star]);
  }

  /** What it gives the hero, or will give once it is activated. */
  getAttr(): AttributeMap {
    return initAttr(this.getStarAttrByLv(this.star));
  }
}
