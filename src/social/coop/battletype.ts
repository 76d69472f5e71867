/** The number of its battles, which no other mode has. */
export const BATTLE_OF_THREE = 4;
