/** What the records of all kinds of objects have in common. */
export interface ObjectRecord {
  // biome-ignore lint/suspicious/noExplicitAny: the row of its own table
  getBase(): any;
  /** The object's id or, for a single thing that the player owns, its id on the server. */
  getID?(): number;
  getCount(): number;
  setCount(count: number): void;
}

export interface ObjectKind {
  /** The table row of an id, for kinds whose rows the usual look-up doesn't find. */
  row?(id: number): object | null;
  /** The player's record of an id; a new one with count 0 if he has none. */
  record?(id: number): ObjectRecord | null;
}

/** Kind (see `commondefine.T_...`) -> functions of the feature that owns it, set in its `register.ts`. */
export const objectKinds = new Map<number, ObjectKind>();
