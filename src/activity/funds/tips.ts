import { type Own, takes } from '#ui/popups/named';

const tips = {
  showMonthFundTip: takes('prefab/activity/monthfundtip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
