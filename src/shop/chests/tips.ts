import { type Own, takes } from '#ui/popups/named';

const tips = {
  showMarketDrawResultTip: takes('prefab/market/marketdrawshowtip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
