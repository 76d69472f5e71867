import { text } from '#data/text';

/** After a question to be friends: whoever had asked the player himself is one at once. `name` as messages take it. */
export const askedText = (name: string, isFriend: boolean): string => text(isFriend ? 111012 : 111013, name);
