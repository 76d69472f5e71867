import type { Node } from '#engine/node';
import type { IconRecord } from '#ui/icons/c_icon';
import { type Call, type Own, opens } from '#ui/popups/named';
import { openTip } from '#ui/popups/opentip';

const tips = {
  showRewardPreviewTip: opens('prefab/tips/rewardpreviewtip', 'text', 'items'),
  showConfirmRewardTip: opens(
    'prefab/tips/confirmrewardtip',
    'callback',
    'items',
    'title',
    'message',
    'status',
    'buttonText',
  ),
  showBoxRewardTip: opens('prefab/sevenday/boxrewardtip', 'data', 'desc'),
  showIconInfoTip(data: IconRecord, useEnable?: boolean, getWayEnable?: boolean, created?: Call<Node>): void {
    openTip('prefab/tips/iconinfotip', { data, useEnable, getWayEnable }, created);
  },
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
