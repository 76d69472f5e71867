import { sdkmanager } from '#channel/sdkmanager';
import { ask } from '#data/ask';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { features } from '#main/features';
import { Server } from '#net/link/csdefmanager';
import { friendmanager } from '#social/friends/friendmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const friends = friendmanager.instance;

ask.isFriend = (roleID) => friends.isFriend(roleID);
ask.isPlayerInBlacklist = (roleID) => friends.isPlayerInBlacklist(roleID);

features.entered.push(() => {
  if (!sdkmanager.instance.getIsAudit()) Server.Friend.queryFriend();
});
// After a reconnect: what others have done meanwhile.
eventmanager.getInstance().on(
  UI_EVT.LOAD_ENTER_GAME,
  () => {
    if (friends.getFriendDBdata()) Server.Friend.queryFriend();
  },
  friends,
);
features.waiting.push(({ friendIsHasAsk, friendIsHasAward, friendSendCount }) => {
  friends.setFriendIsHasAsk(friendIsHasAsk);
  friends.setFriendIsHasAward(friendIsHasAward);
  friends.setFriendSendCount(friendSendCount);
});
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.FRIEND, () => friends.isRedPoint());
