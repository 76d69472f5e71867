// What members of each rank may do: the screens offer it, the servers watch over it.

export enum RANK {
  MEMBER = 0,
  VICE = 1,
  LEADER = 2,
}

/** A leader can only close a guild of at most so many. */
export const SMALL = 10;
/** Crystals that it costs to take the place of a leader. */
export const IMPEACHMENT = 2000;
/** Days of his absence after which members and vice leaders may do it. */
export const ABSENCE = { [RANK.MEMBER]: 7, [RANK.VICE]: 5, [RANK.LEADER]: Number.POSITIVE_INFINITY };
