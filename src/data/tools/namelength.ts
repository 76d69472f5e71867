/** Bytes: six Chinese characters, or eighteen letters. */
const LONGEST_NAME = 18;

/** The one limit for players' names, here and on the servers. */
export const isNameTooLong = (name: string): boolean => new TextEncoder().encode(name).length > LONGEST_NAME;
