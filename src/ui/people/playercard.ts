import { ask } from '#data/ask';
import { text } from '#data/text';
import type { basecomponent } from '#ui/nodes/basecomponent';
import { askForRole } from '#ui/people/askforrole';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** Opens the popup about another player. `source` tells the popup where it was opened. */
export function showPlayerCard(asker: basecomponent, roleID: number, source?: unknown): void {
  if (!roleID) return;
  if (roleID === ask.roleID()) {
    tipsmanager.instance.refuse(text(127005));
    return;
  }
  askForRole(asker, roleID, (role) => tipsmanager.instance.showOpponentInfo(role, source));
}
