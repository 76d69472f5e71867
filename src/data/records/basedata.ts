/** Base of item-like records: an id, a type id and a count. */
export class basedata<Row extends object = object> {
  _myData: { id?: number; typeID?: number; count: number } = { id: 0, typeID: 0, count: 0 };

  /** The table row. */
  getBase(): Row | null | undefined {
    return undefined;
  }

  setCount(count: number): void {
    this._myData.count = count;
  }

  getCount(): number {
    return this._myData.count;
  }

  /** The server's record. */
  getData(): object | undefined {
    return undefined;
  }
}
