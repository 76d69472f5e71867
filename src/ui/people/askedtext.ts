import { text } from '#data/text';

/** The message after a friend request; both are friends at once if the other one had asked. `name` is escaped. */
export const askedText = (name: string, isFriend: boolean): string => text(isFriend ? 111012 : 111013, name);

/** The question whether to block a player. */
export const shutOutText = (name: string, isFriend: boolean): string =>
  text(111034, isFriend ? text(111035) : '玩家', name);
