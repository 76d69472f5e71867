/** An object and how many of it, as popups and lists take it. */
export interface Goods {
  id: number;
  count?: number;
}

/** A reward as the servers send it. */
export interface Drop {
  objectID: number;
  objectCount: number;
  /** 1: for a first victory. */
  isFirst?: number;
  /** Id of the magic instrument that was drawn. It had all its stars already, so it was turned into this. */
  originalId?: number;
  /** Server ids of the new hero and of the new piece of equipment. */
  petID?: number;
  equipID?: number;
}

/** The contents of a box; the keys don't matter. */
export type BoxContent =
  Record<string, { itemID: number; itemNum: number }> | readonly { itemID: number; itemNum: number }[];
