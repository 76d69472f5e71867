/** Bytes: six Chinese characters, or eighteen letters. */
const LONGEST_NAME = 18;

/** The one limit for players' names, here and on the servers. */
export const isNameTooLong = (name: string): boolean => new TextEncoder().encode(name).length > LONGEST_NAME;

/** Signs that show nothing, that change what stands beside them, or that texts give a meaning to. */
const UNREADABLE = /[\s&<>[\]\p{C}\p{M}\p{Default_Ignorable_Code_Point}\u2800]/u;

/** Whether others see a name as it is, of a player or a guild. */
export const isNameReadable = (name: string): boolean => !!name && !UNREADABLE.test(name);
