/** Bytes: six Chinese characters, or eighteen letters. */
const LONGEST_NAME = 18;

/** The client and the servers use the same limit for players' names. */
export const isNameTooLong = (name: string): boolean => new TextEncoder().encode(name).length > LONGEST_NAME;

/** Characters that are invisible, change the ones beside them, or have a meaning in rich text. */
const UNREADABLE = /[\s&<>[\]\p{C}\p{M}\p{Default_Ignorable_Code_Point}\u2800]/u;

/** Whether the name of a player or a guild shows exactly as it was typed. */
export const isNameReadable = (name: string): boolean => !!name && !UNREADABLE.test(name);
