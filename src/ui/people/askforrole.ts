import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import type { Arguments } from '#data/events/eventmanager';
import { text } from '#data/text';
import type { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** All that the servers tell of a player. */
export type RoleDetail = Arguments<typeof NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO>[0]['data'];

/** Questions so far: the newest one counts, and a battle against somebody is against whom the servers told of last. */
let asked = 0;

/**
 * Asks the servers who somebody is; robots have their records there too. `use` gets this answer alone, and only while the
 * asker lives and nobody has asked for another one since. `send`: a module's own question, which is answered likewise.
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
    // Of somebody who is gone some servers send an empty record.
    if (about) use(data);
    else tipsmanager.instance.refuse(text(400075));
  });
  send(roleID);
}
