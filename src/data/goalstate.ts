/** What the servers say of a goal: there is more to do, its reward waits, or is taken. */
export const [OPEN, READY, TAKEN] = [0, 1, 2];
