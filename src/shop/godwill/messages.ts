import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { handle } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    GODWILL_CHALLENGE: [];
  }
}

handle({
  GodWill: {
    onChallenge({ data }) {
      tipsmanager.instance.showGetRewardTip(data.dropData);
      eventmanager.getInstance().emit(NET_EVT.GODWILL_CHALLENGE);
    },
  },
});
