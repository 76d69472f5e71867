import { basedata } from '#data/records/basedata';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';

/** A stack of items, or an item that the player hasn't got. */
export class itemdata extends basedata<Row<'item'>> {
  constructor(readonly ID: number) {
    super();
    this._myData = { id: ID, count: 0 };
  }

  override getBase(): Row<'item'> | undefined {
    return clientdb.instance.getData('item')?.[this.ID];
  }
  getID(): number {
    return this.ID;
  }
}
