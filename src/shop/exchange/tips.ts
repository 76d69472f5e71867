import { type Own, takes } from '#ui/popups/named';

const tips = {
  showShopExchangeTip: takes('prefab/shop/shopexchangetip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
