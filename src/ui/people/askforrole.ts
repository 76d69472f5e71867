import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import type { Arguments } from '#data/events/eventmanager';
import { text } from '#data/text';
import type { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** All that the servers send about a player. */
export type RoleDetail = Arguments<typeof NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO>[0]['data'];

/** Number of requests. Only the newest counts: a battle is fought against the player whose record came last. */
let asked = 0;

/**
 * Requests a player's record from the servers; robots have one, too. `use` gets the answer, unless `asker` is destroyed
 * or another player was requested since. `send`: another request with the same answer.
 */
export function askForRole(
  asker: basecomponent,
  roleID: number,
  use: (role: RoleDetail) => void,
  send: (roleID: number) => void = ask.queryRole,
): void {
  const own = ++asked;
  const answer = NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO;
  asker.addEvt(answer, ({ data }) => {
    const { roleID: about } = data.baseInfo;
    if (about && about !== roleID) return;
    asker.removeEvt(answer);
    if (own !== asked) return;
    // For players that don't exist any more some servers send an empty record.
    if (about) use(data);
    else tipsmanager.instance.refuse(text(400075));
  });
  send(roleID);
}
