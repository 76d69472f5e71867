import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { rankmanager } from '#main/ranking/rankmanager';
import { handle } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** A praise was given, and the player has seen what it brings. */
    RANK_PRAISE: [];
  }
}

const bus = eventmanager.getInstance();
const ranks = rankmanager.instance;

handle({
  Rank: {
    onGetRank({ data }) {
      ranks.onGetRank(data);
      bus.emit(NET_EVT.RANK_GET);
    },
    onPraise({ data }) {
      ranks.onPraise(data);
      const tell = () => bus.emit(NET_EVT.RANK_PRAISE);
      if (data.dropData?.length) tipsmanager.instance.showGetRewardTip(data.dropData, tell);
      else tell();
    },
  },
});
