/** What every object of the game can tell, whatever its kind. */
export interface ObjectRecord {
  // biome-ignore lint/suspicious/noExplicitAny: the row of its own table
  getBase(): any;
  /** The object's id, or the server's own number of a thing that the player has. */
  getID?(): number;
  getCount(): number;
  setCount(count: number): void;
}

export interface ObjectKind {
  /** The table row of an id, where the common rule doesn't find it. */
  row?(id: number): object | null;
  /** The player's own record of an id, else a new one with count 0. */
  record?(id: number): ObjectRecord | null;
}

/** Kind (see `commondefine.T_...`) -> its owner's answers, given in the owner's `register.ts`. */
export const objectKinds = new Map<number, ObjectKind>();
