import type { Messages } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';

export class ActivityDaily {
  onUseGiftCode({ data }: Parameters<Messages['ActivityDaily']['onUseGiftCode']>[0]): void {
    if (data.dropData) tipsmanager.instance.showGetRewardTip(data.dropData);
  }
}
