/** State of a goal in the servers' records: not reached yet, reward ready to be taken, reward taken. */
export const [OPEN, READY, TAKEN] = [0, 1, 2];
