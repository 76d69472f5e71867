/** The number of its battles, which no other mode has. */
export const WORLD_BOSS = 3;
