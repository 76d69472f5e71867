/** An object and how many of it, as popups and lists take it. */
export interface Goods {
  id: number;
  count?: number;
}

/** The same in what the server gives. */
export interface Drop {
  objectID: number;
  objectCount: number;
  /** 1: for a first victory. */
  isFirst?: number;
  /** The magic instrument that was drawn and, being full, turned into this. */
  originalId?: number;
  /** The server's numbers of a whole hero and of a piece of equipment that this made. */
  petID?: number;
  equipID?: number;
}

/** What lies in a box, by whatever key. */
export type BoxContent =
  Record<string, { itemID: number; itemNum: number }> | readonly { itemID: number; itemNum: number }[];
