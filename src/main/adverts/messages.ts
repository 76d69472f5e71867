import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { adsmanager } from '#main/adverts/adsmanager';
import { handle } from '#net/link/csdefmanager';
import type { AdsRecord } from '#net/link/protocol';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** The reward for a watched advert has come. */
    ADS_ONPLAYCALLBACK: [];
    /** Another reward has come: for a skipped advert, from a box, or from the privilege card. */
    ADS_ONUPDATEDATE: [];
  }
}

const store = ({ data }: { data: AdsRecord }) => adsmanager.instance.setAdsDB(data);
const showPay =
  (event: 'ADS_ONPLAYCALLBACK' | 'ADS_ONUPDATEDATE') =>
  ({ data }: { data: { dropData?: Drop[] } }) => {
    if (data.dropData?.length) tipsmanager.instance.showGetRewardTip(data.dropData);
    eventmanager.getInstance().emit(event);
  };

handle({
  AdReward: {
    onLoad: store,
    onUpdate: store,
    onAfter: showPay(NET_EVT.ADS_ONPLAYCALLBACK),
    onSkip: showPay(NET_EVT.ADS_ONUPDATEDATE),
    onProgressReward: showPay(NET_EVT.ADS_ONUPDATEDATE),
  },
  Player: {
    onVipDailyReward: showPay(NET_EVT.ADS_ONUPDATEDATE),
  },
});
