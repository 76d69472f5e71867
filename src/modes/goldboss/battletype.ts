/** The number of its battles, which no other mode has. */
export const GOLD_BEAST = 2;
