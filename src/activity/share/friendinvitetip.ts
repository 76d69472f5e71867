import { friendFace } from '#activity/share/friendface';
import { sdkmanager } from '#channel/sdkmanager';
import { UI_EVT } from '#data/events/eventdef';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { basecomponent } from '#ui/nodes/basecomponent';
import { basetip } from '#ui/popups/basetip';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/friendinvitetip': friendinvitetip;
  }
}

/** A friend, as the channel describes him. */
interface Friend {
  nickname: string;
  avatarUrl: string;
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    UI_SHAREGETFRIENDLIST_CALLBACK: [friends: readonly Friend[]];
    UI_SHAREFRIENDSEC_CALLBACK: [friends: readonly Friend[]];
  }
}

/** Face of friends without a picture. */
const ANYBODY = 1;

export class friendslot extends basecomponent {
  img_face!: Sprite;
  text_name!: Label;
  btn_share!: Button;
  #friend: Friend | undefined;

  setData(friend: Friend): void {
    this.#friend = friend;
    this.text_name.text = friend.nickname;
    this.img_face.picture = uihelper.instance.getFaceResByID(ANYBODY);
    friendFace(friend.avatarUrl).then((face) => {
      if (face && this.valid && this.#friend === friend) this.img_face.frame = face;
    });
    this.onPress(this.btn_share, () => sdkmanager.instance.shareAPPToFriend(friend));
  }
}

/** Friends on the channel's platform, to be invited one by one. */
export class friendinvitetip extends basetip {
  node_friends!: Node;
  btn_refush!: Button;

  override onLoad(): void {
    super.onLoad();
    const show = (friends: readonly Friend[]) =>
      this.node_friends.children.forEach((slot, i) => {
        slot.active = i < friends.length;
        if (slot.active) slot.getComponent(friendslot)!.setData(friends[i]);
      });
    show([]);
    this.addEvt(UI_EVT.UI_SHAREGETFRIENDLIST_CALLBACK, show);
    this.addEvt(UI_EVT.UI_SHAREFRIENDSEC_CALLBACK, show);
    this.onPress(this.btn_refush, () => sdkmanager.instance.getFriendList());
    sdkmanager.instance.getFriendList();
  }
}
