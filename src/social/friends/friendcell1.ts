import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { node, part } from '#engine/prefab';
import { escapeText } from '#engine/text/richtext';
import { Server } from '#net/link/csdefmanager';
import { friendLine } from '#social/friends/friendline';
import { type Friend, friendmanager } from '#social/friends/friendmanager';
import { basecomponent } from '#ui/nodes/basecomponent';
import type { PlayerAction } from '#ui/people/playeraction';
import { playerRow, playerrow } from '#ui/people/playerrow';
import { tipsmanager } from '#ui/popups/tipsmanager';

const friends = friendmanager.instance;
const tips = tipsmanager.instance;
const TABS = friends.getTabIndex();

/** The right button of a question. */
const YES = 2;

/** A player in the friends' popup; the tab decides what can be done with him. */
export class friendcell1 extends basecomponent {
  node_player!: Node;

  setData(friend: Friend): void {
    this.node_player.getComponent(playerrow)!.setData({
      ...friendLine(friend),
      ...LOOKS[friends.getCurTabIndex()](friend),
      press: () => tips.showPlayerInfo(friend),
    });
  }
}

export const friendCell1 = (): Node =>
  node('friendcell1', { size: [648, 104], with: part(friendcell1) }, playerRow('node_player', { room: 'actions' }));

const LOOKS: Record<number, (friend: Friend) => { action: PlayerAction; second?: PlayerAction; note?: string }> = {
  [TABS.friend]: (friend) => ({ action: sending(friend), second: collecting(friend) }),
  [TABS.askfriend]: ({ ID }) => ({
    action: { text: 125061, press: () => Server.Friend.agreeAskFor(ID) },
    second: { text: 125062, press: () => Server.Friend.refuseAskFor(ID) },
  }),
  [TABS.blackList]: ({ ID, name }) => ({
    action: { text: text(113036) + text(111026), press: () => release(ID, name) },
    isOnline: undefined,
    note: '',
  }),
};

/** The icon of the gift that friends send each other. */
const giftIcon = () =>
  clientdb.instance.getBaseVoById('item', setting('friend_send_reward_id'))?.code.replace(/@.*/, '');

function sending({ ID, mpSend }: Friend): PlayerAction {
  const icon = giftIcon();
  if (mpSend) return { text: 111021, icon };
  const press = () => {
    if (friends.getSendsLeft()) return Server.Friend.sendMP(ID);
    tips.refuse(text(111055));
    return false;
  };
  return { text: 204025, icon, press };
}

function collecting({ ID }: Friend): PlayerAction {
  const icon = giftIcon();
  if (!friends.getRecvMpList().some((giver) => giver.ID === ID)) return { text: 116119, icon, isOff: true };
  const press = () => {
    if (friends.getDrawsLeft()) return Server.Friend.recvMP([ID]);
    tips.refuse(text(111044));
    return false;
  };
  return { text: 116119, icon, press };
}

function release(ID: number, name: string): void {
  const answer = (button: number) => {
    if (button === YES) Server.Friend.delBlacklist(ID);
  };
  tips.showConfirm(answer, text(111032), text(111049, ` ${escapeText(name)} `), text(111007), text(111033));
}
