import { type Own, takes } from '#ui/popups/named';

const tips = {
  showActivitySuperSaleChooseTip: takes('prefab/activity/supersalechoosetip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
