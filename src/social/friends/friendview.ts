import { CITY_MSG, NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import { friendcell1 } from '#social/friends/friendcell1';
import { type Friend, friendmanager } from '#social/friends/friendmanager';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import type { c_uitablist } from '#ui/views/c_uitablist';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/friend/friendview': friendview;
  }
}

const friends = friendmanager.instance;
const tips = tipsmanager.instance;
const TABS = friends.getTabIndex();

interface Page {
  players(): Friend[];
  /** Asks for what the page shows. */
  query?(): void;
  /** What the page is for, and what it says while it is empty. */
  about: number;
  nobody: string;
}

const PAGES: Record<number, Page> = {
  [TABS.friend]: {
    players: () => friends.getFriendList(),
    query: () => Server.Friend.queryFriend(),
    about: 203885,
    nobody: '您还没有好友',
  },
  [TABS.askfriend]: {
    players: () => friends.getAskList(),
    query: () => Server.Friend.queryAskDB(),
    about: 203886,
    nobody: '还没有好友申请',
  },
  [TABS.blackList]: { players: () => friends.getBlackList(), about: 203887, nobody: '黑名单里没有人' },
};

/** Friends with their daily stamina, who would like to be one, and whom the player has shut out. */
export class friendview extends basetip {
  tabs_friend!: c_uitablist;
  text_desc!: Label;
  text_count!: Label;
  lv_friend!: pxlistview;
  node_nothing!: Node;
  text_nothing!: Label;
  node_sends!: Node;
  text_sendNum!: Label;
  node_gets!: Node;
  text_getnum!: Label;
  btn_add!: Button;
  btn_recommend!: Button;
  btn_onekey!: Button;

  override onLoad(): void {
    super.onLoad();
    const { tab } = systemmanager.instance.getSysByID(SYS_VIEW_ENUM.FRIEND)!;
    this.tabs_friend.setTabTitleList(Object.values(tab!).map(({ sys }) => sys));
    this.tabs_friend.setTabClickFunc((index) => {
      friends.setCurTabIndex(index);
      this.lv_friend.scrollToOffset({ x: 0, y: 0 });
      this.redraw();
      PAGES[index].query?.();
    });
    this.onPress(this.btn_add, tips.showAddFriend);
    this.onPress(this.btn_recommend, tips.showRecommendFriend);
    this.onPress(this.btn_onekey, this.#exchange);
    this.addEvt(NET_EVT.FRIEND_SEND_MP, () => tips.flyMsg(text(111050)));
    this.redrawOn(CITY_MSG.RED_POINT);
    this.tabs_friend.gotoTab(TABS.friend, true);
  }

  /** Also called when a new day begins: then stamina can be sent again. */
  override renew(): void {
    PAGES[friends.getCurTabIndex()].query?.();
  }

  override redraw(): void {
    const tab = friends.getCurTabIndex();
    const { players, about, nobody } = PAGES[tab];
    const list = players();
    const areFriends = tab === TABS.friend;
    this.text_desc.text = text(about);
    this.text_count.text = text(111017) + friends.getFriendNum();
    this.text_nothing.text = nobody;
    this.node_nothing.active = !list.length;
    for (const { node } of [this.btn_add, this.btn_recommend, this.btn_onekey]) node.active = areFriends;
    this.lv_friend.show(list, friendcell1, (cell, friend) => cell.setData(friend));
    const [sends, draws] = [friends.getSendsLeft(), friends.getDrawsLeft()];
    this.node_sends.active = sends !== undefined;
    this.node_gets.active = draws !== undefined && areFriends;
    this.text_sendNum.text = String(sends);
    this.text_getnum.text = String(draws);
    const gifts = friends.getFriendIsHasAward() || friends.getFriendSendCount() > 0;
    this.tabs_friend.redPointActive(TABS.friend, gifts);
    this.tabs_friend.redPointActive(TABS.askfriend, friends.getFriendIsHasAsk());
  }

  /** Sends and collects all the stamina that can be. */
  #exchange(): void {
    const [sends, draws] = [friends.getSendsLeft(), friends.getDrawsLeft()];
    const isWaiting = !!draws && friends.getRecvMpList().length > 0;
    const isUnsent = !!sends && friends.getFriendList().some(({ mpSend }) => !mpSend);
    if (sends === 0 && draws === 0) tips.refuse(text(201340));
    else if (!isWaiting && !isUnsent) tips.flyMsg(text(204341));
    else Server.Friend.oneKeySendRecv();
  }
}
