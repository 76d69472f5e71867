import { type Own, opens } from '#ui/popups/named';
import { openPath } from '#ui/popups/opentip';

const tips = {
  showRandomBoxTips: opens('prefab/tips/userandomboxtip', 'data', 'func'),
  showUseItemTips(itemID?: number | null): void {
    if (itemID) openPath('prefab/tips/useitemtips', itemID);
  },
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
