import { text } from '#data/text';

/** After a question to be friends: whoever had asked the player himself is one at once. `name` as messages take it. */
export const askedText = (name: string, isFriend: boolean): string => text(isFriend ? 111012 : 111013, name);

/** Asks whether somebody is to be shut out. */
export const shutOutText = (name: string, isFriend: boolean): string =>
  text(111034, isFriend ? text(111035) : '玩家', name);
