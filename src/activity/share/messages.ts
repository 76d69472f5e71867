import { NET_EVT } from '#data/events/eventdef';
import { handle } from '#net/link/csdefmanager';
import { rewards, tells } from '#ui/popups/passon';

handle({
  ActivityDaily: {
    onH5Share: rewards(NET_EVT.ACTIVITY_SHARE_UPDATE),
    onH5ShareReward: rewards(NET_EVT.ACTIVITY_SHARE_UPDATE),
    onH5ShareFriendsReward: rewards(NET_EVT.ACTIVITY_FRIENDSHARE_UPDATE),
    onH5Collector: rewards(NET_EVT.ACTIVITY_FAVORITE_UPDATE),
    onH5CollectorReward: rewards(NET_EVT.ACTIVITY_FAVORITE_UPDATE),
    onH5ShareFriends: tells(NET_EVT.ACTIVITY_FRIENDSHARE_UPDATE),
  },
});
