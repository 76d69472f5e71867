/** Bytes: six Chinese characters, or eighteen letters. */
const LONGEST_NAME = 18;

/** The one limit for players' names, here and on the servers. */
export const isNameTooLong = (name: string): boolean => new TextEncoder().encode(name).length > LONGEST_NAME;

/** What the game's letters can show, and no text gives a meaning to. */
const READABLE = /^[\w\p{Script=Han}，。！？、：；…—～·.-]+$/u;

/** Whether others can read a name, of a player or a guild. */
export const isNameReadable = (name: string): boolean => READABLE.test(name);
