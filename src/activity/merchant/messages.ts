import { mysterymanager } from '#activity/merchant/mysterymanager';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { handle } from '#net/link/csdefmanager';
import { rewards } from '#ui/popups/passon';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const bus = eventmanager.getInstance();
const merchant = mysterymanager.instance;

function tell(): void {
  bus.emit(NET_EVT.MYSTERY_UPDATE);
  systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.ONHOOK);
}

handle({
  Mystery: {
    /** Also comes after a reconnect, when the merchant's popup may be open. */
    onSetMysteryDB({ data }) {
      merchant.setMysteryDB(data);
      tell();
    },
    onUpdateMysteryDB({ data }) {
      merchant.updateMysteryDB(data);
      tell();
    },
    onQuery: () => bus.emit(NET_EVT.MYSTERY_QUERY),
    onReward: rewards(NET_EVT.MYSTERY_REWARD),
    onSkip: () => tipsmanager.instance.flyMsg(text(204336)),
  },
});
