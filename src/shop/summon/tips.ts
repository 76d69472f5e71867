import { type Own, takes } from '#ui/popups/named';

const tips = {
  showCallRewardTips: takes('prefab/tips/callrewardtips'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
