import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import type { Arguments } from '#data/events/eventmanager';
import type { basecomponent } from '#ui/nodes/basecomponent';

/** All that the servers tell of a player. */
export type RoleDetail = Arguments<typeof NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO>[0]['data'];

/**
 * Asks the servers who somebody is; robots have their records there too. `use` gets this answer alone, and only while the
 * asker lives and hasn't asked for another one since.
 */
export function askForRole(asker: basecomponent, roleID: number, use: (role: RoleDetail) => void): void {
  const answer = NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO;
  asker.addEvt(answer, ({ data }) => {
    if (data.baseInfo.roleID !== roleID) return;
    asker.removeEvt(answer);
    use(data);
  });
  ask.queryRole(roleID);
}
