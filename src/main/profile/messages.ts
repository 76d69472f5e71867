import { handle } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

handle({
  ActivityDaily: {
    onUseGiftCode: ({ data }) => tipsmanager.instance.showGetRewardTip(data.dropData),
  },
});
