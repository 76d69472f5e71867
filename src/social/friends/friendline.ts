import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Friend } from '#social/friends/friendmanager';
import { playerOf } from '#ui/people/player';
import type { PlayerLine } from '#ui/people/playerrow';

const tool = commontool.instance;

/** A friend, or somebody who may become one, as lists show him: online, or since when he isn't. */
export function friendLine(friend: Friend): PlayerLine {
  const isOnline = !tool.isPlayerOffline(friend.interval);
  const note = isOnline ? text(111020) : tool.getOfflineFormatString(friend.interval);
  return { ...playerOf(friend), isOnline, note };
}
