import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import { robotCard } from '#ui/attributes/robotcard';
import type { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

/** Players' ids begin here; lower ones are rows of the table `robot`. */
const FIRST_PLAYER = 100000;

/**
 * A tap on somebody: opens the popup that shows who it is, unless it is the player. `isWanted` tells whether the one who
 * asked still shows the same player when the answer comes; `source` tells the popup where it was opened.
 */
export function showPlayerCard(asker: basecomponent, roleID: number, isWanted = () => true, source?: unknown): void {
  if (!roleID || roleID === ask.roleID()) {
    audiomanager.instance.playEffect(AudioConfig.UI_Warning);
    if (roleID) tipsmanager.instance.flyMsg(text(127005));
    return;
  }
  audiomanager.instance.palyButtonEffect();
  const show = (card: object) => {
    if (asker.valid && isWanted()) tipsmanager.instance.showOpponentInfo(card, source);
  };
  if (roleID < FIRST_PLAYER) {
    robotCard(roleID, show);
    return;
  }
  const answer = `${NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO}_${roleID}`;
  asker.addEvt(answer, ({ data }: { data: object }) => {
    asker.removeEvt(answer);
    show(data);
  });
  ask.queryRole(roleID);
}
