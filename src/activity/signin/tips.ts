import { type Own, takes } from '#ui/popups/named';

const tips = {
  showDailySignTip: takes('prefab/activity/dailysigntip'),
  showSevenLoginTip: takes('prefab/activity/sevenlogintip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
