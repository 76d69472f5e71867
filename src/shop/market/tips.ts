import { type Own, opens } from '#ui/popups/named';

const tips = {
  showBuyGoldTip: opens('prefab/market/marketgoldtip'),
  showBuyDiamondTip: opens('prefab/market/marketdiamondtip'),
  showRechargeView: opens('prefab/market/marketdiamondtip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
