// What members of each rank may do: the screens offer only that, and the servers check it.

export enum RANK {
  MEMBER = 0,
  VICE = 1,
  LEADER = 2,
}

/** The most members with whom a leader can close his guild. */
export const SMALL = 10;
/** Crystals that it costs to take the place of a leader. */
export const IMPEACHMENT = 2000;
/** Days of his absence after which members and vice leaders may do it. */
export const ABSENCE = { [RANK.MEMBER]: 7, [RANK.VICE]: 5, [RANK.LEADER]: Number.POSITIVE_INFINITY };
