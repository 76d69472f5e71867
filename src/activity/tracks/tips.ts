import { type Own, takes } from '#ui/popups/named';

const tips = {
  showBuyMoneySignTip: takes('prefab/activity/buymoneysigntip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
