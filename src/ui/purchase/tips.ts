import { type Own, takes } from '#ui/popups/named';

const tips = {
  showBuyTip: takes('prefab/tips/buytip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
