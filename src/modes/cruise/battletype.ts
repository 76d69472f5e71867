/** The number of its battles, which no other mode has. */
export const CRUISE = 5;
