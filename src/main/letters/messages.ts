import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { playerdata } from '#main/player/playerdata';
import { handle } from '#net/link/csdefmanager';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';

const showGifts = ({ data: { dropData } }: { data: { dropData?: Drop[] } }) => {
  if (dropData?.length) tipsmanager.instance.showGetRewardTip(dropData);
};

handle({
  AwardCenter: {
    onGetData({ data }) {
      playerdata.instance.setAwardCenterDB(data.awardCenterDB);
      eventmanager.getInstance().emit(NET_EVT.AWARD_CENTER_GETDATA);
    },
    onTakeAward: showGifts,
    onOneTakeAward: showGifts,
  },
});
