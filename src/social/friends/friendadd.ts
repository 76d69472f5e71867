import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { EditBox } from '#engine/text/editbox';
import { escapeText } from '#engine/text/richtext';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { friendmanager } from '#social/friends/friendmanager';
import { askedText } from '#ui/people/askedtext';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/friend/friendadd': friendadd;
  }
}

const friends = friendmanager.instance;
const tips = tipsmanager.instance;

/** Why the player can't ask somebody of this name; undefined when he can. */
function refusal(name: string): string | undefined {
  if (!name) return text(111009);
  if (friends.getFriendNum() >= friends.getMaxFriendNum()) return text(111010);
  if (name === playerdata.instance.getRoleName()) return text(111011);
  if (friends.isFriendByName(name)) return text(111012, escapeText(name));
  if (friends.isPlayerInBlacklistByName(name).isinBlack) return text(204278, escapeText(name));
  return undefined;
}

/** Asks a player to be friends, by his name. */
export class friendadd extends basetip {
  input_name!: EditBox;
  btn_add!: Button;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_add, this.#ask);
  }

  #ask(): void {
    const name = this.input_name.text;
    const reason = refusal(name);
    if (reason) {
      tips.refuse(reason);
      return;
    }
    if (!Server.Friend.askForFriendEx(name)) return;
    this.addEvt(NET_EVT.FRIEND_ASK_FOR_FRIEND_EX, () => {
      tips.flyMsg(askedText(escapeText(name), friends.isFriendByName(name)));
      this.hide();
    });
  }
}
