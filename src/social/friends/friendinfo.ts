import { levelmanager } from '#battle/mainline/levelmanager';
import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { escapeText } from '#engine/text/richtext';
import type { Button } from '#engine/touch/button';
import { ON_FOOT, rolemodel } from '#main/rolemodel/rolemodel';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { Server } from '#net/link/csdefmanager';
import { friendLine } from '#social/friends/friendline';
import { type Friend, friendmanager } from '#social/friends/friendmanager';
import { askedText, shutOutText } from '#ui/people/askedtext';
import { askForRole } from '#ui/people/askforrole';
import { showPlayerCard } from '#ui/people/playercard';
import { playerrow } from '#ui/people/playerrow';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/friend/friendinfo': friendinfo;
  }
}

const friends = friendmanager.instance;
const tips = tipsmanager.instance;
/** The right button of a question. */
const YES = 2;

/** A friend, or a player of the other lists: his figure, and what can be done with him. */
export class friendinfo extends basetip {
  node_player!: Node;
  node_hero!: Node;
  text_ID!: Label;
  text_mapLv!: Label;
  text_guildName!: Label;
  btn_add!: Button;
  btn_delete!: Button;
  btn_blackList!: Button;
  btn_check!: Button;
  btn_fight!: Button;
  #friend!: Friend;

  override receive(friend: Friend): void {
    this.#friend = friend;
    const line = friendLine(friend);
    this.node_player.getComponent(playerrow)!.setData(line);
    this.node_hero.getComponent(rolemodel)!.setData(ON_FOOT, line.sex, line.weapon, line.fashion);
    const stage = levelmanager.instance.getMapCfgData(friend.mapMaxID ?? 0);
    this.text_ID.text = `ID:${friend.ID}`;
    this.text_mapLv.text =
      text(410302) + (stage ? `${stage.chapterName}(${stage.chapter}-${stage.map})` : text(101226));
    this.text_guildName.text = text(410303) + (line.guild || text(101226));
    this.redraw();
    // The popup with his card can remove him, too.
    for (const answer of [NET_EVT.FRIEND_DEL_FRIEND, NET_EVT.FRIEND_ADD_BLACKLIST] as const) {
      this.addEvt(answer, (id) => id === friend.ID && this.hide());
    }
    this.onPress(this.btn_add, this.#befriend);
    this.onPress(this.btn_delete, this.#part);
    this.onPress(this.btn_blackList, this.#shutOut);
    this.onPress(this.btn_check, () => showPlayerCard(this, friend.ID));
    this.onPress(this.btn_fight, () =>
      askForRole(this, friend.ID, (role) => battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattlePlayer, role)),
    );
  }

  override redraw(): void {
    const isFriend = friends.isFriend(this.#friend.ID);
    this.btn_add.node.active = !isFriend;
    this.btn_delete.node.active = isFriend;
  }

  /** Escaped, for messages with rich text. */
  get #name(): string {
    return escapeText(this.#friend.name);
  }

  #befriend(): void {
    const { ID } = this.#friend;
    if (friends.isFriend(ID)) tips.refuse(text(204277, this.#name));
    else if (friends.isPlayerInBlacklist(ID)) tips.refuse(text(204278, this.#name));
    else if (Server.Friend.askForFriend(ID)) {
      this.addEvt(NET_EVT.FRIEND_ASK_FOR_FRIEND, () => {
        tips.flyMsg(askedText(this.#name, friends.isFriend(ID)));
        this.hide();
      });
    }
  }

  #part(): void {
    this.#confirm(text(111031, this.#name), () => Server.Friend.delFriend(this.#friend.ID));
  }

  #shutOut(): void {
    const { ID } = this.#friend;
    if (friends.isPlayerInBlacklist(ID)) {
      tips.refuse(text(111036, this.#name));
      return;
    }
    this.#confirm(shutOutText(this.#name, friends.isFriend(ID)), () => Server.Friend.addBlacklist(ID));
  }

  #confirm(question: string, act: () => void): void {
    const answer = (button: number) => button === YES && act();
    tips.showConfirm(answer, text(111032), question, text(111007), text(111033));
  }
}
