import { mysterymanager } from '#activity/merchant/mysterymanager';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { handle } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const bus = eventmanager.getInstance();
const merchant = mysterymanager.instance;

handle({
  Mystery: {
    onSetMysteryDB: ({ data }) => merchant.setMysteryDB(data),
    onUpdateMysteryDB({ data }) {
      merchant.updateMysteryDB(data);
      bus.emit(NET_EVT.MYSTERY_UPDATE);
      systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.ONHOOK);
    },
    onQuery: () => bus.emit(NET_EVT.MYSTERY_QUERY),
    onReward({ data }) {
      tipsmanager.instance.showGetRewardTip(data.dropData);
      bus.emit(NET_EVT.MYSTERY_REWARD);
    },
    onSkip: () => tipsmanager.instance.flyMsg(text(204336)),
  },
});
