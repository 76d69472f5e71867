import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { handle } from '#net/link/csdefmanager';
import type { FriendGifts, FriendRequests, Messages } from '#net/link/protocol';
import { asKnown, type Friends, friendmanager, type Members } from '#social/friends/friendmanager';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';

type Told<Message extends keyof Messages['Friend']> = Messages['Friend'][Message]['data'];

declare module '#data/events/eventmanager' {
  interface EventArguments {
    FRIEND_QUERY_FRIEND: [Friends];
    FRIEND_QUERY_ASKDB: [Members];
    /** The player has asked somebody, by id or by name. */
    FRIEND_ASK_FOR_FRIEND: [object];
    FRIEND_ASK_FOR_FRIEND_EX: [object];
    FRIEND_AGREE_ASK_FOR: [Told<'onAgreeAskFor'>];
    FRIEND_REFUSE_ASK_FOR: [roleID: number];
    FRIEND_DEL_FRIEND: [roleID: number];
    FRIEND_ADD_BLACKLIST: [roleID: number];
    FRIEND_DEL_BLACKLIST: [roleID: number];
    FRIEND_SEND_MP: [Told<'onSendMP'>];
    /** Also when all was collected at once. */
    FRIEND_RECV_MP: [Told<'onRecvMP'>];
    FRIEND_RECOMMEND: [Told<'onRecommend'>];
  }
}

const bus = eventmanager.getInstance();
const friends = friendmanager.instance;

function takeGifts({ mpDB, dropData }: { mpDB: FriendGifts; dropData?: Drop[] }): void {
  if (dropData) tipsmanager.instance.showGetRewardTip(dropData);
  friends.setGifts(mpDB);
}

const showCollected = ({ data }: { data: Told<'onRecvMP'> }) => {
  takeGifts(data);
  bus.emit(NET_EVT.FRIEND_RECV_MP, data);
};

handle({
  Friend: {
    onQueryFriend({ data }) {
      const record = { ...data, hots: asKnown(data.hots) };
      friends.setFriendDBdata(record);
      bus.emit(NET_EVT.FRIEND_QUERY_FRIEND, record);
    },
    onQueryAskDB({ data }: { data: FriendRequests }) {
      const requests = { members: data.askDB, hots: asKnown(data.hots) };
      friends.setAskDBdata(requests);
      bus.emit(NET_EVT.FRIEND_QUERY_ASKDB, requests);
    },
    onAskForFriend: ({ data }) => bus.emit(NET_EVT.FRIEND_ASK_FOR_FRIEND, data),
    onAskForFriendEx: ({ data }) => bus.emit(NET_EVT.FRIEND_ASK_FOR_FRIEND_EX, data),
    onAgreeAskFor({ data }) {
      const asked = friends.getAskPlayerInfo(data.targetID);
      if (asked) friends.addFriend(asked);
      friends.removeAskPlayerByID(data.targetID);
      bus.emit(NET_EVT.FRIEND_AGREE_ASK_FOR, data);
    },
    onRefuseAskFor({ data }) {
      friends.removeAskPlayerByID(data);
      bus.emit(NET_EVT.FRIEND_REFUSE_ASK_FOR, data);
    },
    onDelFriend({ data }) {
      friends.removeFriendByID(data);
      bus.emit(NET_EVT.FRIEND_DEL_FRIEND, data);
    },
    onAddBlacklist({ data }) {
      friends.addPlayerToBlacklist(data);
      bus.emit(NET_EVT.FRIEND_ADD_BLACKLIST, data);
    },
    onDelBlacklist({ data }) {
      friends.removePlayerFromBlacklist(data);
      bus.emit(NET_EVT.FRIEND_DEL_BLACKLIST, data);
    },
    onSendMP({ data }) {
      takeGifts(data);
      bus.emit(NET_EVT.FRIEND_SEND_MP, data);
    },
    onRecvMP: showCollected,
    onOneKeySendRecv: showCollected,
    onRecommend({ data }) {
      friends.setRecommendDBdata({ members: data.members, hots: asKnown(data.hots) });
      bus.emit(NET_EVT.FRIEND_RECOMMEND, data);
    },
  },
});
