import { basedata } from '#data/records/basedata';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';

/** Fragments of a treasure; with enough of them the player can make it. */
export class treasurefragment extends basedata<Row<'treasurechip'>> {
  /** Tells icons to mark it as a fragment. */
  readonly _isFragment = true;

  constructor(readonly ID: number) {
    super();
    this._myData = { id: ID, count: 0 };
  }

  override getBase(): Row<'treasurechip'> | undefined {
    return clientdb.instance.getData('treasurechip')?.[this.ID];
  }
  getID(): number {
    return this.ID;
  }
}
