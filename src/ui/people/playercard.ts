import { ask } from '#data/ask';
import { text } from '#data/text';
import type { basecomponent } from '#ui/nodes/basecomponent';
import { askForRole } from '#ui/people/askforrole';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** A tap on somebody: opens the popup that shows who it is, unless it is the player. `source` tells it where it was opened. */
export function showPlayerCard(asker: basecomponent, roleID: number, source?: unknown): void {
  if (!roleID) return;
  if (roleID === ask.roleID()) {
    tipsmanager.instance.refuse(text(127005));
    return;
  }
  askForRole(asker, roleID, (role) => tipsmanager.instance.showOpponentInfo(role, source));
}
