import { type Own, takes } from '#ui/popups/named';
import { openTip } from '#ui/popups/opentip';

const tips = {
  showObtainwaytip: takes('prefab/obtain/obtainwaytip'),
  showBuyItemTips(itemID?: number | null): void {
    if (itemID) openTip('prefab/obtain/buyitemtips', itemID);
  },
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
