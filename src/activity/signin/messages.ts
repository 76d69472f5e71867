import { CITY_MSG, NET_EVT } from '#data/events/eventdef';
import { handle } from '#net/link/csdefmanager';
import { rewards } from '#ui/popups/passon';

handle({
  ActivityDaily: {
    onCheckNormal: rewards(NET_EVT.ACTIVITY_CHECK_NORMAL, CITY_MSG.UPDATE_MAIN_ICON),
    onDayNormalReward: rewards(NET_EVT.ACTIVITY_DAYNORMAL_REWARD),
    onTakeLoginGift: rewards(NET_EVT.ACTIVITY_TAKE_LOGIN_GIFT, CITY_MSG.UPDATE_MAIN_ICON),
  },
});
