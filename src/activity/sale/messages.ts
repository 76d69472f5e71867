import { NET_EVT } from '#data/events/eventdef';
import { handle } from '#net/link/csdefmanager';
import { tells } from '#ui/popups/passon';

handle({
  ActivityDaily: {
    onSuperSaleChoosePet: tells(NET_EVT.ACTIVITY_SUPERSALE_CHANGE_PET),
  },
});
