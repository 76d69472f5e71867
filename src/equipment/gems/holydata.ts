import { basedata } from '#data/records/basedata';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { type AttributesByID, effectsOf } from '#heroes/power/attributes';

/** A gem; with server id 0 it is only a preview. */
export class holydata extends basedata<Row<'gongfa'>> {
  readonly #row: Row<'gongfa'>;

  constructor(kind: number, id = 0) {
    super();
    this.#row = clientdb.instance.getBaseVoById('gongfa', kind)!;
    this._myData = { id, typeID: kind, count: 1 };
  }

  getID(): number {
    return this._myData.id ?? 0;
  }
  override getBase(): Row<'gongfa'> {
    return this.#row;
  }
  /** Its stone type; slots accept some. */
  get type(): number {
    return this.#row.type;
  }
  getLevel(): number {
    return this.#row.level;
  }
  getQuality(): number {
    return this.#row.quality;
  }
  getAttr(): AttributesByID {
    return effectsOf(this.#row);
  }
}
